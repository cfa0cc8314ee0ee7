import { dayjs } from '@/services/calendar';

export const PACKAGE_DATE_PATTERN = 'DD/MM/YYYY HH:mm:ss';
export const FIRST_REPORT_DATE_PATTERN = 'DD.MM.YYYY';

const FIRST_REPORT_WITHIN_DAYS = 30;

/** Day first; `usualTime` stands for a time of day that the server has left out. */
function readPackageDate(text: string, usualTime: string) {
  const [day, time = usualTime] = text.split(' ');
  const date = dayjs(`${day} ${time}`, PACKAGE_DATE_PATTERN);
  return date.isValid() ? date : undefined;
}

/** Of an owned package. Nothing when it is not known. */
export const readPackageStart = (text: string) => readPackageDate(text, '00:00:00');
/** Of an owned package, which lasts to the end of its last day. Nothing when it is not known. */
export const readPackageEnd = (text: string) => readPackageDate(text, '23:59:59');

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
