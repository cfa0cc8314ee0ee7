/*
 * Builds the styles of the select list. The container can grow and shrink with its sheet, and the
 * last row keeps some room below it.
 */
import { StyleSheet } from 'react-native';

import type { AppTheme } from '../theme/themes';
import type { ResponsiveHelpers } from '../theme/useResponsive';

export const selectListStyle = ({ colors, radius }: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    container: { flexGrow: 1, flexShrink: 1, paddingHorizontal: spacing(16) },
    rows: { paddingBottom: spacing(16) },
    spaced: { marginBottom: spacing(16) },
    noResult: { padding: spacing(24), borderWidth: 1, borderColor: colors.borderColor, borderRadius: radius.sm },
  });
