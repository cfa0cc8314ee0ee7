/*
 * Lays out the digit boxes in a centred row and hides the code collector. The boxes may shrink
 * below their set width when the row is too narrow for them.
 */
import { StyleSheet } from 'react-native';

import type { AppTheme } from '../theme/themes';
import type { ResponsiveHelpers } from '../theme/useResponsive';

/**
 * Being absolute, the collector takes no part in the row's `gap`, which would otherwise push the
 * boxes off centre.
 */
export const otpInputGroupStyle = (_theme: AppTheme, { responsiveWidth, responsiveHeight }: ResponsiveHelpers) =>
  StyleSheet.create({
    row: { flexDirection: 'row', justifyContent: 'center', gap: 12 },
    box: { width: responsiveWidth(48), height: responsiveHeight(48), flexShrink: 1, flexDirection: 'row' },
    digit: { paddingHorizontal: 0, fontSize: 24, textAlign: 'center' },
    collector: { position: 'absolute', width: 0, height: 0, opacity: 0 },
  });
