import { StyleSheet } from 'react-native';

import type { AppTheme } from '../theme/themes';
import type { ResponsiveHelpers } from '../theme/useResponsive';

const SIDE = 48;

export const filterRowStyle = ({ colors, radius }: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      gap: spacing(8),
      paddingBottom: spacing(16),
      borderBottomWidth: 1,
      borderColor: colors.borderColor,
    },
    box: {
      height: SIDE,
      alignItems: 'center',
      borderWidth: 1,
      borderColor: colors.borderColor,
      borderRadius: radius.sm,
    },
    background: { backgroundColor: colors.secondaryBackground },
    secondaryBackground: { backgroundColor: colors.background },
    period: { flex: 1, flexDirection: 'row', gap: spacing(8), paddingLeft: spacing(16), paddingRight: spacing(12) },
    text: { flex: 1 },
    square: { width: SIDE, justifyContent: 'center' },
    mark: {
      position: 'absolute',
      top: -3,
      right: -3,
      width: 8,
      height: 8,
      borderRadius: 4,
      backgroundColor: colors.error,
    },
  });
