import { errorBodyOf, isApiError } from './apiError';
import { failureCodeOf, isRefusal, type ApiResponseEnvelope } from './envelope';

/** `unclear`: the reply says no, and yet brings what was asked for. */
export type Verdict = boolean | 'unclear';

interface Answer {
  reply?: ApiResponseEnvelope;
  error?: unknown;
}

/** A text without any code counts as a no: a server that has done its work has no reason to excuse itself. */
function saysNo(reply: ApiResponseEnvelope = {}) {
  const { status, errorCode, hataKodu, errorMessage, hataMesaji } = reply;
  return status || errorCode || hataKodu ? isRefusal(reply) : Boolean(errorMessage || hataMesaji);
}

/** Whether the server, or one before it, has turned the request away. */
function isTurnedAway(error: unknown) {
  const status = isApiError(error) ? Number(error.originalStatus ?? error.status) : NaN;
  return (status >= 400 && status < 500) || Boolean(failureCodeOf(errorBodyOf(error)));
}

/** How a write has ended. It is `unknown` where nobody has said no: it may have been carried out all the same. */
export function outcomeOfWrite({ reply, error }: Answer, verdict: Verdict): 'done' | 'refused' | 'unknown' {
  if (verdict === true) return 'done';
  const isRefused = verdict !== 'unclear' && (error ? isTurnedAway(error) : saysNo(reply));
  return isRefused ? 'refused' : 'unknown';
}
