import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { goBack, navigate, reset } from '@/navigation/navigationService';
import { answerAlert, getShownAlert } from '@/platform/alert/alert';
import { Endpoints } from '@/services/endpoints';
import { setRoleId } from '@/store/authSection';
import { setRolePageMapping } from '@/store/rolePageMappingSection';
import { CHEQUES, qrContentOf } from '@backend/world/chequeLeaves';
import { aCompanyMember, aMember } from '@backend/world/members';
import { connectBackend } from '@test/connectBackend';
import { press, pressText, reach } from '@test/memberSteps';
import { addressOpener } from '@test/platform/addressOpener/addressOpener';
import { changeAppState } from '@test/platform/appState/appState';
import { pressBackButton, pressBrowserBack } from '@test/platform/backButton/backButton';
import { setCameraAccess } from '@test/platform/camera/camera';
import { stopClock } from '@test/platform/steadyClock/steadyClock';
import { move, openRoutes, renderNavigator, shownParams } from '@test/renderNavigator';
import { scan } from '@test/scan';

import type { ScanPurpose } from '../chequeCodes';
import { setSelectedCheck } from '../kkckSection';

jest.mock('@/navigation/routes', () =>
  jest
    .requireActual('@test/plainRoutes')
    .plainWhere((name: string) => !['QRCodeScanner', 'KkckResult', 'QRReportPurchase'].includes(name)),
);

const { CheckInfoKKCK, ControlKKCKCheck } = Endpoints.KKCK;
const CODE = qrContentOf(CHEQUES.person);

async function openScanner(transactionType: ScanPurpose = 'QR_CHECK_REGISTRATION', member = aMember()) {
  const backend = await connectBackend({ members: [member] });
  const { store } = await renderNavigator({ loggedIn: { backend }, link: 'check-registration-selection' });
  await move(() => navigate('QRCodeScanner', { transactionType }));
  return { backend, store };
}

it('asks once for one code, and runs the camera only while it is in sight', async () => {
  const { backend, store } = await openScanner('QR_CHECK_REGISTRATION', aCompanyMember());
  await screen.findByTestId('camera');
  await move(() => changeAppState('background'));
  expect(screen.queryByTestId('camera')).toBeNull();
  await move(() => changeAppState('active'));

  const release = backend.hang(CheckInfoKKCK);
  const camera = screen.getByTestId('camera');
  await act(async () => ['', CODE, CODE, 'another'].forEach(text => fireEvent(camera, 'code', text)));
  await screen.findByText('Çek bilgileri sorgulanıyor');
  expect(screen.queryByTestId('camera')).toBeNull();
  release();
  await reach('CheckRegistrationApproveSteps');

  expect(backend.requests(CheckInfoKKCK).map(({ body }) => body)).toMatchObject([
    { qrContent: CODE, requestedTckn: '', requestedVkn: '1234567890', checkUpdate: false, checkCancel: false },
  ]);
  expect(store.getState().kkck.qrCodeContent).toBe(CODE);
  await move(goBack);
  await screen.findByTestId('camera');
});

test.each([
  [200, { errorCode: 'E497' }, 'Kayıtlı Çek', /daha önceden sisteme kaydedilmiş/],
  [200, { code: 'V365', errorMessage: 'Banka bilmiyor' }, 'İşlem Başarısız', 'Banka bilmiyor'],
  [200, { hataKodu: 'E496', hataMesaji: 'Kendi çekiniz' }, 'İşlem Başarısız', 'Kendi çekiniz'],
  [500, { errorCode: 'E033', errorMessage: 'Yine deneyin' }, 'İşlem Başarısız', 'Yine deneyin'],
  [200, { hataKodu: 'E000', errorCode: 'E999' }, 'Çek Sorgulanamadı', /oluştu\.Lütfen/],
  [200, {}, 'Çek Sorgulanamadı', /oluştu\.Lütfen/],
])('answers a %s with %j by "%s"', async (status, reply, title, description) => {
  const { backend, store } = await openScanner();
  backend.answer(CheckInfoKKCK, reply, { status });
  await scan(CODE);

  await screen.findByText(title);
  screen.getByText(description);
  expect(store.getState().kkck).toMatchObject({ qrCodeContent: null, qrCodeInfo: status === 200 ? reply : null });
});

it('turns away another cheque than the selected one, holds Back there, and tries again for the same purpose', async () => {
  const { backend, store } = await openScanner('QR_CHECK_CANCEL');
  await move(() => store.dispatch(setSelectedCheck({ checkOrderNo: '1' })));
  await scan(qrContentOf(CHEQUES.registered));
  await screen.findByText(/^Kayıt iptali yapabilmeniz için listeden/);

  for (const back of [pressBackButton, pressBrowserBack, pressBackButton]) await move(back);
  await pressText('Tekrar Dene');
  stopClock();
  expect(openRoutes()).toEqual(['CheckRegistrationSelection', 'QRCodeScanner']);
  expect(shownParams()).toEqual({ transactionType: 'QR_CHECK_CANCEL' });
  // There is time to bring the right one.
  await scan(qrContentOf(CHEQUES.registered));
  expect(backend.requests(CheckInfoKKCK)).toHaveLength(1);
  await move(pressBackButton);
  expect(openRoutes()).toEqual(['CheckRegistrationSelection']);
});

it('opens nothing over a page that has covered it meanwhile', async () => {
  const { backend, store } = await openScanner();
  const release = backend.hang(CheckInfoKKCK);
  await scan(CODE);
  await move(() => navigate('AboutApp'));
  release();
  await waitFor(() => expect(store.getState().kkck.qrCodeInfo).not.toBeNull());
  await reach('AboutApp');
});

it("hands a controlled cheque to the report's purchase", async () => {
  const { backend, store } = await openScanner('QR_REPORT_PURCHASE', aCompanyMember());
  const reply = { hataKodu: 'E000', checkNo: CODE };
  backend.answer(ControlKKCKCheck, reply);
  await scan(CODE);

  await reach('QRReportPurchase');
  expect([shownParams(), store.getState().kkck.checkControlInfo]).toEqual([reply, reply]);
  expect(backend.requests(ControlKKCKCheck)[0]?.body).toMatchObject({ requestedTcknVkn: '1234567890' });
});

it.each([
  ['is still there', [500, 900, 900], 1],
  ['was out of sight', [500, 1600], 2],
  ['comes into sight after a while', [3000], 2],
  ['stays there', [500, 900, 900, 900], 2],
])('after Back, a cheque that %s (seen after %j ms) has been asked for %i times', async (_, waits, requests) => {
  const { backend } = await openScanner('QR_REPORT_PURCHASE', aCompanyMember());
  const pass = stopClock();
  await scan(CODE);
  await reach('QRReportPurchase');
  await move(pressBackButton);
  for (const ms of waits) {
    pass(ms);
    await scan(CODE);
  }
  expect(backend.requests(ControlKKCKCheck)).toHaveLength(requests);
});

it('takes the same cheque at once for whoever has left the scanner and opens it again', async () => {
  const { backend } = await openScanner('QR_REPORT_PURCHASE', aCompanyMember());
  stopClock();
  await scan(CODE);
  await reach('QRReportPurchase');
  await move(pressBackButton);
  await move(pressBackButton);
  await move(() => navigate('QRCodeScanner', { transactionType: 'QR_REPORT_PURCHASE' }));
  await scan(CODE);
  expect(backend.requests(ControlKKCKCheck)).toHaveLength(2);
});

it('tells of a control that cannot be read, and takes the same cheque at once for whoever tries again', async () => {
  const { backend } = await openScanner('QR_REPORT_PURCHASE');
  const pass = stopClock();
  backend.answer(ControlKKCKCheck, { hataKodu: 'E000', checkNo: CODE, uyapDecisionList: {} });
  await scan(CODE);
  await screen.findByText('Çek Sorgulanamadı');
  pass(1000);
  await pressText('Tekrar Dene');
  await scan(CODE);
  expect(backend.requests(ControlKKCKCheck)).toHaveLength(2);
});

it('scans nothing under the sheet that denies the page of a code, and then gives time to leave', async () => {
  const { backend, store } = await openScanner('QR_REPORT_PURCHASE', aCompanyMember());
  await move(() => store.dispatch(setRolePageMapping({ 5: ['QRReportPurchase'] })));
  await move(() => store.dispatch(setRoleId(5)));
  const pass = stopClock();
  await scan(CODE);
  await screen.findByText('Bu sayfaya erişim yetkiniz bulunmamaktadır.');
  expect(screen.queryByTestId('camera')).toBeNull();

  pass(5000);
  await pressText('Tamam');
  await scan(CODE);
  expect(backend.requests(ControlKKCKCheck)).toHaveLength(1);
});

it('says that the camera is refused, and notices a permission given meanwhile', async () => {
  setCameraAccess('denied');
  await openScanner();
  await screen.findByText(/kamera izni gerekiyor/);
  await waitFor(() => expect(getShownAlert()?.title).toBe('Kamera İzni Gerekli'));
  answerAlert(getShownAlert()?.buttons[0]);
  expect(addressOpener.openSettings).toHaveBeenCalled();

  await move(() => changeAppState('background'));
  setCameraAccess('granted');
  await move(() => changeAppState('active'));
  await screen.findByTestId('camera');
  expect(getShownAlert()).toBeUndefined();
});

it('offers a way on without a camera, and on a result page without its buttons', async () => {
  setCameraAccess('absent');
  await openScanner();
  await screen.findByText(/kamera bulunamadı/);
  await press('qr_code_scanner_btn_back');
  await reach('CheckRegistrationSelection');

  await move(() => reset('KkckResult'));
  await pressText('Ana Sayfa');
  expect(openRoutes()).toEqual(['BottomNavigation']);
});
