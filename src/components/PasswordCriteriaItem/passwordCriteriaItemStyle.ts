import { StyleSheet } from 'react-native';

import type { AppTheme } from '../theme/themes';
import type { ResponsiveHelpers } from '../theme/useResponsive';

export const passwordCriteriaItemStyle = (_: AppTheme, { responsiveWidth, responsiveHeight }: ResponsiveHelpers) =>
  StyleSheet.create({
    container: { gap: responsiveWidth(20) },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      width: responsiveWidth(320),
      maxWidth: '100%',
      gap: responsiveWidth(8),
    },
    text: { flex: 1, fontSize: responsiveHeight(14) },
  });
