/*
 * Drives the cheque registration of a visitor without a login through the rendered navigator,
 * against a test backend that records requests and can replace or hold back replies. The helpers
 * build on each other: `arrive` opens the flow, `nameCompany` fills in the form, `answerQuestion`
 * passes the question, and `proveCompany` runs them all up to the choice after the code. Several
 * tests end with `expectForgotten`, which checks that the store keeps nothing of the visit.
 */
import type { Action } from '@reduxjs/toolkit';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { goBack, navigate } from '@/navigation/navigationService';
import { Endpoints } from '@/services/endpoints';
import { sessionTimeoutService } from '@/services/session/sessionTimeoutService';
import { STORAGE_KEYS, storageService } from '@/services/storageService';
import { forceLogout, LoginType, setGsmData, setMemberType } from '@/store/authSection';
import type { AppStore } from '@/store/store';
import { anApplicant } from '@backend/world/applicants';
import { CHEQUES, qrContentOf } from '@backend/world/chequeLeaves';
import { aCompanyMember } from '@backend/world/members';
import { connectBackend } from '@test/connectBackend';
import { press, pressLast, reach, readClarification, typeCardDigits, typeCode, typeIntoField } from '@test/memberSteps';
import { changeAppState } from '@test/platform/appState/appState';
import { pressBrowserBack } from '@test/platform/backButton/backButton';
import { move, renderNavigator, shownParams } from '@test/renderNavigator';
import { scan } from '@test/scan';
import { settled } from '@test/settled';

const { NewUser, SendKKCKOtp, VerifyKKCKOtp, VerifyKKCKCellPhoneByBankCard, ConfirmKKCKUser, CheckInfoKKCK } =
  Endpoints.KKCK;
/**
 * Claims that no credit product was ever used, which agrees with the empty `formerProducts` of the
 * applicant in `arrive`.
 */
const QUESTION = 'Hiç kredili ürün kullanmadım.';
const CHOICE = 'Çek Kaydı İptali';

/**
 * `actions` go to the navigator's setup and so shape the store before the flow is opened. The
 * login page lies underneath, which gives the way back somewhere to lead.
 */
async function arrive(actions: Action[] = []) {
  const backend = await connectBackend({
    applicants: [anApplicant({ formerProducts: [] })],
    members: [aCompanyMember({ finances: {} })],
  });
  const { store } = await renderNavigator({ link: 'login', actions });
  await move(() => navigate('CheckRegistrationNonLoginSteps'));
  return { backend, store };
}

/**
 * Types one field after another, because each entry is awaited before the next begins.
 */
async function fill(entries: Record<string, string>) {
  for (const [name, text] of Object.entries(entries)) await typeIntoField(name, text);
}

/**
 * The defaults describe a company and a person who reach the question without being offered a
 * login. Phone and email are fixed, so a test that needs another phone has to overwrite it
 * afterwards.
 */
async function nameCompany(
  legalTaxNumber = '1112223334',
  legalTcIdentityNumber = '20000000282',
  legalBirthDate = '21061994',
) {
  await pressLast('Tüzel Kişi');
  await fill({ legalTaxNumber, legalTcIdentityNumber, legalBirthDate });
  await fill({ legalPhoneNumber: '5004445566', legalEmail: 'ece@example.com' });
  await pressLast('Devam Et');
}

async function answerQuestion() {
  await pressLast(QUESTION);
  await pressLast('Devam Et');
}

/**
 * The masked form of 5004445566, the phone that `nameCompany` enters: the first three and the last
 * two digits stay visible.
 */
const codeSent = () => screen.findByText('(500) *** ** 66');

async function proveCompany(actions?: Action[]) {
  const flow = await arrive(actions);
  await nameCompany();
  await answerQuestion();
  await codeSent();
  await typeCode(flow.backend);
  await screen.findByText(CHOICE);
  return flow;
}

/**
 * Goes through every field of the cheque section rather than a list of names, so a field added
 * later is covered too. Empty texts, null, false and 0 all count as forgotten.
 */
function expectForgotten(store: AppStore) {
  const { auth, kkck } = store.getState();
  expect([auth.token, auth.maskedCellPhone, auth.gsmData.isGsmVerified]).toEqual([null, '', false]);
  expect(Object.values(kkck).filter(Boolean)).toEqual([]);
}

it("scans in the company's name on a person's device, and forgets it on the confirmed way back", async () => {
  const { backend, store } = await proveCompany([setMemberType(LoginType.Individual)]);
  // The birth date was typed as digits, and the request carries digits again, without the dots
  // that the form's schema demands.
  expect(backend.requests(NewUser)[0]?.body).toMatchObject({ cellPhone: '5004445566', birthday: '21061994' });
  // The company form has no consent box, so the field must be absent and not merely false.
  expect(backend.requests(NewUser)[0]?.body).not.toHaveProperty('lightingTextClicked');
  // The stored expiry must lie more than 120,000 ms, or two minutes, ahead.
  expect(Number(storageService.getStringItem(STORAGE_KEYS.OTP_DIES_AT))).toBeGreaterThan(Date.now() + 120_000);

  await pressLast('Yeni Çek Kaydı');
  await scan(qrContentOf(CHEQUES.person));
  await screen.findByText(/doğruluğunu kontrol edin/);
  // The device was set to an individual member, yet the tax number is sent and the personal number
  // stays empty: the visit's identity decides.
  expect(backend.requests(CheckInfoKKCK)[0]?.body).toMatchObject({ requestedTckn: '', requestedVkn: '1112223334' });
  expect(store.getState().auth.isAuthenticated).toBe(false);

  // The first step back leaves the scanned cheque for the choice; the second, from the choice
  // itself, asks before anything is erased.
  await move(pressBrowserBack);
  await screen.findByText(CHOICE);
  await move(pressBrowserBack);
  await press('selection_back_confirm_modal_confirm_button');
  await screen.findByText('Gerçek Kişi');
  expectForgotten(store);
});

it('forgets a visitor who leaves, whatever reply is still on its way', async () => {
  const { backend, store } = await proveCompany();
  // Holding the reply back lets the visitor leave while the request is open. It is released only
  // after the move to Login, so a late write to the store would show up in `expectForgotten`.
  const release = backend.hang(CheckInfoKKCK);
  await pressLast('Yeni Çek Kaydı');
  await scan(qrContentOf(CHEQUES.person));
  await waitFor(() => expect(backend.requests(CheckInfoKKCK)).toHaveLength(1));
  await move(() => navigate('Login'));
  release();
  await settled(store);
  expectForgotten(store);
});

it("takes neither a token nor the next step from a proof's late reply", async () => {
  const { backend, store } = await arrive();
  await nameCompany();
  await pressLast(QUESTION);
  // The header offers a new token with the late reply, which `expectForgotten` then expects to
  // find nowhere in the store.
  backend.answer(Endpoints.Auth.VerifyKrsQuestion, { hataKodu: 'E000' }, { headers: { Authorization: 'renewed' } });
  // Leaves the page at the moment the proof starts loading, so the reply is sure to find the
  // visitor gone. Unsubscribing comes first, since the navigation may itself change the store and
  // call this listener again.
  const stop = store.subscribe(() => {
    if (!store.getState().auth.isLoading) return;
    stop();
    navigate('AboutApp');
  });
  await pressLast('Devam Et');
  await waitFor(() => expect(backend.requests(Endpoints.Auth.VerifyKrsQuestion)).toHaveLength(1));
  await settled(store);
  expectForgotten(store);
  expect([backend.requests(SendKKCKOtp), store.getState().error.message]).toEqual([[], null]);
});

it('begins anew under a page that has covered the choice', async () => {
  await proveCompany();
  // Covering the page is enough to end the visit: coming back shows the empty form and not the
  // choice that was reached before.
  await move(() => navigate('AboutApp'));
  await move(goBack);
  await screen.findByText('Gerçek Kişi');
  expect(screen.queryByDisplayValue('20000000282')).toBeNull();
});

it('leaves somebody the time to fetch their card, and ends the visit of whoever stays away too long after the code', async () => {
  const { backend, store } = await arrive();
  // Without this the session service would have no logout to call in this test, and the second
  // absence could not end the visit.
  sessionTimeoutService.initialize(reason => store.dispatch(forceLogout(reason)));
  async function stayAway() {
    await move(() => changeAppState('background'));
    // Returns to the app with the clock one hour (3,600,000 ms) ahead. The real clock is restored
    // afterwards, so later steps do not run in the future.
    const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 3_600_000);
    await move(() => changeAppState('active'));
    now.mockRestore();
  }
  await nameCompany();
  await screen.findByText(QUESTION);
  // The same hour away is harmless here, before the code, and ends the visit when repeated after
  // it.
  await stayAway();
  await answerQuestion();
  await codeSent();
  await typeCode(backend);
  await screen.findByText(CHOICE);

  await stayAway();
  await reach('Dashboard');
  expectForgotten(store);
});

it('lets a visitor go back while a code is on its way, and takes no step by the late reply', async () => {
  const { backend, store } = await arrive();
  await nameCompany();
  await pressLast(QUESTION);
  const release = backend.hang(SendKKCKOtp);
  await act(async () => {
    fireEvent.press(screen.getAllByText('Devam Et').at(-1)!);
  });
  await waitFor(() => expect(backend.requests(SendKKCKOtp)).toHaveLength(1));
  // The code was requested from the question, so one step back must lead there. The released reply
  // may then neither open the code entry nor leave an error.
  await move(pressBrowserBack);
  release();
  await settled(store);
  expect(await screen.findByText(QUESTION)).toBeOnTheScreen();
  expect(store.getState().error.message).toBeNull();
});

it('returns from a refused scan by way of another to the choice, and still knows who is there', async () => {
  const { store } = await proveCompany();
  await pressLast('Yeni Çek Kaydı');
  // A text that is no cheque is refused. The retry opens another scanner, and a single step back
  // from that one has to reach the choice, past the refused scan.
  await scan('no cheque');
  await pressLast('Tekrar Dene');
  await reach('QRCodeScanner');

  await move(pressBrowserBack);
  await screen.findByText(CHOICE);
  expect(store.getState().kkck.nonRegisteredUserInfo?.vkn).toBe('1112223334');
});

it('asks for the card unless the phone is said to be verified, and goes back through it', async () => {
  // The store starts with a verified phone, but neither canned reply below says so, and the card
  // step is still expected.
  const { backend } = await arrive([setGsmData({ isGsmVerified: true })]);
  backend.answer(NewUser, { hataKodu: 'E000', bankServiceInputId: '7' });
  backend.answer(Endpoints.Auth.VerifyKrsQuestion, { hataKodu: 'E000' });
  const maskedCellPhone = '(532) *** ** 10';
  backend.answer(VerifyKKCKCellPhoneByBankCard, { hataKodu: 'E000', bankServiceInputId: 9, maskedCellPhone });
  backend.answer(SendKKCKOtp, { hataKodu: 'E000', otpExpireTime: 90, maskedCellPhone: '(500) *** ** 66' });
  await fill({ tcIdentityNumber: '20000000282', birthDate: '21061994', phoneNumber: '5004445566', email: 'e@ce.com' });
  await pressLast('Devam Et');
  // The first press sends nothing, because the consent is still missing; it has to be read before
  // the form counts as valid.
  expect(backend.requests(NewUser)).toEqual([]);
  await readClarification();
  await pressLast('Devam Et');
  await answerQuestion();

  await typeCardDigits();
  await pressLast('Devam Et');
  await pressLast('Şifre Gönder');
  // A lifetime of 90 seconds starts at 01:30; the pattern also accepts 01:20 to 01:29, so a slow
  // run does not fail.
  await screen.findByText(/^01:(30|2\d)$/);
  // The number shown is the one from the card's reply, not the one that came with the code.
  // Likewise the request carries the card's id 9 instead of the earlier '7'.
  expect(screen.getByText(maskedCellPhone)).toBeOnTheScreen();
  expect(backend.requests(SendKKCKOtp)).toMatchObject([
    { body: { bankServiceInputId: 9, cellPhone: '5004445566', transactionType: 'UYELIK' } },
  ]);
  await move(pressBrowserBack);
  await screen.findByTestId(/_input_lastFourDigits$/);
});

it('verifies a corrected code only when asked, and then repeats only the confirmation that failed', async () => {
  const { backend } = await arrive();
  await nameCompany();
  await answerQuestion();
  await codeSent();
  await typeCode('000000');
  await screen.findByText(/SMS kodu hatalı/);
  await typeCode(backend);
  // Typing the corrected code must not send it: the single request so far is the one for 000000.
  expect(backend.requests(VerifyKKCKOtp)).toHaveLength(1);

  backend.answer(ConfirmKKCKUser, { errorCode: 'E1', errorMessage: 'Onaylanamadı' });
  await pressLast('Devam Et');
  await screen.findByText('Onaylanamadı');
  backend.restore(ConfirmKKCKUser);
  await pressLast('Devam Et');
  await screen.findByText(CHOICE);
  // Two verifications in all, one for the wrong code and one for the right. The last press
  // repeated the confirmation alone, since a third would otherwise be counted here.
  expect(backend.requests(VerifyKKCKOtp)).toHaveLength(2);
});

it('tells of a restriction, and leads back to the form', async () => {
  const { backend } = await arrive();
  backend.answer(SendKKCKOtp, { hataKodu: 'E601' });
  await nameCompany();
  await answerQuestion();
  await screen.findByText(/kısıt uygulanmıştır/);
  await pressLast('Tamam');
  // Going back to the form this way keeps what was typed, unlike a confirmed restart.
  await screen.findByDisplayValue('1112223334');
});

it("offers a login to a company's own user alone, and confirms no member who goes on without", async () => {
  const { backend, store } = await arrive();
  // The company's number with somebody else's identity brings no login offer and goes straight to
  // the question.
  await nameCompany('1234567890');
  await screen.findByText(QUESTION);
  await settled(store);
  await move(pressBrowserBack);

  await fill({ legalTcIdentityNumber: '10000000146', legalBirthDate: '14031988', legalPhoneNumber: '5001112233' });
  await pressLast('Devam Et');
  await pressLast('Giriş Yapmadan Devam Et');
  await answerQuestion();
  // The phone was overwritten with 5001112233, so the mask now ends in 33.
  await screen.findByText('(500) *** ** 33');
  await typeCode(backend);
  await screen.findByText(CHOICE);
  expect(backend.requests(ConfirmKKCKUser)).toEqual([]);

  await move(pressBrowserBack);
  await pressLast('Onayla');
  await nameCompany('1234567890', '10000000146', '14031988');
  await pressLast('Giriş Yap');
  await reach('Login');
  expect([shownParams(), store.getState().deepLink.path]).toEqual([{ initialTab: 1 }, 'check-registration-selection']);
  expectForgotten(store);
  // The form may still be mounted behind the login page, so hidden elements are searched too.
  expect(screen.queryByDisplayValue('ece@example.com', { includeHiddenElements: true })).toBeNull();
});
