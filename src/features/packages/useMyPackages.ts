import { SKIP, useRead } from '@/components/screenHooks/useRead';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { setMyPackages } from './ownedPackagesSection';
import { readMyPackages } from './packageReplies';
import { packagesService } from './packagesService';

/** The member's packages of every kind. Those of their own kind go into the section, where the cards read them. */
export function useMyPackages(on: 'arrival' | 'focus') {
  const dispatch = useAppDispatch();
  const loginType = useAppSelector(({ auth }) => (auth.isAuthenticated ? auth.memberType : undefined));

  return useRead(packagesService.endpoints.getMyPackages, loginType ? undefined : SKIP, readMyPackages, {
    on,
    onReady: packages => dispatch(setMyPackages({ packages, loginType })),
  });
}
