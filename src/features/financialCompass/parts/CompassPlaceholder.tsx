import { StyleSheet, View } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';

/** Quiet shapes in the place of cards that have not come yet. */
export function CompassPlaceholder({ cards }: { cards: number }) {
  const styles = useThemedStyle(compassPlaceholderStyle);

  return (
    <View testID="compassPlaceholder" aria-busy style={styles.column}>
      {Array.from({ length: cards }, (_, index) => (
        <View key={index} style={styles.card} />
      ))}
    </View>
  );
}

const compassPlaceholderStyle = ({ colors, radius }: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    column: { gap: spacing(12) },
    card: { height: spacing(168), borderRadius: radius.sm, backgroundColor: colors.body200 },
  });
