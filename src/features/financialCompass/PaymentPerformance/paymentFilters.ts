import type { IconName } from '@/components/Icon/Icon';
import { dayjs } from '@/services/calendar';
import type { Translate } from '@/services/translations/i18n';

import type { PaymentMonth, PaymentPerformance } from '../products';

export interface FilterOption {
  key: string;
  /** The label. */
  value: string;
  elementKey: string;
  icon?: IconName;
}

export const ALL = 'ALL';
export const DEFAULT_PERIOD = '6';

/** The keys are numbers of months. */
const PERIOD_OPTIONS = [
  ['1', 'financialcompass.last1month'],
  ['3', 'financialcompass.last3month'],
  ['6', 'financialcompass.last6month'],
  ['12', 'financialcompass.last12months'],
  ['18', 'financialcompass.last18months'],
] as const;

interface PaymentStatus {
  label: string;
  icon: IconName;
  count: Exclude<keyof PaymentPerformance, 'period' | 'months'>;
  /** Said when no month at all has this status. `other` words a report about somebody else. */
  none?: { own: string; other: string };
}

const STATUSES: Record<string, PaymentStatus> = {
  B: {
    label: 'financialcompass.paymentperformance.ontimepayment.title',
    icon: 'checkRoundGreen',
    count: 'onTime',
    none: { own: 'financialcompass.nopaymentontime', other: 'Zamanında yapılan ödeme bulunmuyor' },
  },
  G: {
    label: 'financialcompass.paymentperformance.delayedpayment.title',
    icon: 'checkRoundOrange',
    count: 'delayed',
    none: { own: 'financialcompass.nodelayedpayment', other: 'Gecikmeli ödeme bulunmuyor' },
  },
  K: {
    label: 'financialcompass.paymentperformance.legalpursuit.title',
    icon: 'checkRoundRed',
    count: 'followUp',
    none: { own: 'financialcompass.nooutstandingdebt', other: 'Takibe alınmış borç bulunmuyor' },
  },
  X: { label: 'financialcompass.notreceiveddata2', icon: 'checkRoundGrey', count: 'unknown' },
};

export const statusIconOf = (status: string) => STATUSES[status]?.icon ?? 'checkRoundRed';

export const statusLabelOf = (status: string, t: Translate) => t(STATUSES[status]?.label ?? status);

export const periodOptions = (t: Translate): FilterOption[] =>
  PERIOD_OPTIONS.map(([key, label]) => ({ key, value: t(label), elementKey: `period${key}` }));

/** The counts are the product's own, whatever the period. What the bank has not counted bears no number. */
export function generateStatusOptions(performance: PaymentPerformance, t: Translate): FilterOption[] {
  const statuses = Object.entries(STATUSES).map(([key, { label, icon, count }]) => ({
    key,
    icon,
    text: t(label),
    months: performance[count],
  }));
  const total = statuses.reduce<number | undefined>(
    (sum, { months }) => (sum !== undefined && months !== undefined ? sum + months : undefined),
    0,
  );

  return [{ key: ALL, text: ` ${t('financialcompass.allfilter')}`, months: total }, ...statuses].map(
    ({ text, months, ...option }, index) => ({
      ...option,
      value: months === undefined ? text : `${text} (${months})`,
      elementKey: `statusFilterItem_${index}`,
    }),
  );
}

/** The day as it is written, in whichever time zone the device is. */
const dayOf = ({ date }: PaymentMonth) => dayjs(date.slice(0, 10));

/** The period counts back from the newest reported month, not from today. */
export function filterMonths(months: PaymentMonth[], period: string, status: string) {
  const readable = months.filter(month => dayOf(month).isValid());
  const newest = dayjs(Math.max(...readable.map(month => dayOf(month).valueOf())));
  const cutOff = newest.subtract(Number(period) - 1, 'month');
  return readable.filter(month => !dayOf(month).isBefore(cutOff) && (status === ALL || month.status === status));
}

/** Says "none" only when the bank does: earlier months may have the status, or no counts may have been received. */
export function emptyFilterText(performance: PaymentPerformance, status: string, isThirdPerson: boolean, t: Translate) {
  const { count, none } = STATUSES[status] ?? {};
  const isNone = count !== undefined && performance[count] === 0;
  return t((isNone && none?.[isThirdPerson ? 'other' : 'own']) || 'financialcompass.nodataforselectedperiod');
}
