import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

import { FROSTED } from '../compassStyle';

export const productCardStyle = ({ radius }: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    // Any fainter, and the bank could not be made out on the dark card.
    faded: { opacity: 0.65 },
    chip: {
      maxWidth: '50%',
      paddingHorizontal: spacing(10),
      paddingVertical: spacing(6),
      borderRadius: radius.sm,
      backgroundColor: FROSTED,
    },
  });
