/*
 * Turns a flat list of offers into one card per group and decides where each card leads.
 * usePackageGrouping forms the groups, and KINDS supplies what differs between individual and
 * commercial: extra card contents, the target pages and the action that stores a group. A press
 * puts the selection in the store before navigating, since the route itself carries no parameters.
 */
import { View } from 'react-native';

import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import type { LoginType } from '@/store/authSection';
import { useAppDispatch } from '@/store/hooks';

import { usePackageGrouping } from '../catalogue/usePackageGrouping';
import * as section from '../packagesSection';
import { getDurationText, getPriceText, promotionOf } from '../packageTexts';
import type { SaleablePackage } from '../packageTypes';
import { PackageCard } from '../parts/PackageCard/PackageCard';
import { packagePageStyle } from '../parts/packagePageStyle';

/** What the two halves of the catalogue show differently, and where their cards lead. */
const KINDS = {
  individual: {
    // The product list is that of the group's first package, whereas the commercial half uses the
    // group's own cheapestPackageProducts.
    contentsOf: ({ firstPackage }: section.PackageGroup) => ({
      cheapestPackageProducts: firstPackage.urunList,
      paketsizKullanimFiyati: getPriceText(firstPackage.paketsizKullanimFiyati),
    }),
    packagePage: ScreenNames.IndividualPackageDetail,
    selectGroup: section.setSelectedIndividualPackageGroup,
    groupPage: ScreenNames.IndividualPackageGroupDetail,
  },
  commercial: {
    contentsOf: ({ firstPackage, cheapestPackageProducts }: section.PackageGroup) => ({
      cheapestPackageProducts,
      paketGosterimYeri: firstPackage.paketGosterimYeri,
    }),
    packagePage: ScreenNames.PackagePurchase,
    selectGroup: section.setSelectedCommercialPackageGroup,
    groupPage: ScreenNames.CommercialPackageDetail,
  },
};

/** One card for each group. */
export function CatalogueCards({ kind, packages }: { kind: LoginType; packages: SaleablePackage[] }) {
  const styles = useThemedStyle(packagePageStyle);
  const dispatch = useAppDispatch();
  const groups = usePackageGrouping(packages);
  const { contentsOf, packagePage, selectGroup, groupPage } = KINDS[kind];

  function open(group: section.PackageGroup) {
    // A group of one skips the group page. An individual package then opens its detail page, while
    // a commercial one goes straight to the purchase page.
    if (group.packages.length === 1) {
      dispatch(section.setSelectedPackage(group.firstPackage));
      navigate(packagePage);
    } else {
      // The action matches the kind, so the two halves store their selected groups through
      // separate actions; groupPage has to belong to the same kind to find the right one.
      dispatch(selectGroup(group));
      navigate(groupPage);
    }
  }

  // price comes from the group's first package and cheapestPrice from the group as a whole, so the
  // two can differ. The spreads follow the named props, so a key returned by promotionOf or
  // contentsOf overrides one set above it, and contentsOf has the last word of the two.
  return (
    <View style={styles.cards}>
      {groups.map(group => (
        <PackageCard
          key={group.groupKey}
          title={group.groupTitle}
          packageCount={group.packages.length}
          productList={group.allProducts}
          price={getPriceText(group.firstPackage.paketFiyati)}
          cheapestPrice={getPriceText(group.cheapestPrice)}
          duration={getDurationText(group.firstPackage)}
          {...promotionOf(group.firstPackage)}
          {...contentsOf(group)}
          onPress={() => open(group)}
        />
      ))}
    </View>
  );
}
