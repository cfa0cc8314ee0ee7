import { useState } from 'react';

import { SKIP, useRead } from '@/components/screenHooks/useRead';
import { useAppSelector } from '@/store/hooks';

import { readCatalogue } from './packageReplies';
import { packagesService } from './packagesService';
import { useMyPackages } from './useMyPackages';

/** Loads the member's packages whenever the hosting screen gains the focus, and the catalogue for one who has none. */
export function useGetOperationsPackages() {
  const ownsNone = useAppSelector(state => state.ownedPackages.isPackagesExist === false);
  const owned = useMyPackages('focus');
  const catalogue = useRead(packagesService.endpoints.getPackageInfo, ownsNone ? undefined : SKIP, readCatalogue, {
    on: 'focus',
  });

  // A denial lasts as long as the host: the section must not show itself again during every later load.
  const [isPackagesUnauthorized, setPackagesUnauthorized] = useState(false);
  if (owned.kind === 'denied' && !isPackagesUnauthorized) setPackagesUnauthorized(true);

  return { owned, catalogue, isPackagesUnauthorized };
}
