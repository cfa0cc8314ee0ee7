/*
 * Checks the filter, the paging and the opening of an agreement by the requests that the backend
 * receives and the rows that the list is given. `open` scripts a page of a chosen size, goes to
 * the sales agreements and waits for the first card, so a test that uses it starts after the first
 * load.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { FlatList } from 'react-native';

import { goBack, navigate } from '@/navigation/navigationService';
import { dayjs } from '@/services/calendar';
import { Endpoints } from '@/services/endpoints';
import { accepted } from '@backend/envelope';
import type { Backend } from '@backend/startBackend';
import { connectBackend } from '@test/connectBackend';
import { press, pressText, reach } from '@test/memberSteps';
import { move, renderNavigator, shownParams } from '@test/renderNavigator';

import { startOfPeriod } from './agreementOptions';

// The dashboard is drawn as nothing, which keeps its content out of these tests.
jest.mock('@/features/dashboard/Dashboard/Dashboard', () => ({ Dashboard: () => null }));

const LIST = Endpoints.Auth.UserAgreementAll;

const day = (monthsAgo = 0) => dayjs().subtract(monthsAgo, 'month').format('DDMMYYYY');
const lastRequest = (backend: Backend) => backend.requests(LIST).at(-1)?.body;
/**
 * Counts the rows handed to the list and not the cards on screen, as a `FlatList` may render only
 * part of a long list.
 */
const shownCount = () => screen.UNSAFE_getByType(FlatList).props.data.length;

/**
 * The ids start at 0 on every call and the page number is ignored, so a second page repeats the
 * entries of the first.
 */
const aPage = (count: number) => ({
  ...accepted,
  userAgreementList: Array.from({ length: count }, (_, id) => ({
    agreementId: id,
    packageId: 7,
    agreementName: 'Satış',
    agreementDate: '05/02/2021 10:24',
  })),
});

/** Under a title that the server has reworded. */
const openSales = () =>
  move(() => navigate('AgreementList', { documentTitle: 'Satışlar', kind: 'Satış Sözleşmeleri' }));

async function open(count: number) {
  const backend = await connectBackend();
  backend.answer(LIST, aPage(count));
  await renderNavigator({ loggedIn: { backend } });
  await openSales();
  await screen.findByTestId('agreement_list_card_agreement_0');
  return backend;
}

/**
 * Waiting for the card as well keeps the next step from starting while the list is still loading.
 */
async function expectRequest(backend: Backend, body: object) {
  await waitFor(() => expect(lastRequest(backend)).toMatchObject(body));
  await screen.findByTestId('agreement_list_card_agreement_0');
}

// The periods are counted back from today and not from the start of the calendar month or week. A
// month before 31 March falls on the last day of February, the 29th in 2024 and the 28th in 2025,
// and seven days before 3 January is 27 December.
it.each([
  ['THIS_MONTH', new Date(2024, 2, 31), '29022024'],
  ['THIS_MONTH', new Date(2025, 2, 31), '28022025'],
  ['THIS_WEEK', new Date(2025, 0, 3), '27122024'],
] as const)('counts %s back from %s', (period, today, start) => expect(startOfPeriod(period, today)).toBe(start));

it('keeps the period under a new order and the order under a new period, until the list is left', async () => {
  const backend = await open(12);
  expect(lastRequest(backend)).toMatchObject({ pageNumber: 1, startDate: day(12), endDate: day() });
  expect(lastRequest(backend)).not.toHaveProperty('ascending');

  await pressText('Tümü');
  await pressText('Son 6 Ay');
  await act(async () => fireEvent.press(screen.getByLabelText('Sırala')));
  await pressText('İşlem Tarihine Göre (En Eski)');
  await expectRequest(backend, { startDate: day(6), ascending: true, lastMovementCount: null });

  // The label stands both on the button and in the closing sheet; the press needs the one that
  // remains.
  await waitFor(() => expect(screen.getAllByText('Son 6 Ay')).toHaveLength(1));
  await pressText('Son 6 Ay');
  await pressText('Son 10 Hareket');
  // The last ten movements are sought over the full twelve months, and of the 12 entries in the
  // reply the list keeps 10.
  await expectRequest(backend, { startDate: day(12), ascending: true, lastMovementCount: '10' });
  expect(shownCount()).toBe(10);

  await move(goBack);
  await openSales();
  await expectRequest(backend, { lastMovementCount: null });
  expect(lastRequest(backend)).not.toHaveProperty('ascending');
});

// A page of 200 is full, so more may follow and page 2 is asked for; 199 entries end the list.
// Page 2 brings the same 200 ids again, and the count stays at 200.
it.each([
  [199, [1]],
  [200, [1, 2]],
])('asks at the end of %i entries for the pages %j, and shows none twice', async (count, pages) => {
  const backend = await open(count);
  await act(async () => fireEvent(screen.UNSAFE_getByType(FlatList), 'endReached'));
  await waitFor(() => expect(backend.requests(LIST).map(({ body }) => body?.pageNumber)).toEqual(pages));
  expect(shownCount()).toBe(count);
});

it('lists the membership agreement without a filter, and opens it', async () => {
  const backend = await connectBackend();
  await renderNavigator({ loggedIn: { backend } });
  await move(() => navigate('DocumentsAndContracts'));
  await press('documents_and_contracts_card_documents-and-contracts');
  await screen.findByText('05.02.2021 10:24');
  expect(lastRequest(backend)).toMatchObject({ agreementType: '4', startDate: null, endDate: null });
  expect(screen.queryByText('Tümü')).toBeNull();

  await pressText('05.02.2021 10:24');
  await reach('AgreementPdf');
  // The card shows the date with dots, but the next page receives it with slashes as the server
  // wrote it, and the ids as text.
  expect(shownParams()).toMatchObject({ agreementId: '1', packageId: '0', agreementDate: '05/02/2021 10:24' });
  await screen.findByText('Onay Tarihi ve Saati: 05/02/2021 10:24');
});
