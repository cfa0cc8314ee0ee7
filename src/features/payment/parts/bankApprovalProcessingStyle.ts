import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

export const bankApprovalProcessingStyle = ({ colors }: AppTheme, { spacing, responsiveWidth }: ResponsiveHelpers) =>
  StyleSheet.create({
    waiting: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: spacing(24) },
    disc: {
      width: responsiveWidth(80),
      height: responsiveWidth(80),
      borderRadius: responsiveWidth(40),
      alignItems: 'center',
      justifyContent: 'center',
      marginBottom: spacing(16),
      backgroundColor: colors.primary,
    },
  });
