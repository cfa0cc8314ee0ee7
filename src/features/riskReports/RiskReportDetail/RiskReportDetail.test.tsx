/*
 * Checks the risk report page in two settings. With start and open it is rendered alone, to see
 * what it shows and requests; with connect and renderNavigator it sits in a route stack, for
 * links, returns and replaced pages. The backend holds two reports by default, VL1 about the
 * member and VL2 about somebody else, and many tests move between them. The store keeps one
 * current report, so several tests check whose it is after such a move.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { setReport } from '@/features/reports/creditScoreReportSection';
import type { ReportDetail } from '@/features/reports/reportTypes';
import * as navigationService from '@/navigation/navigationService';
import { sharePdf } from '@/platform/share/shareFile';
import { Endpoints } from '@/services/endpoints';
import { accepted } from '@backend/envelope';
import { aCompanyMember, aMember, type Member } from '@backend/world/members';
import { anOwnedPackage } from '@backend/world/packages';
import { aReport } from '@backend/world/reports';
import { connectBackend } from '@test/connectBackend';
import { press, pressText, reach } from '@test/memberSteps';
import { move, openRoutes, renderNavigator } from '@test/renderNavigator';
import { renderScreen } from '@test/renderScreen';

import { RiskReportDetail } from './RiskReportDetail';

const { RequestDetail, PdfContent, SameDayControlRequest } = Endpoints.Report;
const { GetCreditCardInfo } = Endpoints.FinancialCompass;
const NOTICE = /Risk Raporunuz şu anda görüntülenemiyor/;
const FOLLOW_UP = /^Takibe Alınmış Ticari/;
const navigate = jest.spyOn(navigationService, 'navigate');

/**
 * The fields are spread last, so a test that passes its own reports replaces both of these. The
 * name Ece Kaya is expected on the page in its masked form, 'E** K***'.
 */
function connect(fields: Partial<Member> = {}) {
  const about = aMember({ firstName: 'Ece', lastName: 'Kaya' });
  const reports = [aReport({ requestId: 1, productId: 3 }), aReport({ requestId: 2, productId: 4, about })];
  return connectBackend({ members: [aMember({ reports, ...fields })] });
}

/**
 * Renders nothing at first, so a test can set answers or fill the store before open brings in the
 * page.
 */
async function start(fields?: Partial<Member>) {
  const backend = await connect(fields);
  const { store } = renderScreen(<></>, { loggedIn: { backend } });
  return { backend, store };
}

/**
 * A function and not a constant, so that the button is looked up afresh after each render.
 */
const shareButton = () => screen.getByTestId('RiskReportDetail_share_button');
const share = () => act(async () => fireEvent.press(shareButton()));

/**
 * A second call rerenders the page that is already mounted with another reference. It therefore
 * tests a change of report in place, not a new visit.
 */
async function open(referenceNo?: string) {
  screen.rerender(<RiskReportDetail route={{ name: 'RiskReportDetail', params: { referenceNo } }} />);
  // While the report loads there is nothing to share.
  await waitFor(() => expect(shareButton()).toBeEnabled());
}

/**
 * Months count from one in the order of the scores: scored('0987', 1000, 987) has 1000 for January
 * and 987 for February.
 */
const scored = (creditPoint?: string, ...scores: number[]): ReportDetail => ({
  creditReportBean: {
    creditPointAreaBean: {
      creditPoint,
      trendDataList: scores.map((score, index) => ({ year: 2026, month: index + 1, score })),
    },
  },
});

// Clears sharePdf as well as the navigation spy, since the tests count the calls of both.
beforeEach(() => jest.clearAllMocks());

// From 1000 to 987 the page warns, and it keeps the leading zero of '0987'. Two equal scores bring
// word of neither rise nor fall. A closing 0 is not treated as a score: its month stays hidden and
// no fall is reported. With a single usable score no month appears. An exclusion code puts its
// explanation where the band would be, and a score of '0000' or none drops the band but leaves the
// rest of the page.
it.each<[string[], RegExp, ReportDetail]>([
  [['0987  / 1900', 'Gelişime Açık Bölge', 'Dikkat!', 'Şubat'], /yükseldi/, scored('0987', 1000, 987)],
  [['Dengeli Bölge', 'Ocak'], /yükseldi|düştü/, scored('1150', 1150, 1150)],
  [['Ocak'], /düştü|Mart/, scored('1150', 1200, 1150, 0)],
  [['Dengeli Bölge'], /düştü|Ocak/, scored('1150', 1150, 0)],
  [['Prestijli Bölge'], /Ocak/, scored('1900', 1900)],
  [['Geçmiş yok.'], /Bölge/, { ...scored('1500'), exclusionCode: '1', exclusionCodeExplanation: 'Geçmiş yok.' }],
  [['Finansal Kontrol'], /Bölge/, scored('0000')],
  [['Finansal Kontrol'], /Bölge/, scored()],
])('shows %j and not %p', async (shown, not, reportDetail) => {
  const { backend } = await start();
  backend.answer(RequestDetail, { ...accepted, reportDetail });
  await open('VL1');

  for (const text of shown) expect(screen.getByText(text)).toBeOnTheScreen();
  expect(screen.queryByText(not)).toBeNull();
});

it('keeps neither the report before nor its PDF when the next cannot be loaded', async () => {
  const { backend } = await start();
  await open('VL1');
  await share();
  await waitFor(() => expect(sharePdf).toHaveBeenCalledTimes(1));
  await pressText('PDF Görüntüle');
  expect(navigate).toHaveBeenCalledWith('ShowPdf', { pdfIcerik: expect.stringMatching(/^JVBER/) });
  expect(screen.getByText('Kredi Kartı Limitlerim')).toBeOnTheScreen();

  // Set after VL1 has loaded, so that only the next report fails.
  backend.fail(RequestDetail);
  await open('VL2');
  await screen.findByText(NOTICE);
  // The heading changes from 'Limitlerim' to 'Limitleri': as long as no report says otherwise, the
  // products under a reference count as somebody else's.
  expect(await screen.findByText('Kredi Kartı Limitleri')).toBeOnTheScreen();
  expect(screen.queryByText(/Deniz Yılmaz|1900|Finansal Kontrol/)).toBeNull();

  // Without a report there is no request id, so the hook reports the error without asking the
  // backend.
  await share();
  expect(await screen.findByText('PDF Rapor Oluşturulmadı')).toBeOnTheScreen();
  expect(sharePdf).toHaveBeenCalledTimes(1);
  // The arrays must also agree in length. Sharing and then viewing VL1 took one request, because
  // the first PDF was kept, and VL2 took none.
  expect(backend.requests(PdfContent)).toMatchObject([
    { body: { referansNo: 'VL1', talepId: 1, talepEdenKimlikNo: '10000000146' } },
  ]);
});

it("has its own report and compass again on a return from somebody else's", async () => {
  const { store } = await renderNavigator({ link: 'risk-report/VL1', loggedIn: { backend: await connect() } });
  await screen.findByText('Deniz Yılmaz');
  // A push leaves the page of VL1 mounted underneath, so going back shows that same page and it
  // must claim the store's report again.
  await move(() => navigationService.push('RiskReportDetail', { referenceNo: 'VL2' }));
  await screen.findByText('E** K***');
  await move(navigationService.goBack);

  expect(await screen.findByText('Kredi Kartı Limitlerim')).toBeOnTheScreen();
  expect(store.getState().creditScoreReport.report?.referenceNo).toBe('VL1');
});

describe("among the member's own pages, somebody else's report", () => {
  // The possessive ending tells whose cards are on screen: 'Kartlarım' are the member's own,
  // 'Kartları' somebody else's.
  const OWN_CARDS = /^Kredi Kartlarım \(/;
  const THEIR_CARDS = /^Kredi Kartları \(/;

  const openOwnCompass = () => move(() => navigationService.navigate('FinancialCompass'));

  // Waits for the linked page to show its report before opening VL2 over it. The third-person
  // heading then proves that VL2's cards have arrived.
  async function openTheirsOver(link: string) {
    await renderNavigator({ link, loggedIn: { backend: await connect() } });
    await screen.findAllByText('Rapor Tarihi:');
    await move(() => navigationService.navigate('RiskReportDetail', { referenceNo: 'VL2' }));
    await screen.findByText('Kredi Kartı Limitleri');
  }

  it('has its cards again on a return from their compass', async () => {
    await openTheirsOver('closed-credit-card');
    await openOwnCompass();
    await screen.findByText(OWN_CARDS);
    await move(navigationService.goBack);
    expect(await screen.findByText('Kredi Kartı Limitleri')).toBeOnTheScreen();
  });

  it('takes an open compass over, and gives it back', async () => {
    await openTheirsOver('financial-compass');
    await press('risk_report_detail_btn_financialCompassSliderNavigateButton');
    await screen.findByText(THEIR_CARDS);
    // The compass now on screen shows their cards; opening it without a reference must bring the
    // member's own back.
    await openOwnCompass();
    expect(await screen.findByText(OWN_CARDS)).toBeOnTheScreen();
  });

  it('leaves no card of its own in a list of closed ones', async () => {
    await openTheirsOver('closed-credit-card');
    await move(navigationService.goBack);
    await reach('ClosedCreditCard');
    await screen.findByText('Rapor Tarihi:');
    // Waiting for the report date first matters, since a missing card proves nothing while the
    // page is still loading.
    expect(screen.queryByText(/Kurumu/)).toBeNull();
  });

  it('does not take the place of a report that was opened while it loaded', async () => {
    const backend = await connect();
    // Holds back the answer for VL2 until release is called.
    const release = backend.hang(RequestDetail);
    const { store } = await renderNavigator({ link: 'risk-report/VL2', loggedIn: { backend } });
    await waitFor(() => expect(backend.requests(RequestDetail)).toHaveLength(1));
    // Has to come before the push: the request for VL1 is then answered normally while the one for
    // VL2 still hangs.
    backend.restore(RequestDetail);
    await move(() => navigationService.push('RiskReportDetail', { referenceNo: 'VL1' }));
    await screen.findByText('Deniz Yılmaz');

    release();
    // Waits until no query is pending, so the late answer has really come in. Checked earlier, the
    // store would hold VL1 whether or not the page resisted it.
    await waitFor(() =>
      expect(Object.values(store.getState().apiService.queries).map(query => query?.status)).not.toContain('pending'),
    );
    await act(async () => {});
    expect(store.getState().creditScoreReport.report?.referenceNo).toBe('VL1');
  });
});

it('takes the held report when it is given no reference', async () => {
  const { backend, store } = await start();
  // The held report consists of a reference alone, so the name expected below has to come from a
  // request made with it.
  act(() => void store.dispatch(setReport({ report: { referenceNo: 'VL2' } })));
  await open();

  expect(screen.getByText('E** K***')).toBeOnTheScreen();
  expect(backend.requests(GetCreditCardInfo)).toMatchObject([{ body: { raporReferansNo: 'VL2' } }]);
});

it('asks even when it knows of no report, and leads to the past ones when there is no answer', async () => {
  const backend = await connect();
  await renderNavigator({ link: 'risk-report', loggedIn: { backend } });
  await pressText('Geçmiş Raporlar');

  await reach('PastReports');
  // One request went out although neither the link nor the store named a report.
  expect(backend.requests(RequestDetail)).toHaveLength(1);
});

it("gives way to a company's page for a company's report", async () => {
  const reports = [aReport({ requestId: 1, productId: 4, about: aCompanyMember() })];
  await renderNavigator({ link: 'risk-report/VL1', loggedIn: { backend: await connect({ reports }) } });

  await reach('CommercialRiskReportDetail');
  expect(await screen.findByText(/^Ticari Risk Raporu içerisine/)).toBeOnTheScreen();
  // The company's page is the sole route, so it took the place of the first one and going back
  // cannot return there.
  expect(openRoutes()).toEqual(['CommercialRiskReportDetail']);
});

it.each([undefined, { balance: 5, balanceAtStart: 9 }])(
  'leads to the loans in follow-up if there are any: %j',
  async followUp => {
    await start({ followUp });
    await open('VL1');
    await pressText(FOLLOW_UP);

    const loans = { nonPerformingLoans: expect.objectContaining({ creditBalanceDateOfFollowUp: '9,00 TL' }) };
    // The entry is pressed in both cases, but without loans the press must lead nowhere. With
    // them, the balance of 9 at the start arrives formatted as '9,00 TL'.
    expect(navigate.mock.calls).toEqual(followUp ? [['NonPerformingLoansDetail', loans]] : []);
  },
);

it('counts a package only for the reports that it pays for, and offers the group from its first otherwise', async () => {
  // The same package shows its remaining 2 under VL1 but is not counted under VL2, where the
  // packages for sale appear instead.
  const { store } = await start({ packages: [anOwnedPackage('KLASIK', { left: { 3: 0, 9: 2 } })] });
  await open('VL1');
  await pressText('2 Adet');
  expect(navigate).toHaveBeenLastCalledWith('MyPackages', { tabIndex: 0 });

  await open('VL2');
  await pressText(/^50 Adet/);
  expect(navigate).toHaveBeenLastCalledWith('CommercialPackageDetail');
  // The pressed package is the one of 50, yet the group opens from its first, the one of 10. On
  // the company's page the pressed package heads the group.
  expect(store.getState().packages.selectedCommercialPackageGroup?.firstPackage.paketAdi).toMatch(/^10 Adet/);
});

// The rest parameter gathers the expected arguments of navigate, so its first entry also fills the
// last placeholder of the title.
it.each([
  ['VL1', 3, 'CreditScorePaymentMethod', { screenVariant: 'riskReport', routeAuthKey: 'self-risk' }],
  ['VL2', 4, 'PurchaseForSomeoneElse', { screenVariant: 'riskReport' }],
])(
  'warns under %s of a second report of product %i, and goes on to %s',
  async (referenceNo, productId, ...destination) => {
    const { backend } = await start();
    // Makes the same-day check report an earlier one, which brings up the warning that the test
    // then confirms.
    backend.answer(SameDayControlRequest, { ...accepted, reportGeneratedToday: true });
    await open(referenceNo);
    await pressText('Yeni Rapor Al');
    await pressText('Kendi Adıma');
    await screen.findByText(/inceleyebilirsiniz\. Yine/);
    await act(async () => fireEvent.press(screen.getByTestId(/infoButton$/)));

    await waitFor(() => expect(navigate).toHaveBeenCalledWith(...destination));
    // The check runs once and carries the product of the report on screen: 3 for the member's own,
    // 4 for somebody else's.
    expect(backend.requests(SameDayControlRequest)).toMatchObject([{ body: { productId } }]);
  },
);

it('breaks the lines of the legal notices, and asks for them once', async () => {
  const { backend } = await start();
  // The doubled backslash puts a backslash and an n into the answer as two characters, which the
  // page has to turn into a real line break.
  backend.answer(Endpoints.Metadata.All, { ...accepted, riskReportLegalWarning: 'Bir\\nİki' });
  for (let visit = 0; visit < 2; visit++) {
    // Rendering nothing unmounts the page, so the second round is a new visit. The single request
    // counted at the end shows that the answer outlives the page.
    screen.rerender(<></>);
    await open('VL1');
    await pressText('Yasal Uyarılar');
    expect((await screen.findByText(/^Bir/)).props.children).toBe('Bir\nİki');
  }

  expect(backend.requests(Endpoints.Metadata.All)).toHaveLength(1);
});
