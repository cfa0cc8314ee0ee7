import { StyleSheet } from 'react-native';

import type { AppTheme } from '../theme/themes';
import type { ResponsiveHelpers } from '../theme/useResponsive';

export function commonBottomSheetModalStyle(theme: AppTheme, responsive: ResponsiveHelpers) {
  const { spacing, responsiveWidth, responsiveHeight, height } = responsive;
  const { colors, radius } = theme;

  return StyleSheet.create({
    layer: { flex: 1 },
    backdrop: { ...StyleSheet.absoluteFill, backgroundColor: `rgba(0, 0, 0, ${theme.dark ? 0.7 : 0.5})` },
    room: { flex: 1, justifyContent: 'flex-end', pointerEvents: 'box-none' },
    panel: {
      flexShrink: 1,
      backgroundColor: colors.background,
      borderTopLeftRadius: radius.lg,
      borderTopRightRadius: radius.lg,
      // A black sheet on a dimmed black page needs an edge.
      boxShadow: theme.dark ? `0 -1px 0 ${colors.body400}` : undefined,
      outlineStyle: 'solid',
      outlineWidth: 0,
    },
    // A mouse that lets go of a dragged sheet must not click the row it held.
    dragged: { pointerEvents: 'none', userSelect: 'none' },
    // Fills the gap under a sheet that is pulled above its resting place.
    skirt: { position: 'absolute', top: '99%', left: 0, right: 0, height, backgroundColor: colors.background },
    grip: { userSelect: 'none' },
    handle: { height: spacing(16), alignItems: 'center' },
    handleBar: {
      width: responsiveWidth(60),
      height: responsiveHeight(5),
      marginTop: spacing(theme.spacing.sm),
      borderRadius: radius.xs,
      backgroundColor: colors.borderColor,
    },
    topRow: {
      minHeight: spacing(theme.spacing.md),
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      marginHorizontal: spacing(theme.spacing.md),
    },
    crossColumn: { flex: 1, alignItems: 'flex-end' },
    stretch: { flexGrow: 1, flexShrink: 1 },
    content: { flexGrow: 1, paddingHorizontal: spacing(theme.spacing.sm) },
  });
}
