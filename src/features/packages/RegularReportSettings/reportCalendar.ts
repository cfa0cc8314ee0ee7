/*
 * Turns two kinds of reply about regular reports into the shapes the settings page works with.
 * Both readers yield ReportDate entries: one starts from dates with slashes and a Turkish status
 * word, the other from bare digits, where the list a date comes in tells whether its report is
 * produced.
 */
import { listOf, required, textOf } from '@/services/api/replyFields';

import type {
  PackageUsingStatusInfo,
  RegularDateSimulateResponse,
  RegularReportDateDisplayResponse,
} from '../ownedPackageService';

export interface ReportDate {
  /** DD/MM/YYYY */
  date: string;
  isProduced: boolean;
}

export interface ReportCalendar {
  dates: ReportDate[];
  /** "1" to "31"; none in an empty calendar. */
  day?: string;
  changesLeft: number;
  changesAllowed: number;
}

/** The next report may still be on an earlier day, so the one after it tells the day. */
function currentDayOf(entries: PackageUsingStatusInfo[]) {
  const reserved = entries.filter(({ productUsedStatus }) => productUsedStatus === 'Blokeli');
  // With reserved dates 05/03/2025 and 12/04/2025 the second decides, giving "12". A lone reserved
  // date decides by itself, and with none the first entry does, whatever its status.
  const telling = reserved[1] ?? reserved[0] ?? entries[0];
  // "05" becomes "5", the form in which the day options are keyed, while "10" stays whole.
  return telling?.productUsedDate?.split('/')[0]?.replace(/^0(?=\d$)/, '');
}

export function readReportCalendar(reply: RegularReportDateDisplayResponse): ReportCalendar {
  const [calendar] = listOf(required(reply.regularReportDateDisplayBeanList));
  const entries = listOf(calendar?.packageUsingStatusInfoBean);
  return {
    dates: entries.map(({ productUsedDate, productUsedStatus }) => ({
      date: textOf(productUsedDate),
      isProduced: productUsedStatus === 'Kullanıldı',
    })),
    day: currentDayOf(entries),
    changesLeft: Number(required(reply.numberOfRemainingChanged)),
    changesAllowed: Number(reply.numberOfChanged ?? 0),
  };
}

/**
 * "05042025" becomes "05/04/2025".
 */
const withSlashes = (digits: string) => `${digits.slice(0, 2)}/${digits.slice(2, 4)}/${digits.slice(4, 8)}`;

export const readSimulatedDates = (reply: RegularDateSimulateResponse): ReportDate[] => [
  ...listOf(reply.oldReportDates).map(digits => ({ date: withSlashes(digits), isProduced: true })),
  ...listOf(reply.newReportDates).map(digits => ({ date: withSlashes(digits), isProduced: false })),
];
