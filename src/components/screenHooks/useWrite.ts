import type { ThunkAction, UnknownAction } from '@reduxjs/toolkit';
import { useRef, useState } from 'react';

import { errorBodyOf } from '@/services/api/apiError';
import { failureCodeOf, isSuccess, type ApiResponseEnvelope, type SuccessField } from '@/services/api/envelope';
import { explainFailure } from '@/services/api/explainFailure';
import { onSessionEnd } from '@/services/session/sessionCleanUps';
import { clearError } from '@/store/errorSection';
import { useAppStore } from '@/store/hooks';
import type { RootState } from '@/store/sections';

import { useHasLeft } from './useHasLeft';

interface Mutation<Request, Reply> {
  initiate: (
    request: Request,
    options: { track: boolean },
  ) => ThunkAction<Promise<{ data?: Reply; error?: unknown }>, RootState, unknown, UnknownAction>;
}

interface WriteFailure<Reply> {
  /** Never empty. It stands in the error section too. */
  message: string;
  /** The server's result code, from a refusal or from the body of an error. */
  code?: string;
  /** Present when the server answered, and did not say yes. */
  reply?: Reply;
  /** Present when the request failed; `isDenied` tells a 420. */
  error?: unknown;
}

/** What follows a write. The next one waits until the step has settled. */
interface WriteSteps<Reply> {
  onSuccess: (reply: Reply) => unknown;
  onFailure?: (failure: WriteFailure<Reply>) => unknown;
  /** Instead of `onSuccess` when the page is no longer shown: keeps the store true, and must open nothing. */
  onSuccessAfterLeaving?: (reply: Reply) => unknown;
  /** Instead of `onFailure` when the page is no longer shown, for a request that may have been carried out all the same. */
  onFailureAfterLeaving?: (failure: Pick<WriteFailure<Reply>, 'reply' | 'error'>) => unknown;
}

/**
 * A press that changes something on the server. One runs at a time, a failure always has a message, and a reply that
 * comes after the page was left leads nowhere. `success` is the field in which the operation says yes, or its own test.
 */
export function useWrite<Request, Reply extends ApiResponseEnvelope>(
  mutation: Mutation<Request, Reply>,
  success: SuccessField | ((reply: Reply) => boolean) = 'hataKodu',
) {
  const store = useAppStore();
  const hasLeft = useHasLeft();
  const [isSending, setIsSending] = useState(false);
  // Closes the gap between a press and the next drawing.
  const isLocked = useRef(false);

  const saysYes = (reply: Reply) => (typeof success === 'function' ? success(reply) : isSuccess(reply, success));

  async function run(request: Request, steps: WriteSteps<Reply>) {
    store.dispatch(clearError());
    // Untracked, so that a password or a card does not stay in the store with its request.
    const { data: reply, error } = await store.dispatch(mutation.initiate(request, { track: false }));
    if (reply && saysYes(reply)) return hasLeft() ? steps.onSuccessAfterLeaving?.(reply) : steps.onSuccess(reply);
    if (hasLeft()) return steps.onFailureAfterLeaving?.({ reply, error });

    const code = failureCodeOf(reply ?? errorBodyOf(error));
    const message = explainFailure(store);
    return steps.onFailure?.({ message, code, reply, error });
  }

  async function send(request: Request, steps: WriteSteps<Reply>) {
    if (isLocked.current) return;
    // A request that the end of its session cuts off never returns.
    const stopWatching = onSessionEnd(release);
    function release() {
      stopWatching();
      isLocked.current = false;
      setIsSending(false);
    }
    isLocked.current = true;
    setIsSending(true);
    await run(request, steps).finally(release);
  }

  return { send, isSending };
}
