/*
 * Feeds a paged list with the financial-fit history. Before each page, the filter and the pages
 * already held are turned into a request body; the reply then becomes rows, and the held pages
 * decide whether another one is asked for. Dates go out as YYYYMMDD and come back in several
 * notations, which are brought to one for display.
 */
import type { PagedSource } from '@/components/PagedList/usePagedRead';
import { pageOf, textOf } from '@/services/api/replyFields';
import { dayjs } from '@/services/calendar';

import type { FinancialFitHistoryRequest, FinancialFitHistoryResponse } from '../reportHistoryTypes';
import { reportService } from '../reportService';
import {
  COMPLETED,
  endsWithFullPage,
  isLastTen,
  rangeOf,
  sizesOf,
  type HistoryQuery,
  type HistoryRow,
} from './historyQuery';
import type { TimePeriod } from './reportPeriods';

const DAY = 'YYYYMMDD';
const SHOWN = 'DD.MM.YYYY HH:mm';
const PATTERNS = ['DD/MM/YYYY HH:mm', 'DD/MM/YYYY', SHOWN, 'DD.MM.YYYY'];
/**
 * These periods send a start but no end: on 17 December 2026, lastSixMonths asks from 20260617
 * with a null end.
 */
const OPEN_ENDED = new Set<TimePeriod | null>(['lastThreeMonths', 'lastSixMonths', 'lastYear']);

function shownDate(text: string) {
  // The day is checked strictly first, because a plain parse rolls an impossible one over:
  // "2026-02-31" would turn into 3 March.
  const isIso = /^\d{4}-\d\d-\d\d($|[T ]\d)/.test(text) && dayjs(text.slice(0, 10), 'YYYY-MM-DD', true).isValid();
  const date = isIso ? dayjs(text) : dayjs(text, PATTERNS, true);
  return date.isValid() ? date.format(SHOWN) : '';
}

type Source = PagedSource<HistoryQuery, FinancialFitHistoryRequest, FinancialFitHistoryResponse, HistoryRow>;

export const financialFitHistorySource: Source = {
  operation: reportService.endpoints.getFinancialFitHistory,
  oneAtATime: true,
  request(query, held) {
    const { filter } = query;
    const { start, end } = rangeOf(query);
    const { adet, sonHareketAdeti } = sizesOf(filter, held);
    const keyword = filter.keyWord?.trim() || null;
    // A keyword of digits alone is sent as an identity number, anything else as a title; "Deniz 1"
    // is a title. A blank keyword leaves both fields null.
    const isIdentityNumber = /^\d+$/.test(keyword ?? '');
    // Pages count from 0 here, so the number of pages held is the number of the next one.
    return {
      sayfaNo: held.length,
      adet,
      talepBaslangicTarihiBaslangic: start?.format(DAY) ?? null,
      talepBaslangicTarihiBitis: end && !OPEN_ENDED.has(filter.count) ? end.format(DAY) : null,
      raporSahibiUnvan: isIdentityNumber ? null : keyword,
      talepEdenKimlikNo: isIdentityNumber ? keyword : null,
      ascending: filter.ascending ?? false,
      raporReferansNo: null,
      talepDurum: COMPLETED,
      sonHareketAdeti,
    };
  },
  read: ({ talepListe, totalCount }, held) => ({
    total: typeof totalCount === 'number' ? totalCount : undefined,
    rows: pageOf(talepListe, totalCount, held).map((row, index) => ({
      referenceNo: textOf(row.raporReferansNo) || `ff-ref-${index}`,
      date: shownDate(textOf(row.talepTarihi || row.raporTarihi).trim()),
      name: textOf(row.raporSahibiUnvan || row.talepEdenUnvan) || '-',
      requestId: row.talepId,
    })),
  }),
  hasMore(held, { filter }) {
    const last = held.at(-1);
    // A total that the pages never reach must not keep the list asking.
    if (isLastTen(filter) || !last?.rows.length) return false;
    // With a total of 25, two pages of 10 ask for more and a further 5 end the list. Without a
    // total, a last page as long as the first means that more may follow.
    return last.total === undefined ? endsWithFullPage(held) : held.flatMap(page => page.rows).length < last.total;
  },
};
