import { useWrite } from '@/components/screenHooks/useWrite';
import type { ApiResponseEnvelope } from '@/services/api/envelope';
import { useAppStore } from '@/store/hooks';

import { isOutcomeUnknown } from './isOutcomeUnknown';

interface SaleEndings<Reply> {
  /** The member has paid: whatever fails from here on only leaves something out of the success page. */
  onSold: (reply: Reply) => unknown;
  onRefused: (failure: { reply?: Reply; error?: unknown }) => unknown;
  /** The member may have paid, and must not be invited to try again. */
  onUnknown: () => unknown;
}

/** Sends a request that takes money. It ends in one of three ways. */
export function useSale<Request, Reply extends ApiResponseEnvelope>(
  ...[mutation, success]: Parameters<typeof useWrite<Request, Reply>>
) {
  const store = useAppStore();
  const sale = useWrite(mutation, success);

  return async (request: Request, { onSold, onRefused, onUnknown }: SaleEndings<Reply>) => {
    // A session that is being ended still has its token: the member would pay and never see the result.
    if (store.getState().session.forcedBy) return;
    await sale.send(request, {
      onSuccess: onSold,
      // A link can close the page although Back is held. Whoever has paid must learn of it, or would pay again.
      onSuccessAfterLeaving: onSold,
      onFailure: failure => (isOutcomeUnknown(failure) ? onUnknown() : onRefused(failure)),
    });
  };
}
