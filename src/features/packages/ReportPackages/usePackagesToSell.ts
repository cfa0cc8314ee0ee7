import { SKIP, useRead } from '@/components/screenHooks/useRead';
import { dayjs } from '@/services/calendar';
import { useAppSelector } from '@/store/hooks';

import { readCatalogue, readMyPackages } from '../packageReplies';
import { packagesService } from '../packagesService';
import type { MyPackage } from '../packageTypes';
import { isOfferedIn, type OfferedGroup } from './offeredGroup';

/** With or without a time of day. A package whose end cannot be read comes before all others. */
const lastDayOf = ({ packageEndDate }: { packageEndDate: string }) =>
  dayjs(packageEndDate, 'DD/MM/YYYY').valueOf() || 0;

/** Of the products with uses left, the one whose package ends first. */
function findActiveProduct(packages: MyPackage[], productIds: number[]) {
  return packages
    .flatMap(({ products, packageName, endDate }) =>
      (products ?? []).map(product => ({ ...product, packageName, packageEndDate: endDate })),
    )
    .filter(({ productId, remainingCount = 0 }) => productIds.includes(productId) && remainingCount > 0)
    .sort((a, b) => lastDayOf(a) - lastDayOf(b))[0];
}

/** What the member still holds of these products, and the packages that offer them, or those of a group. */
export function usePackagesToSell(productIds: number[], group?: OfferedGroup) {
  const isAuthenticated = useAppSelector(state => state.auth.isAuthenticated);
  const { getPackageInfo, getMyPackages } = packagesService.endpoints;
  const catalogue = useRead(getPackageInfo, undefined, readCatalogue, { cached: true });
  const owned = useRead(getMyPackages, isAuthenticated ? undefined : SKIP, readMyPackages);

  return {
    owned,
    myActiveProduct: findActiveProduct(owned.value ?? [], productIds),
    availablePackagesToSell: (catalogue.value ?? []).filter(offer =>
      group ? isOfferedIn(group, offer) : offer.urunList?.some(({ urunId }) => productIds.includes(urunId)),
    ),
  };
}
