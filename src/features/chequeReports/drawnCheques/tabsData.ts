// No screen uses this today.
const Tabs = { SON_1: '1m', SON_3: '3m', SON_12: '12m' } as const;

/** The short periods of a drawer's summary. */
export const tabsData = [
  { elementKey: 'last1Month', key: Tabs.SON_1, label: 'Son 1 Ay' },
  { elementKey: 'last3Month', key: Tabs.SON_3, label: 'Son 3 Ay' },
  { elementKey: 'last12Month', key: Tabs.SON_12, label: 'Son 12 Ay' },
];
