import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

export const bankApprovalProcessingStyle = ({ colors }: AppTheme, { spacing, responsiveWidth }: ResponsiveHelpers) =>
  StyleSheet.create({
    waiting: { flex: 1, alignItems: 'center', gap: spacing(16), paddingHorizontal: spacing(24) },
    // The disc stands in the very middle, so that the loading overlay's spinner runs round it and not over the text.
    half: { flex: 1, alignSelf: 'stretch' },
    disc: {
      width: responsiveWidth(80),
      height: responsiveWidth(80),
      borderRadius: responsiveWidth(40),
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: colors.primary,
    },
  });
