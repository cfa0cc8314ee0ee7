/*
 * Runs useFinancialCompass against a connected test backend and checks what its four reads show
 * through reloads, failures, refusals and a change of subject. Each test opens the compass with
 * openCompass, scripts the backend's next answers, then reloads or turns to another subject and
 * waits until everything has settled. The last test leaves the hook aside and checks the section
 * of the store at logout.
 */
import { act, waitFor } from '@testing-library/react-native';

import { Endpoints } from '@/services/endpoints';
import { logout } from '@/store/authSection';
import { refused } from '@backend/envelope';
import { aMember } from '@backend/world/members';
import { connectBackend } from '@test/connectBackend';
import { renderController } from '@test/renderScreen';

import { readProduct } from './compassReplies';
import { setBankCard, setCredit, setOverdraftAccount, setProductType } from './financialCompassSection';
import { useFinancialCompass } from './useFinancialCompass';

const { GetCreditCardInfo, GetCreditInfo, GetOverdraftAccountInfo } = Endpoints.FinancialCompass;
const SOMEBODY_ELSE = 'VL77';
const THEIR_CARDS = { toplamBorc: '999,00 TL', bankaKartList: [{}] };
const OWN_CARD_DEBT = '30.415,25 TL';

/**
 * With no arguments the compass is about the logged-in member, since an empty reference number
 * names nobody.
 */
async function openCompass({ member = aMember(), about = '' } = {}) {
  const backend = await connectBackend({ members: [member] });
  let referenceNo = about;
  const { result, store, rerender } = renderController(() => useFinancialCompass(referenceNo, { on: 'arrival' }), {
    loggedIn: { backend },
  });
  // A function and not a list, because each render replaces result.current and a kept list would
  // go stale.
  const reads = () => [result.current.card, result.current.loan, result.current.overdraft, result.current.alert];
  // Looks at the store's queries as well as the hook's reads, so that a reload still under way is
  // waited for even where the hook goes on showing an earlier answer.
  const settled = () =>
    waitFor(() => {
      expect(Object.values(store.getState().apiService.queries).map(query => query?.status)).not.toContain('pending');
      expect(reads().map(read => read.kind)).not.toContain('loading');
    });
  // The controller's closure reads referenceNo anew on each render, so the variable has to change
  // before the rerender.
  function turnTo(next: string) {
    referenceNo = next;
    rerender({});
  }
  async function askAgain() {
    act(() => reads().forEach(read => read.reload()));
    await settled();
  }
  return { backend, result, store, turnTo, settled, askAgain };
}

it('asks all four questions anew each time, and tells an empty list from none', async () => {
  const closed = { bank: { code: '1', name: 'Banka' }, limit: 100, debt: 0, isClosed: true };
  const member = aMember({ finances: { cards: [], overdrafts: [closed] } });
  const about = member.reports[0]!.referenceNo;
  const { backend, result, settled, askAgain } = await openCompass({ member, about });
  expect(result.current.card.kind).toBe('loading');
  await settled();
  await askAgain();

  const ownReport = { raporReferansNo: about };
  for (const path of [GetCreditCardInfo, Endpoints.Alert.NoticeQuery, GetCreditInfo, GetOverdraftAccountInfo]) {
    // Two bodies for each path: one from the arrival and one from askAgain. The match on arrays
    // also fixes their length, so a third request would fail it.
    expect(backend.requests(path).map(({ body }) => body)).toMatchObject([ownReport, ownReport]);
  }
  const { card, loan, overdraft, alert } = result.current;
  // Cards came as an empty list and give 0, loans were not given to this member and have no
  // products, and the one overdraft counts although it is closed.
  expect([card, loan, overdraft].map(read => read.value?.products?.length)).toEqual([0, undefined, 1]);
  expect(alert.kind).toBe('ready');
});

it('keeps an answer whose refresh fails, and replaces one whose refresh is refused', async () => {
  const { backend, result, settled, askAgain } = await openCompass();
  await settled();
  // The two ways to go wrong are set side by side: the card's request fails and the old debt
  // stays, while the loan's is answered with a refusal, which takes the place of the old answer.
  backend.fail(GetCreditCardInfo);
  backend.answer(GetCreditInfo, refused('E500', 'Olmadı'));
  await askAgain();

  expect(result.current.card.value?.debt).toBe(OWN_CARD_DEBT);
  expect(result.current.loan).toMatchObject({ kind: 'refused', code: 'E500' });
});

it("does not leave somebody else's debts standing when the member's own fail to come", async () => {
  const { backend, result, turnTo, settled, askAgain } = await openCompass({ about: SOMEBODY_ELSE });
  backend.answer(GetCreditCardInfo, THEIR_CARDS);
  await askAgain();
  expect(result.current.card.value?.debt).toBe('999,00 TL');

  // The failure is set before turning back. This store has not asked for the member's own cards
  // yet, so there is no earlier answer of theirs to show, and the read must be failed.
  backend.fail(GetCreditCardInfo);
  turnTo('');
  await settled();
  expect(result.current.card.kind).toBe('failed');
});

it('loses only the answer that holds a wrong field', async () => {
  const { backend, result, askAgain } = await openCompass();
  // The total is an object here where the other answers have a text. Only the loan read may suffer
  // from it.
  backend.answer(GetCreditInfo, { krediList: [{ toplamBorc: { tutar: 5 } }] });
  await askAgain();
  expect([result.current.card.kind, result.current.loan.kind]).toEqual(['ready', 'failed']);
});

it('drops a late answer about somebody else', async () => {
  const { backend, result, turnTo, settled } = await openCompass();
  const release = backend.hang(GetCreditCardInfo);
  turnTo(SOMEBODY_ELSE);
  // Waits until the request about somebody else has left, so that it is the one left hanging.
  // Restoring the path earlier would let it be answered at once.
  await waitFor(() => expect(backend.requests(GetCreditCardInfo).at(-1)?.body).toHaveProperty('raporReferansNo'));
  backend.restore(GetCreditCardInfo);
  turnTo('');
  await waitFor(() => expect(result.current.card.kind).toBe('ready'));

  // The cards are emptied before the release, so an answer made from the backend's present state
  // would no longer carry OWN_CARD_DEBT and would show if it were let in.
  backend.world.members[0]!.finances.cards = [];
  release();
  await settled();
  expect(result.current.card.value?.debt).toBe(OWN_CARD_DEBT);
});

it('holds nothing of a member who has logged out', async () => {
  const { store } = await openCompass();
  const empty = store.getState().financialCompass;
  await act(async () => {
    // Every field is moved off its initial null before the logout, or the comparison would prove
    // nothing. The slice has no case for logout, so the clearing must come from the store around
    // it.
    for (const press of [setBankCard, setCredit, setOverdraftAccount]) store.dispatch(press(readProduct({})));
    store.dispatch(setProductType(2));
    store.dispatch(logout());
  });
  expect(store.getState().financialCompass).toEqual(empty);
});
