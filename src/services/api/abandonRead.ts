import type { AppDispatch } from '@/store/store';

import { apiService } from './apiService';

const { removeQueryResult } = apiService.internalActions;
type CacheKey = Parameters<typeof removeQueryResult>[0]['queryCacheKey'];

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
    const running = dispatch(apiService.util.getRunningQueriesThunk());
    // Ends the request, and forgets the reply that it was to replace.
    if (running.some(query => query.queryCacheKey === queryCacheKey))
      dispatch(removeQueryResult({ queryCacheKey: queryCacheKey as CacheKey }));
  });
}
