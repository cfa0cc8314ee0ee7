import type { RangeValue } from '@/components/Form/FormFieldDescriptor';
import { dayjs } from '@/services/calendar';
import { extractNumberFromString, formatTurkishLiras } from '@/services/format';

import { NOTICE_TYPES, THRESHOLD_TYPES, type AlertRules, type ThresholdKey } from '../alertTypes';

/** The rule behind each field of the form. */
export const THRESHOLD_FIELDS = { totalDebt: 'BORC', totalLimit: 'LIMIT', creditScore: 'KREDI' } as const;
const NOTICE_FIELDS = { latency: 'GECIKME', newProduct: 'YENI_URUN_ACILISI', newApplication: 'BASVURU' } as const;

export type ThresholdField = keyof typeof THRESHOLD_FIELDS;
export type NoticeField = keyof typeof NOTICE_FIELDS;
export type FinancialAlertFormValues = Record<ThresholdField, RangeValue> & Record<NoticeField, boolean>;

const entriesOf = <Table extends object>(table: Table) => Object.entries(table) as [keyof Table, Table[keyof Table]][];

function storedRange(rules: AlertRules, key: ThresholdKey, format = (digits: string) => digits): RangeValue {
  const { kriterDegeri, uyariTurId } = rules[key] ?? {};
  // The server may hand a threshold back as a number, or as "50000.0", whose last digit is no lira.
  const digits = String(kriterDegeri ?? '').replace(/\.\d{1,2}$/, '');
  return { val: format(digits), range: String(uyariTurId ?? THRESHOLD_TYPES[key].under) };
}

export const formValuesOf = (rules: AlertRules): FinancialAlertFormValues => ({
  totalDebt: storedRange(rules, 'BORC', formatTurkishLiras),
  totalLimit: storedRange(rules, 'LIMIT', formatTurkishLiras),
  creditScore: storedRange(rules, 'KREDI'),
  latency: Boolean(rules.GECIKME),
  newProduct: Boolean(rules.YENI_URUN_ACILISI),
  newApplication: Boolean(rules.BASVURU),
});

/** All rules that the form asks for. One that is empty or unticked is left out, which removes it. */
export function constructDefinitionDetails(values: FinancialAlertFormValues, stored: AlertRules, now: Date) {
  const girisTarihi = dayjs(now).format('YYYY-MM-DDTHH:mm:ss.SSSZ');
  const headOf = (key: keyof AlertRules) => ({ uyariDetayId: stored[key]?.uyariDetayId ?? 0, durum: '1', girisTarihi });
  const rules: AlertRules = {};

  for (const [field, key] of entriesOf(THRESHOLD_FIELDS)) {
    const { val, range } = values[field];
    if (val) rules[key] = { ...headOf(key), kriterDegeri: extractNumberFromString(val), uyariTurId: Number(range) };
  }
  for (const [field, key] of entriesOf(NOTICE_FIELDS)) {
    if (values[field]) rules[key] = { ...headOf(key), uyariTurId: NOTICE_TYPES[key] };
  }
  return rules;
}

/** Compares with what an untouched form would send, so the entry time and the server's own fields never count. */
export function isChanged(values: FinancialAlertFormValues, stored: AlertRules): boolean {
  const asSent = (form: FinancialAlertFormValues) =>
    JSON.stringify(constructDefinitionDetails(form, stored, new Date(0)));
  return asSent(values) !== asSent(formValuesOf(stored));
}
