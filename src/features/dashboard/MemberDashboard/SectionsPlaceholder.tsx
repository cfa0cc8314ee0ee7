/*
 * Draws three flat blocks that hold a section's place, styled from the theme and scaled with the
 * screen helpers.
 */
import { StyleSheet, View } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';

/** The outline of the sheet's first section: a title, a line and a card. */
export function SectionsPlaceholder() {
  const styles = useThemedStyle(sectionsPlaceholderStyle);

  return (
    <>
      <View style={styles.title} />
      <View style={styles.line} />
      <View style={styles.card} />
    </>
  );
}

function sectionsPlaceholderStyle({ colors, radius }: AppTheme, { spacing }: ResponsiveHelpers) {
  const shape = { borderRadius: radius.sm, backgroundColor: colors.body200 };

  // The card has no width and so stretches to its parent. Before scaling, the stack is 20 + 10 +
  // 14 + 14 + 168 = 226 high.
  return StyleSheet.create({
    title: { ...shape, width: spacing(140), height: spacing(20) },
    line: { ...shape, width: spacing(190), height: spacing(14), marginTop: spacing(10) },
    card: { ...shape, height: spacing(168), marginTop: spacing(14) },
  });
}
