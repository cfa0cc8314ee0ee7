/** Whom a report for someone else can be about. */
export const PURCHASE_TABS = [
  { key: 'personal', testKey: 'personal', title: 'financialreports.personal.tab' },
  { key: 'corporate', testKey: 'corporate', title: 'financialreports.commercial.tab' },
] as const;
