import { StyleSheet } from 'react-native';

import type { AppTheme } from '../theme/themes';
import type { ResponsiveHelpers } from '../theme/useResponsive';

export const pdfViewerStyle = (_: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    centre: { flex: 1, justifyContent: 'center', gap: spacing(16), padding: spacing(24) },
    action: { marginTop: spacing(8) },
  });
