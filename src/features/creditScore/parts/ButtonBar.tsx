/*
 * Wraps its children in a padded strip with a hairline on top.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';

/** Holds a page's main button under its scrolling body. */
export function ButtonBar(props: ViewProps) {
  // The props are spread last: children arrive through them, and a style passed in replaces the
  // bar's own as a whole instead of adding to it.
  return <View style={useThemedStyle(buttonBarStyle).bar} {...props} />;
}

const buttonBarStyle = ({ colors }: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    bar: {
      paddingHorizontal: spacing(24),
      paddingVertical: spacing(12),
      borderTopWidth: StyleSheet.hairlineWidth,
      borderColor: colors.borderColor,
    },
  });
