import type { MonthlyCheckAmount } from '@/features/reports/chequeReportTypes';
import { listOf, textOf } from '@/services/api/replyFields';
import { MONTH_NAMES } from '@/services/format/dates';

import { beginsWithNumber, integerOf } from './reportFields';

export interface MonthlyChartPoint {
  ay: string;
  /** The last two digits. Both years are absent for a term that names none. */
  yil?: number;
  yilFull?: number;
  /** The cheques drawn in the month. */
  score: number;
  /** More than in the other months. */
  warning: boolean;
  /** The server named no count: the month has no point, and is not said to have had no cheque. */
  isUncounted?: true;
}

/** The past six months, and the next six. */
export type MonthlySeries = [MonthlyChartPoint[], MonthlyChartPoint[]];

/** How the server shortens the months. October is not "Eki". */
export const MONTH_ABBREVIATIONS = ['Oca', 'Şub', 'Mar', 'Nis', 'May', 'Haz', 'Tem', 'Ağu', 'Eyl', 'Ekm', 'Kas', 'Ara'];
const MONTH_MAP = new Map(MONTH_ABBREVIATIONS.map((short, index) => [short, MONTH_NAMES[index]]));

const MONTHS_IN_A_TAB = 6;

function yearOf(digits = '') {
  const yil = parseInt(digits, 10) % 100;
  return Number.isNaN(yil) ? {} : { yil, yilFull: yil + (yil > 50 ? 1900 : 2000) };
}

function readMonth({ term, total, warning }: MonthlyCheckAmount): MonthlyChartPoint {
  const [month = '', year] = textOf(term).split(' ');
  return {
    ay: MONTH_MAP.get(month) ?? month,
    ...yearOf(year),
    score: integerOf(total),
    warning: warning === 'Y',
    ...(!beginsWithNumber(total) && { isUncounted: true }),
  };
}

/** Nothing for a list that is incomplete: a month without data is not a month without a cheque. */
export function readMonthlySeries(list: MonthlyCheckAmount[] | undefined): MonthlySeries | undefined {
  const months = listOf(list).map(readMonth);
  if (months.length < 2 * MONTHS_IN_A_TAB) return undefined;
  return [months.slice(0, MONTHS_IN_A_TAB), months.slice(MONTHS_IN_A_TAB, 2 * MONTHS_IN_A_TAB)];
}

/** "Ocak 2024, Mart 2024"; empty when no month is marked. */
export const markedMonthsOf = (months: MonthlyChartPoint[]) =>
  months
    .filter(({ warning }) => warning)
    .map(({ ay, yilFull }) => [ay, yilFull].filter(Boolean).join(' '))
    .join(', ');

export const hasNoCheque = (months: MonthlyChartPoint[]) =>
  months.every(({ score, isUncounted }) => score === 0 && !isUncounted);

const SAMPLE_COUNTS = { past: [2, 6, 0, 0, 0, 0], next: [2, 6, 0, 1, 0, 0] };
const SAMPLE_PEAK = 6;

/** What the product page draws in place of a drawer's months. */
export function sampleMonthlySeries(today: Date): MonthlySeries {
  const from = (firstMonth: number, counts: number[]) =>
    counts.map((score, index) => {
      const month = new Date(today.getFullYear(), today.getMonth() + firstMonth + index);
      const yilFull = month.getFullYear();
      return {
        ay: MONTH_NAMES[month.getMonth()] ?? '',
        yil: yilFull % 100,
        yilFull,
        score,
        warning: score === SAMPLE_PEAK,
      };
    });
  return [from(1 - MONTHS_IN_A_TAB, SAMPLE_COUNTS.past), from(1, SAMPLE_COUNTS.next)];
}
