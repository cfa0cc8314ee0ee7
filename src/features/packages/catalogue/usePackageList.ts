import { useAppSelector } from '@/store/hooks';

import { useGetMyPackagesQuery, useGetPackageInfoQuery, useGetSaleablePackagesQuery } from '../packagesService';

const CUSTOMER_KINDS_OF_GUESTS = ['2', '3'];
const MIXED_LIMIT_PACKAGE = '3';

/** The catalogue as the member, or a guest, may see it. */
export function usePackageList() {
  const isAuthenticated = useAppSelector(state => state.auth.isAuthenticated);
  const memberType = useAppSelector(state => state.auth.memberType);
  const forMember = useGetPackageInfoQuery(undefined, { skip: !isAuthenticated });
  const owned = useGetMyPackagesQuery(undefined, { skip: !isAuthenticated });
  const forGuest = useGetSaleablePackagesQuery(undefined, { skip: isAuthenticated });

  const catalogue = (isAuthenticated ? forMember : forGuest).data?.paketListesi ?? [];
  const myActivePackages = owned.data?.packages ?? [];

  return {
    packageInfoResult: forMember.data,
    isLoading: forMember.isLoading,
    reFetchPackageInfo: forMember.refetch,
    individualPackages: catalogue.filter(({ paketGosterimYeri }) => paketGosterimYeri === 'T'),
    commercialPackages: catalogue.filter(
      ({ paketGosterimYeri, musteriTuru = '' }) =>
        paketGosterimYeri === 'Y' && (isAuthenticated || CUSTOMER_KINDS_OF_GUESTS.includes(musteriTuru)),
    ),
    myPackagesResult: owned.data,
    myActivePackages,
    isMyPackagesLoading: owned.isLoading,
    isKarmaLimitliPaketAvailable: myActivePackages.some(({ packageType }) => packageType === MIXED_LIMIT_PACKAGE),
    memberType,
  };
}
