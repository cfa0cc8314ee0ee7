/*
 * Splits the catalogue into individual and commercial packages and adds what the member owns.
 * Whether someone is logged in decides the source: a member's own catalogue or the guests' one,
 * with the other read skipped. The owned packages are read for members alone.
 */
import { SKIP, useRead } from '@/components/screenHooks/useRead';
import { useAppSelector } from '@/store/hooks';

import { readCatalogue, readMyPackages } from '../packageReplies';
import { packagesService } from '../packagesService';
import { useOwnCatalogue } from './useOwnCatalogue';

/**
 * Applies to commercial packages and to guests only. A package without a musteriTuru is hidden
 * from a guest but shown to a member.
 */
const CUSTOMER_KINDS_OF_GUESTS = ['2', '3'];
const MIXED_LIMIT_PACKAGE = '3';

/** The catalogue as the member, or a guest, may see it. */
export function usePackageList(options?: { refresh: boolean }) {
  const isAuthenticated = useAppSelector(state => state.auth.isAuthenticated);
  const memberType = useAppSelector(state => state.auth.memberType);
  const { getSaleablePackages, getMyPackages } = packagesService.endpoints;
  const own = useOwnCatalogue(options);
  const forGuests = useRead(getSaleablePackages, isAuthenticated ? SKIP : undefined, readCatalogue, { cached: true });
  const offers = isAuthenticated ? own : forGuests;
  const owned = useRead(getMyPackages, isAuthenticated ? undefined : SKIP, readMyPackages, { cached: true });

  // Both lists are empty until their reads have a value, so offers and owned are returned too, to
  // tell waiting or failure from having nothing.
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
