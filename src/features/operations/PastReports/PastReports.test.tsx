/*
 * Walks through the past-reports page in the navigator against a test backend: its tabs, periods,
 * detailed filter and the reports it opens. Many checks look at the body of the latest request,
 * because the chosen tab, period and filter all show up there. openHistory places the operations
 * tab beneath the page, so that going back has somewhere to land.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { NO_HISTORY_FILTER } from '@/features/reports/history/reportHistoryFilterSection';
import { getCurrentScreen, goBack, navigate } from '@/navigation/navigationService';
import { provideBuiltInContent } from '@/services/content/currentContent';
import { Endpoints } from '@/services/endpoints';
import { accepted } from '@backend/envelope';
import { CHEQUES } from '@backend/world/chequeLeaves';
import { contentWith } from '@backend/world/content';
import { withLongHistory } from '@backend/world/longHistory';
import { aCompanyMember, aMember } from '@backend/world/members';
import { aReport } from '@backend/world/reports';
import { connectBackend } from '@test/connectBackend';
import { press, pressText, reach, typeInto } from '@test/memberSteps';
import { pressBackButton, pressBrowserBack } from '@test/platform/backButton/backButton';
import { move, renderNavigator, shownParams } from '@test/renderNavigator';
import { swipeBack } from '@test/swipeBack';

const HISTORY = Endpoints.Report.ReportHistory;
const FINANCIAL_FIT = Endpoints.Dashboard.FinancialFit;
const FIRST_ROW = 'past_reports_card_report_0';
const tab = (name: string) => `past_reports_btn_tab_tabButton_${name}`;

/**
 * `urunTipi` picks the tab to open on and may be a number or a string. Without it the page asks
 * for type '3'.
 */
async function openHistory(urunTipi?: number | string, member = withLongHistory(aMember(), 20)) {
  const backend = await connectBackend({ members: [member] });
  const { store } = await renderNavigator({ loggedIn: { backend }, link: 'operations' });
  await move(() => navigate('PastReports', { urunTipi }));
  await reach('PastReports');
  // The request follows a press with some delay, so the check is repeated until the newest one
  // matches. Fields not named in `body` are ignored, and having no request yet counts as a
  // mismatch, not a crash.
  const expectRequest = (body: object, path: string = HISTORY) =>
    waitFor(() => expect(backend.requests(path).at(-1)?.body).toMatchObject(body));
  return { backend, store, expectRequest };
}

async function choosePeriod(title: string) {
  await press('past_reports_item_selector_button');
  await pressText(title);
}

/**
 * The financial-fit tab depends on this content key, so the tests set it before they open the
 * page.
 */
const offerFinancialFit = () =>
  provideBuiltInContent(contentWith({ 'financialfit.isactive': { tr: 'TRUE', eng: 'TRUE' } }));

it('keeps a pressed tab and its rows behind a report, and forgets the filter with the tab and with the page', async () => {
  const { backend, store, expectRequest } = await openHistory(2);
  await choosePeriod('Son 1 Yıl');
  await expectRequest({ urunTipi: '2', adet: 100 });

  // Changing the tab drops the chosen period, and the requested count falls from 100 back to 10.
  await press(tab('risk'));
  await expectRequest({ urunTipi: '1', adet: 10 });
  await press('past_reports_filter_button_2');
  await pressText('İşlem Tarihine Göre (En Eski)');
  await expectRequest({ urunTipi: '1', adet: 10, ascending: true });
  await press(FIRST_ROW);
  expect(shownParams()).toEqual({ referenceNo: expect.stringMatching(/^VL/), routeAuthKey: 'gecmis', back: true });

  await move(goBack);
  expect(screen.getByTestId(tab('risk'))).toBeSelected();
  expect(screen.getByTestId(FIRST_ROW)).toBeVisible();
  // The four requests are the opening one, the period, the tab and the sort order. Coming back
  // from the report adds none, so the rows were kept.
  expect(backend.requests(HISTORY)).toHaveLength(4);
  // The second step back leaves the page itself, and only then is the filter reset.
  await move(goBack);
  expect(store.getState().reportHistoryFilter).toEqual(NO_HISTORY_FILTER);
});

it("opens a report above the list, and only the header's arrow on a QR-coded one leads around it", async () => {
  const reports = [1, 2].map(requestId =>
    aReport({ requestId, productId: 21, scanned: { leaf: CHEQUES.otherCompany } }),
  );
  await renderNavigator({ loggedIn: { backend: await connectBackend({ members: [aMember({ reports })] }) } });
  // A report screen already lies beneath the list. Opening a row must put a new one on top and not
  // return to this one, or the list would be lost.
  await move(() => navigate('QRCodeCheckReportDetail', { referenceNo: 'VL1' }));
  await move(() => navigate('PastReports', { urunTipi: 4 }));

  // Each round presses the row again, which also proves that the previous way back left the list
  // usable.
  for (const back of [pressBackButton, pressBrowserBack, swipeBack]) {
    await press(FIRST_ROW);
    await reach('QRCodeCheckReportDetail');
    await move(back);
    expect(getCurrentScreen()).toBe('PastReports');
  }

  await press(FIRST_ROW);
  // Screens lower in the stack stay mounted with arrows of their own, so the last match is the one
  // on top.
  await move(() => fireEvent.press(screen.getAllByTestId(/_btn_back$/).at(-1)!));
  expect(getCurrentScreen()).toBe('Operations');
});

it('opens no report for a row that does not name one', async () => {
  const { backend } = await openHistory(1);
  // The row has a name but no reference number. The first request was already answered, so
  // choosing a period is what fetches this substitute.
  backend.answer(HISTORY, { ...accepted, list: [{ talepEdilenUnvan: 'Ece Kaya' }] });
  await choosePeriod('Bu Ay');
  await pressText('Ece Kaya');
  await reach('PastReports');
});

it('drops the filter when a credit score is closed', async () => {
  const { expectRequest } = await openHistory();
  await choosePeriod('Son 1 Yıl');
  await press(FIRST_ROW);
  await reach('CreditScoreDetail');
  // Unlike the return from a risk report, this one resets the period, which the count of 10 below
  // shows.
  await move(goBack);
  await expectRequest({ urunTipi: '3', adet: 10 });
});

it('checks a detailed filter, counts its results, shows it again and removes it', async () => {
  const { expectRequest } = await openHistory('3');
  const apply = () => press('report_history_detail_filter_screen_btn_FilterButton');
  await press('past_reports_filter_button');
  // Two spaces count as an empty filter.
  await typeInto('İsim veya Tc Kimlik Numarası', '  ');
  await apply();
  await screen.findByText('Filtre girilmesi gerekmektedir.');

  await typeInto('İsim veya Tc Kimlik Numarası', ' kerem ');
  // Digits are typed without separators, and the end lies one day before the start, 1 January
  // against 2 January.
  await typeInto('Başlangıç Tarihi', '02012020');
  await typeInto('Bitiş Tarihi', '01012020');
  await apply();
  await screen.findByText('Bitiş tarihi başlangıç tarihinden önce olamaz.');

  await typeInto('Bitiş Tarihi', '');
  await apply();
  // The keyword is sent without its surrounding spaces, and the emptied end date goes out as null.
  await expectRequest({ anahtarKelime: 'kerem', baslangicTarihi: '02012020', bitisTarihi: null });
  await screen.findByText('7 sonuç listeleniyor');
  // The period picker is locked while a detailed filter is active.
  expect(screen.getByTestId('past_reports_item_selector_button')).toBeDisabled();

  await press('past_reports_filter_button');
  await screen.findByDisplayValue('02/01/2020');
  await pressText('Filtreleri Kaldır');
  await reach('PastReports');
  await expectRequest({ anahtarKelime: null, adet: 10 });
});

it('reloads the financial-fit tab for a period although it was opened on it, and opens its document', async () => {
  offerFinancialFit();
  const fitReports = [{ referenceNo: 'FF1', requestId: 7, createdAt: new Date() }];
  const { backend, expectRequest } = await openHistory(5, aMember({ fitReports }));
  // The page was opened on this tab through its parameter, and a new period must still lead to a
  // new request there.
  await choosePeriod('Bu Ay');
  await expectRequest({ sayfaNo: 0, adet: 100 }, FINANCIAL_FIT);
  await press(FIRST_ROW);
  await reach('FinancialFitPdfScreen');
  expect(shownParams()).toEqual({ referenceNo: 'FF1', talepId: 7 });
  // This tab has an endpoint of its own, so the report history is not asked at all.
  expect(backend.requests(HISTORY)).toEqual([]);
});

it('has no financial-fit tab for a company, whose new risk report is a commercial one', async () => {
  offerFinancialFit();
  // The content key is on and the tab is requested by its number, so its absence comes from the
  // member being a company. The page then falls back to the credit-score tab.
  await openHistory('5', aCompanyMember({ reports: [] }));
  await screen.findByText('Geçmiş rapor bulunmamaktadır.');
  expect(screen.queryByTestId(tab('financal'))).toBeNull();
  expect(screen.getByTestId(tab('vks'))).toBeSelected();

  await press(tab('risk'));
  await pressText('Yeni Rapor Al');
  await reach('CommercialRiskReportTutorial');
});
