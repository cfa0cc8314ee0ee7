import { act, waitFor } from '@testing-library/react-native';

import { Endpoints } from '@/services/endpoints';
import { logout } from '@/store/authSection';
import { useAppSelector } from '@/store/hooks';
import { refused } from '@backend/envelope';
import { aMember } from '@backend/world/members';
import { connectBackend } from '@test/connectBackend';
import { renderController } from '@test/renderScreen';

import { readProduct } from './compassReplies';
import type { CompassRequest } from './compassTypes';
import { fetchAll as askAbout } from './financalCompassService';
import { setBankCard, setCredit, setOverdraftAccount, setProductType } from './financialCompassSection';
import { useCompassAnswers } from './useCompassAnswers';

const { GetCreditCardInfo, GetCreditInfo, GetOverdraftAccountInfo } = Endpoints.FinancialCompass;
const SOMEBODY_ELSE = { raporReferansNo: 'VL77' };
const THEIR_CARDS = { toplamBorc: '999,00 TL', bankaKartList: [{}] };
const OWN_CARD_DEBT = '30.415,25 TL';

async function openCompass(member = aMember()) {
  const backend = await connectBackend({ members: [member] });
  const { result, store } = renderController(
    () => useCompassAnswers(useAppSelector(state => state.financialCompass.subject)).reads,
    { loggedIn: { backend } },
  );
  const settled = () =>
    waitFor(() => {
      expect(Object.values(store.getState().apiService.queries).map(query => query?.status)).not.toContain('pending');
      expect(Object.values(result.current).map(read => read.kind)).not.toContain('loading');
    });
  const start = (body: CompassRequest) => act(() => store.dispatch(askAbout(body.raporReferansNo ?? null)));
  async function fetchAll(body: CompassRequest) {
    start(body);
    await settled();
  }
  return { backend, result, store, start, settled, fetchAll };
}

it('asks all four questions anew each time, and tells an empty list from none', async () => {
  const closed = { bank: { code: '1', name: 'Banka' }, limit: 100, debt: 0, isClosed: true };
  const { backend, result, start, settled, fetchAll } = await openCompass(
    aMember({ finances: { cards: [], overdrafts: [closed] } }),
  );
  const ownReport = { raporReferansNo: backend.world.members[0]!.reports[0]!.referenceNo };
  start(ownReport);
  expect(result.current.card.kind).toBe('loading');
  await settled();
  await fetchAll(ownReport);

  for (const path of [GetCreditCardInfo, Endpoints.Alert.NoticeQuery, GetCreditInfo, GetOverdraftAccountInfo]) {
    expect(backend.requests(path).map(({ body }) => body)).toMatchObject([ownReport, ownReport]);
  }
  const { card, loan, overdraft, alert } = result.current;
  expect([card, loan, overdraft].map(read => read.value?.products?.length)).toEqual([0, undefined, 1]);
  expect(alert.kind).toBe('ready');
});

it('keeps an answer whose refresh fails, and replaces one whose refresh is refused', async () => {
  const { backend, result, fetchAll } = await openCompass();
  await fetchAll({});
  backend.fail(GetCreditCardInfo);
  backend.answer(GetCreditInfo, refused('E500', 'Olmadı'));
  await fetchAll({});

  expect(result.current.card.value?.debt).toBe(OWN_CARD_DEBT);
  expect(result.current.loan).toMatchObject({ kind: 'refused', code: 'E500' });
});

it("does not leave somebody else's debts or pressed card standing when the member's own fail to come", async () => {
  const { backend, result, store, fetchAll } = await openCompass();
  backend.answer(GetCreditCardInfo, THEIR_CARDS);
  await fetchAll(SOMEBODY_ELSE);
  expect(result.current.card.value?.debt).toBe('999,00 TL');
  act(() => void store.dispatch(setBankCard(readProduct({}))));

  backend.fail(GetCreditCardInfo);
  await fetchAll({});
  expect(result.current.card.kind).toBe('failed');
  expect(store.getState().financialCompass.bankCard).toBeNull();
});

it('loses only the answer that holds a wrong field', async () => {
  const { backend, result, fetchAll } = await openCompass();
  backend.answer(GetCreditInfo, { krediList: [{ toplamBorc: { tutar: 5 } }] });
  await fetchAll({});
  expect([result.current.card.kind, result.current.loan.kind]).toEqual(['ready', 'failed']);
});

it('drops a late answer about somebody else', async () => {
  const { backend, result, start, settled } = await openCompass();
  const release = backend.hang(GetCreditCardInfo);
  start(SOMEBODY_ELSE);
  await waitFor(() => expect(backend.requests(GetCreditCardInfo)).toHaveLength(1));
  backend.restore(GetCreditCardInfo);
  start({});
  await waitFor(() => expect(result.current.card.kind).toBe('ready'));

  backend.world.members[0]!.finances.cards = [];
  release();
  await settled();
  expect(result.current.card.value?.debt).toBe(OWN_CARD_DEBT);
});

it('holds nothing of a member who has logged out', async () => {
  const { store, fetchAll } = await openCompass();
  const empty = store.getState().financialCompass;
  await fetchAll({});
  await act(async () => {
    for (const press of [setBankCard, setCredit, setOverdraftAccount]) store.dispatch(press(readProduct({})));
    store.dispatch(setProductType(2));
    store.dispatch(logout());
  });
  expect(store.getState().financialCompass).toEqual(empty);
});
