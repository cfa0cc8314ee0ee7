import type { Dayjs } from 'dayjs';
import 'dayjs/locale/tr';

import {
  calculatePercentage,
  creditNoteStatusLabelGenerator,
  FIXED_SCORE_BANDS,
  type ZoneKey,
} from '@/features/creditScore/scoreZones';
import type { ScoreRange } from '@/features/reports/reportTypes';
import { listOf, required, requireSuccess, textOf } from '@/services/api/replyFields';
import { dayjs } from '@/services/calendar';

import type * as Wire from './dashboardTypes';

export interface CreditNote {
  creditScore: string;
  reportCreateDate: string;
  sixMonthChange: string;
  /** The place on the gauge, in percent. */
  averageScoreBar: number;
  creditNoteStatus?: ZoneKey;
  /** The member may open the report behind the score. */
  hasDetailedView: boolean;
  ranges: ScoreRange[];
}

/** `null` for a member who has no score to show. */
export function readCreditNote(reply: Wire.DashboardCreditNoteResponse): CreditNote | null {
  if (reply.krediNotuGosterilecekMi !== true) return null;
  const creditScore = textOf(required(reply.skor));
  if (!Number(creditScore)) return null;
  return {
    creditScore,
    reportCreateDate: textOf(reply.uretimTarihi),
    sixMonthChange: textOf(reply.altiAylikDegisimYuzdesi),
    // Without the server's place, 0 would put any score at the worst end.
    averageScoreBar: Number(reply.mobilComponentBarYuzdesi) || calculatePercentage(creditScore, FIXED_SCORE_BANDS),
    creditNoteStatus: creditNoteStatusLabelGenerator(reply.krediNotuBolgesi),
    hasDetailedView: Boolean(reply.detayGosterim),
    ranges: listOf(reply.skorAralikBeanList).map(checkedRange),
  };
}

export interface Warning {
  text: string;
  /** The server's word for where it leads. */
  target: string;
}

/** `null` when there is nothing to warn of. */
export function readWarning(reply: Wire.DashboardWarningsResponse): Warning | null {
  requireSuccess(reply, 'hataKodu');
  return reply.uyariVar ? { text: textOf(reply.uyariMetni), target: textOf(reply.yonlendirmeUrl) } : null;
}

export interface Movement {
  /** "5 Mart 2026 - 14:20" */
  date: string;
  description: string;
  type: string;
}

const yearUpTo = (today: Dayjs) => ({ start: today.subtract(1, 'year').startOf('day'), end: today.endOf('day') });

export const movementsRequest = (start: Dayjs, end: Dayjs): Wire.LastTransactionRequest => ({
  accountingType: null,
  movementCount: null,
  pageNumber: 1,
  searchContext: null,
  startDate: start.format('DDMMYYYY'),
  endDate: end.format('DDMMYYYY'),
});

export function lastMovementsRequest(today: Dayjs): Wire.LastTransactionRequest {
  const { start, end } = yearUpTo(today);
  return { ...movementsRequest(start, end), movementCount: 2 };
}

export function readAllMovements(reply: Wire.LastTransactionResponse): Movement[] {
  requireSuccess(reply, 'errorCode');
  return listOf(reply.lastFinancialMovementBeans).map(row => ({
    date: textOf(row.transactionDate),
    description: textOf(row.transaction),
    type: textOf(row.transactionType),
  }));
}

/** `latest` is the first that lies in the last year. Without one, the list is of no interest either. */
export function readMovements(reply: Wire.LastTransactionResponse, today = dayjs()) {
  const all = readAllMovements(reply);
  const { start, end } = yearUpTo(today);
  const latest = all.find(({ date }) => {
    const day = dayjs(date.split(' - ')[0]?.trim(), 'D MMMM YYYY', 'tr', true);
    return day.isValid() && !day.isBefore(start) && !day.isAfter(end);
  });
  return { all: latest ? all : [], latest };
}

export interface ChequeSummary {
  index: string;
  unpaidCount: string;
  reportDate: string;
  referenceNo: string;
  /** The last one ends the scale. */
  ranges: ScoreRange[];
}

/** A bound is drawn as it comes, and an absent one leaves its row without figures. */
function checkedRange(range: ScoreRange) {
  [range.min, range.max].forEach(textOf);
  return range;
}

/** `null` for a company that has no index to show. */
export function readChequeSummary(reply: Wire.CashCheckSummaryResponse): ChequeSummary | null {
  requireSuccess(reply, 'hataKodu');
  const index = textOf(reply.endeks);
  if (!reply.cekOzetiGosterilecekMi || !index) return null;
  return {
    index,
    unpaidCount: textOf(reply.odenmemisCekAdet),
    reportDate: textOf(reply.raporTarihi),
    referenceNo: textOf(reply.referansNo),
    ranges: listOf(reply.skorAralikBeanList).map(checkedRange),
  };
}
