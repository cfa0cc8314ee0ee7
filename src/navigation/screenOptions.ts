import type { ScreenName, UnroutedName } from './screenNames';

type SafeEdge = 'top' | 'bottom' | 'left' | 'right';

/** How the screen frame lays a screen out. */
export interface ScreenLayoutConfig {
  scrollable: boolean;
  keyboardAvoid: boolean;
  showHeader: boolean;
  /** The theme colour of the frame's ground: white or pale grey in the light theme. */
  bgColor: 'background' | 'secondaryBackground';
  /** The edges that keep clear of the notch and the home indicator. */
  safeEdges: readonly SafeEdge[];
  tapToDismissKeyboard: boolean;
}

const defaultConfig: ScreenLayoutConfig = {
  scrollable: true,
  keyboardAvoid: true,
  showHeader: true,
  bgColor: 'background',
  safeEdges: ['top', 'bottom'],
  tapToDismissKeyboard: true,
};

const SIDES = ['left', 'right'] as const;
const ALL_BUT_BOTTOM = ['top', ...SIDES] as const;
const ALL_BUT_TOP = ['bottom', ...SIDES] as const;
const ALL_EDGES = ['top', 'bottom', ...SIDES] as const;

const screenConfig: Partial<Record<ScreenName | UnroutedName, Partial<ScreenLayoutConfig>>> = {
  AboutApp: { keyboardAvoid: false },
  AgreementList: { scrollable: false, keyboardAvoid: false, safeEdges: ALL_EDGES },
  AgreementPdf: { scrollable: false, keyboardAvoid: false },
  AlertService: { keyboardAvoid: false },
  AlertServiceTutorial: { keyboardAvoid: false },
  AppOwner: { keyboardAvoid: false },
  Appearance: { scrollable: false, keyboardAvoid: false },
  BkmExpressRedirect: { scrollable: false, keyboardAvoid: false, bgColor: 'secondaryBackground' },
  CalculationResult: { showHeader: false, scrollable: false, safeEdges: ['bottom'] },
  CalculationTools: { bgColor: 'secondaryBackground' },
  CampaignDetail: { safeEdges: ALL_EDGES },
  Campaigns: {
    showHeader: false,
    scrollable: false,
    keyboardAvoid: false,
    bgColor: 'secondaryBackground',
    safeEdges: ALL_BUT_BOTTOM,
  },
  ChangeSecurityQuestion: { safeEdges: ALL_EDGES },
  CheckCancellation: { showHeader: false, scrollable: false, safeEdges: ALL_BUT_BOTTOM },
  CheckDetail: { scrollable: false, bgColor: 'secondaryBackground' },
  CheckInfoSummary: { bgColor: 'secondaryBackground' },
  CheckRegistrationApproveSteps: { showHeader: false, scrollable: false, safeEdges: ALL_BUT_BOTTOM },
  CheckRegistrationHistory: { scrollable: false, bgColor: 'secondaryBackground' },
  CheckRegistrationNonLoginSteps: {
    showHeader: false,
    scrollable: false,
    safeEdges: ALL_BUT_TOP,
    tapToDismissKeyboard: false,
  },
  CheckRegistrationSelection: { keyboardAvoid: false, safeEdges: ALL_BUT_BOTTOM },
  CheckRegistrationSystem: { scrollable: false, bgColor: 'secondaryBackground' },
  CheckReportDetail: { bgColor: 'secondaryBackground' },
  CheckReportPurchase: { scrollable: false, keyboardAvoid: false },
  CheckReportPurchaseForOther: { scrollable: false, keyboardAvoid: false },
  CheckReportTutorial: { keyboardAvoid: false, bgColor: 'secondaryBackground', safeEdges: ALL_BUT_BOTTOM },
  ClosedCreditCard: { scrollable: false, bgColor: 'secondaryBackground' },
  ClosedCredits: { scrollable: false, bgColor: 'secondaryBackground' },
  ClosedOverdraftAccountDetail: { scrollable: false, bgColor: 'secondaryBackground' },
  CommercialInfo: { keyboardAvoid: false },
  CommercialPackageDetail: { bgColor: 'secondaryBackground' },
  CommercialRiskReportDetail: { keyboardAvoid: false, bgColor: 'secondaryBackground' },
  CommercialRiskReportTutorial: { bgColor: 'secondaryBackground' },
  CommercialSolution: { keyboardAvoid: false, bgColor: 'secondaryBackground' },
  ContactInfo: { keyboardAvoid: false },
  ContactPermissions: { keyboardAvoid: false },
  CreditCard3DSecure: { showHeader: false, keyboardAvoid: false, safeEdges: ALL_EDGES },
  CreditCardDetail: { showHeader: false, bgColor: 'secondaryBackground' },
  CreditDetail: { bgColor: 'secondaryBackground' },
  CreditScore: { showHeader: false },
  CreditScoreDetail: { keyboardAvoid: false, bgColor: 'secondaryBackground' },
  CreditScoreInformation: { scrollable: false, keyboardAvoid: false, safeEdges: ALL_EDGES },
  CreditScorePaymentMethod: { scrollable: false, keyboardAvoid: false, safeEdges: ALL_EDGES },
  CreditScoreTutorial: { keyboardAvoid: false, bgColor: 'secondaryBackground' },
  CreditTypeCalculator: { showHeader: false },
  CreditsPaymentPerformanceDetail: { bgColor: 'secondaryBackground' },
  Dashboard: { showHeader: false, safeEdges: SIDES },
  Discover: { showHeader: false, keyboardAvoid: false, bgColor: 'secondaryBackground', safeEdges: ALL_BUT_BOTTOM },
  DocumentsAndContracts: { keyboardAvoid: false },
  FinancialCompass: { bgColor: 'secondaryBackground' },
  FinancialCompassCommercial: { scrollable: false, bgColor: 'secondaryBackground' },
  FinancialFitTutorial: { bgColor: 'secondaryBackground' },
  FinancialFitTutorialWithAI: { bgColor: 'secondaryBackground', safeEdges: ALL_EDGES },
  FinancialInstitutionDetail: { bgColor: 'secondaryBackground' },
  FinancialMovements: { scrollable: false, keyboardAvoid: false },
  FrequentlyAskedQuestions: { scrollable: false, keyboardAvoid: false },
  HelpContactUs: { keyboardAvoid: false },
  IndividualPackageDetail: { keyboardAvoid: false, bgColor: 'secondaryBackground' },
  IndividualPackageGroupDetail: { bgColor: 'secondaryBackground' },
  InvoiceSettings: { keyboardAvoid: false },
  KkckResult: { showHeader: false, keyboardAvoid: false, safeEdges: ALL_BUT_TOP },
  LastTransaction: { scrollable: false, keyboardAvoid: false, bgColor: 'secondaryBackground', safeEdges: ALL_EDGES },
  LastTransactionFilter: { keyboardAvoid: false, safeEdges: ALL_EDGES },
  LegalNotices: { keyboardAvoid: false },
  Login: { showHeader: false },
  MyPackages: { scrollable: false },
  NewUserPermission: { showHeader: false, scrollable: false, keyboardAvoid: false },
  NonPerformingLoansDetail: { bgColor: 'secondaryBackground' },
  NotificationRequest: { showHeader: false, scrollable: false, keyboardAvoid: false },
  Onboarding: { showHeader: false, keyboardAvoid: false, safeEdges: ['bottom'] },
  Operations: {
    showHeader: false,
    scrollable: false,
    keyboardAvoid: false,
    bgColor: 'secondaryBackground',
    safeEdges: ALL_BUT_BOTTOM,
  },
  OrganizationInfo: { keyboardAvoid: false },
  OverdraftAccountDetail: { showHeader: false, bgColor: 'secondaryBackground' },
  OverdraftAccountPaymentPerformanceDetail: { bgColor: 'secondaryBackground' },
  PackagePurchase: { scrollable: false, keyboardAvoid: false },
  PackageResult: { showHeader: false, keyboardAvoid: false, safeEdges: ALL_BUT_TOP },
  Packages: { bgColor: 'secondaryBackground' },
  PastReports: { showHeader: false, scrollable: false, keyboardAvoid: false },
  PaymentPerformanceDetail: { bgColor: 'secondaryBackground' },
  PaymentResult: { showHeader: false, keyboardAvoid: false, safeEdges: ALL_BUT_TOP },
  PendingApproval: { showHeader: false, scrollable: false, keyboardAvoid: false },
  PendingApprovalDetail: { keyboardAvoid: false },
  PermissionResult: { showHeader: false, scrollable: false, keyboardAvoid: false },
  PersonalInfo: { keyboardAvoid: false },
  PostDatedCheckDetails: { bgColor: 'secondaryBackground' },
  PresentedCheckDetails: { bgColor: 'secondaryBackground' },
  Profile: { showHeader: false, keyboardAvoid: false, bgColor: 'secondaryBackground', safeEdges: SIDES },
  PurchaseForSomeoneElse: { scrollable: false, keyboardAvoid: false },
  QRCodeCheckReportDetail: { bgColor: 'secondaryBackground' },
  QRCodeCheckReportTutorial: { keyboardAvoid: false, bgColor: 'secondaryBackground', safeEdges: ALL_BUT_BOTTOM },
  QRCodeScanner: { showHeader: false, scrollable: false, bgColor: 'secondaryBackground', safeEdges: SIDES },
  QRReportPurchase: { scrollable: false, keyboardAvoid: false },
  Register: { showHeader: false },
  ReportHistoryDetailFilterScreen: { keyboardAvoid: false, safeEdges: ALL_EDGES },
  ResetPassword: { keyboardAvoid: false },
  ResetPasswordWithPeriod: { showHeader: false, keyboardAvoid: false },
  ResultScreen: { showHeader: false, keyboardAvoid: false, safeEdges: ALL_BUT_TOP },
  RiskReportDetail: { keyboardAvoid: false, bgColor: 'secondaryBackground' },
  RiskReportTutorial: { keyboardAvoid: false, bgColor: 'secondaryBackground' },
  Security: { keyboardAvoid: false },
  Settings: { keyboardAvoid: false },
  ShowPdf: { keyboardAvoid: false, safeEdges: ALL_EDGES },
  ThreeDSecure: { showHeader: false, keyboardAvoid: false, safeEdges: ALL_EDGES },
  UserInfo: { keyboardAvoid: false },
  UserPermissions: { showHeader: false, scrollable: false, keyboardAvoid: false },
  VeltoraAcademy: { bgColor: 'secondaryBackground' },
  VeltoraAcademyContent: { keyboardAvoid: false, bgColor: 'secondaryBackground' },
  VeltoraAcademyDetail: { keyboardAvoid: false },
  WaitingApproval: { showHeader: false, scrollable: false, keyboardAvoid: false },
  WaitingApprovalDetail: { keyboardAvoid: false },
  WriteToUs: { safeEdges: ALL_EDGES },
};

const layouts = new Map(Object.entries(screenConfig).map(([name, config]) => [name, { ...defaultConfig, ...config }]));

/** The layout of a screen, always the same record; a name without an entry has the default layout. */
export function useScreenOptions(screenName = ''): ScreenLayoutConfig {
  return layouts.get(screenName) ?? defaultConfig;
}
