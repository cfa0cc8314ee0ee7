import type { AgreementKind } from './agreementTypes';

export interface AgreementPdfParams {
  agreementId: string;
  packageId: string;
  title?: string;
  /** Shown when the document comes without one. */
  agreementDate?: string;
}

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
    InvoicePreferences: undefined;
    DocumentsAndContracts: undefined;
    /** The title is the menu's, which the server may reword; the kind is ours. */
    AgreementList: { documentTitle: string; kind: AgreementKind };
    AgreementPdf: AgreementPdfParams;
    HelpContactUs: undefined;
    WriteToUs: undefined;
    FrequentlyAskedQuestions: undefined;
    AboutApp: undefined;
    LegalNotices: undefined;
    AppOwner: undefined;
  }
}
