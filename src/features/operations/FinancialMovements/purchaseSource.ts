/*
 * Turns the stored choices into requests for pages of purchases, and the replies into rows of
 * plain text. `request` works out the dates from the choices and the page number from the pages
 * already held, `read` maps a reply to rows, and `hasMore` judges by the last page whether to go
 * on. The quick ranges are reckoned from the present moment whenever a request is built.
 */
import type { Dayjs } from 'dayjs';

import type { PagedSource } from '@/components/PagedList/usePagedRead';
import { listOf, textOf } from '@/services/api/replyFields';
import { dayjs } from '@/services/calendar';

import type { FinancialMovementsState } from '../financialMovementSection';
import { financialMovementsService } from '../financialMovementsService';
import {
  PURCHASE_MOMENT,
  PURCHASES_ON_A_PAGE,
  type FinancialMovementsRequest,
  type FinancialMovementsResponse,
} from '../financialMovementsTypes';

export interface PurchaseRow {
  /** "YYYY-MM-DD HH:mm:ss", or empty. */
  completedAt: string;
  name: string;
  channel: string;
  /** Empty when the server names none, which is not free. */
  amount: string;
  paymentKind: string;
}

/**
 * An undefined start leaves the range open towards the past. `thisweek` reaches seven days back
 * from now, whereas `thismonth` begins with the first day of the calendar month.
 */
const QUICK_RANGES: Partial<Record<string, (now: Dayjs) => [start: Dayjs | undefined, end: Dayjs]>> = {
  'financialtransactions.quickfilterselection.olderthan1year': now => [undefined, now.subtract(1, 'year')],
  'lasttransaction.periodselection.thisweek': now => [now.subtract(7, 'day'), now],
  'lasttransaction.periodselection.thismonth': now => [now.startOf('month'), now],
  'lasttransaction.periodselection.last3month': now => [now.subtract(3, 'month'), now],
  'lasttransaction.periodselection.last6month': now => [now.subtract(6, 'month'), now],
  'lasttransaction.periodselection.last1year': now => [now.subtract(1, 'year'), now],
};

function datesOf({ isFilter, startDate, endDate, dateKey }: FinancialMovementsState) {
  if (isFilter) return [startDate, endDate];
  // A key without a range, such as that of the last ten, gives an empty list.
  return QUICK_RANGES[dateKey ?? '']?.(dayjs()).map(moment => moment?.format(PURCHASE_MOMENT)) ?? [];
}

type Source = PagedSource<FinancialMovementsState, FinancialMovementsRequest, FinancialMovementsResponse, PurchaseRow>;

export const purchaseSource: Source = {
  operation: financialMovementsService.endpoints.financialMovements,
  oneAtATime: true,
  request(choices, held) {
    // The defaults turn a missing date into null, so the request names both dates in any case.
    // With two pages held `sayfaNo` is 2, as the pages count from 0.
    const [baslangicTarihi = null, bitisTarihi = null] = datesOf(choices);
    return {
      order: choices.order,
      baslangicTarihi,
      bitisTarihi,
      sayfaNo: held.length,
      minTutar: choices.minAmount,
      maxTutar: choices.maxAmount,
      raporTuru: choices.reportType,
      paketTuru: choices.packageType,
      sonHareketleriGetir: choices.lastTen,
    };
  },
  read: reply => ({
    rows: listOf(reply.finansalHareketList).map(row => ({
      completedAt: textOf(row.islemiBitisTarihi),
      name: textOf(row.paketGosterimAdi),
      channel: textOf(row.kanal),
      amount: textOf(row.toplamTutar),
      paymentKind: textOf(row.odemeSekli),
    })),
  }),
  // A full page may have a successor, a shorter one is the last. Where the purchases fill their
  // pages exactly, one more, empty page is read before the end is known.
  hasMore: held => held.at(-1)?.rows.length === PURCHASES_ON_A_PAGE,
};
