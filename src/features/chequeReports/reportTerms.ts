import { dayjs } from '@/services/calendar';
import { MONTH_NAMES } from '@/services/format';

/** The months that a term of post-dated cheques covers: "3" is "Şubat - Nisan 2027" in January. */
export function getMonthNameFromTerm(term: string, today: Date) {
  const ahead = (months: number) => dayjs(today).startOf('month').add(months, 'month');
  const name = (months: number) => MONTH_NAMES[ahead(months).month()];
  const nameAndYear = (months: number) => `${name(months)} ${ahead(months).year()}`;

  if (term === '1') return nameAndYear(1);
  if (term === '3' || term === '6') return `${name(1)} - ${nameAndYear(Number(term))}`;
  if (term === '12') return `${nameAndYear(1)} - ${nameAndYear(12)}`;
  return term === 'B12' ? '12+ Ay' : term;
}

/** "DD.MM.YYYY" in the device's time; "" for a text that is no date. */
export function formatISODateToDisplay(text?: string | null) {
  const date = dayjs(text ? new Date(text) : null);
  return date.isValid() ? date.format('DD.MM.YYYY') : '';
}
