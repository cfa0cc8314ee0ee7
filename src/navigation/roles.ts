/** The roles that a company gives its users. */
export const CommercialRoleId = {
  ROL_KURUM_ADMIN: 5,
  ROL_USER: 3,
  ROL_KURUM_USER2: 6,
  ROL_KURUM_USER3: 7,
  ROL_KURUM_USER4: 8,
  ROL_KURUM_USER5: 13,
  ROL_KURUM_USER6: 14,
} as const;

/** These roles are shown a report's sample instead of the report. */
export const RESTRICTED_COMMERCIAL_ROLE_IDS: readonly number[] = [
  CommercialRoleId.ROL_KURUM_USER5,
  CommercialRoleId.ROL_KURUM_USER6,
];

/**
 * Each role in the fallback table is barred from these pages, and for `ROL_USER` they are the
 * whole list. The groups are plain strings, so the compiler does not notice when a screen is
 * renamed.
 */
const ADMINISTRATION = [
  'AgreementList',
  'DocumentsAndContracts',
  'WaitingApproval',
  'WaitingApprovalDetail',
  'UserPermissions',
  'NewUserPermission',
  'InvoiceSettings',
  'InvoicePreferences',
  'FinancialMovements',
  'FinancialMovementsFilter',
];
const COMPASS_AND_PACKAGES = ['FinancialCompassCommercial', 'PackagePurchase', 'MyPackages'];
/**
 * Some entries join a page name and a suffix with a hyphen. The two forms are different strings:
 * `ROL_KURUM_USER5` lists `CommercialRiskReportDetail-kendim`, `ROL_KURUM_USER6` the bare name.
 */
const CHEQUE_REGISTRATION = [
  'CheckRegistrationApproveSteps',
  'CheckRegistrationSelection',
  'QRCodeScanner-QR_CHECK_CANCEL',
  'QRCodeScanner-QR_CHECK_REGISTRATION',
  'CheckCancellation',
  'CheckRegistrationSystem',
];
/**
 * Shared by `ROL_KURUM_USER4`, `ROL_KURUM_USER5` and `ROL_KURUM_USER6`.
 */
const OWN_REPORTS = [
  'RiskReportDetail',
  'CheckReportDetail',
  'CreditScoreDetail',
  'CreditScorePaymentMethod-self-risk',
];
/**
 * Goes only to the two roles in `RESTRICTED_COMMERCIAL_ROLE_IDS`.
 */
const REPORT_PURCHASES = [
  'NewReport',
  'CreditScorePaymentMethod-kendim',
  'CheckReportPurchase',
  'CommercialRiskReportTutorial-kendim',
];
/**
 * Holds 10 + 3 + 6 = 19 entries, the complete list for `ROL_KURUM_USER3`. A page added to one of
 * the three groups is thereby closed to the roles from `ROL_KURUM_USER3` to `ROL_KURUM_USER6` too.
 */
const COMPANY_AFFAIRS = [...ADMINISTRATION, ...COMPASS_AND_PACKAGES, ...CHEQUE_REGISTRATION];

/** The pages that each role may not open, until the server has sent its own lists. The administrator opens all. */
export const ROLE_PAGE_MAPPING_FALLBACK: Record<string, string[]> = {
  [CommercialRoleId.ROL_USER]: ADMINISTRATION,
  [CommercialRoleId.ROL_KURUM_USER2]: [...ADMINISTRATION, ...COMPASS_AND_PACKAGES],
  [CommercialRoleId.ROL_KURUM_USER3]: COMPANY_AFFAIRS,
  [CommercialRoleId.ROL_KURUM_USER4]: [
    ...COMPANY_AFFAIRS,
    ...OWN_REPORTS,
    'ReportHistory',
    'QRCodeCheckReportDetail',
    'CommercialSolution',
    'OrganizationInfo',
    'ContactInfo',
    'CommercialRiskReportDetail',
    'PurchaseForSomeoneElse-riskReport',
  ],
  [CommercialRoleId.ROL_KURUM_USER5]: [
    ...COMPANY_AFFAIRS,
    ...OWN_REPORTS,
    ...REPORT_PURCHASES,
    'CommercialRiskReportDetail-kendim',
  ],
  [CommercialRoleId.ROL_KURUM_USER6]: [
    ...COMPANY_AFFAIRS,
    ...OWN_REPORTS,
    ...REPORT_PURCHASES,
    'CommercialRiskReportDetail',
  ],
};
