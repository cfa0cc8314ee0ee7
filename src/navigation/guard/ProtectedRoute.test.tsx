/*
 * Checks which pages a role may open and what a member sees when one is denied. The tests fill the
 * store with the fallback deny lists and a role, then navigate or open a link and look at the
 * current screen and the state of the notice sheet. One test follows the sales of reports to their
 * end, so that no role can pay for a report that it could not read. The last ones deal with the
 * sheet: its texts, its closing and several denials in a row.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Animated } from 'react-native';

import * as motion from '@/components/theme/animateTo';
import { SCAN_FOR_REPORT } from '@/features/chequeReports/useScanForReport';
import { PRODUCT_TABS } from '@/features/operations/PastReports/productTabs';
import { successResult } from '@/features/payment/result/paymentResults';
import { setReport } from '@/features/reports/creditScoreReportSection';
import { NEW_REPORT_WAYS } from '@/features/reports/newReport/newReportWays';
import { PRODUCT_TYPE_MAP, type ScreenVariant } from '@/features/reports/products';
import type { ReportDetail } from '@/features/reports/reportTypes';
import { clearFlatMapCache } from '@/services/content/currentContent';
import { STORAGE_KEYS, storageService } from '@/services/storageService';
import { setAuthenticated, setRoleId } from '@/store/authSection';
import { setRolePageMapping } from '@/store/rolePageMappingSection';
import { move, openLink, openRoutes, renderNavigator, shownParams } from '@test/renderNavigator';

import { getCurrentScreen, navigate, navigateTo, navigationRef, reset } from '../navigationService';
import { CommercialRoleId, ROLE_PAGE_MAPPING_FALLBACK } from '../roles';

jest.mock('../routes', () => require('@test/plainRoutes'));

/**
 * The guard needs all three: the mapping and the role to find the deny list, and the authenticated
 * flag to leave the page and give the reason.
 */
const renderForRole = (roleId: number) =>
  renderNavigator({
    actions: [setRolePageMapping(ROLE_PAGE_MAPPING_FALLBACK), setRoleId(roleId), setAuthenticated(true)],
  });

// The parameters decide the key that is looked up in the deny list. `routeAuthKey` goes before
// `screenVariant`, so `kendim` with `x` gives `CommercialRiskReportDetail-kendim`. On the payment
// step a `purchaseForOther` of `'text'` is no object and counts as an own purchase,
// `CreditScorePaymentMethod-kendim`; for a risk report that key ends in `self-risk`, while `{}`
// makes it a purchase for another and gives `CreditScorePaymentMethod-riskReport`. A risk report
// for someone else is also looked up as `PurchaseForSomeoneElse-riskReport`, so `diger` does not
// hide it.
it.each<[number, string, object, 'opens' | 'is denied']>([
  [5, 'UserPermissions', {}, 'opens'],
  [3, 'UserPermissions', {}, 'is denied'],
  [3, 'NewUserPermission', {}, 'is denied'],
  [3, 'WaitingApprovalDetail', {}, 'is denied'],
  [3, 'InvoicePreferences', {}, 'is denied'],
  [3, 'FinancialMovementsFilter', {}, 'is denied'],
  [7, 'QRCodeScanner', { transactionType: 'QR_CHECK_CANCEL' }, 'is denied'],
  [7, 'QRCodeScanner', { transactionType: 'QR_REPORT_PURCHASE' }, 'opens'],
  [14, 'CommercialRiskReportDetail', { routeAuthKey: 'kendim' }, 'opens'],
  [13, 'CommercialRiskReportDetail', { routeAuthKey: 'kendim', screenVariant: 'x' }, 'is denied'],
  [8, 'PurchaseForSomeoneElse', { screenVariant: 'riskReport', routeAuthKey: 'diger' }, 'is denied'],
  [8, 'PurchaseForSomeoneElse', { screenVariant: 'veltoraCreditScore', routeAuthKey: 'diger' }, 'opens'],
  [8, 'RiskReportDetail', {}, 'is denied'],
  [13, 'RiskReportDetail', { routeAuthKey: 'diger' }, 'opens'],
  [13, 'CreditScorePaymentMethod', { purchaseForOther: 'text' }, 'is denied'],
  [8, 'CreditScorePaymentMethod', { screenVariant: 'riskReport' }, 'is denied'],
  [8, 'CreditScorePaymentMethod', { screenVariant: 'riskReport', purchaseForOther: {} }, 'opens'],
])('for role %i, %s with %j %s', async (roleId, name, params, outcome) => {
  const { store } = await renderForRole(roleId);
  // Gives the guard a page to go back to, so a denial ends here and not on the dashboard.
  await move(() => navigate('HelpContactUs'));
  await move(() => navigationRef.navigate(name, params));

  expect(getCurrentScreen()).toBe(outcome === 'opens' ? name : 'HelpContactUs');
  expect(store.getState().unauthorizedAccess.showBottomSheet).toBe(outcome === 'is denied');
});

const { creditScore, riskReport, checkReport } = NEW_REPORT_WAYS;
const aboutPerson = { masked: true, individual: true };

/**
 * `report` describes whom the bought report is about. `masked` marks a purchase for a third party,
 * and without `individual` the row of past reports counts as a company's.
 */
const SALES: { variant: ScreenVariant; firstStep: () => void; report?: Partial<ReportDetail> }[] = [
  { variant: 'veltoraCreditScore', firstStep: creditScore.buyForSelf },
  { variant: 'veltoraCreditScore', firstStep: creditScore.buyForOther, report: aboutPerson },
  { variant: 'riskReport', firstStep: riskReport.buyForSelf },
  { variant: 'riskReport', firstStep: riskReport.buyForOther, report: aboutPerson },
  { variant: 'riskReport', firstStep: riskReport.buyForOther, report: { masked: true } },
  { variant: 'checkReport', firstStep: checkReport.buyForSelf },
  { variant: 'checkReport', firstStep: checkReport.buyForOther, report: aboutPerson },
  { variant: 'qrReport', firstStep: () => navigate('QRCodeScanner', SCAN_FOR_REPORT) },
];

it.each([
  [3, 8],
  [6, 8],
  [7, 8],
  [8, 4],
  [13, 5],
  [14, 5],
])('sells role %i only reports that it may open, now and later: %i of 8', async (role, count) => {
  const { store } = await renderForRole(role);
  const referenceNo = 'VL1';
  // A denied page leads back to the page set here, so any other current screen means that the step
  // was let through.
  async function isOpened(step: () => void) {
    await move(() => reset('HelpContactUs'));
    await move(step);
    return getCurrentScreen() !== 'HelpContactUs';
  }

  const opened: boolean[] = [];
  for (const { variant, firstStep, report } of SALES) {
    // A sale refused at its first step is no failure. It is left out, and the count in the table
    // says how many must remain.
    if (!(await isOpened(firstStep))) continue;
    store.dispatch(setReport({ report: { ...report, referenceNo } }));
    const sale = { screenVariant: variant, isThirdPartyPurchase: report?.masked };
    const { mainButton } = successResult(store, { ...sale, riskReportRequestResult: { referenceNo } });
    // The tabs keep the product type as a string, hence the conversion before comparing.
    const past = PRODUCT_TABS.find(({ key }) => key === String(PRODUCT_TYPE_MAP[variant].urunTipi))!;
    const row = { referenceNo, date: '', name: '', isCommercial: !report?.individual };

    // The way to the report right after paying. Its result is not read, because a denial would
    // leave a page without this `referenceNo` and fail the next check.
    await isOpened(mainButton.onPress);
    expect(shownParams()).toMatchObject({ referenceNo });
    opened.push(await isOpened(() => navigateTo(past.reportOf(row))));
  }
  // Checks two things at once: for role 8 exactly four sales may start, and each of the four must
  // open its report from the past reports as well.
  expect(opened).toEqual(Array(count).fill(true));
});

it('answers a link to a denied page with the dashboard and the reason', async () => {
  const { store } = await renderForRole(CommercialRoleId.ROL_KURUM_USER2);
  await openLink('package-purchase?screenVariant=x');

  expect(await screen.findByText('Bu sayfaya erişim yetkiniz bulunmamaktadır.')).toBeOnTheScreen();
  expect(screen.getByText('Uyarı')).toBeOnTheScreen();
  // The denied page must not stay in the stack, where a way back would meet it again.
  expect(openRoutes()).toEqual(['BottomNavigation']);

  fireEvent.press(screen.getByText('Tamam'));
  await waitFor(() => expect(screen.queryByText('Uyarı')).not.toBeOnTheScreen());
  expect(store.getState().unauthorizedAccess.showBottomSheet).toBe(false);
});

it('tells of every link to a denied page, also while the last denial is still on its way out', async () => {
  await renderForRole(CommercialRoleId.ROL_KURUM_USER2);
  const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
  // Switched on only after the first drawing, which therefore runs on the real clock.
  jest.useFakeTimers();
  // Gives the sheet a closing that takes time on the faked clock. Without the native driver the
  // animation runs in JavaScript, where advancing the timers moves it.
  jest
    .spyOn(motion, 'animateTo')
    .mockImplementation((value, toValue, duration) =>
      Animated.timing(value, { toValue, duration, useNativeDriver: false }),
    );

  // The button is not pressed between the links. Each link closes the sheet of the denial before
  // it, and the new denial has to open it again.
  for (let link = 0; link < 3; link++) {
    await openLink('package-purchase');
    await pass(1000);
    expect(screen.getByText('Tamam')).toBeOnTheScreen();
  }
  fireEvent.press(screen.getByText('Tamam'));
  await pass(1000);
  expect(screen.queryByText('Tamam')).not.toBeOnTheScreen();
});

it("gives the denial its own title where the server's content has none", async () => {
  const { store } = await renderForRole(CommercialRoleId.ROL_KURUM_USER2);
  storageService.setItem(STORAGE_KEYS.CONTENT, { other: {} });
  // The content is kept in a flattened form, so without this the texts read earlier could still be
  // found after the storage has changed.
  clearFlatMapCache();
  await openLink('package-purchase');

  expect(store.getState().unauthorizedAccess).toMatchObject({ showBottomSheet: true, title: 'Yetkisiz İşlem' });
});
