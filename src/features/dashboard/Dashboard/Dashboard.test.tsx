/*
 * Runs the dashboard in a rendered navigator against a simulated backend and checks the texts
 * shown, the requests made and the screens reached. `openDashboard` is the common start for a
 * logged-in member; it hands back the backend and the store, so that a test can change what the
 * server says and then wait with `settle`. Tests replace an answer with `answer`, break it with
 * `fail`, hold it back with `hang` and undo this with `restore`.
 */
import { act, screen, waitFor, within } from '@testing-library/react-native';

import { getCurrentScreen, goBack, navigate, navigateAfterLogin } from '@/navigation/navigationService';
import { answerAlert } from '@/platform/alert/alert';
import { Endpoints } from '@/services/endpoints';
import { logout, setLoginResponse } from '@/store/authSection';
import { accepted } from '@backend/envelope';
import { aCompanyMember, aMember, type Member } from '@backend/world/members';
import { aReport, CHEQUE_REPORT } from '@backend/world/reports';
import { connectBackend } from '@test/connectBackend';
import { logIn } from '@test/createTestStore';
import { press, pressText, reach } from '@test/memberSteps';
import { move, renderNavigator, shownParams } from '@test/renderNavigator';
import { settle } from '@test/settled';

import { DashboardIDs } from '../DashboardIDs';

// Only the dashboard is real: what its buttons open is not this test's matter.
jest.mock('@/navigation/routes', () => require('@test/plainRoutes').plainWhere((name: string) => name !== 'Dashboard'));

/**
 * Groups of endpoint paths. The screen of the same name appears in the tests only as the string
 * 'Dashboard'.
 */
const { Dashboard, FinancialCompass, Report } = Endpoints;
const PRIMARY = 'dashboard_btn_primary_button';
const SECONDARY = 'dashboard_btn_secondary_button';

type Backend = Awaited<ReturnType<typeof connectBackend>>;

/**
 * `prepare` runs before the navigator is rendered, so changed answers already hold for the first
 * requests. The start has to settle before the test acts, or its late answers would mix with the
 * test's own steps.
 */
async function openDashboard(member: Member, prepare?: (backend: Backend) => void) {
  const backend = await connectBackend({ members: [member] });
  prepare?.(backend);
  const { store } = await renderNavigator({ loggedIn: { backend } });
  await screen.findByText('Paket Satın Al');
  await settle(store);
  return { backend, store };
}

it("shows a guest the average and the ways in, and fetches a member's data once, after the login has ended", async () => {
  const backend = await connectBackend({ members: [aMember()] });
  const { store } = await renderNavigator();
  expect(await screen.findByTestId(DashboardIDs.averageScore.testID)).toHaveTextContent('1511');
  expect(screen.getByTestId('nonLoginFinancialReportTitle_1')).toHaveTextContent('Karekodlu Çek Raporu');
  expect(screen.queryByText('Kredi Notu Sorgula')).toBeNull();
  await settle(store);

  // From here to `navigateAfterLogin` the member has a session but the login is not over. Requests
  // for dashboard data in that span would be too early, so the list of them must be empty.
  await press(DashboardIDs.login.testID);
  await reach('Login');
  await move(() => logIn(store, backend));
  await settle(store);
  expect(backend.requests().filter(({ path }) => /dashboard|pusula/.test(path))).toEqual([]);

  await move(navigateAfterLogin);
  expect(await screen.findByTestId(DashboardIDs.score.testID)).toHaveTextContent('1562');
  await settle(store);
  // The count is taken over the whole test, so a second fetch at any earlier step would show here.
  expect(backend.requests(Dashboard.GetCreditNote)).toHaveLength(1);

  await move(() => store.dispatch(logout()));
  await screen.findByTestId(DashboardIDs.login.testID);
  await settle(store);
  // Hidden elements are searched as well, because a screen that stays mounted out of sight could
  // still hold the former member's name or score.
  expect(screen.queryByText(/1562|Deniz/, { includeHiddenElements: true })).toBeNull();
});

// The counts cover the opening and one return: 2 means fetched both times, 1 only once, and 0 not
// requested for this kind of member. A person's note thus stays at 1 while the limits reach 2.
it.each([
  ['a person', aMember(), { compass: 2, limits: 2, note: 1, cheques: 0 }],
  ['a company', aCompanyMember(), { compass: 0, limits: 2, note: 0, cheques: 1 }],
])('fetches the debts of %s anew at a return, and nothing else', async (_, member, counts) => {
  const { backend, store } = await openDashboard(member);
  await move(() => navigate('Profile'));
  await move(() => navigate('Dashboard'));
  await settle(store);

  expect({
    compass: backend.requests(FinancialCompass.GetCreditInfo).length,
    limits: backend.requests(FinancialCompass.GetLimitRisk).length,
    note: backend.requests(Dashboard.GetCreditNote).length,
    cheques: backend.requests(Dashboard.CheckCard).length,
  }).toEqual(counts);
});

it('shows neither card while the score is on its way, and the average when there is none', async () => {
  const backend = await connectBackend({ members: [aMember({ reports: [] })] });
  // Holding back the answer freezes the state in which the score is unknown. The average may
  // appear only after `release`, when the server has answered for a member without reports.
  const release = backend.hang(Dashboard.GetCreditNote);
  const { store } = await renderNavigator({ loggedIn: { backend } });
  await screen.findByText('Kredi Notu Sorgula');
  expect(screen.queryByTestId(DashboardIDs.averageScore.testID)).toBeNull();
  expect(screen.queryByTestId(DashboardIDs.score.testID)).toBeNull();

  release();
  await screen.findByTestId(DashboardIDs.averageScore.testID);
  await settle(store);
});

it('offers the report behind the score only when the server does, and moves the score into the header', async () => {
  // The answer has a score, a zone code and a date but names no report, so the link to the details
  // must be missing while the date is shown.
  const note = { krediNotuGosterilecekMi: true, skor: 1480, krediNotuBolgesi: '4', uretimTarihi: '01.02.2026' };
  await openDashboard(aMember(), backend => backend.answer(Dashboard.GetCreditNote, note));
  expect(screen.getByTestId(DashboardIDs.reportDate.testID)).toHaveTextContent('Son Güncelleme Tarihi: 01.02.2026');
  expect(screen.queryByText('Detaylı İncele')).toBeNull();
  expect(screen.getByTestId('dashboard_text_title')).toHaveTextContent('Deniz Y.');

  // Pressing the handle brings up the header's version of the score, where the zone code '4' reads
  // as a label.
  await press(DashboardIDs.sheetHandle.testID);
  expect(screen.getByTestId('dashboard_text_nonLoginAverageRiskTitle-0')).toHaveTextContent('1480');
  expect(screen.getByTestId('dashboard_text_nonLoginAverageRiskNumber-0')).toHaveTextContent('Güvenli Bölge');
});

/**
 * The anchors make the whole text count, so a title inside a longer sentence is no match. The
 * failed login alone may go on, since its time follows.
 */
const SECTIONS = /^(Finansal Pusula|Çek Özeti|Paketler(im)?|Son Hareketler|Kampanyalar|Son Başarısız Girişiniz.*)$/;
/**
 * Titles are read in tree order and only inside the sheet, so comparing with an array checks the
 * order as well as the presence.
 */
const sections = () =>
  within(screen.getByTestId(DashboardIDs.sheet.testID))
    .queryAllByText(SECTIONS)
    .map(title => title.props.children);

it("lists a person's sections in their order, the last failed login at the end", async () => {
  const { store } = await openDashboard(aMember());
  // The failed login comes from the login response in the store, so it can be set after the
  // dashboard has loaded.
  await move(() => store.dispatch(setLoginResponse({ hataliGirisGoster: true, lastLoginErrorTime: 'dün' })));
  expect(sections()).toEqual([
    'Finansal Pusula',
    'Paketler',
    'Son Hareketler',
    'Kampanyalar',
    'Son Başarısız Girişiniz: dün',
  ]);
});

it('takes from a company only the card that the server denies it, and says nothing', async () => {
  const { backend, store } = await openDashboard(aCompanyMember({ reports: [aReport({ productId: CHEQUE_REPORT })] }));
  expect(sections()).toEqual(['Finansal Pusula', 'Çek Özeti', 'Paketler', 'Kampanyalar']);

  // The first load has succeeded, and the refusal is met only at the return, when the debts are
  // fetched anew. The card must go although it was shown before, and status 420 must leave no
  // message in the error state.
  backend.fail(FinancialCompass.GetLimitRisk, 420);
  await move(() => navigate('Profile'));
  await move(() => navigate('Dashboard'));
  await settle(store);
  expect(sections()).toEqual(['Çek Özeti', 'Paketler', 'Kampanyalar']);
  expect(store.getState().error.message).toBeNull();
});

/**
 * An object where a text or number belongs. React throws when an object is rendered as a child, so
 * an unchecked field could take down more than its own card.
 */
const NO_TEXT = { wrong: true };

// Each row names an endpoint, a member who sees its card, and the fields to spoil. The factories
// are passed uncalled, and the test makes the member itself.
it.each([
  [Dashboard.GetCreditNote, aMember, { krediNotuGosterilecekMi: true, skor: NO_TEXT }],
  [Dashboard.LastTransactions, aMember, { lastFinancialMovementBeans: [{ transaction: NO_TEXT }] }],
  [Dashboard.CheckCard, aCompanyMember, { cekOzetiGosterilecekMi: true, endeks: '750', skorAralikBeanList: 'none' }],
  [FinancialCompass.GetLimitRisk, aCompanyMember, { toplamBorc: NO_TEXT }],
  [Endpoints.Payment.MyPackages, aCompanyMember, { packages: 'none' }],
])('loses one card to a wrong field of %s, and gets it back on request', async (path, member, fields) => {
  // Spread over `accepted`, the wrong fields arrive in an answer that otherwise counts as a
  // success, so the trouble shows up only when they are read.
  const { backend, store } = await openDashboard(member(), server => server.answer(path, { ...accepted, ...fields }));
  expect(sections()).toContain('Kampanyalar');
  // Exactly one retry button means that the damage stayed within one card.
  expect(screen.getAllByText('Tekrar Dene')).toHaveLength(1);
  // These texts belong to members who have no data. An answer that could not be read must not pass
  // for an empty one.
  expect(screen.queryByText(/hareketiniz bulunmamaktadır|Türkiye Kredi Notu|tek raporda/)).toBeNull();

  backend.restore(path);
  await pressText('Tekrar Dene');
  await settle(store);
  expect(screen.queryByText('Tekrar Dene')).toBeNull();
});

it('leads nobody to the packages for sale while their own are still on their way', async () => {
  const backend = await connectBackend({ members: [aCompanyMember()] });
  const release = backend.hang(Endpoints.Payment.MyPackages);
  const { store } = await renderNavigator({ loggedIn: { backend } });
  // 'Kampanyalar' is the sign that the sheet is filled, so the missing 'Paketler' is due to the
  // answer held back and not to looking too early.
  await waitFor(() => expect(sections()).toContain('Kampanyalar'));
  expect(sections()).not.toContain('Paketler');

  release();
  await settle(store);
  expect(sections()).toContain('Paketler');
});

it('tells nobody that they have no debts or no score because these could not be loaded', async () => {
  // Taking the values of the whole group covers every debt endpoint, so no partial answer can fill
  // the section.
  const paths = [Dashboard.GetCreditNote, ...Object.values(FinancialCompass)];
  await openDashboard(aMember(), backend => paths.forEach(path => backend.fail(path)));
  expect(sections()).toContain('Finansal Pusula');
  expect(screen.queryByText('Detaylı Bilgi')).toBeNull();

  await press(DashboardIDs.sheetHandle.testID);
  // The name is still there when the score is not, and the average must not stand in for a score
  // that failed to load.
  expect(screen.getByText('Deniz Y.')).toBeOnTheScreen();
  expect(screen.queryByText('Türkiye Kredi Notu Ortalaması')).toBeNull();
});

it('asks once more for the report behind the score when its name has not come, and sells none in its place', async () => {
  // The failure is in place before the opening and lasts through the first press, so the repeated
  // request fails too and the member stays on the dashboard.
  const { backend, store } = await openDashboard(aMember(), it => it.fail(Dashboard.DashboardComponents));
  await pressText('Detaylı İncele');
  await settle(store);
  expect(getCurrentScreen()).toBe('Dashboard');
  // The failed attempt leaves an alert, which is answered before the next press. `act` lets React
  // finish the updates this may cause.
  act(() => answerAlert());

  backend.restore(Dashboard.DashboardComponents);
  await pressText('Detaylı İncele');
  await waitFor(() => expect(getCurrentScreen()).toMatch(/Detail$/));
});

// After the label and the member come the product id expected in the same-day check, the params of
// a purchase for oneself, the key of one for someone else, and the tab of past reports. Where
// `otherKey` is undefined, `toEqual` accepts params with or without that property.
describe.each([
  ['Kredi Notu Sorgula', aMember, 9, { screenVariant: 'veltoraCreditScore', routeAuthKey: 'kendim' }, 'diger', 3],
  ['Notlu Risk Raporu Al', aMember, 3, { screenVariant: 'riskReport', routeAuthKey: 'self-risk' }, undefined, 1],
  ['Risk Raporu Al', aCompanyMember, 3, { screenVariant: 'riskReport', routeAuthKey: 'self-risk' }, undefined, 1],
])('the shortcut "%s"', (shortcut, aBuyer, productId, forSelf, otherKey, urunTipi) => {
  async function choose(button: string) {
    await pressText(shortcut);
    await press(button);
  }

  // Takes the same shortcut three times, coming back to the dashboard in between: to the past
  // reports, to payment in spite of the warning, and to payment when the check itself fails.
  it('warns of a report bought today, lets it be seen or bought again, and goes on when the check fails', async () => {
    const { backend, store } = await openDashboard(aBuyer());
    const comeBack = async () => {
      await move(goBack);
      await settle(store);
    };
    // This answer stays in force for the second round as well, which is why the warning appears
    // again without being set anew.
    backend.answer(Report.SameDayControlRequest, { reportGeneratedToday: true });
    await choose(PRIMARY);
    await screen.findByText(productId === 9 ? /Veltora Kredi Notu almıştınız/ : /Veltora Risk Raporu almıştınız/);
    expect(backend.requests(Report.SameDayControlRequest)[0]?.body).toMatchObject({ productId });
    await pressText('Son Raporu Görüntüle');
    await reach('PastReports');
    expect(shownParams()).toEqual({ urunTipi });

    await comeBack();
    await choose(PRIMARY);
    await pressText('Yeni Rapor Al');
    await reach('CreditScorePaymentMethod');
    expect(shownParams()).toEqual(forSelf);

    await comeBack();
    // A failed check must not block the sale: payment is reached directly, with no button of the
    // warning pressed.
    backend.fail(Report.SameDayControlRequest);
    await choose(PRIMARY);
    await reach('CreditScorePaymentMethod');
  });

  it('leads to a purchase for someone else', async () => {
    await openDashboard(aBuyer());
    await choose(SECONDARY);
    await reach('PurchaseForSomeoneElse');
    // The variant is the same as in a purchase for oneself; only the key differs.
    expect(shownParams()).toEqual({ screenVariant: forSelf.screenVariant, routeAuthKey: otherKey });
  });
});

it("opens a company's past reports only when the server lets the member see them", async () => {
  const { backend, store } = await openDashboard(aCompanyMember());
  // A general failure leaves the member on the dashboard once the message is dismissed.
  backend.fail(Report.ReportHistory, 500);
  await pressText('Geçmiş Raporlar');
  await pressText('Tamam');
  await settle(store);
  expect(getCurrentScreen()).toBe('Dashboard');

  // The body cannot be parsed, so the status alone has to lead to the text about missing
  // permission.
  backend.fail(Report.ReportHistory, 420, 'not JSON');
  await pressText('Geçmiş Raporlar');
  await screen.findByText('Bu sayfayı görüntülemek için yetkiniz bulunmamaktadır.');
  await pressText('Tamam');

  backend.restore(Report.ReportHistory);
  await pressText('Geçmiş Raporlar');
  await reach('PastReports');
  // The earliest request asks for a single entry of the first page, which is enough to learn
  // whether the server lets the member in.
  const body = { adet: 1, sayfaNo: 1, urunTipi: '1', sonHareketAdeti: null };
  expect(backend.requests(Report.ReportHistory)[0]?.body).toMatchObject(body);
});
