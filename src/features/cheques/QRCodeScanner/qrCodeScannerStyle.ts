import { StyleSheet } from 'react-native';

import { Palette } from '@/components/theme/palette';
import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

const MASK_ALPHA = 0.55;
const CORNER_LEN = 36;
const CORNER_THICK = 6;

export function qrCodeScannerStyle(_: AppTheme, { spacing, fontScale, responsiveHeight, height }: ResponsiveHelpers) {
  const across = { position: 'absolute', left: spacing(24), right: spacing(24), alignItems: 'center' } as const;
  const bar = { position: 'absolute', borderRadius: spacing(3), backgroundColor: Palette.WHITE } as const;

  return StyleSheet.create({
    screen: { flex: 1, backgroundColor: Palette.BLACK },
    back: { position: 'absolute', left: spacing(24), marginTop: spacing(24) },
    overlay: { ...StyleSheet.absoluteFill, pointerEvents: 'none', backgroundColor: `rgba(0, 0, 0, ${MASK_ALPHA})` },
    instruction: { ...across, top: responsiveHeight(120), gap: spacing(8) },
    sentence: { lineHeight: fontScale(22) },
    window: { position: 'absolute' },
    horizontalBar: { ...bar, width: CORNER_LEN, height: CORNER_THICK },
    verticalBar: { ...bar, width: CORNER_THICK, height: CORNER_LEN },
    query: { ...across, bottom: height / 5, flexDirection: 'row', justifyContent: 'center', gap: spacing(16) },
    missing: { flex: 1, justifyContent: 'center', gap: spacing(24), paddingHorizontal: spacing(24) },
  });
}
