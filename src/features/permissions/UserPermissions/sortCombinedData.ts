import { isCalendarDate } from '@/services/format/dates';

/** DDMMYYYY as the number YYYYMMDD. Anything else is 0, and so comes first. */
function rankOf(date: string) {
  const [, day, month, year] = /^(\d\d)(\d\d)(\d{4})$/.exec(date) ?? [];
  return isCalendarDate(Number(day), Number(month), Number(year)) ? Number(`${year}${month}${day}`) : 0;
}

const compareDates = (first: string, second: string) => rankOf(first) - rankOf(second);

/** What ends first stands first; then by start, then by id. */
export function sortCombinedData<Row>(
  rows: Row[],
  keysOf: (row: Row) => { endDate: string; startDate: string; id: number },
) {
  return [...rows].sort((first, second) => {
    const [x, y] = [keysOf(first), keysOf(second)];
    return compareDates(x.endDate, y.endDate) || compareDates(x.startDate, y.startDate) || x.id - y.id || 0;
  });
}
