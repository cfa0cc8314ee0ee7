import type { Dispatch, UnknownAction } from '@reduxjs/toolkit';

import type { SessionHolder } from '@/store/sessionSection';

import { isRecord } from '../isRecord';
import type { RequestDescription } from './baseQueryWithErrorHandling';

const sending =
  (method: string) =>
  (url: string, fixedFields?: object) =>
  (body: object | void): RequestDescription => ({ url, method, body: { ...body, ...fixedFields } });

/** An operation's `query`: its argument is the body (`{}` when it takes none), with any fixed fields over it. */
export const post = sending('POST');
export const put = sending('PUT');

const PURCHASE_LIMIT_MS = 120_000;

/** A `post` that takes the member's money. It is given twice the usual time, since the bank answers first. */
export const purchase =
  (url: string) =>
  (body: object): RequestDescription => ({ ...post(url)(body), timeout: PURCHASE_LIMIT_MS });

export interface StartedOperation<Reply> {
  dispatch: Dispatch;
  getState: () => unknown;
  queryFulfilled: Promise<{ data: Reply }>;
}

const isAborted = (failure: unknown) =>
  isRecord(failure) && isRecord(failure.error) && failure.error.name === 'AbortError';

/**
 * An operation's `onQueryStarted`. `step` runs with every reply, a refusal too, before the caller gets it; `onFailure`
 * when none came, but not for a request that was cut off by the end of its session, or because nobody waits for it.
 */
export function onReply<Reply, Argument>(
  step: (reply: Reply, context: { dispatch: Dispatch; argument: Argument }) => void,
  onFailure?: () => void,
) {
  return (argument: Argument, { dispatch, getState, queryFulfilled }: StartedOperation<Reply>) => {
    const currentSession = () => (getState() as SessionHolder).session.number;
    const session = currentSession();
    return queryFulfilled.then(
      ({ data }) => step(data, { dispatch, argument }),
      failure => (currentSession() === session && !isAborted(failure) ? onFailure?.() : undefined),
    );
  };
}

/** An operation's `onQueryStarted`: puts every reply into a section, `storeReply(setCityList)`. */
export const storeReply = <Reply>(toAction: (reply: Reply) => UnknownAction) =>
  onReply<Reply, unknown>((reply, { dispatch }) => dispatch(toAction(reply)));
