import type { BuiltInItem } from '../cmsContent';

// prettier-ignore
export const homepage: BuiltInItem[] = [
  ['homepage.calculationtools.overdraftinterestrate', 'Kredili Mevduat Faizi', 'Overdraft Interest'],
];
