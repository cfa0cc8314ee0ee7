/*
 * Gives the two detail pages their chosen group and its packages, which differ only in the store
 * field they read. A guest sees the packages stored with the group. For a member they are picked
 * anew from the member's own catalogue, by group key and display place, and unread holds that read
 * until it is ready.
 */
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { useAppSelector } from '@/store/hooks';

import type { SaleablePackage } from '../packageTypes';
import { useOwnCatalogue } from './useOwnCatalogue';
import { groupKeyOf } from './usePackageGrouping';

function usePackageGroupDetail(field: 'selectedIndividualPackageGroup' | 'selectedCommercialPackageGroup') {
  const { t } = useAppTranslation();
  const packageGroup = useAppSelector(state => state.packages[field]);
  const isGuest = useAppSelector(state => !state.auth.isAuthenticated);
  // With no group chosen there is nothing to filter, so the catalogue is not asked for.
  const own = useOwnCatalogue({ isNeeded: packageGroup !== null });

  // A guest who logs in on the way brings the guests' group along, and sees it anew: other packages, other prices.
  const isInGroup = (offer: SaleablePackage) =>
    groupKeyOf(offer) === packageGroup?.groupKey &&
    offer.paketGosterimYeri === packageGroup.firstPackage.paketGosterimYeri;
  const isOwn = !isGuest && packageGroup !== null;

  return {
    packageGroup,
    packages: isOwn ? own.value?.filter(isInGroup) : packageGroup?.packages,
    unread: isOwn && own.kind !== 'ready' ? own : undefined,
    getHeaderTitle: () => packageGroup?.groupTitle || t('package.packageselection'),
  };
}

export const useIndividualPackageGroupDetail = () => usePackageGroupDetail('selectedIndividualPackageGroup');
export const useCommercialPackageDetail = () => usePackageGroupDetail('selectedCommercialPackageGroup');
