import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

import { TABS } from './tabs';

export const bottomNavigationStyle = (
  { colors, dark }: AppTheme,
  { width, height, responsiveWidth, responsiveHeight, spacing }: ResponsiveHelpers,
) => {
  // In a very narrow window the margins give way first, then the discs.
  const margin = Math.min(spacing(27), Math.max(0, (width - TABS.length * responsiveWidth(60)) / 2));
  const room = (width - 2 * margin) / TABS.length;
  const disc = Math.min(responsiveWidth(56), room - 2);

  return StyleSheet.create({
    bar: {
      flexDirection: 'row',
      alignItems: 'flex-start',
      // A zoomed window has no room to spare below the titles.
      minHeight: Math.min(responsiveHeight(128), 0.3 * height),
      paddingHorizontal: margin,
      paddingTop: spacing(16),
      borderTopWidth: 1,
      borderColor: colors.borderColor,
      backgroundColor: colors.textFieldBaseColor,
    },
    // The room below the titles shows where a phone's own buttons follow.
    tab: { flex: 1, alignItems: 'center', gap: spacing(4), paddingBottom: spacing(8), userSelect: 'none' },
    disc: {
      width: disc,
      height: disc,
      borderRadius: disc / 2,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: dark ? colors.body300 : colors.card,
    },
    focusedDisc: { backgroundColor: colors.primary },
    title: { width: responsiveWidth(70), maxWidth: margin > 0 ? undefined : disc },
  });
};
