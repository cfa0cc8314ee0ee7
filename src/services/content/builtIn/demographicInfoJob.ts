import type { BuiltInItem } from '../cmsContent';

// prettier-ignore
export const demographicInfoJob: BuiltInItem[] = [
  ['personalinformation.demographicinfo.job.1', 'Çevirmen', 'Translator', { descTr: 'tr', descEng: 'tr' }],
  ['personalinformation.demographicinfo.job.2', 'Hakim / Savcı', 'Judge / Prosecutor', { descTr: 'j-p', descEng: 'j-p' }],
  ['personalinformation.demographicinfo.job.3', 'Influencer / İçerik Üreticisi', 'Influencer / Content Creator', { descTr: 'i-c-c' }],
  ['personalinformation.demographicinfo.job.4', 'İşçi', 'Employee', { descTr: 'emp', descEng: 'emp' }],
  ['personalinformation.demographicinfo.job.5', 'İşsiz', 'Unemployed', { descTr: 'une', descEng: 'une' }],
  ['personalinformation.demographicinfo.job.6', 'Mühendis', 'Engineer', { descTr: 'eng', descEng: 'eng' }],
  ['personalinformation.demographicinfo.job.7', 'Öğrenci', 'Student', { descTr: 'st', descEng: 'st' }],
  ['personalinformation.demographicinfo.job.8', 'Veteriner', 'Vet', { descTr: 'v', descEng: 'v' }],
];
