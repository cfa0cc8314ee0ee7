import { isApiError, type ApiError } from '@/services/api/apiError';
import { isAccepted, isRefusal } from '@/services/api/envelope';

/** No reply, none in time, an unreadable one, or a gateway's word that the server behind it has not answered. */
const UNANSWERED: ApiError['status'][] = ['FETCH_ERROR', 'TIMEOUT_ERROR', 'PARSING_ERROR', 502, 504];

/** Whether a sale that has not said yes may have been made all the same. */
export function isOutcomeUnknown({ reply, error }: { reply?: unknown; error?: unknown }) {
  if (error) return isApiError(error) && UNANSWERED.includes(error.status);
  return !isRefusal(reply) && !isAccepted(reply);
}
