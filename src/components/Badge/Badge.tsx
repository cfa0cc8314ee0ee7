/*
 * Draws a short label in a small coloured pill, with its measures and colours taken from the
 * theme.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Text } from '../Text/Text';
import type { AppTheme } from '../theme/themes';
import type { ResponsiveHelpers } from '../theme/useResponsive';
import { useThemedStyle } from '../theme/useThemedStyle';

/**
 * A label too long for its place is cut to one line instead of wrapping. `style` is applied after
 * the pill's own and can override it.
 */
export function Badge({ label, style }: { label: string; style?: StyleProp<ViewStyle> }) {
  const styles = useThemedStyle(badgeStyle);

  return (
    <View style={[styles.pill, style]}>
      <Text variant="xs" color="secondaryText" numberOfLines={1}>
        {label}
      </Text>
    </View>
  );
}

/**
 * May stand below `Badge`, since it is first read when the component renders, after the whole
 * module has run.
 */
const badgeStyle = ({ colors }: AppTheme, { spacing, responsiveWidth }: ResponsiveHelpers) =>
  StyleSheet.create({
    pill: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: spacing(8),
      paddingVertical: spacing(2),
      borderRadius: responsiveWidth(4),
      backgroundColor: colors.malachite,
    },
  });
