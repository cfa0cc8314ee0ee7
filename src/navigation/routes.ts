import type { ComponentType } from 'react';

import type { ScreenProps } from './routeParams';
import type { ScreenName } from './screenNames';

export interface Route<Name extends ScreenName> {
  /** Fetches the screen when it is first opened. A route without one shows the plain page. */
  load?: () => Promise<ComponentType<ScreenProps<Name>>>;
  /** The plain page's title, for a screen that has no header title. */
  title?: string;
  /** The navigator draws the screen frame around the screen; otherwise the screen draws its own. */
  framed?: boolean;
  /** A company's role can be denied this page. */
  guarded?: boolean;
  noBackSwipe?: boolean;
  presentation?: 'transparentModal' | 'fullScreenModal';
  /** The route exists only for a guest, or only for a guest who has that first-run step still ahead. */
  when?: 'guest' | 'notificationStepDue' | 'onboardingDue';
}

type Routes = { [Name in ScreenName]?: Route<Name> };

const framed = true;
const guarded = true;
const noBackSwipe = true;

/** When every open route has vanished, as the pre-login ones do, the first of these that exists takes over. */
const FirstRoutes: Routes = {
  NotificationRequest: {
    framed,
    when: 'notificationStepDue',
    load: async () =>
      (await import('@/features/onboarding/NotificationRequest/NotificationRequest')).NotificationRequest,
  },
  Onboarding: {
    framed,
    when: 'onboardingDue',
    load: async () => (await import('@/features/onboarding/Onboarding/Onboarding')).Onboarding,
  },
  BottomNavigation: { noBackSwipe },
};

const PreAuthStack: Routes = {
  CaptchaComponent: {
    when: 'guest',
    presentation: 'transparentModal',
    load: async () => (await import('@/features/auth/CaptchaComponent/CaptchaComponent')).CaptchaComponent,
  },
  Register: {
    framed,
    when: 'guest',
    load: async () => (await import('@/features/registration/Register/Register')).Register,
  },
  RegisterBusiness: {
    framed,
    load: async () => (await import('@/features/registration/RegisterBusiness/RegisterBusiness')).RegisterBusiness,
  },
  UserIdentityStep: {
    framed,
    when: 'guest',
    load: async () => (await import('@/features/recovery/UserIdentityStep/UserIdentityStep')).UserIdentityStep,
  },
  ResetPassword: {
    framed,
    when: 'guest',
    load: async () => (await import('@/features/recovery/ResetPassword/ResetPassword')).ResetPassword,
  },
  SecurityQuestionKnownStep: {
    framed,
    when: 'guest',
    load: async () =>
      (await import('@/features/recovery/SecurityQuestionKnownStep/SecurityQuestionKnownStep'))
        .SecurityQuestionKnownStep,
  },
  ForgotPasswordKrsStep: {
    framed,
    when: 'guest',
    load: async () =>
      (await import('@/features/recovery/ForgotPasswordKrsStep/ForgotPasswordKrsStep')).ForgotPasswordKrsStep,
  },
};

const Tabs: Routes = {
  Dashboard: {
    title: 'Ana Sayfa',
    load: async () => (await import('@/features/dashboard/Dashboard/Dashboard')).Dashboard,
  },
  Discover: { title: 'Keşfet' },
  Operations: { title: 'İşlemler' },
  Campaigns: { title: 'Kampanyalar' },
  Profile: { title: 'Profil', load: async () => (await import('@/features/profile/Profile/Profile')).Profile },
};

const DashboardStack: Routes = {
  ReportPreview: { guarded, load: async () => (await import('@/features/dashboard/placeholderScreens')).ReportPreview },
  ReportPurchase: {
    guarded,
    load: async () => (await import('@/features/dashboard/placeholderScreens')).ReportPurchase,
  },
  Notification: { guarded, load: async () => (await import('@/features/dashboard/placeholderScreens')).Notification },
  SecurityQuestionScreen: {
    framed,
    guarded,
    load: async () =>
      (await import('@/features/recovery/SecurityQuestionScreen/SecurityQuestionScreen')).SecurityQuestionScreen,
  },
  ResetPasswordWithPeriod: {
    framed,
    guarded,
    load: async () =>
      (await import('@/features/recovery/ResetPasswordWithPeriod/ResetPasswordWithPeriod')).ResetPasswordWithPeriod,
  },
  FinancialFitTutorial: { guarded },
  FinancialFitPdfScreen: { guarded },
  CreditScoreDetail: {
    guarded,
    load: async () => (await import('@/features/creditScore/CreditScoreDetail/CreditScoreDetail')).CreditScoreDetail,
  },
  LastTransaction: { framed, guarded },
  LastTransactionFilter: { framed, guarded },
  ReportHistoryDetailFilterScreen: { framed, guarded },
  PastReports: { framed, guarded },
};

const CalculationToolsStack: Routes = {
  CalculationResult: { framed, title: 'Hesaplama Sonucu' },
  CalculationTools: { framed },
  RentIncreaseCalculator: { framed },
  CreditCalculator: { framed },
  CreditTypeCalculator: { framed, title: 'Kredi Hesapla' },
  CreditDepositCalculation: { framed },
  CreditCardMinPayment: { framed },
};

const FinancialCompassStack: Routes = {
  FinancialCompass: { framed },
  FinancialCompassCommercial: { framed, guarded },
  CreditCardDetail: { framed },
  FinancialInstitutionDetail: { framed, guarded },
  ClosedCreditCard: { framed },
  CreditDetail: {},
  PaymentPerformanceDetail: { framed },
  ClosedCredits: { framed },
  CreditsPaymentPerformanceDetail: { framed },
  OverdraftAccountPaymentPerformanceDetail: { framed },
  OverdraftAccountDetail: { framed },
  ClosedOverdraftAccountDetail: { framed },
};

const PackagesStack: Routes = {
  Packages: { framed, guarded },
  IndividualPackageDetail: {},
  IndividualPackageGroupDetail: {},
  CommercialPackageDetail: {},
  PackagePurchase: { guarded, noBackSwipe, title: 'Paket Satın Al' },
  CreditCard3DSecure: { framed, noBackSwipe, title: 'Güvenli Ödeme' },
  BkmExpress: { framed, noBackSwipe, title: 'BKM Express' },
  PackageResult: { framed, noBackSwipe, title: 'İşlem Sonucu' },
  BkmExpressRedirect: { framed, title: 'BKM Express' },
  ShowPdf: { framed, noBackSwipe },
};

const ProfileStack: Routes = {
  Security: { framed, guarded },
  Settings: { framed, guarded },
  ContactPermissions: { guarded },
  DocumentsAndContracts: { framed, guarded },
  AgreementList: { guarded, title: 'Sözleşmeler' },
  AgreementPdf: { guarded, title: 'Sözleşme' },
  InvoiceSettings: { framed, guarded },
  InvoicePreferences: { framed, guarded },
  HelpContactUs: { framed, guarded },
  WriteToUs: { framed, guarded },
  FrequentlyAskedQuestions: { framed, guarded },
  AboutApp: { framed, guarded },
  LegalNotices: { framed, guarded },
  AppOwner: { framed, guarded },
  PersonalInfo: { framed, guarded },
  UserInfo: { framed, guarded },
  DemographicInfo: { framed, guarded },
  ContactInfo: { framed, guarded },
  VerifyEmail: { framed, guarded },
  ResultScreen: {
    framed,
    guarded,
    load: async () => (await import('@/components/ResultScreen/ResultScreen')).ResultScreen,
  },
  FinancialMovements: { framed, guarded },
  FinancialMovementsFilter: { framed, guarded },
  ChangeSecurityQuestion: { framed, guarded },
  ActiveDeviceInfo: { framed, guarded },
  UserPermissions: { framed, guarded, title: 'Paylaşım İzinleri' },
  NewUserPermission: { framed, guarded, title: 'Yeni Paylaşım İzni' },
  ReportSharingApprovals: { framed, guarded },
  WaitingApproval: { framed, guarded, title: 'Onayımı Bekleyenler' },
  PendingApproval: { framed, guarded, title: 'Onay Beklediklerim' },
  WaitingApprovalDetail: { framed, guarded },
  PendingApprovalDetail: { framed, guarded },
  PermissionResult: { framed, guarded, title: 'İşlem Sonucu' },
  MyPackages: { framed, guarded },
  Appearance: { framed, guarded },
  RegularReportSettings: { guarded },
  CreateRefundRequest: { guarded },
  CommercialInfo: { guarded },
  OrganizationInfo: { guarded },
};

const CampaignStack: Routes = {
  CampaignDetail: { title: 'Kampanya Detayı' },
};

const DiscoverStack: Routes = {
  VeltoraAcademy: {},
  VeltoraAcademyContent: {},
  VeltoraAcademyDetail: { title: 'Veltora Akademi' },
  FinancialFitTutorialWithAI: { title: 'Finansal Sağlık Hizmetleri' },
};

const CommonStack: Routes = {
  UpdatePhoneNumberFormStep: {
    framed,
    load: async () =>
      (await import('@/features/recovery/UpdatePhoneNumberFormStep/UpdatePhoneNumberFormStep'))
        .UpdatePhoneNumberFormStep,
  },
  UpdatePhoneNumberHelpCenterFormStep: {
    framed,
    load: async () =>
      (await import('@/features/recovery/UpdatePhoneNumberHelpCenterFormStep/UpdatePhoneNumberHelpCenterFormStep'))
        .UpdatePhoneNumberHelpCenterFormStep,
  },
  UpdatePhoneNumberCardStep: {
    framed,
    load: async () =>
      (await import('@/features/recovery/UpdatePhoneNumberCardStep/UpdatePhoneNumberCardStep'))
        .UpdatePhoneNumberCardStep,
  },
  GenericSuccess: {
    presentation: 'fullScreenModal',
    load: async () => (await import('@/components/GenericSuccess/GenericSuccess')).GenericSuccess,
  },
  Otp: { framed, noBackSwipe, load: async () => (await import('@/features/auth/Otp/Otp')).Otp },
  Login: { framed, load: async () => (await import('@/features/auth/Login/Login')).Login },
  CommercialSolution: { framed },
};

const VeltoraCreditScoreStack: Routes = {
  PurchaseForSomeoneElse: { guarded, noBackSwipe, title: 'Başkası İçin Rapor Al' },
  CreditScoreInformation: {
    guarded,
    noBackSwipe,
    load: async () =>
      (await import('@/features/payment/CreditScoreInformation/CreditScoreInformation')).CreditScoreInformation,
  },
  CreditScorePaymentMethod: {
    guarded,
    noBackSwipe,
    load: async () =>
      (await import('@/features/payment/CreditScorePaymentMethod/CreditScorePaymentMethod')).CreditScorePaymentMethod,
  },
  CreditScoreTutorial: {
    guarded,
    load: async () =>
      (await import('@/features/creditScore/CreditScoreTutorial/CreditScoreTutorial')).CreditScoreTutorial,
  },
};

const PaymentStack: Routes = {
  ThreeDSecure: {
    framed,
    noBackSwipe,
    load: async () => (await import('@/features/payment/ThreeDSecure/ThreeDSecure')).ThreeDSecure,
  },
  Bkm: { framed, noBackSwipe, title: 'BKM Express' },
  PaymentResult: {
    framed,
    noBackSwipe,
    load: async () => (await import('@/features/payment/PaymentResult/PaymentResult')).PaymentResult,
  },
};

const AlertServiceStack: Routes = {
  AlertService: {},
  AlertServiceTutorial: {},
  CreateFinancialAlert: { title: 'Uyarı Oluştur' },
};

const KKCKStack: Routes = {
  CheckRegistrationNonLoginSteps: {},
  CheckRegistrationSystem: { guarded, title: 'Çek Kayıt Sistemi' },
  CheckDetail: { title: 'Çek Detayı' },
  QRCodeScanner: { framed, guarded, title: 'Karekod Okut' },
  KkckResult: { framed, noBackSwipe, title: 'İşlem Sonucu' },
  CheckRegistrationSelection: { framed, guarded },
  CheckRegistrationApproveSteps: { guarded },
  CheckCancellation: { guarded },
  CheckReportTutorial: { guarded },
  CheckRegistrationHistory: { title: 'Çek Kayıt Geçmişi' },
  QRReportPurchase: { guarded, noBackSwipe, title: 'Karekodlu Çek Raporu Al' },
  CheckReportPurchase: { guarded, noBackSwipe, title: 'Çek Raporu Al' },
  CheckReportPurchaseForOther: { guarded, noBackSwipe, title: 'Çek Raporu Al' },
  QRCodeCheckReportDetail: { guarded },
  PresentedCheckDetails: { title: 'İbraz Edilen Çekler' },
  PostDatedCheckDetails: { title: 'İleri Vadeli Çekler' },
  CheckReportDetail: { guarded },
  QRCodeCheckReportTutorial: { guarded },
  CheckInfoSummary: { title: 'Çek Bilgileri' },
};

const OperationStack: Routes = {
  RiskReportDetail: {},
  RiskReportTutorial: { guarded },
  CommercialRiskReportTutorial: { guarded },
  CommercialRiskReportDetail: { guarded },
  NonPerformingLoansDetail: { title: 'Takipteki Krediler' },
};

/** Every screen of the application. */
export const routes: Routes = {
  ...FirstRoutes,
  ...PreAuthStack,
  ...Tabs,
  ...DashboardStack,
  ...CalculationToolsStack,
  ...FinancialCompassStack,
  ...PackagesStack,
  ...ProfileStack,
  ...CampaignStack,
  ...DiscoverStack,
  ...CommonStack,
  ...VeltoraCreditScoreStack,
  ...PaymentStack,
  ...AlertServiceStack,
  ...KKCKStack,
  ...OperationStack,
};
