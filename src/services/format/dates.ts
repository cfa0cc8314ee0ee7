import { twoDigits } from './digits';

// prettier-ignore
export const MONTH_NAMES = [
  'Ocak', 'Şubat', 'Mart', 'Nisan', 'Mayıs', 'Haziran', 'Temmuz', 'Ağustos', 'Eylül', 'Ekim', 'Kasım', 'Aralık',
];

// prettier-ignore
const ENGLISH_MONTH_NAMES = [
  'January', 'February', 'March', 'April', 'May', 'June', 'July', 'August', 'September', 'October', 'November', 'December',
];

/** From 0, for a month as the content writes it in either language; -1 for any other word. */
export const monthIndexOf = (name: string) => Math.max(MONTH_NAMES.indexOf(name), ENGLISH_MONTH_NAMES.indexOf(name));

const ISO_DATE_TIME = /^(\d{4})-(\d\d)-(\d\d)(?:[T ](\d\d:\d\d\S*))?$/;

/** Months count from 1. */
export function isCalendarDate(day: number, month: number, year: number): boolean {
  const date = new Date(0);
  date.setUTCFullYear(year, month - 1, day);
  return date.getUTCMonth() === month - 1 && date.getUTCDate() === day;
}

/** For a date that is being typed: a month that does not exist has 31 days. */
export function lastDayOfMonth(month: number, isLeapYear: boolean): number {
  if (month === 2) return isLeapYear ? 29 : 28;
  return [4, 6, 9, 11].includes(month) ? 30 : 31;
}

/** "2026-03-15 09:30:00" is "15.03.2026"; a text in another pattern is shown as it came. */
export function formatDate(text?: string | null): string {
  return text ? text.replace(/^(\d{4})-(\d\d)-(\d\d).*/, '$3.$2.$1') : '-';
}

/** "5/3/1990" is "05/03/1990": a separator has ended the day and the month. */
export const padDateParts = (text: string) => text.replace(/\b\d(?=[./ -])/g, '0$&');

/** "DD/MM/YYYY HH:mm" in the device's time; a text that is no date is shown as it came. */
export function formatIsoToDateTime(text?: string | null): string | undefined {
  if (!text) return undefined;
  const [, year, month, day, time = '00:00'] = ISO_DATE_TIME.exec(text) ?? [];
  const date = new Date(`${year}-${month}-${day}T${time}`);
  if (!isCalendarDate(Number(day), Number(month), Number(year)) || Number.isNaN(date.getTime())) return text;
  const localDay = `${twoDigits(date.getDate())}/${twoDigits(date.getMonth() + 1)}/${date.getFullYear()}`;
  return `${localDay} ${twoDigits(date.getHours())}:${twoDigits(date.getMinutes())}`;
}

/** The server's remaining time, "2 saat 15 dakika", is 135. */
export function parseKalanSureTextToMinutes(text: unknown): number {
  if (typeof text !== 'string') return 0;
  const count = (pattern: RegExp) => Number(pattern.exec(text)?.[1] ?? 0);
  return count(/(\d+)\s*saat/i) * 60 + count(/(\d+)\s*dak[iİ]ka/i);
}

export function convertMillisecondsToPracticalTimeRange(ms: number) {
  return { hours: Math.floor(ms / 3_600_000), mins: Math.floor(ms / 60_000) % 60, secs: Math.floor(ms / 1000) % 60 };
}
