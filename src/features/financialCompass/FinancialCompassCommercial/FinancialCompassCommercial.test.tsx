/*
 * Checks the commercial limits page from two sides: the card, sorting and ratio functions are
 * called directly, and the page itself is driven through the real navigator against a test
 * backend. `open` prepares the backend and the store before it navigates, and the tests then read
 * the total limit or the card limits off the screen. All reports made by `reportOf` share the same
 * rows, so it is the total limit that tells which report is shown.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Image } from 'react-native';

import { setSelfReport } from '@/features/reports/creditScoreReportSection';
import type { ReportDetail } from '@/features/reports/reportTypes';
import type { LimitRiskEntry } from '@/features/reports/riskReportTypes';
import { navigate } from '@/navigation/navigationService';
import { Endpoints } from '@/services/endpoints';
import { accepted, refused } from '@backend/envelope';
import { aCompanyMember } from '@backend/world/members';
import { connectBackend } from '@test/connectBackend';
import { press, pressText, reach } from '@test/memberSteps';
import { move, renderNavigator } from '@test/renderNavigator';

import type { FinancialCompassCommercialParams } from '../financialCompassRoutes';
import { calculateDebtRatio, commercialCardsOf, sortInstitutions } from './commercialInstitutions';

/**
 * Each row stands for a case: a total row to be dropped, two rows that share a code and a title,
 * one with a name but neither of those, and one with no name and a dash for its limit. Once the
 * total row is gone, positions run from 0 to 3, hence the ids `inst-1` and `inst-3` below.
 */
const ROWS: LimitRiskEntry[] = [
  { bankName: 'Tüm Bankalar Toplam', groupLimit: '99 TL' },
  { bankName: 'Poyraz', bankCode: '902', organizationTitle: 'A', totalLimit: '1.000,90 TL', groupLimit: '1 TL' },
  { bankName: 'Lodos', totalLimit: '20.000 TL', groupLimit: '0 TL' },
  {
    bankName: 'Poyraz Leasing',
    bankCode: '902',
    organizationTitle: 'A',
    totalLimit: '1.000,10 TL',
    groupLimit: '7 TL',
  },
  { totalLimit: '-' },
];

/**
 * Both views build this identifier for the total limit, so it can be read whichever tab is active.
 */
const TOTAL_LIMIT = 'financial_compass_commercial_text_limit_value';

const reportOf = (totalLimit: string, masked = false) => ({
  masked,
  riskReportBean: { commercialLimitRiskSummaryBean: { totalLimit }, limitRiskList: ROWS },
});

interface Reports {
  selfReport?: ReportDetail;
  /** Without it, the server refuses to give one. */
  onScreen?: ReportDetail;
}

/**
 * The backend's answer and the member's own report are set before the navigation, so the page
 * finds them on its first render. Without `selfReport` the store holds none, and the page has to
 * ask for it.
 */
async function open(params: FinancialCompassCommercialParams, { selfReport, onScreen }: Reports) {
  const backend = await connectBackend();
  backend.answer(
    Endpoints.Report.RequestDetail,
    onScreen ? { ...accepted, reportDetail: onScreen } : refused('E500', 'Olmadı'),
  );
  const { store } = await renderNavigator({ loggedIn: { backend } });
  await move(() => {
    store.dispatch(setSelfReport({ report: selfReport }));
    navigate('FinancialCompassCommercial', params);
  });
  await reach('FinancialCompassCommercial');
  return backend;
}

/**
 * The texts come in the order in which they are rendered, so this shows how the cards are sorted.
 */
const limitsShown = () => screen.getAllByTestId(/totalLimitValue_/).map(text => text.props.children);

// The two rows titled A make one group, with 7 TL from the later row, and the row without a group
// limit makes none. In the sort, 1.000,90 and 1.000,10 count as equal whole lira, so they keep
// their row order.
it('drops the total row, and gives a group the place of its first row and the figures of its last', () => {
  const { institution, group } = commercialCardsOf(ROWS);
  expect(institution.map(({ id }) => id)).toEqual(['902', 'inst-1', '902', 'inst-3']);
  expect(group).toMatchObject([{ name: 'Grup A', totalLimit: '7 TL' }, { name: 'Grup Lodos' }]);
  expect(sortInstitutions(institution, 'limit-asc').map(({ name }) => name)).toEqual([
    '',
    'Poyraz',
    'Poyraz Leasing',
    'Lodos',
  ]);
});

// Half a per cent rounds up to 1, 0,90 TL counts as no whole lira, 150 shows that there is no cap,
// and a limit of zero gives 0 instead of a division by zero.
it.each([
  ['1 TL', '200 TL', 1],
  ['0,90 TL', '1 TL', 0],
  ['1.500 TL', '1.000 TL', 150],
  ['5 TL', '0 TL', 0],
])('%s of %s is %i per cent', (debt, limit, ratio) => {
  expect(calculateDebtRatio(debt, limit)).toBe(ratio);
});

const selfReport = reportOf('1 TL');
const onScreen = reportOf('2 TL');

// The own report says 1 TL and the one on screen 2 TL, so the figure names its source. The
// sentence with the number of institutions must be there just when a report is, which keeps a
// missing report from being read as no institutions.
it.each<[string, FinancialCompassCommercialParams, Reports, string]>([
  ["the member's own report from the dashboard", { isFromDashboard: true }, { selfReport, onScreen }, '1 TL'],
  ['the report on screen otherwise', { referenceNo: 'VL2' }, { selfReport, onScreen }, '2 TL'],
  ["the member's own when none is on screen", {}, { selfReport }, '1 TL'],
  ["never the member's own for a stranger's", { referenceNo: 'VL77' }, { selfReport }, '-'],
  ['no zero without a report', { isFromDashboard: true }, {}, '-'],
])('shows %s', async (_, source, reports, limit) => {
  await open({ viewType: 'institution', ...source }, reports);
  await waitFor(() => expect(screen.getByTestId(TOTAL_LIMIT)).toHaveTextContent(limit));
  expect(screen.queryAllByText(/finansal kurum gösteriliyor/)).toHaveLength(limit === '-' ? 0 : 1);
});

it('keeps to the report that it was opened from, until it is opened from another', async () => {
  const backend = await open({ viewType: 'institution', referenceNo: 'VL2' }, { onScreen });
  await waitFor(() => expect(screen.getByTestId(TOTAL_LIMIT)).toHaveTextContent('2 TL'));
  backend.answer(Endpoints.Report.RequestDetail, { ...accepted, reportDetail: reportOf('3 TL', true) });
  await move(() => navigate('FinancialCompassCommercial', { viewType: 'institution', referenceNo: 'VL3' }));
  await waitFor(() => expect(screen.getByTestId(TOTAL_LIMIT)).toHaveTextContent('3 TL'));
});

// The endpoint fails before anything is rendered, so the dashboard cannot fetch the report in
// advance. It is restored before the press, or the retry would fail as well.
it("offers to ask again for the member's own report when it has failed to come", async () => {
  const backend = await connectBackend({ members: [aCompanyMember({}, { kind: 'company', isDemo: true })] });
  backend.fail(Endpoints.Report.RequestDetail);
  await renderNavigator({ loggedIn: { backend } });
  await press('dashboard_btn_financialCompassSliderNavigateButton');
  const retry = await screen.findByTestId('financial_compass_commercial_btn_readRetry');

  backend.restore(Endpoints.Report.RequestDetail);
  fireEvent.press(retry);
  expect(await screen.findByText('3 finansal kurum gösteriliyor')).toBeOnTheScreen();
});

// The groups stand as 7 TL, 0 TL in row order, so the ascending sort visibly swaps them. After the
// change of view the cards are back in row order, though the institution view has an ascending
// sort too. Hidden elements are searched as well, so a bank's name left in a screen underneath
// would also fail the test.
it("sorts a stranger's groups, forgets the order with the view, and names none of their banks", async () => {
  const prefetch = jest.spyOn(Image, 'prefetch').mockClear();
  await open({ referenceNo: 'VL2' }, { onScreen: reportOf('2 TL', true) });
  fireEvent.press(await screen.findByLabelText('Sırala'));
  await pressText('Limite Göre (Artan)');
  expect(limitsShown()).toEqual(['0 TL', '7 TL']);

  await pressText('Kurum');
  expect(limitsShown()).toEqual(['1.000,90 TL', '20.000 TL', '1.000,10 TL', '-']);
  await press('kredi _kartı _detayı_btn_card_0');
  await screen.findByText('Finansal Kurum Detayları');
  expect(screen.getByText('A Kurumu')).toBeOnTheScreen();
  expect(screen.queryAllByText(/Poyraz|Lodos|undefined|^ Kurumu/, { includeHiddenElements: true })).toEqual([]);
  expect(prefetch).not.toHaveBeenCalled();
});
