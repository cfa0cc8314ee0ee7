/*
 * Draws one selectable payment row with a radio mark, title, optional subtitle and optional price,
 * and opens its children beneath while it is selected. The card keeps no state: the parent passes
 * `selected` and `disabled`, and a press goes back to it through `onPress`. The layout callback
 * sits on the outer frame, so it reports the whole card, opened part included, and not the row
 * alone.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { ElementIDs } from '@/components/elementIds/elementIds';
import { useScreenPart } from '@/components/elementIds/useScreenPart';
import { RadioButton } from '@/components/RadioButton/RadioButton';
import { Text } from '@/components/Text/Text';
import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';

interface PaymentOptionCardProps extends Pick<ViewProps, 'onLayout'> {
  /** Tells its element identifiers from those of the other cards. */
  id?: string;
  title?: string;
  subTitle?: string;
  price?: string;
  /**
   * Sets the border colour, the radio mark, the checked state that is announced and whether the
   * children are mounted. Fields among the children therefore lose their local state when another
   * card is chosen.
   */
  selected: boolean;
  /**
   * Stops presses on the row and greys the card, but does not hide children if the card is
   * selected as well.
   */
  disabled?: boolean;
  /** For a subtitle of several lines: the mark and the price stand beside the title. */
  alignsTop?: boolean;
  onPress: () => void;
  /** Drawn under the row while the card is selected. */
  children?: ReactNode;
}

/** One way of paying. Only its top row is the radio button, so that fields under it keep their keys and presses. */
export function PaymentOptionCard(props: PaymentOptionCardProps) {
  const { id, title, subTitle, price, selected, disabled, alignsTop, onPress, onLayout, children } = props;
  const styles = useThemedStyle(paymentOptionCardStyle);
  const screen = useScreenPart();
  // With the id `K` the title's name becomes `paymentOption_K_titleText`. Without an id it is
  // `paymentOption_titleText`, which is the same for each card drawn that way.
  const stem = id ? `paymentOption_${id}` : 'paymentOption';
  const textIds = (name: string) => ElementIDs.text(screen, `${stem}_${name}`);
  const ink = disabled ? 'body500' : 'primaryText';

  // The spoken label joins only the texts that are present, so a card without a subtitle reads
  // "title, price" with no empty place between. A selected row does not dim under a finger, yet
  // its press still reaches `onPress`.
  return (
    <View onLayout={onLayout} style={[styles.card, selected && styles.selected, disabled && styles.disabled]}>
      <TouchableOpacity
        accessibilityRole="radio"
        aria-checked={selected}
        aria-label={[title, subTitle, price].filter(Boolean).join(', ')}
        activeOpacity={selected ? 1 : 0.6}
        disabled={disabled}
        onPress={onPress}
        style={[styles.row, alignsTop && styles.rowAtTop]}
      >
        <RadioButton {...ElementIDs.radioButton(screen, `${stem}_radioButton`)} selected={selected} />
        <View style={styles.texts}>
          <Text {...textIds('titleText')} font="DMSansMedium" variant="md" color={ink} style={alignsTop && styles.line}>
            {title}
          </Text>
          {subTitle ? (
            <Text {...textIds('subtitleText')} color="body500" style={styles.subTitle}>
              {subTitle}
            </Text>
          ) : null}
        </View>
        {price ? (
          <Text {...textIds('priceText')} font="SpaceGroteskSemiBold" variant="md" color={ink} style={styles.line}>
            {price}
          </Text>
        ) : null}
      </TouchableOpacity>
      {selected && children}
    </View>
  );
}

const paymentOptionCardStyle = ({ colors, radius }: AppTheme, responsive: ResponsiveHelpers) => {
  // The title at the top, the price and the mark share one line height from `responsiveWidth`,
  // which keeps them level. The subtitle's line height follows `fontScale` instead.
  const { spacing, fontScale, responsiveWidth } = responsive;

  return StyleSheet.create({
    card: { borderWidth: 1, borderColor: colors.borderColor, borderRadius: radius.sm, backgroundColor: colors.card },
    selected: { borderColor: colors.primary },
    disabled: { backgroundColor: colors.body100 },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing(12),
      minHeight: spacing(72),
      padding: spacing(16),
      borderRadius: radius.sm,
    },
    rowAtTop: { alignItems: 'flex-start' },
    texts: { flex: 1 },
    /** As high as the radio mark. */
    line: { lineHeight: responsiveWidth(26) },
    subTitle: { lineHeight: fontScale(20) },
  });
};
