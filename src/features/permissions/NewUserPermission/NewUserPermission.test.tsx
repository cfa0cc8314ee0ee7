/*
 * Drives the page for a new exception as a member would, from its link to the request that creates
 * it, and checks the schema's messages on their own. The helpers open the page, fill it in and
 * submit it. Where timing matters, the reply to the query about the grantee is held back with
 * hang, the form or the tab is changed meanwhile, and the release shows which values count.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { getCurrentScreen } from '@/navigation/navigationService';
import { Endpoints } from '@/services/endpoints';
import { t } from '@/services/translations/i18n';
import type { Backend } from '@backend/startBackend';
import { connectBackend } from '@test/connectBackend';
import { press, pressText, typeInto, typeIntoField } from '@test/memberSteps';
import { move, renderNavigator } from '@test/renderNavigator';

import { exceptionSchema } from './exceptionForm';

const { TimeList, UserPermissions, TcknVknQuery } = Endpoints.Permission;
const SUBMIT = 'new_user_permission_submit_button';
const ACCESS = 'new_user_permission_checkbox_explicitConsentDataAccess';

/**
 * Member 0 is asked for a person's consents, member 1 for the one sentence of a company's user.
 * 'Risk Raporu' is the report type selected by default, so finding it means the form is drawn.
 */
async function open(memberIndex: number) {
  const backend = await connectBackend();
  const member = backend.world.members[memberIndex];
  await renderNavigator({ link: 'new-user-permission', loggedIn: { backend, member } });
  await screen.findByText('Risk Raporu');
  return { backend };
}

async function chooseDuration() {
  await press('new_user_permission_select_permissionDuration');
  await pressText('3 Ay');
}

/**
 * The last press is on the sentence that labels the company's single box, which ticks it.
 */
async function fillAsCompany() {
  await pressText('Firma');
  await typeInto('Vergi Kimlik Numarası', '9876543210');
  await chooseDuration();
  await pressText(/Tekstil.* firmasının Risk Raporunun; yukarıda belirlediğim firma/);
}

/**
 * Waits until the query has been sent, not until it is answered, so that a test can act while the
 * reply hangs.
 */
async function submitUnanswered(backend: Backend) {
  await move(() => fireEvent.press(screen.getByTestId(SUBMIT)));
  await waitFor(() => expect(backend.requests(TcknVknQuery)).toHaveLength(1));
}

/**
 * The body of the first creation request, or undefined when none was sent.
 */
const created = (backend: Backend) => backend.requests(UserPermissions)[0]?.body;

// An empty text meets the message for a missing value, a wrong one the message for an invalid
// value: 123456789 has nine digits where ten are needed, and 05.03.19__ is a date whose year is
// half typed.
it.each([
  ['individual', 'tckn', '', 'TCKN alanı zorunludur'],
  ['individual', 'tckn', '10000000147', 'Geçerli bir TCKN giriniz'],
  ['individual', 'birthDate', '', 'Doğum tarihi zorunludur'],
  ['individual', 'birthDate', '05.03.19__', 'Geçerli bir doğum tarihi girin (GG.AA.YYYY)'],
  ['corporate', 'vkn', '123456789', 'Lütfen geçerli bir VKN girin.'],
  ['corporate', 'explicitConsentDataAccess', false, 'Veri erişim izni zorunludur'],
] as const)('refuses on the %s tab %s = %p', (kind, field, value, message) => {
  // Validates the one field by itself, so the others may be absent from the values.
  expect(() => exceptionSchema(kind, false, t).validateSyncAt(field, { [field]: value })).toThrow(message);
});

it('lets a person give one with the consent to data access alone, and creates what was checked', async () => {
  const { backend } = await open(0);
  await typeInto('T.C. Kimlik Numarası', '90000000032');
  await typeIntoField('birthDate', '05.03.1990');
  await chooseDuration();
  await press(ACCESS);
  await pressText('Okudum, Onayladım');
  const release = backend.hang(TcknVknQuery);
  await submitUnanswered(backend);
  // Typed while the query is still out. The question, the success text and the request must all
  // keep the number that was queried, 90000000032.
  await typeInto('T.C. Kimlik Numarası', '30000000014');
  release();
  await screen.findByText('E*** D**** için onay vermek istiyor musunuz?');
  await pressText('Onayla');

  await screen.findByText('90000000032 TC kimlik numaralı şahısa 3 aylık istisna tanımlandı.');
  // The date loses its dots (05.03.1990 becomes 05031990), and '3 Ay' is sent as '3'. The two
  // consents left unticked go out as false.
  expect(created(backend)).toMatchObject({
    permissionProfileBean: {
      tcknVkn: '90000000032',
      idType: '1',
      birthday: '05031990',
      consentValidityYear: '3',
      name: 'E*** D****',
    },
    consentType: '1',
    reportType: '2',
    explicitConsentDataAccess: true,
    explicitConsentDataProcess: false,
    lightingTextClicked: false,
  });
});

it('asks again for the durations when none came', async () => {
  const backend = await connectBackend();
  backend.answer(TimeList, { permissionTimeList: [] });
  await renderNavigator({ link: 'new-user-permission', loggedIn: { backend } });
  await screen.findByText('Bilgiler şu anda görüntülenemiyor.');

  // The empty list is replaced by the backend's usual reply before the retry, so the durations can
  // only come from a second request.
  backend.restore(TimeList);
  await pressText('Tekrar Dene');
  await chooseDuration();
});

it("sends none of a company's boxes, and takes a refusal by code for no success", async () => {
  const { backend } = await open(1);
  // The status alone would read as success; errorCode has to decide, keep the page open and show
  // the message.
  backend.answer(UserPermissions, { status: '200', errorCode: 'X1', errorMessage: 'Tanımlanamadı.' });
  await fillAsCompany();
  await press(SUBMIT);
  await pressText('Onayla');

  await screen.findByText('Tanımlanamadı.');
  expect(getCurrentScreen()).toBe('NewUserPermission');
  // The ticked sentence stays in the form: the request has no field for it, and the person's three
  // consents are sent as false.
  expect(created(backend)).not.toHaveProperty('reportApproval');
  expect(created(backend)).toMatchObject({
    permissionProfileBean: { tcknVkn: '9876543210', idType: '2', birthday: '' },
    explicitConsentDataAccess: false,
    explicitConsentDataProcess: false,
    lightingTextClicked: false,
  });
});

it("takes a company's approval back when another report type changes its words", async () => {
  await open(1);
  await fillAsCompany();
  expect(screen.getByRole('checkbox')).toBeChecked();
  await press('new_user_permission_select_reportType');
  await pressText('Çek Raporu');
  await screen.findByText(/firmasının Çek Raporunun/);
  // The member approved the sentence about 'Risk Raporunun', so that tick must not stand for the
  // new wording.
  expect(screen.getByRole('checkbox')).not.toBeChecked();
});

it('begins afresh on the other tab, where a late reply opens nothing', async () => {
  const { backend } = await open(1);
  const release = backend.hang(TcknVknQuery);
  await fillAsCompany();
  await submitUnanswered(backend);
  await pressText('Şahıs');
  release();

  // Gives the released reply 400 ms to open the confirmation, and passes only if it never appears.
  await expect(screen.findByText('İstisna Tanımı Onayı', {}, { timeout: 400 })).rejects.toThrow('Unable to find');
  expect(screen.getByRole('checkbox')).not.toBeChecked();
  expect(screen.getByText('Risk Raporu')).toBeOnTheScreen();
  // The chosen duration is gone, while the report type is back at its default.
  expect(screen.queryByText('3 Ay')).toBeNull();
});
