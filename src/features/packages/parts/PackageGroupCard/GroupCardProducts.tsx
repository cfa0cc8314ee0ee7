/*
 * Lists what a package in a group contains: a row for each paid product and below them one text
 * that names all the gifts. The products are split by `ucretsiz`, and the parent supplies the
 * function that makes the ids, so that they carry the same suffix as the rest of the card.
 */
import { View } from 'react-native';

import type { ElementIdProps } from '@/components/elementIds/elementIds';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import type { Translate } from '@/services/translations/i18n';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { getUrunTipiText } from '../../packageTexts';
import type { PackageProduct } from '../../packageTypes';
import { packageGroupCardStyle } from './packageGroupCardStyle';

/** Gifts of one count share it: "Risk Raporu ve Çek Raporu 1 adet". */
function giftText(gifts: PackageProduct[], t: Translate) {
  // Needs at least one gift for a sensible text; the component calls it only when there are some.
  const sharedCount = gifts[0]?.urunAdetSure;
  // A single gift passes this test too and so takes the short form. Counts of 1 and 2 fail it, and
  // each gift then keeps its own: "Risk Raporu 1 adet, Çek Raporu 2 adet".
  const named = gifts.every(gift => gift.urunAdetSure === sharedCount)
    ? `${gifts.map(gift => gift.urunGosterimAdi).join(' ve ')} ${sharedCount} ${t('package.piece')}`
    : gifts.map(gift => `${gift.urunGosterimAdi} ${gift.urunAdetSure} ${t('package.piece')}`).join(', ');
  // The word for a gift closes the text once, however many gifts are named.
  return `${named} ${t('package.gift')}`;
}

interface GroupCardProductsProps {
  products: PackageProduct[];
  /**
   * Asks for just the two kinds used here; the parent's function accepts more kinds and still
   * fits.
   */
  ids: (kind: 'container' | 'text', name: string) => ElementIdProps;
}

export function GroupCardProducts({ products, ids }: GroupCardProductsProps) {
  const styles = useThemedStyle(packageGroupCardStyle);
  const { t } = useAppTranslation();
  // A product without the `ucretsiz` mark counts as paid.
  const paid = products.filter(({ ucretsiz }) => !ucretsiz);
  const gifts = products.filter(({ ucretsiz }) => ucretsiz);

  // The row numbers in the ids count paid products only, so a gift between two of them leaves no
  // gap.
  return (
    <>
      {paid.map(({ urunGosterimAdi, urunAdetSure, urunTipi, urunSurePeriyod }, index) => (
        <View key={index} style={styles.product} {...ids('container', `productRow${index}`)}>
          <Text
            variant="xs"
            color="body500"
            numberOfLines={2}
            style={styles.name}
            {...ids('text', `productName${index}`)}
          >
            {urunGosterimAdi}
          </Text>
          <Text
            font="DMSansMedium"
            variant="xs"
            align="right"
            numberOfLines={1}
            {...ids('text', `productValue${index}`)}
          >
            {`${urunAdetSure} ${getUrunTipiText(urunTipi, urunSurePeriyod)}`}
          </Text>
        </View>
      ))}
      {gifts.length > 0 && (
        <Text font="DMSansMedium" variant="xs" numberOfLines={3}>
          {giftText(gifts, t)}
        </Text>
      )}
    </>
  );
}
