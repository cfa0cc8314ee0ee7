/*
 * Walks through the list of bank movements and its filter in a rendered navigator, against a test
 * backend. The tests judge by the last request sent, the text on the screen and, once, the store.
 * `openTransactions` comes first in each test, and returns when the first list is on the screen.
 */
import { screen, waitFor } from '@testing-library/react-native';

import { goBack, navigate } from '@/navigation/navigationService';
import { dayjs } from '@/services/calendar';
import { Endpoints } from '@/services/endpoints';
import { aMember } from '@backend/world/members';
import { connectBackend } from '@test/connectBackend';
import { press, pressText, reach, typeInto } from '@test/memberSteps';
import { stopClock } from '@test/platform/steadyClock/steadyClock';
import { move, renderNavigator } from '@test/renderNavigator';

const TRANSACTIONS = Endpoints.Dashboard.LastTransactions;
const REMOVE = 'Filtreleri Kaldır';
const openFilter = () => press('last_transaction_filter_button');
const apply = () => press('last_transaction_filter_btn_FilterButton');

async function openTransactions() {
  const backend = await connectBackend({ members: [aMember()] });
  const { store } = await renderNavigator({ loggedIn: { backend }, link: 'operations' });
  await move(() => navigate('LastTransaction'));
  await screen.findByText('Taksitli krediniz kapandı.');
  // Waits, because a request follows the press only after a while. Looks at the newest request
  // alone and ignores the fields that `body` does not name.
  const expectRequest = (body: object) =>
    waitFor(() => expect(backend.requests(TRANSACTIONS).at(-1)?.body).toMatchObject(body));
  return { backend, store, expectRequest };
}

it('filters by keyword and type, and returns to the picked period when the filter is removed', async () => {
  const { expectRequest } = await openTransactions();
  // Expected twice, before the filter and after its removal, which shows that the picked period
  // has outlasted the filter.
  const threeMonths = {
    startDate: dayjs().subtract(3, 'month').format('DDMMYYYY'),
    movementCount: null,
    searchContext: null,
  };
  await press('last_transaction_item_selector_button');
  await pressText('Son 3 Ay');
  await expectRequest(threeMonths);

  await openFilter();
  // Nothing is filled in yet, so this asks for a filter and offers none to remove.
  await apply();
  await screen.findByText('Filtre girilmesi gerekmektedir.');
  expect(screen.queryByText(REMOVE)).toBeNull();
  await typeInto('Anahtar Kelime', 'ek hesap ');
  // Typing takes the message away, without another press on the button.
  expect(screen.queryByText('Filtre girilmesi gerekmektedir.')).toBeNull();
  await press('last_transaction_filter_select_transactionType');
  await pressText('Ürün Başvurusu');
  await apply();
  // The space at the end of the keyword is sent as it was typed.
  await expectRequest({ searchContext: 'ek hesap ', accountingType: '0' });
  await screen.findByText('1 hareket bulundu.');

  await openFilter();
  // The page opens again with the type that was applied before.
  await screen.findByText('Ürün Başvurusu');
  stopClock()(1000);
  await pressText(REMOVE);
  // The second press of a double click meets the button that has moved into the link's place.
  await apply();
  // The press that came after the removal has neither left the page nor asked for a filter.
  await reach('LastTransactionFilter');
  expect(screen.queryByText('Filtre girilmesi gerekmektedir.')).toBeNull();
  expect(screen.queryByText(REMOVE)).toBeNull();
  expect(screen.queryByText('Ürün Başvurusu')).toBeNull();
  await move(goBack);
  await expectRequest(threeMonths);
});

it('counts nothing after a failure, and forgets the filter with the page', async () => {
  const { backend, store } = await openTransactions();
  // Set after the first list has arrived, so the failure meets the request of the filter.
  backend.answer(TRANSACTIONS, { errorCode: 'E500' });
  await openFilter();
  await screen.findByLabelText('Anahtar Kelime');
  // Whoever pastes a word and applies it at once is not held up by the link that has come with it.
  stopClock()(1000);
  await typeInto('Anahtar Kelime', 'kart');
  await apply();
  await screen.findByText('Tekrar Dene');
  // A failed read is not an empty result, so neither a count of 0 nor the text for no results may
  // appear.
  expect(screen.queryByText(/^0 hareket|sonuç bulunamadı/)).toBeNull();

  await move(goBack);
  // Going back must clear the stored filter, or the next visit would begin with it.
  expect(store.getState().lastTransactionFilter.hasFilter).toBe(false);
});
