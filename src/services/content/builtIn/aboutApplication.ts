import type { BuiltInItem } from '../cmsContent';

// prettier-ignore
export const aboutApplication: BuiltInItem[] = [
  ['aboutapplication.title', 'Uygulama Hakkında', 'About the Application'],
  ['aboutapplication.legalnotices.title', 'Yasal Uyarılar', 'Legal Notices'],
  ['aboutapplication.appowner.title', 'Uygulama Sahibi', 'Application Owner'],
];
