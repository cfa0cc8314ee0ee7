/*
 * Builds the rows of the menus below the profile tab, one function for each menu. `menuOption`
 * supplies title, picture, action and test id; fields written after its spread replace or extend
 * these. Whatever varies, such as the device switch or the content lookup, comes in as an
 * argument, so the functions need no component around them.
 */
import { appVersion } from '@/platform/device/device';
import { t } from '@/services/translations/i18n';
import type { AppTranslation } from '@/services/translations/useAppTranslation';

import { AGREEMENT_LIST_SCREEN_TYPE } from './agreementTypes';
import { menuOption, type ProfileMenuOption } from './profileMenuOption';

/**
 * Shared by the personal and the commercial menu. It is a function because `menuOption` translates
 * at once: a constant would keep the title it got when the module was loaded.
 */
const contactInfo = () => menuOption('personalinformation.contactinformation.tab', 'ContactInfo', 'contact-info');

export const getPersonalInfoOptions = () => [
  menuOption('personalinformation.userinformation.tab', 'UserInfo', 'user-info'),
  contactInfo(),
  menuOption('personalinformation.demographicinfo.tab', 'DemographicInfo', 'demografic-info'),
];

export const getCommercialInfoOptions = () => [
  menuOption('corporateinformation.companyinformation.tab.title', 'OrganizationInfo', 'organization-info'),
  contactInfo(),
];

/** Devices are bound to a member only while the multi-factor layer is switched on. */
export const getSecurityOptions = (sdkEnabled: boolean) => [
  menuOption('security.changepassword.tab.title', 'ResetPasswordWithPeriod', 'reset-password'),
  menuOption('security.changesecurityquestion.tab.title', 'ChangeSecurityQuestion', 'change-security-question'),
  ...(sdkEnabled ? [menuOption('security.activedevices.tab.title', 'ActiveDeviceInfo', 'active-device-info')] : []),
];

export const getSettingsOptions = () => [
  menuOption('settings.communicationpermissions.tab', 'ContactPermissions', 'contact-permissions'),
  menuOption('settings.reportsharingapprovals.tab', 'ReportSharingApprovals', 'report-sharing-approvals'),
  menuOption('settings.invoicesettings.tab', 'InvoiceSettings', 'invoice-settings'),
];

/**
 * The fourth argument puts the first row's test id under `InvoiceSettings`, while its action still
 * opens `InvoicePreferences`. The second row gives none, so its id falls under its own action.
 */
export const getInvoiceSettingsOptions = () => [
  menuOption(
    'settings.invoicesettings.invoicepreferences.tab',
    'InvoicePreferences',
    'invoice-preferences',
    'InvoiceSettings',
  ),
  menuOption('settings.invoicesettings.financialtransactions.tab', 'FinancialMovements', 'financial-movements'),
];

/**
 * Both rows have the same action, and `kind` tells them apart. A menu that shows them therefore
 * needs an `onSelect` that reads `kind`; the default would navigate to `DocumentsAndContracts` for
 * either. Their id names differ because `ProfileMenu` uses the test id as the key of a row.
 */
export const getDocumentsAndContractsOptions = () => [
  {
    ...menuOption('profile.documentscontracts.membershipagreement', 'DocumentsAndContracts', 'documents-and-contracts'),
    kind: AGREEMENT_LIST_SCREEN_TYPE.membershipAgreement,
  },
  {
    ...menuOption('profile.documentscontracts.salescontracts', 'DocumentsAndContracts', 'consent-text'),
    kind: AGREEMENT_LIST_SCREEN_TYPE.salesAgreement,
  },
];

/**
 * The number and the hours come from one content entry and form two lines, as many as the card
 * shows of a subtitle. The first row clears `remoteSvgName` because the card would otherwise draw
 * a picture beside the `announcement` icon.
 */
export function getHelpContactUsOptions(c: AppTranslation['c']): ProfileMenuOption[] {
  const { value: number = '', desc: hours = '' } = c('helpcontactus.callcenterinfo.title');
  return [
    {
      ...menuOption('helpcontactus.writetous', 'WriteToUs', 'write-to-us'),
      remoteSvgName: undefined,
      iconName: 'announcement',
    },
    {
      ...menuOption('helpcontactus.customerservicecenter.tab', 'HelpContactUs', 'customer-communication'),
      subTitle: `${number}\n${hours}`,
      role: 'cell',
    },
    menuOption('helpcontactus.faq.tab', 'FrequentlyAskedQuestions', 'frequently-asked-questions'),
  ];
}

/**
 * The version row is there to be read: it has no chevron, and its action names the screen
 * `AboutApp` itself. When `appVersion` is null or undefined it shows 0.
 */
export const getAboutAppOptions = (): ProfileMenuOption[] => [
  {
    ...menuOption('aboutapplication.appowner.tab', 'AppOwner', 'app-owner', 'AboutApp'),
    subTitle: t('aboutapplication.appowner.explanation'),
  },
  menuOption('aboutapplication.legalnotices.tab', 'LegalNotices', 'legal-notices', 'AboutApp'),
  { ...menuOption('aboutapplication.version.tab', 'AboutApp', 'version'), subTitle: appVersion ?? '0', icon: false },
];
