const DAY_MS = 86_400_000;
const REMINDER_DAYS = 60;

/** Whole days from today to "DD.MM.YYYY", negative once it has passed; `null` for a text that is no date. */
export function calculateDaysUntilDue(dueDate: string | undefined, today: Date): number | null {
  const [, day, month, year] = /^(\d+)\.(\d+)\.(\d+)$/.exec(dueDate ?? '') ?? [];
  if (!year) return null;
  // In universal time, where no day is an hour longer than another.
  const due = Date.UTC(Number(year), Number(month) - 1, Number(day));
  return (due - Date.UTC(today.getFullYear(), today.getMonth(), today.getDate())) / DAY_MS;
}

export const shouldShowDueReminder = (days: number | null): days is number =>
  days !== null && days > 0 && days <= REMINDER_DAYS;
