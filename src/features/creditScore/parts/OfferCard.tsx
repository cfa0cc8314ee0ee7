// No screen uses this today.
import { StyleSheet, View } from 'react-native';

import { ElementIDs } from '@/components/elementIds/elementIds';
import { useScreenPart } from '@/components/elementIds/useScreenPart';
import { RadioButton } from '@/components/RadioButton/RadioButton';
import { Text } from '@/components/Text/Text';
import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';

/**
 * The card holds no selection itself: the caller passes selected and changes it in response to
 * onPress.
 */
interface OfferCardProps {
  title?: string;
  /**
   * When missing or empty, no badge is drawn.
   */
  discountLabel?: string;
  /**
   * Shown as it is, so the caller formats the amount and adds the currency.
   */
  price?: string;
  /** One text is split at its line breaks and commas. */
  features: string[] | string;
  selected?: boolean;
  onPress?: () => void;
}

/**
 * A width before scaling: the style passes it through responsiveWidth to give the radio button a
 * cell of its own.
 */
const RADIO_BUTTON_WIDTH = 32;

/**
 * Trims before it drops the empty pieces, so that a piece of mere blanks goes too: 'A, ,B' gives A
 * and B. A comma inside a feature also splits it, and '1,5 GB' would become two lines; such texts
 * have to come as an array.
 */
const linesOf = (text: string) =>
  text
    .split(/[\n,]/)
    .map(line => line.trim())
    .filter(Boolean);

/** One of several offers to choose from. */
export function OfferCard({ title, discountLabel, price, features, selected = false, onPress }: OfferCardProps) {
  const styles = useThemedStyle(offerCardStyle);
  // The ids below are built from this value and not from a fixed screen name, so the card is not
  // tied to one screen.
  const screen = useScreenPart();

  // The whole card has the radio role, with aria-checked following selected, and the RadioButton
  // inside gets the same value, so the two agree. Feature lines are keyed by index because two of
  // them may read the same. They also share one id, so a test finds them as a list.
  return (
    <TouchableOpacity
      accessibilityRole="radio"
      aria-checked={selected}
      activeOpacity={0.8}
      onPress={onPress}
      style={[styles.card, selected && styles.selected]}
    >
      <View style={styles.row}>
        <View style={styles.radioCell}>
          <RadioButton selected={selected} {...ElementIDs.radioButton(screen, 'radioButton')} />
        </View>
        <Text font="DMSansMedium" variant="md" style={styles.wide} {...ElementIDs.text(screen, 'titleText')}>
          {title}
        </Text>
        {discountLabel ? (
          <Text font="DMSansMedium" variant="xs" style={styles.badge} {...ElementIDs.text(screen, 'badgeText')}>
            {discountLabel}
          </Text>
        ) : null}
        <Text font="SpaceGroteskSemiBold" variant="xl" color="accentText" {...ElementIDs.text(screen, 'priceText')}>
          {price}
        </Text>
      </View>
      {(typeof features === 'string' ? linesOf(features) : features).map((line, index) => (
        <View key={index} style={styles.row}>
          <View style={styles.bullet} />
          <Text style={styles.wide} {...ElementIDs.text(screen, 'featureText')}>
            {line}
          </Text>
        </View>
      ))}
    </TouchableOpacity>
  );
}

/**
 * The selected style replaces the border's colour alone. The width is 1 in both states, so
 * choosing a card does not shift its layout. The bullet is round because its radius of 3 is half
 * its size of 6.
 */
const offerCardStyle = ({ colors, radius }: AppTheme, { spacing, responsiveWidth }: ResponsiveHelpers) =>
  StyleSheet.create({
    card: {
      gap: spacing(8),
      padding: spacing(16),
      borderWidth: 1,
      borderColor: colors.body300,
      borderRadius: radius.sm,
    },
    selected: { borderColor: colors.primary },
    row: { flexDirection: 'row', alignItems: 'center', gap: spacing(8) },
    radioCell: { width: responsiveWidth(RADIO_BUTTON_WIDTH) },
    wide: { flex: 1 },
    badge: {
      paddingHorizontal: spacing(8),
      paddingVertical: spacing(2),
      borderRadius: radius.xs,
      color: colors.darkSurface,
      backgroundColor: colors.successLight,
    },
    bullet: {
      width: 6,
      height: 6,
      marginHorizontal: spacing(10),
      borderRadius: 3,
      backgroundColor: colors.successLight,
    },
  });
