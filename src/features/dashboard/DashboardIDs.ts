/*
 * Identifiers for the dashboard's elements, kept as objects of props that components spread into
 * their JSX. Most are built by fixedID, while the sheet and its handle carry a plain testID.
 */
import { fixedID } from '@/components/elementIds/elementIds';

export const DashboardIDs = {
  zoneTitle: fixedID('dashboard_creditScore'),
  // With a dotless "ı".
  zoneInfo: fixedID('dashboard_creditScore_ıcon'),
  detailedView: fixedID('dashboard_detailedView_button'),
  score: fixedID('dashboard_creditNoteStatus'),
  reportDate: fixedID('dashboard_reportCreateDate'),

  averageTitle: fixedID('dashboard_joinVeltoraTitle'),
  averageInfo: fixedID('dashboard_nonLoginCreditScore_infoIcon'),
  averageScore: fixedID('dashboard_turkeyAverageCreditScore'),
  register: fixedID('dashboard_nonLogin_registerButton'),
  login: fixedID('dashboard_nonLogin_loginButton'),

  quickActionsHeader: fixedID('nonLoginFinancialReportsHeader'),
  quickActions: fixedID('nonLoginFinancialReportsList'),
  // The caller's index tells the rows apart: 2 gives nonLoginFinancialReport_2, and its title and
  // description need the same index to match.
  quickAction: (index: number) => fixedID(`nonLoginFinancialReport_${index}`),
  quickActionTitle: (index: number) => fixedID(`nonLoginFinancialReportTitle_${index}`),
  quickActionDescription: (index: number) => fixedID(`nonLoginFinancialReportDesc_${index}`),

  sheet: { testID: 'dashboard_sheet' },
  sheetHandle: { testID: 'dashboard_sheet_handle' },
};
