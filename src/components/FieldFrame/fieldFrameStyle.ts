import { StyleSheet } from 'react-native';

import type { AppTheme } from '../theme/themes';
import type { ResponsiveHelpers } from '../theme/useResponsive';

export function fieldFrameStyle({ colors, typography }: AppTheme, responsive: ResponsiveHelpers) {
  const { spacing, fontScale, responsiveWidth, responsiveHeight } = responsive;

  return StyleSheet.create({
    box: {
      borderWidth: responsiveWidth(1),
      borderColor: colors.borderColor,
      borderRadius: spacing(8),
      backgroundColor: colors.textFieldBaseColor,
    },
    frame: { height: responsiveHeight(56), flexDirection: 'row' },
    multiline: { height: responsiveHeight(82) },
    focused: { borderColor: colors.primary },
    failed: { borderColor: colors.error },

    /** The field lies under the label and takes the presses for it. */
    labelLayer: {
      position: 'absolute',
      inset: 0,
      justifyContent: 'center',
      paddingHorizontal: spacing(16),
      pointerEvents: 'none',
    },
    besideIcon: { paddingRight: spacing(42) },
    label: { fontFamily: typography.fontFamily.DMSansMedium },

    text: {
      flex: 1,
      minWidth: 0,
      paddingHorizontal: spacing(16),
      paddingTop: 0,
      paddingBottom: 0,
      borderRadius: spacing(7),
      fontFamily: typography.fontFamily.DMSansMedium,
      fontSize: fontScale(16),
      color: colors.bodyBlack,
    },
    underLabel: { paddingTop: spacing(16) },
    lockedText: { color: colors.body450 },
    iconSlot: {
      position: 'absolute',
      top: 0,
      right: 0,
      bottom: 0,
      width: spacing(52),
      alignItems: 'center',
      justifyContent: 'center',
    },
    untouchable: { pointerEvents: 'none' },
  });
}
