import type { ThunkAction, UnknownAction } from '@reduxjs/toolkit';

import { errorBodyOf } from '@/services/api/apiError';
import { failureCodeOf, isSuccess, type ApiResponseEnvelope, type SuccessField } from '@/services/api/envelope';
import { explainFailure } from '@/services/api/explainFailure';
import type { RootState } from '@/store/sections';
import type { AppStore } from '@/store/store';

/** `chequeService.endpoints.checkSave`. */
export interface Mutation<Request, Reply> {
  initiate: (
    request: Request,
    options: { track: boolean },
  ) => ThunkAction<
    Promise<{ data?: Reply; error?: unknown }> & { abort: () => void },
    RootState,
    unknown,
    UnknownAction
  >;
}

/** The field in which an operation says yes, or its own test. */
export type SuccessTest<Reply, Verdict = boolean> = SuccessField | ((reply: Reply) => Verdict);

export interface RequestFailure<Reply> {
  /** Never empty. It stands in the error section too. */
  message: string;
  /** The server's result code, from a refusal or from the body of an error. */
  code?: string;
  /** Present when the server answered, and did not say yes. */
  reply?: Reply;
  /** Present when the request failed; `isDenied` tells a 420. */
  error?: unknown;
}

/** Untracked: the store would keep its reply until the end of the session. */
export const sendMutation = <Request, Reply>(store: AppStore, mutation: Mutation<Request, Reply>, request: Request) =>
  store.dispatch(mutation.initiate(request, { track: false }));

export const verdictOf = <Reply extends ApiResponseEnvelope, Verdict>(
  reply: Reply | undefined,
  success: SuccessTest<Reply, Verdict>,
) => reply !== undefined && (typeof success === 'function' ? success(reply) : isSuccess(reply, success));

export function explain<Reply extends ApiResponseEnvelope>(
  store: AppStore,
  { reply, error }: { reply?: Reply; error?: unknown },
): RequestFailure<Reply> {
  return { message: explainFailure(store), code: failureCodeOf(reply ?? errorBodyOf(error)), reply, error };
}
