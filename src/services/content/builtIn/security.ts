import type { BuiltInItem } from '../cmsContent';

// prettier-ignore
export const security: BuiltInItem[] = [
  ['security.title', 'Güvenlik', 'Security'],
  ['security.activedevices.tab.title', 'Aktif Cihazlar', 'Active Devices'],
];
