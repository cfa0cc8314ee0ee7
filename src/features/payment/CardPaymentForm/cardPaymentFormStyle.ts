/*
 * Holds the styles of both the card form and its instalment list, so a change here can touch
 * either.
 */
import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

/**
 * Expiry and CVV share a row as 3 to 1.6: once the gap is taken off, about 65% goes to the expiry
 * date and 35% to the code. Instalment names stretch, which pushes the prices to the right edge.
 */
export const cardPaymentFormStyle = ({ colors }: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    fields: { gap: spacing(12), paddingHorizontal: spacing(16), paddingBottom: spacing(16) },
    pair: { flexDirection: 'row', gap: spacing(8) },
    expiry: { flex: 3 },
    code: { flex: 1.6 },
    // The row's touch area brings its own air.
    threeDSecure: { minHeight: 44, marginTop: -spacing(4), marginBottom: -spacing(8) },

    installmentsTitle: { paddingHorizontal: spacing(16), paddingBottom: spacing(12) },
    installment: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing(12),
      minHeight: spacing(52),
      paddingHorizontal: spacing(16),
      borderTopWidth: 1,
      borderTopColor: colors.borderColor,
    },
    installmentName: { flex: 1 },
  });
