/*
 * Runs the dashboard's controller against a test backend and checks how replies, refusals and
 * failures end up in its reads and in the store. Most cases follow one path: open the controller,
 * change the answer of one endpoint, reload that read and look at the result. The reply readers
 * are also called directly where the input alone matters.
 */
import { act } from '@testing-library/react-native';

import { dayjs } from '@/services/calendar';
import { Endpoints } from '@/services/endpoints';
import { accepted, refused } from '@backend/envelope';
import { aCompanyMember, aMember } from '@backend/world/members';
import { connectBackend } from '@test/connectBackend';
import { renderController } from '@test/renderScreen';
import { settle } from '@test/settled';

import { readCreditNote, readMovements } from './dashboardReplies';
import { useDashboard } from './useDashboard';

const { Dashboard, FinancialCompass, Payment } = Endpoints;

/**
 * The answers are set before the hook renders, so its first reads already get them. It returns
 * after those reads have settled.
 */
async function openController(member = aMember(), answers: Record<string, object> = {}) {
  const backend = await connectBackend({ members: [member] });
  for (const [path, reply] of Object.entries(answers)) backend.answer(path, reply);
  const { store, result } = renderController(useDashboard, { loggedIn: { backend } });

  // Takes the read from the current result, starts it inside act and waits until the store is
  // quiet, so the next line sees the outcome.
  async function reload(read: { reload: () => void }) {
    act(read.reload);
    await settle(store);
  }

  await settle(store);
  return { backend, store, result, reload };
}

// The first reply carries four zones, one too few, so none are stored although the card's value is
// there.
it("stores the server's zones only when it has sent all five, and shows the card either way", async () => {
  const note = { krediNotuGosterilecekMi: true, skor: '1480', mobilComponentBarYuzdesi: '61.5', krediNotuBolgesi: '7' };
  const { backend, store, result, reload } = await openController(aMember(), {
    [Dashboard.GetCreditNote]: { ...note, skorAralikBeanList: Array(4).fill({ min: 1, max: 2 }) },
  });
  // The bar's percentage arrives as text and is read as the number 61.5. Zone 7 matches no known
  // status, which leaves the status undefined without failing the read.
  expect(result.current.creditNote.value).toMatchObject({ averageScoreBar: 61.5, creditNoteStatus: undefined });
  expect(store.getState().creditScore[0]).toBeFalsy();

  // Takes the override away, so the backend's usual reply with all its zones comes back.
  backend.restore(Dashboard.GetCreditNote);
  await reload(result.current.creditNote);
  expect(store.getState().creditScore[3]).toEqual({ min: 1470, max: 1719, key: 'common.safezone', color: '#4D7CB4' });
});

// A score of 0 gives no note at all. A score of 1900 without a bar percentage gives a full bar of
// 100, not an empty one.
it.each([
  [{ skor: '0', mobilComponentBarYuzdesi: 0 }, null],
  [{ skor: 1900 }, { averageScoreBar: 100 }],
])('never takes a figure that the credit note %j leaves out for 0', (fields, note) => {
  // The shared flag says that the note is to be shown, so the outcome rests on the figures of each
  // row.
  const read = readCreditNote({ krediNotuGosterilecekMi: true, ...fields });
  expect(read).toEqual(note && expect.objectContaining(note));
});

// Throwing keeps a missing score apart from a score of 0, which the reader turns into null.
it('takes a score that is to be shown, and has not come, for unknown', () => {
  expect(() => readCreditNote({ krediNotuGosterilecekMi: true, krediNotuBolgesi: '1' })).toThrow(TypeError);
});

it('asks for two movements of the last year, keeps them through a refusal, and drops a list that is all older', async () => {
  const { backend, result, reload } = await openController();
  // On 15 August 2026 the dates sent would be 15082025 and 15082026.
  expect(backend.requests(Dashboard.LastTransactions)[0]?.body).toMatchObject({
    accountingType: null,
    movementCount: 2,
    pageNumber: 1,
    searchContext: null,
    startDate: dayjs().subtract(1, 'year').format('DDMMYYYY'),
    endDate: dayjs().format('DDMMYYYY'),
  });

  // A date far outside the last year, so an accepted reply with this list has nothing to show.
  const lastFinancialMovementBeans = [{ transactionDate: '5 Mart 2001 - 10:15' }];
  // This endpoint goes by errorCode. A reply that carries the success code under hataKodu counts
  // as a refusal, and the two earlier movements stay.
  backend.answer(Dashboard.LastTransactions, { hataKodu: 'E000', lastFinancialMovementBeans });
  await reload(result.current.movements);
  expect(result.current.movements.lastValue?.all).toHaveLength(2);
  expect(result.current.lastTransactionData).toMatchObject([
    { title: 'Son Hareketler', description: backend.world.members[0]?.movements[0]?.text },
  ]);

  // The same list under the right field is accepted; its old movement is dropped, and the empty
  // result replaces what was kept.
  backend.answer(Dashboard.LastTransactions, { errorCode: 'E000', lastFinancialMovementBeans });
  await reload(result.current.movements);
  expect(result.current).toMatchObject({ movements: { value: { all: [] } }, lastTransactionData: undefined });
});

// Both ends count as whole days: 09:00 on 15 August 2025 is in, though the clock is set to noon a
// year later. Days that do not exist and English month names count as no date.
it.each([
  ['15 Ağustos 2025 - 09:00', true],
  [' 15 Ağustos 2026', true],
  ['14 Ağustos 2025 - 23:59', false],
  ['16 Ağustos 2026 - 00:00', false],
  ['31 Şubat 2026 - 09:00', false],
  ['5 March 2026 - 09:00', false],
  [undefined, false],
])('on 15 August 2026, counts %j as a day of the last year: %s', (transactionDate, counts) => {
  const reply = { ...accepted, lastFinancialMovementBeans: [{ transactionDate }] };
  expect(Boolean(readMovements(reply, dayjs('2026-08-15T12:00')).latest)).toBe(counts);
});

it('takes warnings by `hataKodu` alone', async () => {
  const { backend, result, reload } = await openController();
  const flags = { uyariVar: true, uyariMetni: 'Dikkat' };
  // The mirror image of the movements: here errorCode does not count as success, and the warning
  // stays unset.
  backend.answer(Dashboard.Warnings, { errorCode: 'E000', ...flags });
  await reload(result.current.warning);
  expect(result.current.warning.value).toBeUndefined();

  backend.answer(Dashboard.Warnings, { hataKodu: 'E000', ...flags });
  await reload(result.current.warning);
  expect(result.current.warning.value).toMatchObject({ text: 'Dikkat' });
});

// The failure with 420 makes the read 'denied' and leaves the last debt of 10 TL in place. A
// refusal is an answer about the limits themselves, so it clears that value.
it('keeps the limits through a failure, and takes a refusal in their place', async () => {
  const { backend, result, reload } = await openController(aCompanyMember());
  backend.answer(FinancialCompass.GetLimitRisk, { ...accepted, toplamBorc: '10 TL' });
  await reload(result.current.limits);
  backend.fail(FinancialCompass.GetLimitRisk, 420);
  await reload(result.current.limits);
  expect(result.current.limits).toMatchObject({ lastValue: { debt: '10 TL' }, kind: 'denied' });

  backend.answer(FinancialCompass.GetLimitRisk, refused('E001', 'Rapor yok.'));
  await reload(result.current.limits);
  expect(result.current.limits.lastValue).toBeUndefined();
  expect(result.current.limits.kind).toBe('refused');
});

it('offers a company package groups only when it has no package of any kind, or is denied them', async () => {
  const { backend, store, result, reload } = await openController(aCompanyMember());
  // The package does not reach the stored list, and isPackagesExist is false, yet the company does
  // own a package, so no groups are offered.
  backend.answer(Payment.MyPackages, { ...accepted, packages: [{ userType: 'T' }] });
  await reload(result.current.packages);
  expect(store.getState().ownedPackages).toMatchObject({ packages: [], isPackagesExist: false });
  expect(result.current.hasCommercialPackageEmpty).toBe(false);

  // A refusal does not prove that there are no packages, so the flag stays false.
  backend.answer(Payment.MyPackages, refused('E999', 'Hata'));
  await reload(result.current.packages);
  expect(result.current.hasCommercialPackageEmpty).toBe(false);

  // Being denied is treated like having none, unlike the refusal above.
  backend.fail(Payment.MyPackages, 420);
  await reload(result.current.packages);
  expect(result.current.hasCommercialPackageEmpty).toBe(true);
});
