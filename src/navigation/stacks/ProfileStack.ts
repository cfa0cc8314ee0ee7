import { framed, guarded, type Routes } from './route';

export const ProfileStack = {
  Security: { framed, guarded, load: async () => (await import('@/features/profile/Security/Security')).Security },

  Settings: { framed, guarded, load: async () => (await import('@/features/profile/Settings/Settings')).Settings },

  ContactPermissions: {
    guarded,
    load: async () => (await import('@/features/profile/ContactPermissions/ContactPermissions')).ContactPermissions,
  },

  DocumentsAndContracts: {
    framed,
    guarded,
    load: async () =>
      (await import('@/features/profile/DocumentsAndContracts/DocumentsAndContracts')).DocumentsAndContracts,
  },

  AgreementList: {
    guarded,
    load: async () => (await import('@/features/profile/AgreementList/AgreementListScreen')).AgreementListScreen,
  },

  AgreementPdf: {
    guarded,
    load: async () => (await import('@/features/profile/AgreementPdf/AgreementPdfScreen')).AgreementPdfScreen,
  },

  InvoiceSettings: {
    framed,
    guarded,
    load: async () => (await import('@/features/profile/InvoiceSettings/InvoiceSettings')).InvoiceSettings,
  },

  InvoicePreferences: {
    framed,
    guarded,
    load: async () => (await import('@/features/profile/InvoicePreferences/InvoicePreferences')).InvoicePreferences,
  },

  HelpContactUs: {
    framed,
    guarded,
    load: async () => (await import('@/features/profile/HelpContactUs/HelpContactUs')).HelpContactUs,
  },

  WriteToUs: { framed, guarded, load: async () => (await import('@/features/profile/WriteToUs/WriteToUs')).WriteToUs },

  FrequentlyAskedQuestions: {
    framed,
    guarded,
    load: async () =>
      (await import('@/features/profile/FrequentlyAskedQuestions/FrequentlyAskedQuestions')).FrequentlyAskedQuestions,
  },

  AboutApp: { framed, guarded, load: async () => (await import('@/features/profile/AboutApp/AboutApp')).AboutApp },

  LegalNotices: {
    framed,
    guarded,
    load: async () => (await import('@/features/profile/LegalNotices/LegalNotices')).LegalNotices,
  },

  AppOwner: { framed, guarded, load: async () => (await import('@/features/profile/AppOwner/AppOwner')).AppOwner },

  PersonalInfo: {
    framed,
    guarded,
    load: async () => (await import('@/features/profile/PersonalInfo/PersonalInfo')).PersonalInfo,
  },

  UserInfo: { framed, guarded, load: async () => (await import('@/features/profile/UserInfo/UserInfo')).UserInfo },

  DemographicInfo: {
    framed,
    guarded,
    load: async () => (await import('@/features/profile/DemographicInfo/DemographicInfo')).DemographicInfo,
  },

  ContactInfo: {
    framed,
    guarded,
    load: async () => (await import('@/features/profile/ContactInfo/ContactInfo')).ContactInfo,
  },

  VerifyEmail: {
    framed,
    guarded,
    load: async () => (await import('@/features/profile/VerifyEmail/VerifyEmail')).VerifyEmail,
  },

  ResultScreen: {
    framed,
    guarded,
    load: async () => (await import('@/components/ResultScreen/ResultScreen')).ResultScreen,
  },

  FinancialMovements: {
    framed,
    guarded,
    load: async () => (await import('@/features/operations/FinancialMovements/FinancialMovements')).FinancialMovements,
  },

  FinancialMovementsFilter: {
    framed,
    guarded,
    linked: [{ name: 'FinancialMovements' }, { name: 'FinancialMovementsFilter' }],
    load: async () =>
      (await import('@/features/operations/FinancialMovementsFilter/FinancialMovementsFilter'))
        .FinancialMovementsFilter,
  },

  ChangeSecurityQuestion: {
    framed,
    guarded,
    load: async () =>
      (await import('@/features/profile/ChangeSecurityQuestion/ChangeSecurityQuestion')).ChangeSecurityQuestion,
  },

  ActiveDeviceInfo: {
    framed,
    guarded,
    load: async () => (await import('@/features/profile/ActiveDeviceInfo/ActiveDeviceInfo')).ActiveDeviceInfo,
  },

  UserPermissions: {
    framed,
    guarded,
    load: async () => (await import('@/features/permissions/UserPermissions/UserPermissions')).UserPermissions,
  },

  NewUserPermission: {
    framed,
    guarded,
    load: async () => (await import('@/features/permissions/NewUserPermission/NewUserPermission')).NewUserPermission,
  },

  ReportSharingApprovals: {
    framed,
    guarded,
    load: async () =>
      (await import('@/features/permissions/ReportSharingApprovals/ReportSharingApprovals')).ReportSharingApprovals,
  },

  WaitingApproval: {
    framed,
    guarded,
    load: async () => (await import('@/features/permissions/WaitingApproval/WaitingApproval')).WaitingApproval,
  },

  PendingApproval: {
    framed,
    guarded,
    load: async () => (await import('@/features/permissions/PendingApproval/PendingApproval')).PendingApproval,
  },

  WaitingApprovalDetail: {
    guarded,
    linkParams: { talepId: 'anyText', token: 'anyText', kalanSure: 'anyText' },
    linked: [{ name: 'WaitingApproval' }],
    load: async () =>
      (await import('@/features/permissions/WaitingApprovalDetail/WaitingApprovalDetail')).WaitingApprovalDetail,
  },

  PendingApprovalDetail: {
    guarded,
    linked: [{ name: 'PendingApproval' }],
    load: async () =>
      (await import('@/features/permissions/PendingApprovalDetail/PendingApprovalDetail')).PendingApprovalDetail,
  },

  PermissionResult: {
    framed,
    guarded,
    load: async () => (await import('@/features/permissions/PermissionResult/PermissionResult')).PermissionResult,
  },

  MyPackages: {
    framed,
    guarded,
    load: async () => (await import('@/features/packages/MyPackages/MyPackages')).MyPackages,
  },

  Appearance: {
    framed,
    guarded,
    load: async () => (await import('@/features/profile/Appearance/Appearance')).Appearance,
  },

  RegularReportSettings: {
    guarded,
    load: async () =>
      (await import('@/features/packages/RegularReportSettings/RegularReportSettings')).RegularReportSettings,
  },

  CreateRefundRequest: {
    guarded,
    load: async () => (await import('@/features/packages/CreateRefundRequest/CreateRefundRequest')).CreateRefundRequest,
  },

  CommercialInfo: {
    guarded,
    load: async () => (await import('@/features/profile/CommercialInfo/CommercialInfo')).CommercialInfo,
  },

  OrganizationInfo: {
    guarded,
    load: async () => (await import('@/features/profile/OrganizationInfo/OrganizationInfo')).OrganizationInfo,
  },
} satisfies Routes;
