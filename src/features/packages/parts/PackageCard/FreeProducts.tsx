/*
 * Tells which products come free with a package. A person sees one product line with the amount
 * and the word for a gift. A company sees either a count with the product named below it, or all
 * gifts joined in a single text.
 */
import { View } from 'react-native';

import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { getUrunTipiText } from '../../packageTexts';
import type { PackageProduct } from '../../packageTypes';
import { packageCardStyle } from './packageCardStyle';
import { ProductLine } from './ProductLine';
import type { PackageCardIds } from './usePackageCardIds';

interface FreeProductsProps {
  products: PackageProduct[];
  /**
   * Chooses the wording for companies; the caller derives it from the package's audience.
   */
  isBusinessDisplay: boolean;
  ids: PackageCardIds;
}

/** A company is told of all its gifts, a person of the first. */
export function FreeProducts({ products, isBusinessDisplay, ids }: FreeProductsProps) {
  const styles = useThemedStyle(packageCardStyle);
  const { t } = useAppTranslation();
  const [first] = products;
  // With no gifts nothing is drawn, and the code below can rely on a first product.
  if (!first) return null;

  if (!isBusinessDisplay) {
    const amount = `${first.urunAdetSure} ${getUrunTipiText(first.urunTipi, first.urunSurePeriyod)}`;
    // No index is given, which keeps this line's ids apart from those of the numbered paid
    // products.
    return <ProductLine name={first.urunGosterimAdi} value={`${amount} ${t('package.gift')}`} ids={ids} />;
  }

  const isSingle = products.length === 1;
  const countOf = ({ urunAdetSure }: PackageProduct) => `${urunAdetSure} ${t('package.piece')}`;
  // Counts come before names and commas stand between gifts: counts of 1 and 2 read as "1 … A, 2 …
  // B", with the translated word for a piece in the gaps.
  const gifts = products.map(product => `${countOf(product)} ${product.urunGosterimAdi}`).join(', ');

  // A single gift has its count in the row and its name on a line of its own; several gifts share
  // the row, which may wrap.
  return (
    <View>
      <View style={styles.businessRow}>
        <Text variant="xs" color="body500" {...ids.text('businessInfoLabel')}>
          {`${t('packages.foryourcompany')} `}
        </Text>
        <Text font="DMSansMedium" variant="xs" {...ids.text('businessInfoData')}>
          {isSingle ? countOf(first) : gifts + t('package.gift')}
        </Text>
      </View>
      {isSingle && (
        <Text font="DMSansMedium" variant="xs" {...ids.text('giftText')}>
          {`${first.urunGosterimAdi} ${t('packages.free')}`}
        </Text>
      )}
    </View>
  );
}
