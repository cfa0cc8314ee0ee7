import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

export const productCardStyle = ({ radius }: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    faded: { opacity: 0.3 },
    chip: {
      maxWidth: '50%',
      paddingHorizontal: spacing(10),
      paddingVertical: spacing(6),
      borderRadius: radius.sm,
      backgroundColor: 'rgba(255, 255, 255, 0.16)',
    },
  });
