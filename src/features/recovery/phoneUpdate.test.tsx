import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { setOwnerData } from '@/features/auth/secureSdkSection';
import { navigate, navigationRef } from '@/navigation/navigationService';
import { Endpoints } from '@/services/endpoints';
import { accepted } from '@backend/envelope';
import { aCompanyMember, aMember } from '@backend/world/members';
import { connectBackend } from '@test/connectBackend';
import { press, pressText, reach, typeCardDigits, typeCode, typeInto, typeIntoField } from '@test/memberSteps';
import { pressBackButton } from '@test/platform/backButton/backButton';
import { move, openRoutes, renderNavigator } from '@test/renderNavigator';

const { Auth } = Endpoints;
const BANK_PHONE = '5007778899';
const FORM = 'update_phone_number_form_step';
const HELP_CENTRE = 'update_phone_number_help_center_form_step';

async function submitPhone(step: string, phone: string) {
  await typeIntoField('phoneNumber', phone);
  await press(`${step}_btn_button`);
}

async function submitCard(lastFour: string) {
  await typeCardDigits(lastFour);
  await press('update_phone_numberd_card_step_btn_button');
}

describe('a logged-in member', () => {
  async function openForm() {
    const backend = await connectBackend({ members: [aMember({ bankPhone: BANK_PHONE })] });
    await renderNavigator({ link: 'update-phone-form', loggedIn: { backend } });
    await screen.findByDisplayValue('+90 (500) 111 22 33');
    return backend;
  }

  it('cannot keep the number, and needs no card for one that the bank knows', async () => {
    const backend = await openForm();
    await submitPhone(FORM, '5001112233');
    expect(await screen.findByText(/farklı bir telefon numarası ile/)).toBeOnTheScreen();

    await submitPhone(FORM, BANK_PHONE);
    await typeCode(backend);

    expect(await screen.findByText('Anasayfa')).toBeOnTheScreen();
    expect(backend.requests(Auth.VerifyCellPhone)).toMatchObject([
      { body: { gsmNo: BANK_PHONE, islemKodu: 'PAROLAMI_UNUTTUM' } },
    ]);
    expect(backend.world.members[0]?.phone).toBe(BANK_PHONE);
  });

  it('can ask again for a present number that has not come', async () => {
    const backend = await connectBackend();
    backend.fail(Endpoints.Account.User);
    await renderNavigator({ link: 'update-phone-form', loggedIn: { backend } });
    await screen.findByText('Tekrar Dene');

    backend.restore(Endpoints.Account.User);
    await pressText('Tekrar Dene');
    expect(await screen.findByDisplayValue('+90 (500) 111 22 33')).toBeOnTheScreen();
  });

  it('stays when the reply does not say whether the number is verified', async () => {
    const backend = await openForm();
    backend.answer(Auth.VerifyCellPhone, accepted);
    await submitPhone(FORM, BANK_PHONE);
    await waitFor(() => expect(screen.getByTestId(`${FORM}_btn_button`)).toBeEnabled());

    expect([openRoutes(), backend.requests(Auth.SendOtp)]).toEqual([['UpdatePhoneNumberFormStep'], []]);
  });

  it("sends a refused card once, and a code to the bank's number only after agreeing to it", async () => {
    const backend = await openForm();
    await submitPhone(FORM, '5550001122');
    await submitCard('9999');
    await screen.findByText(/Kart bilgileriniz doğrulanamadı/);
    await submitCard('4444');
    await screen.findByText(/\(500\) \*\*\* \*\* 99 numarası ile devam/);
    expect(backend.requests(Auth.VerifyCellPhoneByBankCard)).toHaveLength(2);
    expect(backend.world.otps).toEqual([]);

    await move(() => fireEvent.press(screen.getByText('Devam Et')));
    await reach('Otp');
    expect(backend.world.otps).toMatchObject([{ phone: BANK_PHONE }]);
  });

  it('is asked nothing when the bank knows the typed number', async () => {
    const backend = await openForm();
    backend.answer(Auth.VerifyCellPhoneByBankCard, { ...accepted, gsmNo: '+90 555 000 11 22' });
    await submitPhone(FORM, '5550001122');
    await submitCard('4444');
    await reach('Otp');

    const body = { kartIlkAltiHane: '11112222', kartSonDortHane: '4444', islemKodu: 'PAROLAMI_UNUTTUM' };
    expect(backend.requests(Auth.VerifyCellPhoneByBankCard)).toMatchObject([{ body }, { body }]);
    expect(await screen.findByText('(555) *** ** 22')).toBeOnTheScreen();
  });
});

describe('the help centre', () => {
  const [tckn, vkn] = ['10000000146', '1234567890'];
  const typed = { 'T.C. Kimlik Numarası': tckn, 'Vergi Kimlik Numarası': vkn };

  it.each([
    { whose: "a stranger's typed", owner: {}, types: ['T.C. Kimlik Numarası'], sent: { tckn } },
    { whose: "the owner's", owner: { tckn: ` ${tckn} `, vkn }, types: [] as string[], sent: { tckn, vkn } },
    {
      whose: "the typed, not the owner's",
      owner: { tckn: '20000000282' },
      types: Object.keys(typed),
      sent: { tckn, vkn },
    },
  ])('sends $whose identity, and even Back from the result ends at the login', async ({ owner, types, sent }) => {
    const members = [aMember({ bankPhone: BANK_PHONE }), aCompanyMember({ bankPhone: BANK_PHONE })];
    const backend = await connectBackend({ members });
    await renderNavigator({ actions: [setOwnerData(owner)] });
    await move(() =>
      navigate('UpdatePhoneNumberHelpCenterFormStep', { memberType: sent.vkn ? 'COMMERCIAL' : 'INDIVIDUAL' }),
    );
    for (const [label, number] of Object.entries(typed)) {
      if (types.includes(label)) await typeInto(label, number);
      else expect(screen.queryByLabelText(label)).toBeNull();
    }
    await submitPhone(HELP_CENTRE, BANK_PHONE);
    await typeCode(backend);

    expect(await screen.findByText('Veltora hesabınıza giriş yapabilirsiniz.')).toBeOnTheScreen();
    const body = backend.requests(Auth.VerifyCellPhoneNonLogin)[0]?.body;
    expect({ tckn: body?.tckn, vkn: body?.vkn }).toEqual(sent);

    await move(pressBackButton);
    expect(openRoutes()).toEqual(['Login']);
  });

  it.each([
    { gsmDogrulandi: false, next: 'UpdatePhoneNumberCardStep' },
    { gsmDogrulandi: undefined, next: 'Otp' },
  ])('goes on to $next when the number is verified: $gsmDogrulandi', async ({ gsmDogrulandi, next }) => {
    const backend = await connectBackend();
    backend.answer(Auth.VerifyCellPhoneNonLogin, { ...accepted, gsmDogrulandi });
    backend.answer(Auth.SendOtp, accepted);
    await renderNavigator({ actions: [setOwnerData({ tckn })] });
    await move(() => navigate('UpdatePhoneNumberHelpCenterFormStep'));
    await submitPhone(HELP_CENTRE, BANK_PHONE);
    await reach(next);

    expect(navigationRef.getCurrentRoute()?.params).toMatchObject({ flowType: 'login' });
  });
});
