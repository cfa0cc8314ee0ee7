/*
 * Drives the cheque list through the navigator against a simulated backend: paging and tab
 * switches, failed reads, missing fields, registrations too old to cancel, and pages opened
 * without a cheque. Each test connects its own backend, lets it hang, fail or answer differently
 * where needed, and reads the outcome from the screen or from the requests that the backend
 * received.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { FlatList } from 'react-native';

import { goBack, reset } from '@/navigation/navigationService';
import { Endpoints } from '@/services/endpoints';
import { accepted } from '@backend/envelope';
import { aLeaf, DRAWERS } from '@backend/world/chequeLeaves';
import { aRegistration } from '@backend/world/chequeRegistrations';
import { connectBackend } from '@test/connectBackend';
import { pressText } from '@test/memberSteps';
import { move, renderNavigator } from '@test/renderNavigator';

const { RequestList, CheckHistory } = Endpoints.KKCK;
const LINK = 'check-registration-system';

const list = () => screen.UNSAFE_getByType(FlatList).props;
/**
 * No layout takes place in a test, so the list would not report its end by itself; the two
 * handlers are called by hand, scrolling first.
 */
const scrollToEnd = () =>
  act(async () => {
    list().onScroll();
    list().onEndReached();
  });

it("adds each page once, keeps the first page's totals, and drops a page of the other tab", async () => {
  // With ten rows to a page, 21 cheques make pages of 10, 10 and 1. Each is worth 12.500, hence
  // the total of 262.500.
  const chequeRegistrations = Array.from({ length: 21 }, (_, index) => aRegistration(aLeaf(DRAWERS.person, index)));
  const backend = await connectBackend({ chequeRegistrations });
  await renderNavigator({ loggedIn: { backend }, link: LINK });
  await screen.findByText('262.500 TL');
  await scrollToEnd();
  await waitFor(() => expect(list().data).toHaveLength(20));
  screen.getByText('21');

  // Holds back the third page while the tab changes. `restore` lets the other tab's request be
  // answered, and `release` then delivers the late page, which must not show up among the other
  // tab's rows.
  const release = backend.hang(RequestList);
  await scrollToEnd();
  await waitFor(() => expect(backend.requests(RequestList)).toHaveLength(3));
  backend.restore(RequestList);
  await pressText('Kaydedilen Çeklerim');
  await screen.findByText('Kaydedilen bir çekiniz bulunmamaktadır.');
  await act(async () => release());

  expect(screen.queryByText(/12\.500|Yeni Çek Kaydı Yap/)).toBeNull();
  // Only the first page of a tab asks for totals, and the list type goes from 1 to 2 with the tab.
  expect(backend.requests(RequestList).map(({ body }) => [body?.listType, body?.pageNumber, body?.totalInfo])).toEqual([
    [1, 1, true],
    [1, 2, undefined],
    [1, 3, undefined],
    [2, 1, true],
  ]);
});

it('does not take a failed list or history for an empty one', async () => {
  const backend = await connectBackend();
  backend.fail(RequestList);
  await renderNavigator({ loggedIn: { backend }, link: LINK });
  await screen.findByText('Tekrar Dene');
  expect(screen.queryByText(/bulunmamaktadır/)).toBeNull();
  // The button is disabled only while the list loads, so a failed read does not block a new
  // registration.
  expect(screen.getByTestId('CheckRegistrationSystem.newCheckButton.myRegisteredChecks')).toBeEnabled();

  backend.restore(RequestList);
  await pressText('Tekrar Dene');
  await screen.findByText('Vade tarihine 12 gün kalan 42.750,5 TRY tutarında çekiniz bulunmaktadır.');
  await pressText('42.750,5 TRY');
  backend.answer(CheckHistory, { errorCode: 'E1', errorMessage: 'Geçmiş okunamadı' });
  await pressText('Çek Kayıt Geçmişi');
  await screen.findByText('Geçmiş okunamadı');
  backend.restore(CheckHistory);
  await pressText('Tekrar Dene');
  await screen.findByText('42.750,5 TL');
});

it('shows a dash for what did not come, and opens a cheque without its due date', async () => {
  const backend = await connectBackend();
  const requestList = ['1', '2'].map(requestId => ({ requestId, requestedTitle: requestId, checkExpiryDate: null }));
  backend.answer(RequestList, { ...accepted, requestList });
  await renderNavigator({ loggedIn: { backend }, link: LINK });
  // Two dashes for the totals' count and amount, and one for the amount on each of the two cards.
  expect(await screen.findAllByText('-')).toHaveLength(4);
  expect(screen.queryByText(/^0/)).toBeNull();

  await pressText('2');
  await screen.findByText('Çek Kayıt Geçmişi');
  expect(screen.getByTestId('check_detail_text_value_dueDate')).toHaveTextContent('');
});

it('explains a registration that is too old to cancel, and lets a drawer only read', async () => {
  const backend = await connectBackend();
  await renderNavigator({ loggedIn: { backend }, link: LINK });
  await pressText('3.200 EUR');
  await pressText('İptal Et');
  await screen.findByText(/sonraki 24 saat içerisinde/);
  await pressText('Tamam');
  await move(goBack);

  await pressText('Kaydedilen Çeklerim');
  await pressText('9.000 TRY');
  await screen.findByText('Çek tahsiline 45 gün kaldı');
  expect(screen.queryByText('Çeki Güncelle')).toBeNull();
});

test.each(['CheckDetail', 'CheckRegistrationHistory', 'CheckRegistrationApproveSteps', 'CheckCancellation'] as const)(
  '%s survives without its cheque',
  async page => {
    await renderNavigator({ loggedIn: { backend: await connectBackend() }, link: LINK });
    // Resetting to the page by its name alone hands it no cheque.
    await move(() => reset(page));
    await screen.findByText('Gösterilecek kayıt seçilmedi.');
  },
);
