/*
 * Walks through the invoice address form in the navigator against a simulated backend. The tests
 * cover a district that depends on its city, an e-mail address changed on the way, a refused save,
 * a missing e-mail address and an address that cannot be read. They wait for "Kadıköy", the
 * district of the stored address, as the sign that the form is filled.
 */
import { screen, waitFor } from '@testing-library/react-native';

import { goBack } from '@/navigation/navigationService';
import { Endpoints } from '@/services/endpoints';
import { refused } from '@backend/envelope';
import { aMember, type Member } from '@backend/world/members';
import { connectBackend } from '@test/connectBackend';
import { press, pressText, reach, typeInto } from '@test/memberSteps';
import { move, renderNavigator } from '@test/renderNavigator';

const { SaveEmail, User, UserInvoice } = Endpoints.Account;
const SAVE = 'invoice_preferences_btn_selectInvoiceAdressFormStep_continueButton';
const CITY = 'invoice_preferences_select_city';
const DISTRICT = 'invoice_preferences_select_district';

/**
 * The codes are stored as numbers here, while a save sends them as text, such as '6' and '602' in
 * the first test.
 */
const invoiceAddress = { adres: 'Moda Caddesi 5', ilKodu: 34, ilceKodu: 3407 };

/**
 * The given fields go last and win, so a test names just what differs from a member with a
 * complete address.
 */
const connect = (fields: Partial<Member> = {}) => connectBackend({ members: [aMember({ invoiceAddress, ...fields })] });
type Backend = Awaited<ReturnType<typeof connect>>;

const open = (backend: Backend) => renderNavigator({ link: 'invoice-preferences', loggedIn: { backend } });
/**
 * The endpoint serves reads and saves alike, so the method has to tell them apart.
 */
const saves = (backend: Backend) => backend.requests(UserInvoice).filter(({ method }) => method === 'PUT');

async function choose(field: string, name: string) {
  await press(field);
  await pressText(name);
}

jest.mock('@/features/dashboard/Dashboard/Dashboard', () => ({ Dashboard: () => null }));

it('empties the district for a new city, and keeps the typed address', async () => {
  const backend = await connect();
  await open(backend);
  await screen.findByText('Kadıköy');
  await typeInto('Adres', 'Atatürk Bulvarı 7');
  await choose(CITY, 'Ankara');
  await press(SAVE);
  await screen.findByText('Bu alan boş bırakılamaz.');
  // Had the old district stayed, this press would have sent Ankara with a district of another
  // city.
  expect(saves(backend)).toEqual([]);

  await choose(DISTRICT, 'Çankaya');
  await press(SAVE);
  await screen.findByText('Adres Kaydedildi');
  expect(saves(backend)).toMatchObject([
    { body: { eposta: 'deniz.yilmaz@example.com', ilKodu: '6', ilceKodu: '602', adres: 'Atatürk Bulvarı 7' } },
  ]);
});

it('saves the e-mail address that was changed on the way, and keeps what was typed before', async () => {
  const backend = await connect();
  await open(backend);
  await screen.findByText('Kadıköy');
  await typeInto('Adres', 'Atatürk Bulvarı 7');
  // Leaves the form while the typed address is unsaved; the last expectation checks that it
  // survived.
  await press('contact_info_btn_email');
  await typeInto('E-posta Adresi', 'deniz@example.org');
  // The server has saved it, but nobody is told.
  backend.drop(SaveEmail);
  await press('verify_email_btn_verify');
  await screen.findByText(/sonucu alınamadı/);
  // With the reply lost, the form can learn of the new address only by reading the member again.
  backend.world.members[0]!.email = 'deniz@example.org';

  // That read fails at first. The form then cannot know which e-mail address holds, so a press on
  // save must send nothing until the retry succeeds.
  backend.fail(User);
  await move(goBack);
  await screen.findByText('Tekrar Dene');
  await press(SAVE);
  expect(saves(backend)).toEqual([]);
  backend.restore(User);
  await pressText('Tekrar Dene');
  await screen.findByText('deniz@example.org');
  await press(SAVE);
  await screen.findByText('Adres Kaydedildi');
  expect(saves(backend)).toMatchObject([{ body: { eposta: 'deniz@example.org', adres: 'Atatürk Bulvarı 7' } }]);
});

it('stays with its values and the message when the save is refused', async () => {
  const backend = await connect();
  await open(backend);
  await screen.findByText('Kadıköy');
  // Set after the address is on the screen, because this answer would refuse the read as well.
  backend.answer(UserInvoice, refused('E100', 'Adres geçersiz'));
  await press(SAVE);
  await screen.findByText('Adres geçersiz');
  await reach('InvoicePreferences');
  expect(screen.getByLabelText('Adres')).toHaveDisplayValue('Moda Caddesi 5');
});

it('says what a member without e-mail lacks', async () => {
  const backend = await connect({ email: '' });
  await open(backend);
  // The postal address is complete, so the missing e-mail address alone holds the save back.
  await screen.findByText('Kadıköy');
  await press(SAVE);
  expect(await screen.findByTestId('invoice_preferences_text_form_error_email')).toHaveTextContent(
    'Bu alan boş bırakılamaz.',
  );
  expect(saves(backend)).toEqual([]);
});

it('shows no form in the place of an unread address, and no old failure once it is read', async () => {
  const backend = await connect();
  backend.answer(UserInvoice, refused('E100', 'Okunamadı'));
  await open(backend);
  await screen.findByText('Okunamadı');
  // Without a save button, no empty form can overwrite an address that was never read.
  expect(screen.queryByTestId(SAVE)).toBeNull();

  backend.restore(UserInvoice);
  await pressText('Tekrar Dene');
  await screen.findByText('Kadıköy');
  // The message may leave the screen a moment after the form appears, so its absence is waited
  // for.
  await waitFor(() => expect(screen.queryByText('Okunamadı')).not.toBeOnTheScreen());
});
