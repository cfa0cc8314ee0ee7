import type { BuiltInItem, CmsContent } from '../cmsContent';
import { aboutApplication } from './aboutApplication';
import { alertService } from './alertService';
import { calculate } from './calculate';
import { campaigns } from './campaigns';
import { campaignsCorporate } from './campaignsCorporate';
import { checkRegisterSystem } from './checkRegisterSystem';
import { commercialSolutions } from './commercialSolutions';
import { common } from './common';
import { corporateInformation } from './corporateInformation';
import { demographicInfoBusinessCase } from './demographicInfoBusinessCase';
import { demographicInfoEducation } from './demographicInfoEducation';
import { demographicInfoJob } from './demographicInfoJob';
import { demographicInfoMonthlyIncome } from './demographicInfoMonthlyIncome';
import { discoverFinancialHealth } from './discoverFinancialHealth';
import { discoverVeltoraAcademy } from './discoverVeltoraAcademy';
import { financialCompass } from './financialCompass';
import { financialFit } from './financialFit';
import { financialNotificationSettings } from './financialNotificationSettings';
import { financialReports } from './financialReports';
import { forceUpdate } from './forceUpdate';
import { guvenlikSorulari } from './guvenlikSorulari';
import { hataKodlari } from './hataKodlari';
import { helpContactUs } from './helpContactUs';
import { helpContactUsFaq } from './helpContactUsFaq';
import { helpContactUsFaqCategories } from './helpContactUsFaqCategories';
import { helpContactUsFaqFilterCategories } from './helpContactUsFaqFilterCategories';
import { helpContactUsFollowUs } from './helpContactUsFollowUs';
import { homepage } from './homepage';
import { homepageCalculationTools } from './homepageCalculationTools';
import { homepageFinancialCompass } from './homepageFinancialCompass';
import { homepageFinancialFit } from './homepageFinancialFit';
import { homepageInfoActionCards } from './homepageInfoActionCards';
import { homepageLastTransaction } from './homepageLastTransaction';
import { homepagePackages } from './homepagePackages';
import { homepageQuickActions } from './homepageQuickActions';
import { homepageRecommendedFinancialProducts } from './homepageRecommendedFinancialProducts';
import { individualReports } from './individualReports';
import { invoiceSettingsFinancialTransactionsPackageType } from './invoiceSettingsFinancialTransactionsPackageType';
import { invoiceSettingsFinancialTransactionsQuickFilter } from './invoiceSettingsFinancialTransactionsQuickFilter';
import { invoiceSettingsFinancialTransactionsReportType } from './invoiceSettingsFinancialTransactionsReportType';
import { invoiceSettingsFinancialTransactionsSorting } from './invoiceSettingsFinancialTransactionsSorting';
import { krsSorulari } from './krsSorulari';
import { lastTransactionPeriodSelection } from './lastTransactionPeriodSelection';
import { login } from './login';
import { myPackages } from './myPackages';
import { onboarding } from './onboarding';
import { packages } from './packages';
import { personalInformation } from './personalInformation';
import { profile } from './profile';
import { profileDocumentsContracts } from './profileDocumentsContracts';
import { register } from './register';
import { security } from './security';
import { securityActiveDevices } from './securityActiveDevices';
import { settings } from './settings';
import { settingsAppearance } from './settingsAppearance';
import { settingsCommunicationPermissions } from './settingsCommunicationPermissions';
import { settingsInvoiceSettings } from './settingsInvoiceSettings';
import { settingsReportSharingApprovals } from './settingsReportSharingApprovals';
import { veltoraAcademy } from './veltoraAcademy';
import { veltoraAcademyContentFilterCategories } from './veltoraAcademyContentFilterCategories';
import { veltoraAcademyContents } from './veltoraAcademyContents';
import { veltoraAcademyContentsCategories } from './veltoraAcademyContentsCategories';

/** The order counts: where two groups hold the same key, the later one wins. */
const GROUPS: Record<string, BuiltInItem[]> = {
  'demographicinfo.job': demographicInfoJob,
  'homepage.recommendedfinancialproducts': homepageRecommendedFinancialProducts,
  'helpcontactus.faq': helpContactUsFaq,
  financialreports: financialReports,
  veltoraacademy: veltoraAcademy,
  'homepage.financialfit': homepageFinancialFit,
  'demographicinfo.monthlyincome': demographicInfoMonthlyIncome,
  'discover.financialhealth': discoverFinancialHealth,
  campaigns,
  'veltoraacademy.content.filter.categories': veltoraAcademyContentFilterCategories,
  'demographicinfo.education': demographicInfoEducation,
  checkregistersystem: checkRegisterSystem,
  calculate,
  guvenliksorulari: guvenlikSorulari,
  'veltoraacademy.contents': veltoraAcademyContents,
  'settings.reportsharingapprovals': settingsReportSharingApprovals,
  corporateinformation: corporateInformation,
  settings,
  'invoicesettings.financialtransactions.packagetype': invoiceSettingsFinancialTransactionsPackageType,
  'settings.appearance': settingsAppearance,
  profile,
  'helpcontactus.faq.categories': helpContactUsFaqCategories,
  packages,
  'homepage.infoactioncards': homepageInfoActionCards,
  forceupdate: forceUpdate,
  'settings.communicationpermissions': settingsCommunicationPermissions,
  'homepage.packages': homepagePackages,
  commercialsolutions: commercialSolutions,
  'lasttransaction.periodselection': lastTransactionPeriodSelection,
  'homepage.lasttransaction': homepageLastTransaction,
  'homepage.quickactions': homepageQuickActions,
  mypackages: myPackages,
  login,
  'invoicesettings.financialtransactions.reporttype': invoiceSettingsFinancialTransactionsReportType,
  personalinformation: personalInformation,
  aboutapplication: aboutApplication,
  'veltoraacademy.contents.categories': veltoraAcademyContentsCategories,
  security,
  alertservice: alertService,
  common,
  'helpcontactus.faq.filter.categories': helpContactUsFaqFilterCategories,
  'invoicesettings.financialtransactions.quickfilter': invoiceSettingsFinancialTransactionsQuickFilter,
  krssorulari: krsSorulari,
  onboarding,
  individualreports: individualReports,
  financialcompass: financialCompass,
  'settings.invoicesettings': settingsInvoiceSettings,
  'discover.veltoraacademy': discoverVeltoraAcademy,
  'homepage.calculationtools': homepageCalculationTools,
  'helpcontactus.followus': helpContactUsFollowUs,
  'campaigns.corporate': campaignsCorporate,
  hatakodlari: hataKodlari,
  helpcontactus: helpContactUs,
  'demographicinfo.businesscase': demographicInfoBusinessCase,
  'security.activedevices': securityActiveDevices,
  financialfit: financialFit,
  'profile.documentscontracts': profileDocumentsContracts,
  financialnotificationsettings: financialNotificationSettings,
  'homepage.financialcompass': homepageFinancialCompass,
  'invoicesettings.financialtransactions.sorting': invoiceSettingsFinancialTransactionsSorting,
  register,
  homepage,
};

/** The content of last resort. Reach it through `loadBuiltInContent`, so that it stays a file of its own. */
export const CMS_CONTENT_FALLBACK: CmsContent = Object.fromEntries(
  Object.entries(GROUPS).map(([name, items]) => [
    name,
    { orderedItems: items.map(([key, tr, eng, fields]) => ({ [key]: { tr, eng, ...fields } })) },
  ]),
);
