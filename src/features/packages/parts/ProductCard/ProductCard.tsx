/*
 * Lays out one product as a row on a background picture: an icon on the left, then the title with
 * an optional free label, and the subtitle beneath. The caller passes in the texts and the code,
 * and the code picks the icon. The free label is the exception, as it reads the selected package
 * from the store by itself.
 */
import { View } from 'react-native';

import { ElementIDs } from '@/components/elementIds/elementIds';
import { useScreenPart } from '@/components/elementIds/useScreenPart';
import { Icon, type IconName } from '@/components/Icon/Icon';
import { Picture } from '@/components/Picture/Picture';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';

import { FreeProductCard } from './FreeProductCard';
import { productCardStyle } from './productCardStyle';

/** By product code; every other product is a report. */
const ICONS: Partial<Record<number, IconName>> = { 9: 'graphUp', 13: 'graphUp', 15: 'calendar', 17: 'glass' };

interface ProductCardProps {
  /** The product's code. */
  id: number;
  title: string;
  /**
   * May be left out; the text element is drawn all the same, with nothing in it.
   */
  subtitle?: string;
  free?: boolean;
  /** Tells the identifiers of several cards apart. */
  uniqueId?: string | number;
  /** Does so where there is no `uniqueId`. */
  elementKey?: string | number;
}

/** One product on the page of a package. */
export function ProductCard({ id, title, subtitle, free, uniqueId, elementKey }: ProductCardProps) {
  const styles = useThemedStyle(productCardStyle);
  const screen = useScreenPart();
  // `uniqueId` wins when both are given.
  const seed = uniqueId ?? elementKey;
  // A seed of 4 gives identifiers such as `productCard_4_titleText`, and no seed gives
  // `productCard_titleText`. Two cards without a seed on the same screen would therefore share
  // their identifiers.
  const base = seed ? `productCard_${seed}` : 'productCard';
  const box = (name: string) => ElementIDs.container(screen, `${base}_${name}`);
  const text = (name: string) => ElementIDs.text(screen, `${base}_${name}`);

  return (
    <Picture name="packageDetailBackground" style={styles.frame} {...box('imageBackground')}>
      <View style={styles.inside} {...box('mainContainer')}>
        <View style={styles.row} {...box('mainRow')}>
          <Icon name={ICONS[id] ?? 'documentFinanceBlack'} size={40} {...box('productIcon')} />
          <View style={styles.content} {...box('contentColumn')}>
            <View style={styles.titleRow} {...box('titleRow')}>
              <Text variant="xs" style={styles.title} {...text('titleText')}>
                {title}
              </Text>
              {free && <FreeProductCard />}
            </View>
            <View style={styles.gap} {...box('gap')} />
            <Text
              font="DMSansMedium"
              variant="md"
              adjustsFontSizeToFit
              minimumFontScale={0.75}
              {...text('subtitleText')}
            >
              {subtitle}
            </Text>
          </View>
        </View>
      </View>
    </Picture>
  );
}
