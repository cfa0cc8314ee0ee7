import { setReport } from '@/features/reports/creditScoreReportSection';
import { reportService } from '@/features/reports/reportService';
import { isAccepted, isSuccess } from '@/services/api/envelope';
import { clearError } from '@/store/errorSection';
import type { AppStore } from '@/store/store';

import { resetPayment } from '../paymentSection';
import { paymentService } from '../paymentService';

const { remainingUsageInfo, userBalance } = paymentService.endpoints;

// What a success page tells besides. All is asked for at once: the member has paid, and waits to read so.
const DECORATION_LIMIT_MS = 5000;

/** A request that fails, or takes longer, gives nothing, and never throws. */
async function inTime<Reply>(call: Promise<{ data?: Reply }> & { abort: () => void }) {
  const limit = setTimeout(() => call.abort(), DECORATION_LIMIT_MS);
  const { data } = await call.finally(() => clearTimeout(limit));
  return data;
}

export async function fetchBalance({ dispatch }: AppStore) {
  const reply = await inTime(dispatch(userBalance.initiate(undefined, { track: false })));
  return isSuccess(reply) ? reply : undefined;
}

export async function fetchUsage({ dispatch }: AppStore, packageSaleId: number | string) {
  const request = { paketSatisId: Number(packageSaleId) };
  const reply = await inTime(dispatch(remainingUsageInfo.initiate(request, { track: false })));
  return isAccepted(reply) && Array.isArray(reply?.paketKullanimList) ? reply : undefined;
}

/** The sale's own reply need not say of what kind the report is, and so on which page it is read. */
export async function storeFullReport({ dispatch }: AppStore, referenceNo: string) {
  const { getReportRequestDetail } = reportService.endpoints;
  const reply = await inTime(
    dispatch(getReportRequestDetail.initiate({ referenceNo }, { forceRefetch: true, subscribe: false })),
  );
  if (isAccepted(reply) && reply?.reportDetail) dispatch(setReport({ report: reply.reportDetail }));
}

/** The result page says all there is to say, and the next purchase finds nothing of this one. */
export function clearPurchase({ dispatch }: AppStore) {
  dispatch(resetPayment());
  dispatch(clearError());
}
