import { SKIP, useRead } from '@/components/screenHooks/useRead';
import { useAppSelector } from '@/store/hooks';

import { readCatalogue, readMyPackages } from '../packageReplies';
import { packagesService } from '../packagesService';

const CUSTOMER_KINDS_OF_GUESTS = ['2', '3'];
const MIXED_LIMIT_PACKAGE = '3';

/** The catalogue as the member, or a guest, may see it. `refresh` asks for a member's anew; the kept one outlasts a failure. */
export function usePackageList({ refresh = false } = {}) {
  const isAuthenticated = useAppSelector(state => state.auth.isAuthenticated);
  const memberType = useAppSelector(state => state.auth.memberType);
  const { getPackageInfo, getSaleablePackages, getMyPackages } = packagesService.endpoints;
  const kept = useRead(isAuthenticated ? getPackageInfo : getSaleablePackages, undefined, readCatalogue, {
    cached: true,
  });
  const fresh = useRead(getPackageInfo, refresh && isAuthenticated ? undefined : SKIP, readCatalogue);
  const offers = fresh.kind === 'ready' ? fresh : kept;
  const owned = useRead(getMyPackages, isAuthenticated ? undefined : SKIP, readMyPackages, { cached: true });

  const catalogue = offers.value ?? [];
  const myActivePackages = owned.value ?? [];

  return {
    offers,
    owned,
    individualPackages: catalogue.filter(({ paketGosterimYeri }) => paketGosterimYeri === 'T'),
    commercialPackages: catalogue.filter(
      ({ paketGosterimYeri, musteriTuru = '' }) =>
        paketGosterimYeri === 'Y' && (isAuthenticated || CUSTOMER_KINDS_OF_GUESTS.includes(musteriTuru)),
    ),
    myActivePackages,
    isKarmaLimitliPaketAvailable: myActivePackages.some(({ packageType }) => packageType === MIXED_LIMIT_PACKAGE),
    memberType,
  };
}
