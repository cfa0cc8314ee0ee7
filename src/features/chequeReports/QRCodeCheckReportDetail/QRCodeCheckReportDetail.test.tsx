import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import type { QrCheckReportBean } from '@/features/reports/chequeReportTypes';
import { goBack, navigate } from '@/navigation/navigationService';
import { sharePdf } from '@/platform/share/shareFile';
import { Endpoints } from '@/services/endpoints';
import { accepted } from '@backend/envelope';
import { CHEQUES, type ChequeLeaf } from '@backend/world/chequeLeaves';
import { aMember } from '@backend/world/members';
import { aReport } from '@backend/world/reports';
import { connectBackend } from '@test/connectBackend';
import { press, pressText, reach } from '@test/memberSteps';
import { move, openRoutes, renderNavigator, shownParams } from '@test/renderNavigator';

const { RequestDetail, PdfContent } = Endpoints.Report;
const SHARE = 'QRCodeCheckReportDetail_share_button';

async function start(...leaves: ChequeLeaf[]) {
  const reports = leaves.map((leaf, index) => aReport({ requestId: index + 1, productId: 21, scanned: { leaf } }));
  const backend = await connectBackend({ members: [aMember({ reports })] });
  await renderNavigator({ link: 'operations', loggedIn: { backend } });
  return backend;
}

const open = (referenceNo = 'VL1') => move(() => navigate('QRCodeCheckReportDetail', { referenceNo }));

async function openWith(qrCheckReportBean: QrCheckReportBean) {
  const backend = await start();
  backend.answer(RequestDetail, { ...accepted, reportDetail: { qrCheckReportBean } });
  await open();
  await screen.findByText('Keşideci Bilgileri');
}

const textOf = (name: string) => screen.getByTestId(new RegExp(`_text_${name}$`));

beforeEach(() => jest.mocked(sharePdf).mockClear());

it("shows a banned drawer's ban, officials and cheques, and is not loaded again on the way back", async () => {
  const backend = await start(CHEQUES.otherCompany);
  await open();
  expect(await screen.findByText('Keşidecinin hâlen ödenmemiş karşılıksız çek(ler)i bulunuyor.')).toBeOnTheScreen();
  expect(screen.getAllByText('Var')).toHaveLength(3);

  await pressText('Çek Yasağı');
  expect(await screen.findByTestId(/_text_checkBanDate$/)).toHaveTextContent(/^\d\d\.\d\d\.\d{4}$/);
  await press('checkBanBottomSheet_iconButton_close');

  expect(screen.queryByText('+2')).toBeNull();
  fireEvent.press(await screen.findByTestId(/_btn_expandDetails$/));
  expect(screen.getByText('+2')).toBeOnTheScreen();
  await pressText('Tümünü Gör');
  expect(await screen.findByText('Oğuz Demirtaş')).toBeOnTheScreen();
  await press('bottomSheet_iconButton_close');

  // The row counts ten years, while its page begins with the first period.
  const tenYears = String(screen.getAllByTestId(/_text_summaryLeftValue$/)[0]?.props.children);
  await pressText('İbraz Edilen Çek Detayları');
  await screen.findByText('Son 12 Ay');
  expect(textOf('value_totalCheckCount')).not.toHaveTextContent(tenYears);
  await pressText('Son 10 Yıl');
  expect(textOf('value_totalCheckCount')).toHaveTextContent(tenYears);

  await move(goBack);
  expect(backend.requests(RequestDetail)).toHaveLength(1);
  await pressText('Yeni Rapor Al');
  await reach('QRCodeScanner');
  expect(shownParams()).toEqual({ transactionType: 'QR_REPORT_PURCHASE' });
});

it.each([
  ['fails', undefined],
  ['has no body', { ...accepted, reportDetail: { reportOwner: 'Akasya' } }],
  ['has a wrong field', { ...accepted, reportDetail: { qrCheckReportBean: { montlyCheckAmountList: 'yok' } } }],
])('says nothing of the drawer when the report %s', async (_, reply) => {
  const backend = await start(CHEQUES.company);
  if (reply) backend.answer(RequestDetail, reply);
  else backend.fail(RequestDetail, 500);
  await open();

  expect(await screen.findByText('Rapor şu anda görüntülenemiyor.')).toBeOnTheScreen();
  expect(screen.getByText('Tekrar Dene')).toBeOnTheScreen();
  expect(screen.queryByText(/Çek Yasağı|bulunmamaktadır|Keşideci/)).toBeNull();
  await press(SHARE);
  expect(await screen.findByText('PDF Rapor Oluşturulmadı')).toBeOnTheScreen();
});

it.each([[undefined], [{}], [{ point: null }]])(
  'accuses nobody by the index %j, and draws no months',
  async summary => {
    await openWith({ checkPointSummary: summary });
    expect(screen.getByText('Çek endeksini hesaplamak için yeterli bilgi bulunamamıştır.')).toBeOnTheScreen();
    expect(screen.queryByText(/karşılıksız|Aylık Keşide|bulunmamaktadır/)).toBeNull();
  },
);

it('says that no cheque was drawn only over six months without one, and keeps the chosen month', async () => {
  const totals = [2, 1, 3, 0, 0, 0, 0, 0, 0, 0, 0, 0];
  await openWith({ montlyCheckAmountList: totals.map((total, index) => ({ term: `Oca ${10 + index}`, total })) });
  expect(textOf('finalText')).toHaveTextContent('');

  fireEvent.press(screen.getByLabelText('Ocak 11: 1'));
  await pressText('Gelecek 6 Ay');
  expect(textOf('finalText')).toHaveTextContent(/ileri vadeli çek bulunmamaktadır/);
  expect(screen.getByLabelText('Ocak 17: 0')).toBeExpanded();
});

it('shows post-dated cheques that come without their terms', async () => {
  await openWith({ postDatedCheckInfo: {} });
  await pressText('İbraz Edilen Çek Detayları');
  await pressText('İleri Vadeli Çek Detayları');
  await reach('PostDatedCheckDetails');

  expect(openRoutes()).not.toContain('PresentedCheckDetails');
  expect(textOf('value_totalCheckCount')).toHaveTextContent('0');
  expect(textOf('value_totalCheckAmount')).toHaveTextContent('-');
});

it('fetches a PDF once, and shares it under its own reference only', async () => {
  const backend = await start(CHEQUES.company, CHEQUES.otherPerson);
  await open();
  await screen.findByText('Keşideci Bilgileri');
  fireEvent.press(screen.getByTestId(SHARE));
  fireEvent.press(screen.getByTestId(SHARE));
  await waitFor(() => expect(sharePdf).toHaveBeenCalledTimes(1));
  await press(SHARE);

  await open('VL2');
  await screen.findByText(/bildirilmiş bir çek bilgisi bulunmamaktadır/);
  await press(SHARE);
  await waitFor(() => expect(sharePdf).toHaveBeenCalledTimes(3));
  expect(backend.requests(PdfContent)).toMatchObject([
    { body: { referansNo: 'VL1', talepId: 1 } },
    { body: { referansNo: 'VL2', talepId: 2 } },
  ]);
});

it('shares nothing over another page that was opened meanwhile', async () => {
  const backend = await start(CHEQUES.company);
  await open();
  await screen.findByText('Keşideci Bilgileri');
  const answer = backend.hang(PdfContent);
  fireEvent.press(screen.getByTestId(SHARE));
  await waitFor(() => expect(backend.requests(PdfContent)).toHaveLength(1));
  await move(() => navigate('CheckRegistrationSystem'));
  answer();
  await waitFor(() => expect(screen.getByTestId(SHARE, { includeHiddenElements: true })).toBeEnabled());
  expect(sharePdf).not.toHaveBeenCalled();

  await move(goBack);
  await press(SHARE);
  await waitFor(() => expect(sharePdf).toHaveBeenCalledTimes(1));
});

it.each(['QRCodeCheckReportDetail', 'PresentedCheckDetails', 'PostDatedCheckDetails', 'CheckInfoSummary'] as const)(
  'survives %s without its parameters',
  async name => {
    await start();
    await move(() => navigate(name));
    expect(await screen.findByText(/geçmiş raporlarınızdan|kayıt seçilmedi/)).toBeOnTheScreen();
  },
);
