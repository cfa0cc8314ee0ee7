import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

export function creditScoreDetailStyle({ colors, radius }: AppTheme, responsive: ResponsiveHelpers) {
  const { spacing, fontScale, responsiveWidth } = responsive;

  return StyleSheet.create({
    blank: { flex: 1, backgroundColor: colors.secondaryBackground },
    card: { gap: spacing(12), padding: spacing(16), borderRadius: radius.sm, backgroundColor: colors.background },
    line: { flexDirection: 'row', alignItems: 'center', gap: spacing(6) },
    wide: { flex: 1 },
    paragraph: { lineHeight: fontScale(21) },
    sheet: { gap: spacing(20), paddingHorizontal: spacing(16) },

    score: { flex: 1, padding: spacing(16) },
    figure: { fontSize: fontScale(46), lineHeight: fontScale(50) },
    advice: { maxWidth: responsiveWidth(280), lineHeight: fontScale(17), opacity: 0.85 },

    notice: { flexDirection: 'row', alignItems: 'center' },
    noticeDisc: { padding: spacing(12), borderRadius: radius.xl, backgroundColor: colors.orangeLight },
  });
}
