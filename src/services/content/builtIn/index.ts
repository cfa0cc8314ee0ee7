import type { BuiltInItem, CmsContent } from '../cmsContent';
import { aboutApplication } from './aboutApplication';
import { alertService } from './alertService';
import { calculate } from './calculate';
import { campaigns } from './campaigns';
import { campaignsCorporate } from './campaignsCorporate';
import { checkRegisterSystem } from './checkRegisterSystem';
import { common } from './common';
import { corporateInformation } from './corporateInformation';
import { demographicInfoBusinessCase } from './demographicInfoBusinessCase';
import { demographicInfoEducation } from './demographicInfoEducation';
import { demographicInfoJob } from './demographicInfoJob';
import { demographicInfoMonthlyIncome } from './demographicInfoMonthlyIncome';
import { financialCompass } from './financialCompass';
import { financialFit } from './financialFit';
import { financialReports } from './financialReports';
import { forceUpdate } from './forceUpdate';
import { guvenlikSorulari } from './guvenlikSorulari';
import { hataKodlari } from './hataKodlari';
import { helpContactUs } from './helpContactUs';
import { helpContactUsFaqFilterCategories } from './helpContactUsFaqFilterCategories';
import { homepage } from './homepage';
import { homepageFinancialCompass } from './homepageFinancialCompass';
import { homepageFinancialFit } from './homepageFinancialFit';
import { homepageInfoActionCards } from './homepageInfoActionCards';
import { homepageLastTransaction } from './homepageLastTransaction';
import { homepagePackages } from './homepagePackages';
import { homepageQuickActions } from './homepageQuickActions';
import { homepageRecommendedFinancialProducts } from './homepageRecommendedFinancialProducts';
import { invoiceSettingsFinancialTransactionsPackageType } from './invoiceSettingsFinancialTransactionsPackageType';
import { invoiceSettingsFinancialTransactionsQuickFilter } from './invoiceSettingsFinancialTransactionsQuickFilter';
import { invoiceSettingsFinancialTransactionsReportType } from './invoiceSettingsFinancialTransactionsReportType';
import { invoiceSettingsFinancialTransactionsSorting } from './invoiceSettingsFinancialTransactionsSorting';
import { krsSorulari } from './krsSorulari';
import { lastTransactionPeriodSelection } from './lastTransactionPeriodSelection';
import { login } from './login';
import { myPackages } from './myPackages';
import { packages } from './packages';
import { personalInformation } from './personalInformation';
import { profile } from './profile';
import { profileDocumentsContracts } from './profileDocumentsContracts';
import { register } from './register';
import { security } from './security';
import { settings } from './settings';
import { veltoraAcademy } from './veltoraAcademy';

/** The order counts: where two groups hold the same key, the later one wins. A group gets its file with its first text. */
const GROUPS: Record<string, BuiltInItem[]> = {
  'demographicinfo.job': demographicInfoJob,
  'homepage.recommendedfinancialproducts': homepageRecommendedFinancialProducts,
  'helpcontactus.faq': [],
  financialreports: financialReports,
  veltoraacademy: veltoraAcademy,
  'homepage.financialfit': homepageFinancialFit,
  'demographicinfo.monthlyincome': demographicInfoMonthlyIncome,
  'discover.financialhealth': [],
  campaigns,
  'veltoraacademy.content.filter.categories': [],
  'demographicinfo.education': demographicInfoEducation,
  checkregistersystem: checkRegisterSystem,
  calculate,
  guvenliksorulari: guvenlikSorulari,
  'veltoraacademy.contents': [],
  'settings.reportsharingapprovals': [],
  corporateinformation: corporateInformation,
  settings,
  'invoicesettings.financialtransactions.packagetype': invoiceSettingsFinancialTransactionsPackageType,
  'settings.appearance': [],
  profile,
  'helpcontactus.faq.categories': [],
  packages,
  'homepage.infoactioncards': homepageInfoActionCards,
  forceupdate: forceUpdate,
  'settings.communicationpermissions': [],
  'homepage.packages': homepagePackages,
  commercialsolutions: [],
  'lasttransaction.periodselection': lastTransactionPeriodSelection,
  'homepage.lasttransaction': homepageLastTransaction,
  'homepage.quickactions': homepageQuickActions,
  mypackages: myPackages,
  login,
  'invoicesettings.financialtransactions.reporttype': invoiceSettingsFinancialTransactionsReportType,
  personalinformation: personalInformation,
  aboutapplication: aboutApplication,
  'veltoraacademy.contents.categories': [],
  security,
  alertservice: alertService,
  common,
  'helpcontactus.faq.filter.categories': helpContactUsFaqFilterCategories,
  'invoicesettings.financialtransactions.quickfilter': invoiceSettingsFinancialTransactionsQuickFilter,
  krssorulari: krsSorulari,
  onboarding: [],
  individualreports: [],
  financialcompass: financialCompass,
  'settings.invoicesettings': [],
  'discover.veltoraacademy': [],
  'homepage.calculationtools': [],
  'helpcontactus.followus': [],
  'campaigns.corporate': campaignsCorporate,
  hatakodlari: hataKodlari,
  helpcontactus: helpContactUs,
  'demographicinfo.businesscase': demographicInfoBusinessCase,
  'security.activedevices': [],
  financialfit: financialFit,
  'profile.documentscontracts': profileDocumentsContracts,
  financialnotificationsettings: [],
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
