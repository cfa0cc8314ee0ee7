import type { PackageGroup } from '../packagesSection';
import type { SaleablePackage } from '../packageTypes';

/** A group of the catalogue that is offered as a whole: any of its cards opens the page where one is chosen. */
export interface OfferedGroup extends Pick<PackageGroup, 'groupKey' | 'groupTitle' | 'selectText'> {
  /** The pressed package heads that page, instead of the group's first. */
  leadsWithPressed?: boolean;
}

export const isOfferedIn = ({ groupKey }: OfferedGroup, offer: SaleablePackage) =>
  offer.paketGrubu === groupKey && offer.paketGosterimYeri === 'Y';

const unitPriceOf = ({ birimFiyati }: SaleablePackage) => Number(birimFiyati) || Infinity;

/** Under a report the cheapest is that of the lowest unit price, where the catalogue goes by a package's price. */
export function packageGroupOf(
  { leadsWithPressed, ...group }: OfferedGroup,
  packages: SaleablePackage[],
  pressed: SaleablePackage,
): PackageGroup {
  const cheapest = packages.reduce((best, offer) => (unitPriceOf(offer) < unitPriceOf(best) ? offer : best));
  return {
    ...group,
    packages,
    firstPackage: (!leadsWithPressed && packages[0]) || pressed,
    allProducts: packages.flatMap(({ urunList }) => urunList ?? []),
    cheapestPrice: Number(cheapest.birimFiyati) || 0,
    cheapestPackageProducts: cheapest.urunList ?? [],
  };
}
