import type { BuiltInItem } from '../cmsContent';

// prettier-ignore
export const demographicInfoEducation: BuiltInItem[] = [
  ['personalinformation.demographicinfo.education.0', 'Belirtmek İstemiyorum', 'Prefer Not to Specify'],
  ['personalinformation.demographicinfo.education.1', 'İlkokul', 'Primary School', { descTr: 'p-s', descEng: 'p-s' }],
  ['personalinformation.demographicinfo.education.2', 'Lise', 'High School', { descTr: 'h-g', descEng: 'h-g' }],
  ['personalinformation.demographicinfo.education.3', 'Ön Lisans', 'Associate Degree', { descTr: 'a-d', descEng: 'a-d' }],
  ['personalinformation.demographicinfo.education.4', 'Lisans', 'Lisence', { descTr: 'l', descEng: 'l' }],
  ['personalinformation.demographicinfo.education.5', 'Yüksek Lisans', 'Degree', { descTr: 'd', descEng: 'd' }],
  ['personalinformation.demographicinfo.education.6', 'Doktora', 'Doctorate', { descTr: 'd-c', descEng: 'd-c' }],
];
