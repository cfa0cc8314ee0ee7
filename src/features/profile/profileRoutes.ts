export interface VerifyEmailParams {
  email?: string;
  /** Given by the pages that show the address, and by no link. */
  isEmailVerified?: boolean;
}

declare module '@/navigation/routeParams' {
  interface DeclaredParams {
    Profile: undefined;
    PersonalInfo: undefined;
    CommercialInfo: undefined;
    UserInfo: undefined;
    OrganizationInfo: undefined;
    ContactInfo: undefined;
    VerifyEmail: VerifyEmailParams;
    DemographicInfo: undefined;
    Security: undefined;
    ChangeSecurityQuestion: undefined;
    ActiveDeviceInfo: undefined;
    Settings: undefined;
    ContactPermissions: undefined;
    Appearance: undefined;
    InvoiceSettings: undefined;
    HelpContactUs: undefined;
    WriteToUs: undefined;
    FrequentlyAskedQuestions: undefined;
    AboutApp: undefined;
    LegalNotices: undefined;
    AppOwner: undefined;
  }
}
