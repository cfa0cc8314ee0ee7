/*
 * Turns the catalogue into a short horizontal choice of packages, dearest first. PackagesForSale
 * filters, orders and cuts the list, and each card passes its whole package to useOpenPackage when
 * pressed.
 */
import { Icon } from '@/components/Icon/Icon';
import { Strip } from '@/components/Strip/Strip';
import { Text } from '@/components/Text/Text';
import { useResponsive } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';

import { OperationsIDs } from '../OperationsIDs';
import type { SaleablePackage } from '../packageTypes';
import { useOpenPackage } from '../useOpenPackage';
import { packagesStyle } from './packagesStyle';

const MOST_OFFERS = 6;

/** For a company without packages: the largest commercial ones. */
export function PackagesForSale({ catalogue }: { catalogue: SaleablePackage[] }) {
  const { spacing } = useResponsive();
  // Size is measured by price: 100, 300 and 200 come out as 300, 200, 100. The filter returns a
  // new array, so the sort in place leaves the caller's catalogue as it was. Cutting comes last,
  // or dearer packages further down would be lost.
  const offers = catalogue
    .filter(({ paketGosterimYeri }) => paketGosterimYeri === 'Y')
    .sort((a, b) => b.paketFiyati - a.paketFiyati)
    .slice(0, MOST_OFFERS);

  // With nothing to offer, no empty strip is left to take up room in the section.
  if (offers.length === 0) return null;
  return (
    <Strip
      gap={spacing(12)}
      data={offers}
      renderItem={({ item, index }) => <PackagesNotExist item={item} index={index} />}
    />
  );
}

/**
 * The index is the place after sorting, so a card's element ID follows its position and not a
 * particular package.
 */
function PackagesNotExist({ item, index }: { item: SaleablePackage; index: number }) {
  const styles = useThemedStyle(packagesStyle);
  const openPackage = useOpenPackage();

  return (
    <TouchableOpacity
      {...OperationsIDs.cards.packagesIndividualExistCard(index)}
      style={styles.offer}
      onPress={() => openPackage(item)}
    >
      <Text font="DMSansMedium" variant="xs" numberOfLines={2} style={styles.text}>
        {item.paketAdi}
      </Text>
      <Icon name="upRight" size={24} tintColor="accentText" />
    </TouchableOpacity>
  );
}
