/*
 * Lays out the alert: a translucent scrim that centres a bordered card, with the buttons stacked
 * at its foot.
 */
import { StyleSheet } from 'react-native';

import type { AppTheme } from '../theme/themes';
import type { ResponsiveHelpers } from '../theme/useResponsive';

/**
 * The dialog takes the padded width up to 380 and at most 80% of the height. That limit is why
 * `AlertHost` puts the message in a scroll view.
 */
export const alertHostStyle = ({ colors, radius }: AppTheme, { width, spacing, fontScale }: ResponsiveHelpers) =>
  StyleSheet.create({
    scrim: {
      flex: 1,
      width,
      alignSelf: 'center',
      alignItems: 'center',
      justifyContent: 'center',
      padding: spacing(24),
      backgroundColor: '#00000099',
    },
    dialog: {
      width: '100%',
      maxWidth: 380,
      maxHeight: '80%',
      padding: spacing(24),
      gap: spacing(8),
      borderRadius: radius.md,
      borderWidth: 1,
      borderColor: colors.border,
      backgroundColor: colors.card,
    },
    message: { lineHeight: fontScale(21) },
    buttons: { marginTop: spacing(16), gap: spacing(8) },
    button: { height: 48 },
  });
