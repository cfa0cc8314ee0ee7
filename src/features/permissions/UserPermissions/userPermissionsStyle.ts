import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

import { requestCardStyle } from '../parts/requestCardStyle';

const CARD_HEIGHT = 116;
const ACTION_GAP = 8;

export function userPermissionsStyle(theme: AppTheme, responsive: ResponsiveHelpers) {
  const { radius, typography } = theme;
  const { spacing, fontScale } = responsive;
  const { tag, tagOnDark } = requestCardStyle(theme, responsive);

  return StyleSheet.create({
    cardWrapper: { overflow: 'hidden', borderRadius: radius.sm },
    actionButtonContainer: {
      position: 'absolute',
      top: 0,
      bottom: 0,
      right: -CARD_HEIGHT - ACTION_GAP,
      width: CARD_HEIGHT,
      overflow: 'hidden',
      borderRadius: radius.sm,
      backgroundColor: '#ED1C24',
    },
    actionButton: { flex: 1, alignItems: 'center', justifyContent: 'center' },
    card: {
      minHeight: CARD_HEIGHT,
      alignItems: 'flex-start',
      gap: spacing(8),
      padding: spacing(16),
      overflow: 'hidden',
      borderRadius: radius.sm,
    },
    maskedText: { fontSize: fontScale(typography.fontSize.md) },
    dateText: { marginTop: 2, fontSize: fontScale(typography.fontSize.xs) },
    reportLabel: { ...tag, maxWidth: undefined },
    labelOnDark: tagOnDark,

    notice: { gap: spacing(16), paddingTop: spacing(48) },
  });
}
