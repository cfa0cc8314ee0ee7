import { SKIP, useRead } from '@/components/screenHooks/useRead';
import { useAppSelector } from '@/store/hooks';

import { readCatalogue } from '../packageReplies';
import { packagesService } from '../packagesService';

interface OwnCatalogueOptions {
  isNeeded?: boolean;
  /** Asks anew. The kept catalogue outlasts a failure. */
  refresh?: boolean;
}

/** What the member may buy, on their terms; `idle` for a guest, who has another catalogue. */
export function useOwnCatalogue({ isNeeded = true, refresh = false }: OwnCatalogueOptions = {}) {
  const isMember = useAppSelector(state => state.auth.isAuthenticated);
  const { getPackageInfo } = packagesService.endpoints;
  const kept = useRead(getPackageInfo, isMember && isNeeded ? undefined : SKIP, readCatalogue, { cached: true });
  const fresh = useRead(getPackageInfo, isMember && isNeeded && refresh ? undefined : SKIP, readCatalogue);
  return fresh.kind === 'ready' ? fresh : kept;
}
