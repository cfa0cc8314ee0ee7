/*
 * Holds the styles of the debt card's picture and of the two faces that can lie on it, the figures
 * and the invitation.
 */
import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

/**
 * Both faces use flexGrow to fill the card's minimum height. In figures, the free space then goes
 * between the heading, the amounts and the bar.
 */
export const debtLimitRatioCardStyle = ({ radius }: AppTheme, { spacing, responsiveHeight }: ResponsiveHelpers) =>
  StyleSheet.create({
    // One height for the invitation and the figures, so that nothing moves when the figures arrive.
    card: { minHeight: responsiveHeight(176), borderRadius: radius.sm },
    quiet: { opacity: 0.85 },

    figures: { flexGrow: 1, justifyContent: 'space-between', gap: spacing(8), padding: spacing(16) },
    topRow: { flexDirection: 'row', alignItems: 'baseline', gap: spacing(8) },
    ratioLabel: { flex: 1, opacity: 0.85 },
    amounts: { flexDirection: 'row', gap: spacing(12) },

    invitation: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', gap: spacing(16), padding: spacing(20) },
    invitationTexts: { flex: 1, gap: spacing(6) },
  });
