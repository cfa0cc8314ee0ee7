import type { BuiltInItem } from '../cmsContent';

// prettier-ignore
export const aboutApplication: BuiltInItem[] = [
  ['aboutapplication.title', 'Uygulama Hakkında', 'About the Application'],
  ['aboutapplication.legalnotices.title', 'Yasal Uyarılar', 'Legal Notices'],
  ['aboutapplication.appowner.title', 'Uygulama Sahibi', 'Application Owner'],
  ['aboutapplication.appowner.tab', 'Uygulama Sahibi', 'Application Owner', { imageTr: 'storage/icons/landmark.svg', imageEng: 'storage/icons/landmark.svg' }],
  ['aboutapplication.appowner.explanation', 'Zorvast', 'Zorvast'],
  ['aboutapplication.legalnotices.tab', 'Yasal Uyarılar', 'Legal Notices', { imageTr: 'storage/icons/file-text.svg', imageEng: 'storage/icons/file-text.svg' }],
  ['aboutapplication.version.tab', 'Versiyon', 'Version', { imageTr: 'storage/icons/smartphone.svg', imageEng: 'storage/icons/smartphone.svg' }],
];
