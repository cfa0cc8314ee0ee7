import { StyleSheet, View } from 'react-native';

import { CardPlaceholder } from '@/components/CardPlaceholder/CardPlaceholder';
import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';

/** The outline of the sheet's first section: a title, a line and a card, as high as they will be. */
export function CompassSectionPlaceholder({ isCommercial }: { isCommercial: boolean }) {
  const styles = useThemedStyle(compassSectionPlaceholderStyle);

  return (
    <View aria-busy>
      <View style={styles.title} />
      <View style={styles.line} />
      {/* A person's cards also tell of overdue payments. */}
      <CardPlaceholder height={isCommercial ? 154 : 182} />
    </View>
  );
}

function compassSectionPlaceholderStyle({ colors, radius }: AppTheme, { spacing }: ResponsiveHelpers) {
  const shape = { borderRadius: radius.sm, backgroundColor: colors.body200 };

  return StyleSheet.create({
    title: { ...shape, width: spacing(140), height: spacing(20), marginBottom: spacing(9) },
    line: { ...shape, width: spacing(190), height: spacing(14), marginBottom: spacing(14) },
  });
}
