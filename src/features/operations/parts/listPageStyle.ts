/*
 * Lets a page fill its parent, with scaled padding above and at the sides, none below.
 */
import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

export const listPageStyle = (_theme: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({ page: { flex: 1, paddingTop: spacing(16), paddingHorizontal: spacing(24) } });
