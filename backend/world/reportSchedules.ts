import type { SaleablePackage } from '@/features/packages/packageTypes';
import { dayjs } from '@/services/calendar';

export const CHANGES_ALLOWED = 2;

/** When a package produces its regular reports. */
export interface ReportSchedule {
  dates: Date[];
  changesLeft: number;
}

/** The package's reports, spread evenly over its months. `firstDate` is DDMMYYYY. */
export function aReportSchedule({ paketSuresi, urunList }: SaleablePackage, firstDate: string): ReportSchedule {
  const count = Number(urunList?.[0]?.urunAdetSure ?? 1);
  const dateAt = (index: number) => dayjs(firstDate, 'DDMMYYYY').add((index * Number(paketSuresi)) / count, 'month');
  return { dates: Array.from({ length: count }, (_, index) => dateAt(index).toDate()), changesLeft: CHANGES_ALLOWED };
}

export const isProduced = (date: Date) => dayjs(date).isBefore(dayjs(), 'day');

/** A short month takes its last day, and a report that would fall into the past waits a month. */
export function movedToDay({ dates }: ReportSchedule, day: number): Date[] {
  const inMonthOf = (month: dayjs.Dayjs) => month.date(Math.min(day, month.daysInMonth())).toDate();
  return dates.map(date => {
    if (isProduced(date)) return date;
    const moved = inMonthOf(dayjs(date));
    return isProduced(moved) ? inMonthOf(dayjs(date).add(1, 'month')) : moved;
  });
}
