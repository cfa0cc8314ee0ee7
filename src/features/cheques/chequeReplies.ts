import { errorBodyOf } from '@/services/api/apiError';
import { isSuccess, type ApiResponseEnvelope } from '@/services/api/envelope';
import { setError } from '@/store/errorSection';

const NO_REASON = 'Bir hata oluştu';

/** A change of a registration counts only when both fields say so. */
export const isCarriedOut = (reply: ApiResponseEnvelope) => isSuccess(reply, 'status') && isSuccess(reply, 'errorCode');

/** The action that says why a change was not carried out. */
export function tellFailure(
  { reply, error }: { reply?: ApiResponseEnvelope; error?: unknown },
  withoutReply = NO_REASON,
) {
  const { errorMessage, hataMesaji, errorCode } = reply ?? errorBodyOf(error);
  return setError({ message: errorMessage || hataMesaji || (reply ? NO_REASON : withoutReply), code: errorCode });
}
