/*
 * Builds the styles of an outcome page from the theme: a padded page, a centred column and a ring
 * in the error colour. Gaps scale through spacing, while the ring stays 2 wide.
 */
import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

export const permissionResultStyle = ({ colors }: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    page: { flex: 1, paddingHorizontal: spacing(24) },
    outcome: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: spacing(8) },
    ring: { borderWidth: 2, borderColor: colors.error },
    title: { marginTop: spacing(16) },
  });
