import type { BuiltInItem } from '../cmsContent';

// prettier-ignore
export const corporateInformation: BuiltInItem[] = [
  ['corporateinformation.title', 'Kurumsal Bilgiler', 'Corporate Information'],
  ['corporateinformation.companyinformation.title', 'Kurum Bilgileri', 'Company Information'],
  ['corporateinformation.companyinformation.tab.title', 'Firma Bilgileri', 'Company Details', { imageTr: 'storage/icons/landmark.svg', imageEng: 'storage/icons/landmark.svg' }],
  ['corporateinformation.companyinformation.subtitle', 'Firma Bilgileri', 'Company Details'],
  ['corporateinformation.companyrepresentative.subtitle', 'Firma Yetkilisi', 'Company Representative'],
];
