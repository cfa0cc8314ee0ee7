/*
 * Builds the styles of the countdown from the theme and the screen's measures.
 */
import { StyleSheet } from 'react-native';

import type { AppTheme } from '../theme/themes';
import type { ResponsiveHelpers } from '../theme/useResponsive';

/**
 * `tabular-nums` gives the digits one width, so the time does not shift sideways as the seconds
 * change.
 */
export const timerStyle = ({ colors, radius }: AppTheme, { spacing, fontScale }: ResponsiveHelpers) =>
  StyleSheet.create({
    container: {
      alignItems: 'center',
      justifyContent: 'space-between',
      borderRadius: radius.sm,
      backgroundColor: colors.background,
    },
    clock: { alignItems: 'center', gap: spacing(8) },
    time: { fontVariant: ['tabular-nums'] },
    button: { paddingHorizontal: 0 },
    waiting: { opacity: 0.5 },
    buttonText: { fontSize: fontScale(16) },
  });
