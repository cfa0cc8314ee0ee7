import { isApiError, type ApiError } from '@/services/api/apiError';
import { isRecord } from '@/services/isRecord';

/** No reply, none in time, an unreadable one, or a gateway's word that the server behind it has not answered. */
const UNANSWERED: ApiError['status'][] = ['FETCH_ERROR', 'TIMEOUT_ERROR', 'PARSING_ERROR', 502, 504];

/** Whether a sale that has not said yes may have been made all the same. */
export function isOutcomeUnknown({ reply, error }: { reply?: unknown; error?: unknown }) {
  if (error) return isApiError(error) && UNANSWERED.includes(error.status);
  if (!isRecord(reply)) return true;
  const { status, errorCode, hataKodu, paketSatisId, reportDetail } = reply;
  const hasVerdict = Boolean(status || errorCode || hataKodu);
  const bringsGoods = Boolean(paketSatisId || (isRecord(reportDetail) && reportDetail.referenceNo));
  return !hasVerdict || bringsGoods;
}
