import type { BuiltInItem } from '../cmsContent';

// prettier-ignore
export const veltoraAcademyContentFilterCategories: BuiltInItem[] = [
  /* again */ ['veltoraacademy.contents.q1', 'Kredi Notu', 'Credit Score'],
  /* again */ ['veltoraacademy.contents.q2', 'Kredi Kartı', 'Credit Card'],
  /* again */ ['veltoraacademy.contents.q3', 'Bütçe ve Borç', 'Budget and Debt'],
  /* again */ ['veltoraacademy.contents.q4', 'Çek ve Ticaret', 'Cheques and Trade'],
];
