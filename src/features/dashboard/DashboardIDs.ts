const fixed = (id: string) => ({ testID: id, accessibilityLabel: id });

export const DashboardIDs = {
  zoneTitle: fixed('dashboard_creditScore'),
  // With a dotless "ı".
  zoneInfo: fixed('dashboard_creditScore_ıcon'),
  detailedView: fixed('dashboard_detailedView_button'),
  score: fixed('dashboard_creditNoteStatus'),
  reportDate: fixed('dashboard_reportCreateDate'),

  averageTitle: fixed('dashboard_joinVeltoraTitle'),
  averageInfo: fixed('dashboard_nonLoginCreditScore_infoIcon'),
  averageScore: fixed('dashboard_turkeyAverageCreditScore'),
  register: fixed('dashboard_nonLogin_registerButton'),
  login: fixed('dashboard_nonLogin_loginButton'),

  quickActionsHeader: fixed('nonLoginFinancialReportsHeader'),
  quickActions: fixed('nonLoginFinancialReportsList'),
  quickAction: (index: number) => fixed(`nonLoginFinancialReport_${index}`),
  quickActionTitle: (index: number) => fixed(`nonLoginFinancialReportTitle_${index}`),
  quickActionDescription: (index: number) => fixed(`nonLoginFinancialReportDesc_${index}`),

  sheet: { testID: 'dashboard_sheet' },
  sheetHandle: { testID: 'dashboard_sheet_handle' },
};
