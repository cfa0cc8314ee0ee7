import { StyleSheet } from 'react-native';

import type { AppTheme } from '../theme/themes';
import type { ResponsiveHelpers } from '../theme/useResponsive';

export const listItemStyle = ({ colors }: AppTheme, { spacing, responsiveWidth }: ResponsiveHelpers) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing(16),
      paddingVertical: spacing(16),
      borderBottomWidth: responsiveWidth(1),
      borderColor: colors.textFieldBaseColor,
    },
    firstRow: { borderTopWidth: responsiveWidth(1) },
    texts: { flex: 1, gap: spacing(2) },
  });
