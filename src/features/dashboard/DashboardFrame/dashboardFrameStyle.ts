import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

/** Between the header and what follows it: the card, or the raised sheet. */
export const HEADER_GAP = 20;
export const SECTION_GAP = 24;

export const dashboardFrameStyle = ({ colors, radius }: AppTheme, { spacing, responsiveWidth }: ResponsiveHelpers) =>
  StyleSheet.create({
    page: { flex: 1, overflow: 'hidden', userSelect: 'none' },
    fill: { flex: 1 },
    // A mouse that lets go after a drag must not click what it held.
    held: { pointerEvents: 'none' },
    centred: { flexGrow: 1, justifyContent: 'center' },
    overview: {
      gap: spacing(20),
      paddingTop: spacing(HEADER_GAP),
      paddingBottom: spacing(20),
      paddingHorizontal: spacing(24),
    },

    sheet: {
      position: 'absolute',
      top: '100%',
      left: 0,
      right: 0,
      borderTopLeftRadius: radius.lg,
      borderTopRightRadius: radius.lg,
      backgroundColor: colors.background,
      // Closes the hairline that a fractional height leaves above the tab bar.
      boxShadow: `0 2px 0 ${colors.background}`,
    },
    handle: { height: spacing(28), alignItems: 'center', justifyContent: 'center', borderRadius: radius.lg },
    handleBar: { width: responsiveWidth(44), height: 4, borderRadius: 2, backgroundColor: colors.body400 },
    sections: { gap: spacing(SECTION_GAP), paddingHorizontal: spacing(24), paddingBottom: spacing(24) },
  });
