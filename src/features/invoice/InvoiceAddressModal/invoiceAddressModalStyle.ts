/*
 * Styles shared by the address sheet and its steps.
 */
import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

/**
 * The theme is not used, but it comes first in the arguments and has to be taken. `step` fills the
 * height left below the heading.
 */
export const invoiceAddressModalStyle = (_: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    heading: { gap: spacing(8), paddingHorizontal: spacing(24), paddingBottom: spacing(24) },
    step: { flex: 1, gap: spacing(12), paddingHorizontal: spacing(24) },
    rows: { paddingBottom: spacing(16) },
    noResult: { paddingVertical: spacing(24) },
    form: { paddingHorizontal: spacing(24) },
  });
