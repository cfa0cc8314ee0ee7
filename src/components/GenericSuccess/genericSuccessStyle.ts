/*
 * Builds the styles of the success page from the theme's colours and fonts and from the helpers
 * that scale lengths to the device.
 */
import { StyleSheet } from 'react-native';

import type { AppTheme } from '../theme/themes';
import type { ResponsiveHelpers } from '../theme/useResponsive';

export function genericSuccessStyle({ colors, typography }: AppTheme, responsive: ResponsiveHelpers) {
  const { spacing, fontScale, responsiveWidth } = responsive;
  const { fontFamily, fontSize } = typography;

  // The outcome has flexGrow because it styles the content of a scroll view: a short text is
  // centred in the free height, and a long one can grow past it and scroll. The buttons have a
  // style of their own, outside that content.
  return StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.background },
    header: {
      height: 56,
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: spacing(24),
      borderBottomWidth: StyleSheet.hairlineWidth,
      borderColor: colors.border,
    },
    outcome: {
      flexGrow: 1,
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing(8),
      paddingVertical: spacing(16),
    },
    title: {
      maxWidth: responsiveWidth(326),
      fontFamily: fontFamily.SpaceGroteskMedium,
      fontSize: fontScale(fontSize.xl),
      lineHeight: 32,
      textAlign: 'center',
    },
    description: {
      marginHorizontal: spacing(32),
      fontFamily: fontFamily.DMSansMedium,
      fontSize: fontScale(fontSize.md),
      textAlign: 'center',
    },
    buttons: { paddingHorizontal: spacing(24) },
  });
}
