import type { ResultButton } from '@/components/Outcome/ResultButton';
import { useWhenShown } from '@/components/screenHooks/useWhenShown';
import { useWrite } from '@/components/screenHooks/useWrite';
import type { ApiResponseEnvelope } from '@/services/api/envelope';
import { sessionTimeoutService } from '@/services/session/sessionTimeoutService';
import { useAppStore } from '@/store/hooks';
import type { AppStore } from '@/store/store';

/** The number of the session whose sale is under way. No page can hold it: a link may close one and open the next. */
const sellingSession = new WeakMap<AppStore, number>();

/** Sends a request that takes money, one at a time in the whole application, and tells its end on any page. */
export function useSale<Request, Reply extends ApiResponseEnvelope>(
  mutation: Parameters<typeof useWrite<Request, Reply>>[0],
  success: Parameters<typeof useWrite<Request, Reply>>[1],
  seenAt: ResultButton | ResultButton[],
) {
  const store = useAppStore();
  const whenShown = useWhenShown();
  const sale = useWrite(mutation, success, { seenAt, outlivesPage: true });

  return async (...[request, steps]: Parameters<typeof sale.send>) => {
    const { forcedBy, number: session } = store.getState().session;
    // A session that is being ended still has its token: the member would pay and never see the result.
    if (forcedBy || sellingSession.get(store) === session) return;
    sellingSession.set(store, session);
    // Nor may waiting for the reply, here or in another application, end the session.
    const resumeLimits = sessionTimeoutService.restLimits();
    // A page of the bank that a link has covered must not be found dead on the way back.
    const onFailureAfterLeaving: typeof steps.onFailure = failure => whenShown(() => steps.onFailure?.(failure));
    await sale.send(request, { ...steps, onFailureAfterLeaving }).finally(() => {
      sellingSession.delete(store);
      resumeLimits();
    });
  };
}
