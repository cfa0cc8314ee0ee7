/*
 * Draws one package as a radio option: the mark, the title with a unit price or description, the
 * price, and the products below. Whether it is selected comes from the parent, and a press only
 * calls `onPress`, so the card holds no choice of its own. The login state is read from the store
 * and decides whether the mark and the column reserved for it appear. Ids for all parts are made
 * by one local function, which is also handed to the product list.
 */
import { View } from 'react-native';

import { ElementIDs } from '@/components/elementIds/elementIds';
import { useScreenPart } from '@/components/elementIds/useScreenPart';
import { RadioButton } from '@/components/RadioButton/RadioButton';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';
import { withoutBlanks } from '@/services/format';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { useAppSelector } from '@/store/hooks';

import type { PackageProduct } from '../../packageTypes';
import { GroupCardProducts } from './GroupCardProducts';
import { packageGroupCardStyle } from './packageGroupCardStyle';

/**
 * The prices and the duration are shown as given, so they have to arrive as finished texts.
 */
interface PackageGroupCardProps {
  title?: string;
  /** Stands in for an empty `unitPrice`. */
  description?: string;
  unitPrice?: string;
  price?: string;
  duration?: string;
  productList?: PackageProduct[];
  /**
   * At most one card of a group should have this set; nothing here checks the others.
   */
  isSelected?: boolean;
  disabled?: boolean;
  onPress?: () => void;
}

/** One package to choose within a commercial group. A guest sees it without the mark. */
export function PackageGroupCard(props: PackageGroupCardProps) {
  // A missing list becomes an empty one, so the length test below needs no guard.
  const { title, description, unitPrice, price, duration, productList = [], isSelected = false } = props;
  const styles = useThemedStyle(packageGroupCardStyle);
  const { t } = useAppTranslation();
  // Changes only the look: a guest's card keeps the radio role and can still be pressed unless
  // `disabled` is set.
  const isAuthenticated = useAppSelector(state => state.auth.isAuthenticated);
  const screen = useScreenPart();
  // A title that is missing or empty once its blanks are gone gives `group_price`.
  const base = `${withoutBlanks(title) || 'group'}_price`;
  // The kind picks the maker in `ElementIDs` and the name goes before the suffix: `price` on a
  // card without a title becomes `price_group_price`.
  const ids = (kind: keyof typeof ElementIDs, name: string) => ElementIDs[kind](screen, `${name}_${base}`);

  // `selected` follows `card` in the style list so that its background wins. A guest's mark
  // container stays in the tree but gets no width. The label for the unit price is added only when
  // there is one, so a description stands alone.
  return (
    <TouchableOpacity
      {...ids('button', 'packageGroupCard')}
      accessibilityRole="radio"
      aria-checked={isSelected}
      activeOpacity={0.8}
      disabled={props.disabled}
      onPress={props.onPress}
      style={[styles.card, isSelected && styles.selected]}
    >
      <View style={styles.head} {...ids('container', 'cardContent')}>
        <View style={isAuthenticated && styles.mark} {...ids('container', 'radioContainer')}>
          {isAuthenticated && <RadioButton selected={isSelected} {...ids('radioButton', 'radioButton')} />}
        </View>
        <View style={styles.info} {...ids('container', 'packageInfo')}>
          <Text
            font="DMSansBold"
            numberOfLines={3}
            adjustsFontSizeToFit
            minimumFontScale={0.8}
            style={styles.title}
            {...ids('text', 'packageTitle')}
          >
            {title}
          </Text>
          <Text variant="xs" color="body500" {...ids('text', 'unitPrice')}>
            {unitPrice ? `${t('packages.unitprice')} ${unitPrice}` : description}
          </Text>
        </View>
        <View style={styles.prices} {...ids('container', 'priceSection')}>
          <Text font="SpaceGroteskBold" variant="lg" color="accentText" {...ids('text', 'price')}>
            {price}
          </Text>
          <Text variant="xs" color="body500" {...ids('text', 'duration')}>
            {duration}
          </Text>
        </View>
      </View>
      {productList.length > 0 && (
        <View style={[styles.products, isAuthenticated && styles.besideMark]}>
          <GroupCardProducts products={productList} ids={ids} />
        </View>
      )}
    </TouchableOpacity>
  );
}
