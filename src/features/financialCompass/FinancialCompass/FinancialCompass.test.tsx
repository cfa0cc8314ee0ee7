/*
 * Tests the compass against a fake backend, in two ways. `openByLink` and `openTheirs` render the
 * whole navigator and really move between screens; `showCompass` renders the screen alone and
 * records where it would have gone. Answers can be held back, failed or refused per endpoint and
 * later restored, which lets a test look at the screen between request and reply. Many checks are
 * about what must not appear: a premature "none", another person's bank, or a page opened too
 * late.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Image } from 'react-native';

import { setReport } from '@/features/reports/creditScoreReportSection';
import * as navigation from '@/navigation/navigationService';
import { Endpoints } from '@/services/endpoints';
import { accepted, refused } from '@backend/envelope';
import type { Backend } from '@backend/startBackend';
import { anAlertRule } from '@backend/world/alerts';
import { aCompanyMember, aMember, type Member } from '@backend/world/members';
import { aReport, reportDetailOf } from '@backend/world/reports';
import { connectBackend } from '@test/connectBackend';
import { press, pressText, reach } from '@test/memberSteps';
import { move, openLink, renderNavigator } from '@test/renderNavigator';
import { renderScreen } from '@test/renderScreen';

import { FinancialCompass } from './FinancialCompass';

const { GetCreditCardInfo, GetCreditInfo, GetOverdraftAccountInfo, GetLimitRisk } = Endpoints.FinancialCompass;
const { PdfContent } = Endpoints.Report;
const { MyPackages } = Endpoints.Payment;
const WARNING_CARD = 'financial_compass_btn_btnDetail';
/**
 * Matched as an exact string, so the space and the Turkish letters belong to it.
 */
const FIRST_CARD = 'kredi _kartı _detayı_btn_card_0';
/**
 * The two sentences tell an answer without limits from a failed read; the tests below rely on
 * their not being mixed up.
 */
const NO_LIMITS = /'Ticari Limit ve Risk Özeti' bulunmuyor/;
const LIMITS_FAILED = /özeti oluşturulurken hata alındı/;

const demoPerson = () => aMember({}, { kind: 'person', isDemo: true });
/**
 * Its finances also serve as those of the person in the report further down.
 */
const demoCompany = () => aCompanyMember({}, { kind: 'company', isDemo: true });

async function openByLink() {
  const backend = await connectBackend({ members: [demoPerson()] });
  await renderNavigator({ loggedIn: { backend }, link: 'financial-compass' });
}

/** The screen alone, as a link opens it: nobody has asked yet. */
async function showCompass(member: Member, prepare?: (backend: Backend) => void) {
  const backend = await connectBackend({ members: [member] });
  // Runs before the render, so that the screen's first requests already meet the prepared answers.
  prepare?.(backend);
  // Navigation is replaced by a stub: a press leaves the screen where it is, and the route names
  // are read from the recorded calls.
  const opened = jest.spyOn(navigation, 'navigate').mockImplementation(() => {});
  const route = { key: 'compass', name: 'FinancialCompass', params: undefined } as const;
  const { store } = renderScreen(<FinancialCompass route={route} />, { route: route.name, loggedIn: { backend } });
  return { backend, store, openedRoutes: () => opened.mock.calls.map(([name]) => name) };
}

// Takes the navigation stub away again; the tests that move between real screens would otherwise
// go nowhere.
afterEach(() => jest.restoreAllMocks());

// The columns are the tab, the button to the closed list, the list's route, the title of the
// product page, and whether that page has a trend chart. Loans are the kind without one.
it.each([
  ['Kredi Kartlarım (2)', 'closedCreditCard', 'ClosedCreditCard', 'Kapalı Kredi Kartı Detayı', true],
  ['Kredilerim (2)', 'closedCredit', 'ClosedCredits', 'Kapalı Kredi Hesap Detayı', false],
  ['Ek Hesaplarım (1)', 'closedOverdraftAccount', 'ClosedOverdraftAccountDetail', 'Kapalı Ek Hesap Detayı', true],
])('leads from %s to a closed product and its months', async (tab, row, list, title, hasTrend) => {
  await openByLink();
  await pressText(tab);
  await press(`financial_compass_btn_${row}`);
  await reach(list);
  // The identifier's beginning differs by kind, so the card is found by its ending and pressed by
  // the full identifier it turns out to have.
  await press((await screen.findByTestId(/_btn_card_0$/)).props.testID);

  await screen.findByTestId(/_btn_paymentPerformance$/);
  expect(screen.getByText(title)).toBeOnTheScreen();
  expect(screen.queryByTestId('trendChart') !== null).toBe(hasTrend);
  await pressText('Ödeme Performansı');
  expect(await screen.findAllByTestId(/_icon_checkRoundGreen$/)).toHaveLength(6);
});

// Period and status work together: late payments give one title over six months and two over
// twelve, with the status kept while the period changes. A status without months then shows a
// sentence of its own.
it('filters the months by period and by status', async () => {
  await openByLink();
  await pressText('1.250,00 TL vadesi geçmiş borcunuz mevcut');
  await pressText('2 gecikmeli ödeme');
  await press('payment_performance_detail_btn_statusFilter');
  await pressText('Gecikmeli Ödeme (2)');
  // Counts titles hidden from accessibility too, because this query runs straight after the press
  // without waiting.
  expect(screen.getAllByTestId('payment_performance_detail_text_title', { includeHiddenElements: true })).toHaveLength(
    1,
  );

  await pressText('Son 6 Ay');
  await pressText('Son 12 Ay');
  await waitFor(() => expect(screen.getAllByTestId('payment_performance_detail_text_title')).toHaveLength(2));
  expect(screen.getByTestId('filter_mark')).toBeOnTheScreen();

  await press('payment_performance_detail_btn_statusFilter');
  await pressText('Kanuni Takip (0)');
  expect(await screen.findByText('Takibe alınmış borcunuz bulunmuyor')).toBeOnTheScreen();
});

// The member has no products, yet only the overdraft read has answered. The card read hangs, so
// its tab has no count, and the loan read is refused, so its tab shows the backend's message. Each
// says "none" only after a proper answer.
it('says "none" only once an answer says so', async () => {
  let release = () => {};
  const { backend } = await showCompass(aMember({ finances: {} }), ({ hang, answer }) => {
    release = hang(GetCreditCardInfo);
    answer(GetCreditInfo, refused('E500', 'Olmadı'));
  });
  // Waiting for the overdraft count proves that the screen has taken in an answer before the
  // absence of the sentence is checked.
  await screen.findByText('Ek Hesaplarım (0)');
  expect(screen.getByText('Kredi Kartlarım')).toBeOnTheScreen();
  expect(screen.queryByText(/bulunmamaktadır/)).toBeNull();
  release();
  await screen.findByText('Herhangi bir bankaya ait kredi kartınız bulunmamaktadır.');

  await pressText('Kredilerim');
  expect(screen.getByText('Olmadı')).toBeOnTheScreen();
  // The backend must be put right before the retry, or the same refusal would come back.
  backend.restore(GetCreditInfo);
  await pressText('Tekrar Dene');
  await screen.findByText('Herhangi bir kredi hesabınız bulunmamaktadır.');
});

// The third column is the sentence on the card and the last the route it leads to. The second and
// third rows read alike, and only the owned packages decide between creating a limit and the
// tutorial.
it.each([
  ['with a limit', { alertRules: { BORC: anAlertRule(3, 10_000) } }, /oranı %304/, 'AlertService'],
  ['with the service and no limit', { alertRules: {} }, /limitinizi belirleyin/, 'CreateFinancialAlert'],
  ['with neither', { alertRules: {}, packages: [] }, /limitinizi belirleyin/, 'AlertServiceTutorial'],
])('leads a member %s on from the warning card', async (_, fields, sentence, route) => {
  const { store, openedRoutes } = await showCompass({ ...demoPerson(), ...fields });
  await screen.findByText(sentence);
  // The route depends on several answers, so the card is pressed only when no query is pending.
  await waitFor(() =>
    expect(Object.values(store.getState().apiService.queries).map(query => query?.status)).not.toContain('pending'),
  );
  await press(WARNING_CARD);
  await waitFor(() => expect(openedRoutes()).toEqual([route]));
});

// Unknown ownership must not pass for none. The failed package read shows an error with a retry;
// while the retry hangs the card is disabled, and once it is answered the press leads to creating
// a limit. The exact list of routes also rules out an earlier move.
it('sends nobody to buy the alert service before it is known what they own', async () => {
  const { backend, openedRoutes } = await showCompass({ ...demoPerson(), alertRules: {} }, ({ fail }) =>
    fail(MyPackages),
  );
  await screen.findByText('Bilgiler şu anda görüntülenemiyor.');
  const release = backend.hang(MyPackages);
  await pressText('Tekrar Dene');
  expect(await screen.findByTestId(WARNING_CARD)).toBeDisabled();

  release();
  await waitFor(() => expect(screen.getByTestId(WARNING_CARD)).toBeEnabled());
  await press(WARNING_CARD);
  await waitFor(() => expect(openedRoutes()).toEqual(['CreateFinancialAlert']));
});

describe("somebody else's compass", () => {
  const REFERENCE = 'VL77';
  const report = aReport({ requestId: 77, productId: 4, about: aMember({ finances: demoCompany().finances }) });
  // The bank's name is there to be searched for: any "Gizli" on the screen is a leak. Its symbol
  // "A" is what may be shown.
  const THEIR_CARD = { kurumKodu: '777', kurumAdi: 'Gizli Bank', kurumRumuzu: 'A', vadesiGecmisBorc: '9 TL' };

  async function openTheirs(isHeld: boolean) {
    const member = aMember({ reports: [report] });
    const backend = await connectBackend({ members: [member] });
    const { store } = await renderNavigator({ loggedIn: { backend } });
    // Lets the dashboard finish with the member's own data before the card answer is replaced, so
    // that the other person's cards come only with the compass opened next.
    await screen.findByText(/^Toplam Borç: \d/);
    // The second card has a name and nothing else, which covers the missing fields; the test below
    // checks that no "undefined" is printed.
    backend.answer(GetCreditCardInfo, { toplamAdet: 2, bankaKartList: [THEIR_CARD, { kurumAdi: 'Gizli Bank' }] });
    await move(() => {
      // When the report is held it is in the store before the screen opens; otherwise the screen
      // has to do without it.
      if (isHeld) store.dispatch(setReport({ report: reportDetailOf(member, report) }));
      navigation.navigate('FinancialCompass', { referenceNo: REFERENCE, screenVariant: 'RiskReportDetail' });
    });
    await screen.findByText('Kredi Kartları (2)');
    return { backend, store };
  }

  it.each([true, false])('names no bank and asks for no logo, its report being held: %s', async isHeld => {
    const prefetch = jest.spyOn(Image, 'prefetch').mockClear();
    const { backend } = await openTheirs(isHeld);
    for (const path of [GetCreditCardInfo, GetCreditInfo, GetOverdraftAccountInfo, GetLimitRisk]) {
      // The last request is the one that counts, as the dashboard may have sent earlier ones
      // without a reference.
      expect(backend.requests(path).at(-1)?.body).toMatchObject({ raporReferansNo: REFERENCE });
    }
    expect(screen.queryByText(/Uyarı Hizmeti|borcunuz|undefined/)).toBeNull();

    await press(FIRST_CARD);
    await screen.findByText('Kredi Kartı Detayları');
    expect(screen.getByText('A Kurumu')).toBeOnTheScreen();
    expect(screen.queryByText('Borç Limit Oranı')).toBeNull();
    expect(screen.queryByText(/Gizli/, { includeHiddenElements: true })).toBeNull();
    // Labels for screen readers are searched as well, hidden elements included, since a name could
    // leak there without being drawn.
    expect(screen.queryByLabelText(/Gizli/, { includeHiddenElements: true })).toBeNull();
    // Fetching a logo would give away the bank even if its name is not shown.
    expect(prefetch).not.toHaveBeenCalled();
  });

  // Here the report itself fails, not the limits read: the tab must show the error with a retry,
  // and the figure after it.
  it('does not take a report that cannot be had for one without limits', async () => {
    const { backend } = await openTheirs(false);
    backend.fail(Endpoints.Report.RequestDetail);
    await pressText('Ticari Limitler');
    await screen.findByText(LIMITS_FAILED);
    backend.restore(Endpoints.Report.RequestDetail);
    await pressText('Tekrar Dene');
    await screen.findByText('12.500.000,00 TL');
  });

  // Goes two pages deep into the other person's compass, returns, and opens the member's own. The
  // store must hold no report, the newest limits request must carry no reference, and a link to
  // the card page must find no card left over, which is why it lands on the compass.
  it("gives way to the member's own, from the dashboard, and leaves neither card nor report behind", async () => {
    const { backend, store } = await openTheirs(true);
    await press(FIRST_CARD);
    await reach('CreditCardDetail');
    // From here on the backend gives the member's own cards again.
    backend.restore(GetCreditCardInfo);
    await move(navigation.goBack);
    await move(navigation.goBack);
    await press('dashboard_btn_financialCompassSliderNavigateButton');

    await screen.findByText('Kredi Kartlarım (2)');
    expect(store.getState().creditScoreReport.report).toBeUndefined();
    await waitFor(() => expect(backend.requests(GetLimitRisk).at(-1)?.body).not.toHaveProperty('raporReferansNo'));
    await openLink('credit-card-detail');
    await reach('FinancialCompass');
    expect(screen.queryByText(/Gizli|Kurumu/)).toBeNull();
  });
});

describe('the commercial tab', () => {
  async function openLimits(prepare?: (backend: Backend) => void) {
    const opened = await showCompass(demoCompany(), prepare);
    await pressText('Ticari Limitlerim');
    return opened;
  }

  // Follows the branches of the tab: a failure offers a retry, a refusal shows the backend's
  // words, and a denial with status 420 counts as having no limits, just like an accepted answer
  // that lacks a debt.
  it.each<[string, (backend: Backend) => void, RegExp]>([
    ['a failure', ({ fail }) => fail(GetLimitRisk), LIMITS_FAILED],
    ['a refusal', ({ answer }) => answer(GetLimitRisk, refused('E500', 'Olmadı')), /Olmadı/],
    ['a denial', ({ fail }) => fail(GetLimitRisk, 420), NO_LIMITS],
    ['an answer without a debt', ({ answer }) => answer(GetLimitRisk, accepted), NO_LIMITS],
  ])('tells of %s', async (_, prepare, sentence) => {
    await openLimits(prepare);
    expect(await screen.findByText(sentence)).toBeOnTheScreen();
  });

  // The debt of 5 TL keeps the tab from its empty state, though there are no figures for the limit
  // card. Of the seven tiles only the count of 2 has a value; the 0 and the absent ones read "-".
  it('shows "-" for a count of 0, and leaves the follow-up out of a daily summary', async () => {
    const limits = {
      toplamBorc: '5 TL',
      gecikmedekiHesapSayisi: 0,
      bildirimdeBulunanFinansKurulusuSayisi: 2,
      kaynakTablo: 'GUNLUK_RAPOR',
    };
    const { backend } = await openLimits(({ answer }) => answer(GetLimitRisk, limits));
    await screen.findByText(/bildirilmiş bir ticari kredi bilgisi bulunmamaktadır/);
    const values = screen.getAllByTestId('financial_compass_text_value').map(text => text.props.children);
    expect(values).toEqual(['2', '-', '-', '-', '-', '-', '-']);

    await pressText('PDF Görüntüle');
    await screen.findByText('PDF Rapor Oluşturulmadı');
    // This answer leads to the "not created" sheet without asking the backend for a PDF.
    expect(backend.requests(PdfContent)).toEqual([]);
  });

  // The three replies are a result without a document, an accepted one with another result code,
  // and a refusal that carries a document all the same. The last shows that content alone does not
  // open a PDF.
  it.each([
    [{ islemSonucu: '0' }, 'PDF Rapor Oluşturulmadı'],
    [{ ...accepted, islemSonucu: '7' }, 'Uyarı'],
    [{ ...refused('E500', 'Olmadı'), pdfIcerik: 'JVBERi0=' }, 'Uyarı'],
  ])('answers the PDF reply %j with a sheet', async (reply, title) => {
    await openLimits(({ answer }) => answer(PdfContent, reply));
    await pressText('PDF Görüntüle');
    expect(await screen.findByText(title)).toBeOnTheScreen();
  });

  it('opens the PDF, but not once another tab has been chosen', async () => {
    const { backend, openedRoutes } = await openLimits();
    const release = backend.hang(PdfContent);
    fireEvent.press(await screen.findByText('PDF Görüntüle'));
    // The tab may change only after the request has gone out; otherwise there would be no late
    // answer to test.
    await waitFor(() => expect(backend.requests(PdfContent)).toHaveLength(1));
    await pressText(/^Kredilerim/);
    release();

    backend.restore(PdfContent);
    await pressText('Ticari Limitlerim');
    await pressText('PDF Görüntüle');
    await waitFor(() => expect(screen.getByTestId('financial_compass_btn_infoButton')).toBeEnabled());
    // The PDF was asked for twice, but just one page opened: the answer that came after the change
    // of tab was dropped.
    expect(openedRoutes()).toEqual(['ShowPdf']);
  });
});
