import { useEffect, useRef } from 'react';

import type { ApiResponseEnvelope } from '@/services/api/envelope';
import { networkService } from '@/services/networkService';
import { clearError } from '@/store/errorSection';
import { useAppStore } from '@/store/hooks';

import { explain, sendMutation, verdictOf, type Mutation, type RequestFailure, type SuccessTest } from './mutation';
import { useHasLeft } from './useHasLeft';
import { useOneAtATime } from './useOneAtATime';

interface LookupSteps<Reply> {
  onSuccess: (reply: Reply) => unknown;
  onFailure?: (failure: RequestFailure<Reply>) => unknown;
  /** Without a connection an alert says so, and neither of the others runs. Only for a page that cannot stay as it is. */
  onNotSent?: () => unknown;
}

/**
 * A press that only asks the server something, and may ask it again. One runs at a time, and a failure always has a
 * message. Nobody is kept from leaving: that ends the request, and neither step follows.
 */
export function useLookup<Request, Reply extends ApiResponseEnvelope>(
  mutation: Mutation<Request, Reply>,
  success: SuccessTest<Reply> = 'hataKodu',
) {
  const store = useAppStore();
  const hasLeft = useHasLeft();
  const { runAlone, isRunning } = useOneAtATime();
  const running = useRef<{ abort: () => void }>(undefined);

  /** For a flow that holds the requests of its steps: going back a step ends that step's, and nothing follows it. */
  function cancel() {
    const call = running.current;
    running.current = undefined;
    call?.abort();
  }
  // Not the page alone: a step of it may have given way to another.
  useEffect(() => cancel, []);

  async function ask(request: Request, { onSuccess, onFailure, onNotSent }: LookupSteps<Reply>) {
    store.dispatch(clearError());
    const call = sendMutation(store, mutation, request);
    running.current = call;
    const { data: reply, error } = await call;
    if (running.current !== call || hasLeft()) return;
    if (reply && verdictOf(reply, success)) return onSuccess(reply);
    if (!reply && networkService.offlineMessage) return onNotSent?.();
    // Not inside the call: whoever gives no step for it would leave the member without a word.
    const failure = explain(store, { reply, error });
    return onFailure?.(failure);
  }

  const send = (request: Request, steps: LookupSteps<Reply>) => runAlone(() => ask(request, steps));
  return { send, cancel, isSending: isRunning };
}
