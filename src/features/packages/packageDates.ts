import { dayjs } from '@/services/calendar';

export const PACKAGE_DATE_PATTERN = 'DD/MM/YYYY HH:mm:ss';
export const FIRST_REPORT_DATE_PATTERN = 'DD.MM.YYYY';

const FIRST_REPORT_WITHIN_DAYS = 30;

/** An owned package's start or end, day first. */
export const readPackageDate = (text: string) => dayjs(text, PACKAGE_DATE_PATTERN);

/** Why a date cannot be that of a package's first report; "" when it can. */
export function validateDateInput(text: string | undefined, today = dayjs()): string {
  if (!text?.trim()) return 'Bu alan boş bırakılamaz';
  const date = dayjs(text, FIRST_REPORT_DATE_PATTERN, true);
  if (!date.isValid()) return 'Geçerli bir tarih giriniz';
  if (date.isBefore(today, 'day')) return 'Geçmiş bir tarih girilemez';
  if (date.isAfter(today.add(FIRST_REPORT_WITHIN_DAYS, 'day'), 'day')) return '30 günden ileri bir tarih girilemez';
  return '';
}

export const formatDateNoDots = (text: string) => text.replaceAll('.', '');
