import type { BuiltInItem } from '../cmsContent';

// prettier-ignore
export const profile: BuiltInItem[] = [
  ['profile.documentscontracts.tab', 'Belgeler & Sözleşmeler', 'Documents & Agreements'],
];
