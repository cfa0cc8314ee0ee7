/*
 * Draws the whole sale card as one pressable frame with two columns. The left one holds the title,
 * then either the number of options in a group or the paid products, and then the gifts. The right
 * one is `PriceColumn`, which gets the price props untouched. One set of ids is made from the
 * title here and handed down, so that all parts of a card share the same suffix.
 */
import { View } from 'react-native';

import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { getUrunTipiText } from '../../packageTexts';
import type { PackageAudience, PackageProduct } from '../../packageTypes';
import { Badge } from '../Badge';
import { FreeProducts } from './FreeProducts';
import { packageCardStyle } from './packageCardStyle';
import { PriceColumn, type PackagePrices } from './PriceColumn';
import { ProductLine } from './ProductLine';
import { usePackageCardIds } from './usePackageCardIds';

/**
 * The price and badge props are inherited, so a caller passes them flat beside the card's own.
 */
interface PackageCardProps extends PackagePrices {
  /**
   * Also the source of the element ids, so cards on one screen need different titles to stay
   * distinct.
   */
  title?: string;
  /** More than one makes it the card of a group. */
  packageCount?: number;
  productList?: PackageProduct[];
  /** Takes the place of `productList`. Free products are shown from this list only. */
  cheapestPackageProducts?: PackageProduct[];
  /**
   * Only the value 'Y' brings the company wording of the gifts.
   */
  paketGosterimYeri?: PackageAudience;
  disabled?: boolean;
  onPress?: () => void;
}

/** A package on sale, or a group of them. Prices and durations come as finished texts. */
export function PackageCard(props: PackageCardProps) {
  const { title, packageCount = 1, productList, cheapestPackageProducts, paketGosterimYeri, ...rest } = props;
  // Whatever is not taken out by name in these two steps ends up in `prices` and reaches
  // `PriceColumn`. A new prop of the card itself must therefore be taken out here.
  const { disabled, onPress, ...prices } = rest;
  const styles = useThemedStyle(packageCardStyle);
  const ids = usePackageCardIds(title);
  const { t } = useAppTranslation();
  // The default count of 1 makes a card without a count a single package.
  const isGroup = packageCount > 1;
  // An empty `cheapestPackageProducts` still replaces `productList`, because `??` passes over only
  // null and undefined. Free products are dropped here, so those in `productList` do not appear at
  // all.
  const paidProducts = (cheapestPackageProducts ?? productList ?? []).filter(({ ucretsiz }) => !ucretsiz);

  // An enabled card is one element to a screen reader; a disabled one gives that up, so its texts
  // can be reached singly. Gifts are drawn for groups too.
  return (
    <TouchableOpacity
      accessible={!disabled}
      activeOpacity={0.8}
      disabled={disabled}
      onPress={onPress}
      style={styles.frame}
    >
      <View style={styles.columns} {...ids.card}>
        <View style={styles.content}>
          <Text font="SpaceGroteskSemiBold" variant="md" style={styles.title} {...ids.text('title')}>
            {title}
          </Text>
          {isGroup ? (
            <View style={styles.options}>
              <Badge
                variant="gray"
                text={`${packageCount} ${t('packages.diffpackageoption')}`}
                testId={ids.badge('packageOptions')}
              />
            </View>
          ) : (
            paidProducts.map(({ urunGosterimAdi, urunAdetSure, urunTipi, urunSurePeriyod }, index) => (
              <ProductLine
                key={index}
                index={index}
                name={urunGosterimAdi}
                value={`${urunAdetSure}  ${getUrunTipiText(urunTipi, urunSurePeriyod)}`}
                ids={ids}
              />
            ))
          )}
          <FreeProducts
            products={(cheapestPackageProducts ?? []).filter(({ ucretsiz }) => ucretsiz)}
            isBusinessDisplay={paketGosterimYeri === 'Y'}
            ids={ids}
          />
        </View>
        <PriceColumn {...prices} isGroup={isGroup} ids={ids} />
      </View>
    </TouchableOpacity>
  );
}
