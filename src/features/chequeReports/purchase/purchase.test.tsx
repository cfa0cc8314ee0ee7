import { screen } from '@testing-library/react-native';

import { navigate } from '@/navigation/navigationService';
import { Endpoints } from '@/services/endpoints';
import { i18n } from '@/services/translations/i18n';
import { accepted, refused } from '@backend/envelope';
import type { Backend } from '@backend/startBackend';
import { CHEQUES, qrContentOf, type ChequeLeaf } from '@backend/world/chequeLeaves';
import { connectBackend } from '@test/connectBackend';
import { pressText, reach, typeInto } from '@test/memberSteps';
import { pressBackButton } from '@test/platform/backButton/backButton';
import { approveAgreements } from '@test/purchase';
import { move, openRoutes, renderNavigator, shownParams } from '@test/renderNavigator';
import { scan } from '@test/scan';

import { SCAN_FOR_REPORT } from '../useScanForReport';

const { MicrNo } = Endpoints.Permission;
const { Requests } = Endpoints.Report;
const CHOOSE_PAYMENT = 'Lütfen ödeme yöntemi seçiniz';
const NO_CONSENT = /aktif muvafakat tanımı bulunmamaktadır/;

async function start() {
  const backend = await connectBackend();
  const { store } = await renderNavigator({ link: 'operations', loggedIn: { backend } });
  return { backend, store };
}

async function scanCheque(leaf: ChequeLeaf) {
  const started = await start();
  await move(() => navigate('QRCodeScanner', SCAN_FOR_REPORT));
  await scan(qrContentOf(leaf));
  await screen.findByText(leaf.drawer.name);
  return started;
}

async function payFromBalance() {
  await pressText(/Bakiyenden Öde/);
  await pressText('Devam Et');
  await screen.findByText('Lütfen bilgilerini kontrol ederek işleminizi onaylayın');
  await screen.findByLabelText('İşlem Tarihi');
  await approveAgreements();
  await pressText('Devam Et');
}

describe('the QR-coded report', () => {
  it('is bought as the product that the cheque control names', async () => {
    const { backend, store } = await scanCheque(CHEQUES.person);
    await pressText('Çek Yasağı');
    expect(await screen.findByText('Yasak Kaldırıldı')).toBeOnTheScreen();
    await move(pressBackButton);
    await pressText('Devam Et');
    await payFromBalance();
    await pressText('Raporu Görüntüle');

    expect(await screen.findByText('Bilgi Var')).toBeOnTheScreen();
    expect(backend.requests(MicrNo)).toMatchObject([{ body: { securityNo: 'AB4100101', securityNoKontrol: true } }]);
    expect(backend.requests(Requests)).toMatchObject([
      { body: { productId: 21, qrContent: qrContentOf(CHEQUES.person) } },
    ]);
    expect(store.getState().kkck.checkControlInfo).toBeNull();
  });

  it.each<[string, (backend: Backend) => void, string | RegExp]>([
    ['denied', () => {}, NO_CONSENT],
    ['refused', it => it.answer(MicrNo, { ...refused('E999', 'Bakımdayız'), hasPermission: true }), NO_CONSENT],
    ['only seemingly given', it => it.answer(MicrNo, { ...accepted, hasPermission: 'false' }), NO_CONSENT],
    ['not answered', it => it.fail(MicrNo, 500), 'Beklenmeyen bir hata oluştu.'],
  ])('is not sold when the consent is %s', async (_, prepare, description) => {
    const { backend } = await scanCheque(CHEQUES.withoutConsent);
    prepare(backend);
    await pressText('Devam Et');

    expect(await screen.findByText(description)).toBeOnTheScreen();
    expect(openRoutes()?.slice(-2)).toEqual(['QRReportPurchase', 'KkckResult']);
    expect(screen.queryByText(CHOOSE_PAYMENT, { includeHiddenElements: true })).toBeNull();
  });

  it('asks for no consent when the content says so, and goes back step by step to the scanner alone', async () => {
    const { backend } = await scanCheque(CHEQUES.withoutConsent);
    const switchOff = { 'financialreports.isMicrNoPermissionEnabled': 'true' };
    await move(() => i18n.addContent({ financialreports: { item: switchOff } }));
    await pressText('Devam Et');
    await screen.findByText(CHOOSE_PAYMENT);
    expect(backend.requests(MicrNo)).toEqual([]);

    await move(pressBackButton);
    expect(screen.getByText('Uyarı ve Açıklamalar')).toBeOnTheScreen();
    await move(pressBackButton);
    expect([openRoutes(), shownParams()]).toEqual([['QRCodeScanner'], SCAN_FOR_REPORT]);
  });

  it('is not offered without a scanned cheque', async () => {
    await start();
    await move(() => navigate('QRReportPurchase'));
    await pressText('Karekod Okut');
    await reach('QRCodeScanner');
  });
});

it('buys the cheque report about another company, whose name is kept from step to step', async () => {
  const { backend } = await start();
  await move(() => navigate('CheckReportPurchaseForOther'));
  await pressText('Firma');
  await typeInto('Vergi Kimlik Numarası', '9876543210');
  await screen.findByText(/Ege/);
  await pressText('Devam Et');
  await payFromBalance();
  await pressText('Raporu Görüntüle');

  expect(await screen.findAllByText('Karşılıksız')).toHaveLength(3);
  expect(backend.requests(Requests)).toMatchObject([{ body: { productId: '8', thirdOrganizationVkn: '9876543210' } }]);
});

it.each(['CheckReportPurchase', 'CheckReportPurchaseForOther'] as const)('leaves %s for the operations', async name => {
  await start();
  await move(() => navigate('CheckReportTutorial'));
  await move(() => navigate(name));
  await screen.findAllByText('Çek Raporu Al');
  await move(pressBackButton);
  await reach('Operations');
  expect(openRoutes()).toHaveLength(1);
});
