/*
 * Styles a calculator field whose text input lies absolutely over its value row. The measuring
 * text is transparent but still takes up room in the layout.
 */
import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

/** Beside the text, for the caret and for the digit that is typed before the field has grown. */
const SPARE_WIDTH = 32;

/**
 * The input adds nothing to its parent's size. Its text is aligned right, so the 32 points it
 * reaches past the row's left edge stay free for one more digit.
 */
export const calculateInputStyle = ({ colors, typography }: AppTheme, { spacing, fontScale }: ResponsiveHelpers) =>
  StyleSheet.create({
    box: { gap: spacing(4), padding: spacing(16) },
    valueRow: { flexDirection: 'row', justifyContent: 'center' },
    value: {
      fontFamily: typography.fontFamily.SpaceGroteskSemiBold,
      fontSize: fontScale(typography.fontSize.xxl),
      color: colors.primaryText,
    },
    measure: { opacity: 0 },
    input: {
      position: 'absolute',
      top: 0,
      bottom: 0,
      right: -2,
      left: -SPARE_WIDTH,
      paddingHorizontal: 0,
      textAlign: 'right',
      outlineStyle: 'solid',
      outlineWidth: 0,
    },
    infoRow: { flexDirection: 'row', gap: spacing(8), marginTop: spacing(8) },
    infoText: { flex: 1, lineHeight: fontScale(17) },
  });
