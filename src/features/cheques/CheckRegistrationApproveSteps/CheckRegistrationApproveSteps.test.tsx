import { screen, waitFor } from '@testing-library/react-native';

import { navigate } from '@/navigation/navigationService';
import { Endpoints } from '@/services/endpoints';
import { accepted } from '@backend/envelope';
import { CHEQUES, qrContentOf, type ChequeLeaf } from '@backend/world/chequeLeaves';
import { rowOf } from '@backend/world/chequeRecords';
import { aRegistration, type ChequeRegistration } from '@backend/world/chequeRegistrations';
import { aCompanyMember, aMember } from '@backend/world/members';
import { connectBackend } from '@test/connectBackend';
import { press, pressLast, reach, readClarification, typeIntoField } from '@test/memberSteps';
import { pressBackButton, pressBrowserBack } from '@test/platform/backButton/backButton';
import { move, openRoutes, renderNavigator } from '@test/renderNavigator';
import { scan } from '@test/scan';

const { CheckInfoKKCK, CheckChangeControl, CheckSave, CheckUpdate, CheckCancel, CurrencyTypes, RequestList } =
  Endpoints.KKCK;
const SUMMARY = /^İlgili çek aşağıdaki bilgilerle/;

async function openList(chequeRegistrations: ChequeRegistration[], member = aMember()) {
  const backend = await connectBackend({ members: [member], chequeRegistrations });
  await renderNavigator({ loggedIn: { backend }, link: 'check-registration-system' });
  return backend;
}

async function openForm(leaf: ChequeLeaf) {
  await pressLast('Yeni Çek Kaydı Yap');
  await pressLast('Yeni Çek Kaydı');
  await scan(qrContentOf(leaf));
  await pressLast('Devam Et');
  await waitFor(() => expect(screen.getByTestId(/_select_currency$/)).toBeEnabled());
}

async function fillForm() {
  await typeIntoField('amount', '1234,5');
  await typeIntoField('dueDate', '31122040');
  await pressLast('Devam Et');
}

it("lets a company's cheque pass only with a verified drawer, and saves that one", async () => {
  const backend = await openList([]);
  await openForm(CHEQUES.company);
  await typeIntoField('editedByTckn', '70000000096');
  await typeIntoField('editedByBirthday', '05111979');
  await fillForm();
  await screen.findByText(SUMMARY);

  await move(pressBrowserBack);
  expect(screen.queryByDisplayValue('1.234,5')).toBeNull();
  await typeIntoField('editedByTckn', '10000000146');
  await typeIntoField('editedByBirthday', '14031988');
  backend.answer(CheckInfoKKCK, {});
  await fillForm();
  await screen.findByText(/^Keşideci bilgileri doğrulanamadı/);
  for (const refusal of [
    { errorCode: 'E1', errorMessage: 'Birinci' },
    { status: '500', hataMesaji: 'İkinci' },
    { code: 'E3', data: 'Üçüncü' },
  ]) {
    backend.answer(CheckInfoKKCK, refusal);
    await pressLast('Devam Et');
    await screen.findByText(Object.values(refusal)[1]!);
  }

  await typeIntoField('editedByTckn', '');
  await pressLast('Devam Et');
  await screen.findByText('0901 / Meridyen Bankası');
  await readClarification();
  await pressLast('Çeki Kaydet');
  await screen.findByText('Çek Başarıyla Kaydedildi');
  expect(openRoutes()).toEqual(['KkckResult']);
  expect(backend.requests(CheckSave)[0]?.body).toMatchObject({
    checkEditedTckn: '70000000096',
    checkAmount: '1234.50',
    checkCurrencyType: '50',
    checkExpiryDate: '31122040',
    kvkkTextReadInfo: true,
    transactionType: 'KAREKOD_CEK_KAYIT',
    requestedTckn: '10000000146',
    requestedVkn: '',
  });
});

it('saves nothing before the text is read and other data are confirmed, and tells a refusal', async () => {
  const backend = await openList([aRegistration(CHEQUES.person, { holder: { id: '20000000282', name: 'Ece Kaya' } })]);
  backend.fail(CurrencyTypes);
  await openForm(CHEQUES.person);
  await fillForm();
  await screen.findByText(SUMMARY);
  screen.getByText('Türk Lirası');

  backend.fail(Endpoints.Metadata.Agreement);
  await pressLast('Aydınlatma Metni’ni okudum.');
  await screen.findByText('Bilgiler şu anda görüntülenemiyor.');
  backend.restore(Endpoints.Metadata.Agreement);
  await pressLast('Tekrar Dene');
  await screen.findByText(/<h3/);
  await move(pressBackButton);
  await pressLast('Çeki Kaydet');
  await screen.findByText('Devam etmek için aydınlatma metnini okuyun.');
  expect(backend.requests(CheckChangeControl)).toEqual([]);

  await readClarification();
  await pressLast('Çeki Kaydet');
  await screen.findByText('Çek Bilgisi Uyuşmazlığı');
  expect(backend.requests(CheckSave)).toEqual([]);
  backend.answer(CheckSave, { errorCode: 'X1' });
  await pressLast('Onayla');
  await screen.findByText('Bir hata oluştu');
});

it('asks before entries are thrown away, but not for the preselected currency', async () => {
  const backend = await openList([]);
  backend.answer(CurrencyTypes, {
    currencyTypeList: [
      { value: '1', label: 'USD - Dolar' },
      { value: '50', label: 'TRY - Lira' },
    ],
  });
  await openForm(CHEQUES.person);
  screen.getByText('Dolar');
  await move(pressBackButton);
  screen.getByText('Dolar');
  await move(pressBrowserBack);
  await screen.findByText(/doğruluğunu kontrol edin/);

  await pressLast('Devam Et');
  await typeIntoField('amount', '5');
  await move(pressBrowserBack);
  await pressLast('Kaydetmeden Çık');
  await screen.findByText(/doğruluğunu kontrol edin/);
  await press('check_registration_approve_steps_btn_back');
  expect(openRoutes()).toEqual(['CheckRegistrationSelection']);
});

it("updates a company's registration once something has changed, with the typed member of staff", async () => {
  const holder = { id: '1234567890', name: 'Yılmaz' };
  const backend = await openList([aRegistration(CHEQUES.company, { holder, currency: '52' })], aCompanyMember());
  await pressLast('12.500 EUR');
  await pressLast('Çeki Güncelle');
  await scan(qrContentOf(CHEQUES.company));
  await screen.findByText('Euro');
  await pressLast('Devam Et');
  await screen.findByText(/herhangi bir değişiklik yapmadınız/);

  await typeIntoField('editedByTckn', '10000000146');
  await pressLast('Devam Et');
  await screen.findByText('Firma Vergi Kimlik No');
  await pressLast('Çeki Güncelle');
  await screen.findByText('Çek Başarıyla Güncellendi');
  expect(backend.requests(CheckInfoKKCK)).toHaveLength(1);
  expect(backend.requests(CheckUpdate)).toMatchObject([
    {
      method: 'PUT',
      body: {
        checkEditedTckn: '10000000146',
        checkAmount: '12500',
        checkCurrencyType: '52',
        checkCurrencyTypeDesc: 'Euro',
        requestedTckn: '',
        requestedVkn: holder.id,
        requestedVknUnmasked: holder.id,
        listType: 1,
      },
    },
  ]);
});

it('keeps a cheque in dollars, also where the list names its currency without the key', async () => {
  const registration = aRegistration(CHEQUES.person, { currency: '51' });
  const backend = await connectBackend({ chequeRegistrations: [registration] });
  const { checkCurrencyTypeCode: _, ...row } = rowOf(registration, 'holder');
  backend.answer(RequestList, { ...accepted, requestList: [row] });
  await renderNavigator({ loggedIn: { backend }, link: 'check-registration-system' });
  await pressLast('12.500 USD');
  await pressLast('Çeki Güncelle');
  await scan(qrContentOf(CHEQUES.person));
  await screen.findByText('ABD Doları');
  await typeIntoField('amount', '100');
  await pressLast('Devam Et');
  await screen.findByText(SUMMARY);
  await pressLast('Çeki Güncelle');
  await screen.findByText('Çek Başarıyla Güncellendi');
  expect(backend.requests(CheckUpdate)).toMatchObject([{ body: { checkCurrencyType: '51' } }]);
});

it('keeps the currency of a registration while the list is missing, and asks for that again', async () => {
  const backend = await openList([aRegistration(CHEQUES.person, { currency: '52' })]);
  backend.fail(CurrencyTypes);
  await pressLast('12.500 EUR');
  await pressLast('Çeki Güncelle');
  await scan(qrContentOf(CHEQUES.person));
  await screen.findByText('Döviz cinsleri şu anda görüntülenemiyor.');
  await typeIntoField('amount', '100');
  await pressLast('Devam Et');
  await screen.findByText(SUMMARY);
  screen.getByText('Euro');

  await move(pressBrowserBack);
  backend.restore(CurrencyTypes);
  await pressLast('Tekrar Dene');
  await waitFor(() => expect(screen.queryByText('Tekrar Dene')).not.toBeOnTheScreen());
  screen.getByText('Euro');
});

it('cancels any cheque from the choice, also after another was chosen in the list', async () => {
  await openList([aRegistration(CHEQUES.person), aRegistration(CHEQUES.otherPerson, { amount: '9000' })]);
  await pressLast('9.000 TRY');
  await pressLast('İptal Et');
  await move(() => navigate('CheckRegistrationSelection'));
  await pressLast('Çek Kaydı İptali');
  await scan(qrContentOf(CHEQUES.person));
  await reach('CheckCancellation');
});

it('stays on a cancellation that has failed, and goes back from it to the list', async () => {
  const backend = await openList([aRegistration(CHEQUES.person)]);
  await pressLast('12.500 TRY');
  await pressLast('İptal Et');
  await scan(qrContentOf(CHEQUES.person));
  await reach('CheckCancellation');
  backend.fail(CheckCancel, 400);
  await pressLast('Devam Et');
  await screen.findByText('Emin misiniz?');
  await pressLast('Çek Kaydını İptal Et');
  await screen.findByText('Çek iptali sırasında bir hata oluştu.');

  await press('check_cancellation_btn_back');
  expect(openRoutes()).toEqual(['CheckRegistrationSystem']);
});
