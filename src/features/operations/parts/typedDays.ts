import { dayjs } from '@/services/calendar';

/** How a member types a day. */
const TYPED_DAY = 'DD/MM/YYYY';

/** Nothing for a text that is empty, still being typed, or no day of the calendar. */
export function readTypedDay(text: string | null) {
  const day = dayjs(text, TYPED_DAY, true);
  return day.isValid() ? day : undefined;
}

/** A stored date, as its field shows it. */
export const asTypedDay = (stored: string | null, pattern: string) =>
  stored ? dayjs(stored, pattern).format(TYPED_DAY) : '';

export function endsBeforeStart({ minDate, maxDate }: { minDate: string; maxDate: string }) {
  const [start, end] = [readTypedDay(minDate), readTypedDay(maxDate)];
  return Boolean(start && end?.isBefore(start));
}
