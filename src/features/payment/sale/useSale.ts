import { useWhenShown } from '@/components/screenHooks/useWhenShown';
import { useWrite } from '@/components/screenHooks/useWrite';
import type { ApiResponseEnvelope } from '@/services/api/envelope';
import { sessionTimeoutService } from '@/services/session/sessionTimeoutService';
import { useAppStore } from '@/store/hooks';
import type { AppStore } from '@/store/store';

import { isOutcomeUnknown } from './isOutcomeUnknown';

interface SaleEndings<Reply> {
  /** The member has paid: whatever fails from here on only leaves something out of the success page. */
  onSold: (reply: Reply) => unknown;
  onRefused: (failure: { reply?: Reply; error?: unknown }) => unknown;
  /** The member may have paid, and must not be invited to try again. */
  onUnknown: () => unknown;
}

/** The number of the session whose sale is under way. No page can hold it: a link may close one and open the next. */
const sellingSession = new WeakMap<AppStore, number>();

/** Sends a request that takes money, one at a time in the whole application. It ends in one of three ways. */
export function useSale<Request, Reply extends ApiResponseEnvelope>(
  ...[mutation, success]: Parameters<typeof useWrite<Request, Reply>>
) {
  const store = useAppStore();
  const sale = useWrite(mutation, success);
  const whenShown = useWhenShown();

  const send = (request: Request, { onSold, onRefused, onUnknown }: SaleEndings<Reply>) =>
    sale.send(request, {
      onSuccess: onSold,
      onFailure: failure => (isOutcomeUnknown(failure) ? onUnknown() : onRefused(failure)),
      // A link can take the page away although Back is held. Whoever has paid, or may have, would pay again untold.
      onSuccessAfterLeaving: onSold,
      onFailureAfterLeaving: failure => (isOutcomeUnknown(failure) ? onUnknown() : whenShown(() => onRefused(failure))),
    });

  return async (request: Request, endings: SaleEndings<Reply>) => {
    const { forcedBy, number: session } = store.getState().session;
    // A session that is being ended still has its token: the member would pay and never see the result.
    if (forcedBy || sellingSession.get(store) === session) return;
    sellingSession.set(store, session);
    // Nor may waiting for the reply, here or in another application, end the session.
    const resumeLimits = sessionTimeoutService.restLimits();
    await send(request, endings).finally(() => {
      sellingSession.delete(store);
      resumeLimits();
    });
  };
}
