import type { LoginType } from '@/store/authSection';

/** The `tabIndex` of each kind of package, in the catalogue and among the member's own. */
export const PACKAGE_TAB_INDEX: Record<LoginType, number> = { individual: 0, commercial: 1 };

export const PACKAGE_TABS = [
  { key: 'individual', testKey: 'individual', title: 'packages.individual.tab' },
  { key: 'commercial', testKey: 'commercial', title: 'packages.commercial.tab' },
] as const;
