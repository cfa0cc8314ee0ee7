/*
 * Feeds a paged list with past reports of the product type given in the query. The filter settles
 * the dates and the page size, the number of held pages settles the page to ask for, and each
 * reply is reduced to the fields a row needs. Paging goes by the length of the pages, not by the
 * total.
 */
import type { PagedSource } from '@/components/PagedList/usePagedRead';
import { numberOf, pageOf, textOf } from '@/services/api/replyFields';
import { dayjs } from '@/services/calendar';

import type { ReportHistoryRequest, ReportHistoryResponse } from '../reportHistoryTypes';
import { reportService } from '../reportService';
import {
  COMPLETED,
  endsWithFullPage,
  HISTORY_DAY,
  isLastTen,
  rangeOf,
  sizesOf,
  type HistoryQuery,
  type HistoryRow,
} from './historyQuery';

type Query = HistoryQuery & { urunTipi: string };

/** The last ten, and a keyword without dates, are looked for in the last year. */
function datesOf(query: Query) {
  const range = rangeOf(query);
  // A keyword of spaces does not count, and a single date is enough to keep the filter's own
  // range.
  const isKeywordAlone = Boolean(query.filter.keyWord?.trim()) && !range.start && !range.end;
  const today = dayjs(query.today, HISTORY_DAY);
  // On 17122026 both cases give 17122025 to 17122026.
  const { start, end } =
    isLastTen(query.filter) || isKeywordAlone ? { start: today.subtract(1, 'year'), end: today } : range;
  return { baslangicTarihi: start?.format(HISTORY_DAY) ?? null, bitisTarihi: end?.format(HISTORY_DAY) ?? null };
}

/** The past reports of every product but the financial fit. */
export const reportHistorySource: PagedSource<Query, ReportHistoryRequest, ReportHistoryResponse, HistoryRow> = {
  operation: reportService.endpoints.getReportHistory,
  request(query, held) {
    const { filter, urunTipi } = query;
    const { adet, sonHareketAdeti } = sizesOf(filter, held);
    // Pages count from 1 here: with one page held, page 2 is next.
    return {
      adet,
      sayfaNo: held.length + 1,
      urunTipi,
      gun: null,
      ascending: filter.ascending ?? false,
      anahtarKelime: filter.keyWord,
      ...datesOf(query),
      talepDurumList: [COMPLETED],
      sonHareketAdeti,
    };
  },
  read: (reply, held) => ({
    total: numberOf(reply.totalCount),
    rows: pageOf(reply.list ?? reply.gecmisRaporList, reply.totalCount, held).map(row => ({
      referenceNo: textOf(row.raporReferansNo),
      date: textOf(row.talepTarihi),
      name: textOf(row.talepEdilenUnvan),
      isCommercial: row.ticariRapor === true,
    })),
  }),
  // A last page of another length than the first ends the list, as does having no page yet.
  hasMore: (held, { filter }) => !isLastTen(filter) && endsWithFullPage(held),
};
