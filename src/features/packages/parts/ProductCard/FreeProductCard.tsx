/*
 * Draws a small coloured label with the translated word for "free". It takes no props: what it
 * needs beyond the translation comes from the selected package in the store.
 */
import { View } from 'react-native';

import { ElementIDs } from '@/components/elementIds/elementIds';
import { useScreenPart } from '@/components/elementIds/useScreenPart';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { useAppSelector } from '@/store/hooks';

import { productCardStyle } from './productCardStyle';

/** The label of a free product. Its identifier begins with the name of the selected package's first gift. */
export function FreeProductCard() {
  const styles = useThemedStyle(productCardStyle);
  const { t } = useAppTranslation();
  const screen = useScreenPart();
  // Gives undefined when no package is selected, when it has no product list, or when nothing in
  // the list is free. The identifier then starts with the screen instead.
  const gift = useAppSelector(state => state.packages.selectedPackage?.urunList?.find(({ ucretsiz }) => ucretsiz));

  return (
    <View style={styles.freeLabel}>
      <Text
        font="DMSansMedium"
        variant="xs"
        color="secondaryText"
        align="center"
        {...ElementIDs.text(gift?.urunGosterimAdi ?? screen, 'free')}
      >
        {t('packages.free')}
      </Text>
    </View>
  );
}
