import type { AppDispatch } from '@/store/store';

import { apiService } from './apiService';

/** What starting a read gives. Only a query has the last two, for its request may serve several pages. */
export interface ReadCall<Reply> {
  unwrap: () => Promise<Reply>;
  abort: () => void;
  unsubscribe?: () => void;
  queryCacheKey?: string;
}

/** Ends the request of a page that has gone, which would hold up the next one. A query's goes on while others wait for it. */
export function abandonRead(dispatch: AppDispatch, { abort, unsubscribe, queryCacheKey }: ReadCall<unknown>) {
  if (queryCacheKey === undefined) return abort();
  unsubscribe?.();
  // The page that comes in its place begins to wait only after this one has gone.
  setTimeout(() => {
    if (dispatch(apiService.util.getMiddlewareState())?.getSubscriptionCount(queryCacheKey)) return;
    // Not the call's own `abort`: it may have joined a request that another page had begun.
    const running = dispatch(apiService.util.getRunningQueriesThunk());
    running.find(query => query.queryCacheKey === queryCacheKey)?.abort();
  });
}
