/*
 * Walks through the whole sign-up in the rendered navigator against a simulated backend: form,
 * credit question, card where needed, code, password, dashboard. openForm seeds the store and
 * opens the register link, passQuestion and reachCode advance from there, and choosePassword
 * finishes. A test bends one endpoint with backend.answer, puts it back with backend.restore, and
 * judges by the screen, the store and the request bodies. Counting requests matters most after a
 * failure, because a retry must repeat the failed step and not those before it.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { initializeSecureSdk } from '@/features/auth/mfa/useSecureSdk';
import { setSdkData } from '@/features/auth/secureSdkSection';
import { goBack, navigate, reset } from '@/navigation/navigationService';
import { Endpoints } from '@/services/endpoints';
import { accepted, refused } from '@backend/envelope';
import { anApplicant } from '@backend/world/applicants';
import { lastOtp } from '@backend/world/otps';
import { connectBackend } from '@test/connectBackend';
import { press, reach, typeCardDigits, typeCode, typeCredentials, typeInto } from '@test/memberSteps';
import { pressBackButton } from '@test/platform/backButton/backButton';
import { move, openRoutes, renderNavigator } from '@test/renderNavigator';
import { settled } from '@test/settled';

import { setOtpData, setRegisterFormStepData, type RegisterFormStepData } from '../registerSection';

const { Auth, Metadata, SecureSdkAuth } = Endpoints;
const SUBMIT_FORM = 'register_btn_registerFormStep_submit';
const SUBMIT_PASSWORD = 'password_step_btn_UYELIK_submit';
const SHEET_BUTTON = 'register_text_infoButton';
/**
 * Differs from the number in FILLED_FORM. The tests using it need a card check before a code may
 * be sent.
 */
const OTHER_PHONE = { phoneNumber: '+90 (555) 000 11 22' };

const FILLED_FORM: RegisterFormStepData = {
  tckn: anApplicant().tckn,
  phoneNumber: '+90 (500) 444 55 66',
  birthDate: '21.06.1994',
  email: 'ece@example.com',
  clarificationText: true,
  membershipAgreement: true,
  contactAgreement: false,
  clarificationTextReadEnough: true,
  membershipAgreementReadEnough: true,
};

/**
 * sdkEnabled is split off because it belongs to the SDK's state; the remaining options overwrite
 * single fields of FILLED_FORM.
 */
async function openForm({
  sdkEnabled = false,
  ...form
}: Partial<RegisterFormStepData> & { sdkEnabled?: boolean } = {}) {
  // The applicant has no former products, which fits the "never used" answer that passQuestion
  // gives.
  const backend = await connectBackend({ applicants: [anApplicant({ formerProducts: [] })] });
  const actions = [setRegisterFormStepData({ ...FILLED_FORM, ...form }), setSdkData({ sdkEnabled })];
  const { store } = await renderNavigator({ link: 'register', actions });
  // Needs the store that renderNavigator returns, so it cannot come earlier.
  await act(() => initializeSecureSdk(store));
  await screen.findByTestId(SUBMIT_FORM);
  // Reads the requests at the moment of the call, so the same helper can be asked again after
  // further steps.
  const bodies = (path: string) => backend.requests(path).map(({ body }) => body);
  const settle = () => settled(store);
  return { backend, store, bodies, settle };
}

/**
 * "Never used" is the shortest way through, since it needs neither a bank nor a product.
 */
async function passQuestion() {
  await press(SUBMIT_FORM);
  await press('register_container_radioButtonGroup_optionRow_didNotUse');
  await press('krs_step_btn_submit');
}

async function reachCode(options?: Parameters<typeof openForm>[0]) {
  const signUp = await openForm(options);
  await passQuestion();
  // The masked number appears once the code has been sent. Reading lastOtp before that could find
  // no code in the backend's world.
  await screen.findByText('(500) *** ** 66');
  return { ...signUp, code: lastOtp(signUp.backend.world) };
}

async function choosePassword() {
  await typeInto('Yeni Şifre', '190928');
  await typeInto('Yeni Şifre Tekrar', '190928');
  await press(SUBMIT_PASSWORD);
}

describe('the form', () => {
  it('sends nothing for somebody under 18', async () => {
    // Born on 1 January of the year 17 years back, the person is 17 from the first day of this
    // year to the last, so the result does not depend on the date of the run.
    const { bodies } = await openForm({ birthDate: `01.01.${new Date().getFullYear() - 17}` });
    await press(SUBMIT_FORM);
    await screen.findByText(/18 yaşını doldurmamış/);
    expect(bodies(Auth.Register)).toEqual([]);
  });

  // The server's own text is "Sunucu" in each case, while the expected messages differ from it:
  // they are chosen by the code.
  it.each([
    ['E001', 'İşleminize devam edilemiyor', 'Kimlik Bilgileri Doğrulanamadı'],
    ['E601', 'İşleminize devam edilemiyor', /Saat 00:00’dan sonra/],
    ['E026', 'Bilgilendirme', /giriş yapabilir veya şifrenizi/],
    ['E999', 'Eksik veya hatalı bilgi', 'Girdiğiniz bilgileri kontrol edip tekrar deneyin.'],
  ])('explains the refusal %s in one sheet', async (code, title, message) => {
    const { backend } = await openForm();
    backend.answer(Auth.Register, refused(code, 'Sunucu'));
    await press(SUBMIT_FORM);
    await screen.findByText(message);
    // Hidden elements are counted too, so a second sheet lying behind the first would be noticed.
    expect(screen.getAllByText(title, { includeHiddenElements: true })).toHaveLength(1);
  });

  it('leads a member to the password recovery, with the login below it', async () => {
    await openForm({ tckn: '10000000146' });
    await press(SUBMIT_FORM);
    await press('register_text_infoTextButton');
    await reach('UserIdentityStep');
    // Listed from the bottom up: going back from the recovery leads to the login, not to the
    // abandoned form.
    expect(openRoutes()).toEqual(['BottomNavigation', 'Login', 'UserIdentityStep']);
  });

  it('keeps a tick only for a text that has come and was read', async () => {
    const { backend, bodies, settle } = await openForm();
    const box = 'register_checkbox_membershipAgreement';
    const approve = 'register_modal_agreement_textwall_button_approve';
    backend.answer(Metadata.Agreement, refused('E404', 'Sözleşme bulunamadı.'));
    await press(box);
    await press(box);
    await screen.findByText('Sözleşme bulunamadı.');
    // Without the text there must be no approve button, or something unseen could be accepted.
    expect(screen.queryByTestId(approve)).toBeNull();
    await settle();
    await move(pressBackButton);
    // Closing the sheet without approval leaves the box empty.
    await waitFor(() => expect(screen.getByTestId(box)).not.toBeChecked());

    backend.restore(Metadata.Agreement);
    await press(box);
    await screen.findByText(/Taraflar/);
    await press(approve);
    await waitFor(() => expect(screen.getByTestId(box)).toBeChecked());

    const email = 'yeni@example.com';
    await typeInto('E-posta', email);
    // The agreement is requested with the e-mail address and the phone, so after a change of
    // address the earlier approval no longer covers the text.
    expect(screen.getByTestId(box)).not.toBeChecked();
    await press(box);
    await press(approve);
    await press(SUBMIT_FORM);
    await screen.findByTestId('krs_step_btn_submit');
    await settle();
    const { phoneNumber: phone } = FILLED_FORM;
    // The last request is the one made after the change and must carry the new address. The phone
    // goes out here as it was typed, unlike gsmNo in the registration.
    expect(bodies(Metadata.Agreement).at(-1)).toMatchObject({ agreementType: '4', email, phone });
  });
});

// Runs the same steps with and without the multi-factor layer, since the password takes a
// different route in each.
it.each([false, true])('signs up with a known phone (multi-factor layer: %p)', async sdkEnabled => {
  const { backend, store, bodies, code, settle } = await reachCode({ sdkEnabled });
  await typeCode(code);
  await choosePassword();
  await reach('Dashboard');
  await settle();

  // The typed values are reduced before sending: +90 (500) 444 55 66 becomes 5004445566, and
  // 21.06.1994 becomes 21061994.
  expect(bodies(Auth.Register)).toMatchObject([
    { gsmNo: '5004445566', dogumTarihi: '21061994', vkn: '', acikRizaVeriIsleme: true, iletisimTercihleriSms: false },
  ]);
  // With the layer on, the password never goes to the NewPassword endpoint and one binding appears
  // instead; with it off it is exactly the reverse.
  expect(bodies(Auth.NewPassword)).toHaveLength(sdkEnabled ? 0 : 1);
  expect(backend.world.bindings).toHaveLength(sdkEnabled ? 1 : 0);
  // Finishing also empties the registration, so a later visit starts at the first step with a
  // blank form.
  expect(store.getState()).toMatchObject({
    auth: { isAuthenticated: true, memberType: 'individual', accountInfo: { nameSurname: 'Ece Kaya' } },
    register: { currentStep: 0, isOtpStep: false, registerFormStepData: { tckn: '' } },
  });
});

it("sends the code of an unproven phone to the card's number, and nowhere without one", async () => {
  const { backend, bodies } = await openForm(OTHER_PHONE);
  // Fixed acceptances for the steps on the way, so that the outcome depends on the card reply
  // alone. This one is accepted but names no phone number, and that must count as a failure.
  backend.answer(Auth.Register, accepted);
  backend.answer(Auth.VerifyKrsQuestion, accepted);
  backend.answer(Auth.VerifyCellPhoneByBankCard, accepted);
  await passQuestion();
  await typeCardDigits();
  await press('register_btn_cardValStep_submit');
  await screen.findByText(/Beklenmeyen bir hata/);
  expect(bodies(Auth.SendOtp)).toEqual([]);

  // Now the reply names a number, and the code has to go there and not to the typed 555 number.
  backend.answer(Auth.VerifyCellPhoneByBankCard, { ...accepted, gsmNo: '5004445566' });
  backend.answer(Auth.SendOtp, refused('E746', 'SMS iletilemedi.'));
  await press('register_btn_cardValStep_submit');
  await screen.findByText('SMS iletilemedi.');
  // The card was sent twice by now; the first request is enough to show the form of the digits.
  expect(bodies(Auth.VerifyCellPhoneByBankCard)[0]).toMatchObject({ kartIlkAltiHane: '11112222' });
  expect(bodies(Auth.SendOtp)).toMatchObject([{ otpTelefonu: '5004445566', islemKodu: 'UYELIK' }]);

  // The sheet leads back to the form, which still holds what was typed.
  await press(SHEET_BUTTON);
  await screen.findByDisplayValue(FILLED_FORM.email);
});

it('sends no code to an unproven phone when the answer is accepted after the member has gone back', async () => {
  const { backend, bodies, settle } = await openForm(OTHER_PHONE);
  await press(SUBMIT_FORM);
  await press('register_container_radioButtonGroup_optionRow_didNotUse');
  // Holds the reply back until release is called, which allows going back while the request is
  // under way.
  const release = backend.hang(Auth.VerifyKrsQuestion);
  await move(() => fireEvent.press(screen.getByTestId('krs_step_btn_submit')));
  // Leaving before the request is out would test nothing, as there would be no late reply to
  // release.
  await waitFor(() => expect(bodies(Auth.VerifyKrsQuestion)).toHaveLength(1));
  await move(pressBackButton);
  await move(release);
  await settle();
  await move(() => {});

  // An absence proves something only after the late reply has been worked through, hence the
  // waiting before it.
  expect(bodies(Auth.SendOtp)).toEqual([]);
  expect(screen.getByTestId(SUBMIT_FORM)).toBeOnTheScreen();
});

describe('the code', () => {
  // An empty reply and one with E000 beside another errorCode must both be refused, while the
  // explicit nulls further down count as a pass.
  it.each([{}, { hataKodu: 'E000', errorCode: 'E120' }])(
    'is verified by itself once, and %j is no pass',
    async reply => {
      const { backend, bodies, code } = await reachCode();
      backend.answer(Auth.VerifyOtp, reply);
      await typeCode('000000');
      await screen.findByTestId('register_text_infoTitle');
      // How the server may write that it has nothing to object to.
      backend.answer(Auth.VerifyOtp, { hataKodu: null, hataMesaji: null });
      await typeCode(code);
      // Still one request: the first complete code was sent by itself, but after its failure the
      // corrected one waits for the button.
      expect(bodies(Auth.VerifyOtp)).toHaveLength(1);
      await press('register_btn_otp_submit');
      await screen.findByTestId(SUBMIT_PASSWORD);
    },
  );

  it('is replaced by a new one on request, and a restriction leads back to the form', async () => {
    const { backend, bodies, store } = await reachCode();
    // Moves the sending back by 200,000 ms, that is 200 seconds, against an otpExpireTime of 180,
    // so the code counts as lapsed and a new one can be requested.
    await move(() => store.dispatch(setOtpData({ otpId: 1, otpExpireTime: 180, sentAt: Date.now() - 200_000 })));
    backend.answer(Auth.SendOtp, { ...accepted, otpId: 8, otpSiraNo: 2 });
    await press('register_btn_otp_resend');
    // Typing must wait until the new code's data is in the store, because the check below expects
    // otpId 8 and otpSiraNo 2 in the request.
    await waitFor(() => expect(store.getState().register.otpData?.otpId).toBe(8));
    backend.answer(Auth.VerifyOtp, refused('E601', 'Sunucu'));
    await typeCode('000000');
    await screen.findByText(/Saat 00:00’dan sonra/);
    expect(bodies(Auth.VerifyOtp)).toMatchObject([{ otpId: 8, otpSiraNo: 2 }]);
    await press(SHEET_BUTTON);
    // Both values are checked, as the code is shown within the flow by its own flag beside the
    // step number.
    expect(store.getState().register).toMatchObject({ currentStep: 0, isOtpStep: false });
  });

  it('is still known after leaving and coming back', async () => {
    const { bodies, code, settle } = await reachCode();
    await move(goBack);
    await settle();
    await move(() => navigate('Register'));
    await screen.findByText('(500) *** ** 66');
    await typeCode(code);
    await screen.findByTestId(SUBMIT_PASSWORD);
    // The ids are still those of the first code, so coming back did not replace it and the code
    // read earlier remains valid.
    expect(bodies(Auth.VerifyOtp)).toMatchObject([{ otpId: 1, otpSiraNo: 1, otpDegeri: code }]);
  });

  it('is not sent again when the activation after it failed', async () => {
    const { backend, bodies, code, settle } = await reachCode({ sdkEnabled: true });
    // The code itself passes and the activation after it fails. The next press must resume at the
    // activation, as the code has already been used.
    backend.answer(SecureSdkAuth.CreateActivationToken, refused('E033', 'Tekrar deneyin.'));
    await typeCode(code);
    await screen.findByText('Tekrar deneyin.');
    await settle();
    backend.restore(SecureSdkAuth.CreateActivationToken);
    await press('register_btn_otp_submit');
    await screen.findByTestId(SUBMIT_PASSWORD);
    expect(bodies(Auth.VerifyOtp)).toHaveLength(1);
  });
});

it.each([false, true])('repeats a failed confirmation alone (multi-factor layer: %p)', async sdkEnabled => {
  const { backend, bodies, code, settle } = await reachCode({ sdkEnabled });
  // By this point the password is set and just the confirmation fails.
  backend.answer(Auth.ConfirmUser, refused('E100', 'Şu an olmuyor.'));
  await typeCode(code);
  await choosePassword();
  await screen.findByText('Şu an olmuyor.');
  backend.restore(Auth.ConfirmUser);
  await press(SUBMIT_PASSWORD);
  await reach('Dashboard');
  await settle();
  // One request of the preceding step, whichever the layer uses, shows that the second press did
  // not set the password again.
  expect(bodies(sdkEnabled ? SecureSdkAuth.CheckActivationStatus : Auth.NewPassword)).toHaveLength(1);
});

it('takes the password again when the binding was not confirmed', async () => {
  const { backend, bodies, code, settle } = await reachCode({ sdkEnabled: true });
  backend.answer(SecureSdkAuth.CheckActivationStatus, refused('E033', 'Tekrar deneyin.'));
  await typeCode(code);
  await choosePassword();
  // The first token belongs to the verified code, the second to the new attempt after the failed
  // status check. The password fields keep their values, so pressing the button again is enough.
  await waitFor(() => expect(bodies(SecureSdkAuth.CreateActivationToken)).toHaveLength(2));
  await settle();
  backend.restore(SecureSdkAuth.CheckActivationStatus);
  await press(SUBMIT_PASSWORD);
  await reach('Dashboard');
  await settle();
});

it('activates anew when the password comes after the activation has lapsed', async () => {
  const { backend, bodies, code, settle } = await reachCode({ sdkEnabled: true });
  await typeCode(code);
  await screen.findByTestId(SUBMIT_PASSWORD);
  // An expiry of 0 lies in the past for any clock. The password form has to be on screen first, so
  // that the activation already exists.
  for (const activation of backend.world.activations.values()) activation.expiresAt = 0;
  await choosePassword();
  await reach('Dashboard');
  await settle();
  // One code check and one binding: the new activation neither asks for the code again nor leaves
  // a second binding behind.
  expect([bodies(Auth.VerifyOtp).length, backend.world.bindings.length]).toEqual([1, 1]);
});

it("does not go on in the session of somebody else's login", async () => {
  const { backend, code } = await reachCode();
  await typeCode(code);
  await screen.findByTestId(SUBMIT_PASSWORD);
  // Leaves in the middle of the password step and logs in as an existing member up to that login's
  // own code.
  await move(() => reset('Login'));
  await typeCredentials(backend.world.members[0]!);
  await reach('Otp');
  await move(() => navigate('Register'));
  // Returning shows the form and not the password step: the progress of the earlier session is
  // dropped, the typed data is kept.
  expect(await screen.findByDisplayValue(FILLED_FORM.email)).toBeOnTheScreen();
});

// The same button does two things: from the code it returns to the form with its data, from the
// form it leaves the flow and clears it.
it("goes back to the filled form by the header's button, and from there out with the form emptied", async () => {
  const { store, settle } = await reachCode();
  await press('register_btn_back');
  await screen.findByDisplayValue(FILLED_FORM.email);
  expect(screen.queryByRole('progressbar')).toBeNull();
  await press('register_btn_back');
  await reach('Dashboard');
  await settle();
  // Checked in the store, because the form is no longer on screen.
  expect(store.getState().register.registerFormStepData.email).toBe('');
});
