/*
 * Styles of the full-page request to update. Sizes mostly follow the screen through the responsive
 * helpers, and the page sets only its side padding, because the top and bottom come from the
 * safe-area insets in the component.
 */
import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

/**
 * `flexGrow` with centring puts short content in the middle and still lets long content scroll.
 * The card's ground is the text colour with the alpha 1A appended, about 10 percent, which works
 * only while that colour is written as six hex digits.
 */
export const forceUpdateScreenStyle = (
  { colors }: AppTheme,
  { responsiveWidth, responsiveHeight, spacing, fontScale }: ResponsiveHelpers,
) =>
  StyleSheet.create({
    page: { flex: 1, paddingHorizontal: responsiveWidth(16) },
    content: { flexGrow: 1, justifyContent: 'center', paddingVertical: spacing(16) },
    hero: { alignItems: 'center' },
    // The picture overlaps the logo's box, and the drawing is lifted clear of it.
    logo: { width: responsiveWidth(122), height: responsiveHeight(88), marginBottom: -35, top: -24 },
    picture: { width: responsiveWidth(108), height: responsiveHeight(155) },
    line: { width: '80%', borderWidth: 3, borderRadius: 16, borderColor: colors.secondaryText },
    titleBlock: { marginVertical: spacing(24) },
    title: { lineHeight: 32 },
    card: {
      padding: spacing(16),
      gap: spacing(6),
      borderRadius: 12,
      borderWidth: 1,
      borderColor: colors.secondaryText,
      backgroundColor: `${colors.secondaryText}1A`,
    },
    cardHeading: { flexDirection: 'row', alignItems: 'center', gap: spacing(8) },
    cardText: { lineHeight: fontScale(20) },
    button: {
      height: responsiveHeight(56),
      marginBottom: responsiveHeight(10),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 8,
      // The ground ends in the same blue.
      borderWidth: 1,
      borderColor: colors.secondaryText,
      backgroundColor: '#272CB4',
    },
  });
