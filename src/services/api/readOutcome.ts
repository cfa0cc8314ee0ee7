import { log } from '@/platform/log/log';

import { isApiError, isDenied, type ApiError } from './apiError';
import { isAccepted, isRefusal, readRefusal, type ApiResponseEnvelope } from './envelope';

/** How a request for something to show has ended. */
export type ReadOutcome<Value> =
  | { kind: 'ready'; value: Value }
  /** The member's status does not allow it. */
  | { kind: 'denied' }
  /** The server answered, and said no. */
  | { kind: 'refused'; code?: string; message: string }
  /** Without an `error`, a reply came that could not be read. */
  | { kind: 'failed'; error?: ApiError };

/** The reader sees only replies that said yes. */
export function outcomeOfReply<Reply extends object, Value>(
  reply: Reply,
  reader: (reply: Reply) => Value,
): ReadOutcome<Value> {
  if (isRefusal(reply)) return { kind: 'refused', ...readRefusal(reply as ApiResponseEnvelope) };
  if (!Array.isArray(reply) && !isAccepted(reply)) return { kind: 'failed' };
  try {
    return { kind: 'ready', value: reader(reply) };
  } catch (error) {
    log.error('A reply could not be read', error);
    return { kind: 'failed' };
  }
}

export function outcomeOfFailure(failure: unknown): ReadOutcome<never> {
  if (isDenied(failure)) return { kind: 'denied' };
  return { kind: 'failed', error: isApiError(failure) ? failure : undefined };
}
