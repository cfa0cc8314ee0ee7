import type { Dayjs } from 'dayjs';
import 'dayjs/locale/tr';

import { creditNoteStatusLabelGenerator, type ZoneKey } from '@/features/creditScore/scoreZones';
import type { Numeric } from '@/features/reports/reportTypes';
import { dayjs } from '@/services/calendar';

import type {
  DashboardCreditNoteResponse,
  DashboardWarningsResponse,
  LastFinancialMovementBean,
} from './dashboardTypes';

export interface ShownCreditNote {
  showCreditScoreCard: true;
  creditScore: Numeric;
  reportCreateDate: string;
  sixMonthChange: string;
  /** The place on the gauge, in percent. */
  averageScoreBar: number;
  creditNoteStatus?: ZoneKey;
  detayGosterim: boolean;
}

export type DashboardCreditNote = ShownCreditNote | { showCreditScoreCard: false };

export function creditNoteOf(reply?: DashboardCreditNoteResponse): DashboardCreditNote {
  if (reply?.krediNotuGosterilecekMi !== true) return { showCreditScoreCard: false };
  return {
    showCreditScoreCard: true,
    creditScore: reply.skor ?? '',
    reportCreateDate: reply.uretimTarihi ?? '',
    sixMonthChange: reply.altiAylikDegisimYuzdesi ?? '',
    averageScoreBar: Number(reply.mobilComponentBarYuzdesi) || 0,
    creditNoteStatus: creditNoteStatusLabelGenerator(reply.krediNotuBolgesi),
    detayGosterim: Boolean(reply.detayGosterim),
  };
}

export function warningConditionsOf(warnings: DashboardWarningsResponse | null) {
  const showWarning = Boolean(warnings?.uyariVar);
  const showLastTransaction = Boolean(warnings?.guncelSonHareketVar);
  const warningPriority = showWarning ? 1 : 0;
  return {
    showWarning,
    showLastTransaction,
    warningPriority,
    lastTransactionPriority: showLastTransaction ? 2 + warningPriority : 0,
    caseType: warnings ? `case${(showWarning ? 3 : 1) + (showLastTransaction ? 1 : 0)}` : 'no-data',
  };
}

export const yearUpTo = (today: Dayjs) => ({
  start: today.subtract(1, 'year').startOf('day'),
  end: today.endOf('day'),
});

/** The first movement whose day, written "5 Mart 2026" before any " - ", lies in the last year. */
export function firstMovementOfLastYear(movements: LastFinancialMovementBean[], today: Dayjs) {
  const { start, end } = yearUpTo(today);
  return movements.find(({ transactionDate }) => {
    const day = dayjs(transactionDate?.split(' - ')[0]?.trim() ?? '', 'D MMMM YYYY', 'tr', true);
    return day.isValid() && !day.isBefore(start) && !day.isAfter(end);
  });
}
