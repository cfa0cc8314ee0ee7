import { t } from '@/services/translations/i18n';

/** Whom a report for someone else can be about. */
export const PURCHASE_TABS = [
  { key: 'personal', value: 'personal', title: t('financialreports.personal.tab') },
  { key: 'corporate', value: 'corporate', title: t('financialreports.commercial.tab') },
] as const;
