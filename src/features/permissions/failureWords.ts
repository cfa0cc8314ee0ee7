import { errorBodyOf } from '@/services/api/apiError';
import type { ApiResponseEnvelope } from '@/services/api/envelope';

/** What the server said of a write that it refused or a request that failed; empty where it said nothing. */
export function failureWords({ reply, error }: { reply?: ApiResponseEnvelope; error?: unknown }) {
  const { errorMessage, message } = errorBodyOf(error);
  const candidates = [reply?.errorMessage, reply?.hataMesaji, errorMessage, message];
  return candidates.find((text): text is string => typeof text === 'string' && text !== '') ?? '';
}
