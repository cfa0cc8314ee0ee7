import { isFulfilled, type Middleware } from '@reduxjs/toolkit';

import type { SessionState } from '@/store/sessionSection';

import { isRecord } from '../isRecord';

/** A cached reply without a time of arrival serves those who asked for it, and the next to ask sends a new request. */
export const expireRefusals: Middleware = () => next => action => {
  if (!isFulfilled(action)) return next(action);
  const meta: Record<string, unknown> = action.meta;
  const isRefused = isRecord(meta.baseQueryMeta) && meta.baseQueryMeta.isRefused;
  return next(isRefused ? { ...action, meta: { ...meta, fulfilledTimeStamp: undefined } } : action);
};

type OperationCall = Promise<unknown> & { unwrap: () => Promise<unknown>; refetch?: () => unknown };

const isOperationCall = (value: unknown): value is OperationCall =>
  value instanceof Promise && 'unwrap' in value && ('reset' in value || 'refetch' in value);

/**
 * Whoever waits for an operation of a session that has ended is never resumed. Even a failure would have the caller
 * show an error, fill a section or open a result page in front of the next person.
 */
export const abandonEndedSessions: Middleware<object, { session: SessionState }> = store => next => action => {
  if (typeof action !== 'function') return next(action);
  const session = store.getState().session.number;
  const call = next(action);
  if (!isOperationCall(call)) return call;

  const stopIfEnded = () => (store.getState().session.number === session ? undefined : new Promise(() => {}));
  const guarded = call.finally(stopIfEnded);
  // The phones' engine keeps a promise's state in plain fields: copied along, they would leave this one broken.
  const handles = Object.entries(call).filter(([name]) => !(name in guarded));
  return Object.assign(guarded, Object.fromEntries(handles), { unwrap: () => call.unwrap().finally(stopIfEnded) });
};
