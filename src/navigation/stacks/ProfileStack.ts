import { framed, guarded, type Routes } from './route';

export const ProfileStack: Routes = {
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
