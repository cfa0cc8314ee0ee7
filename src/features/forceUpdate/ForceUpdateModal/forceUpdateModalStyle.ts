/*
 * Styles of the update sheet: a grey card with the headline and a picture, and below it the lead,
 * one bullet and the button.
 */
import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

/**
 * The picture is out of the flow: from -16 with a height of 155 it ends at 139, inside the card's
 * 144. The dot's centre, 7 + 3 = 10, meets the middle of a 20-high line.
 */
export const forceUpdateModalStyle = ({ colors }: AppTheme, { responsiveWidth, spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    content: { paddingHorizontal: responsiveWidth(16) },
    card: {
      height: 144,
      marginTop: 20,
      paddingHorizontal: spacing(20),
      justifyContent: 'center',
      borderRadius: 12,
      backgroundColor: '#F7F7F7',
    },
    headline: { lineHeight: 32 },
    picture: { position: 'absolute', top: -16, right: 0, width: 108, height: 155 },
    lead: { marginTop: spacing(24) },
    bullet: { flexDirection: 'row', gap: spacing(8), marginTop: spacing(12), marginBottom: spacing(24) },
    dot: { width: 6, height: 6, marginTop: 7, borderRadius: 3, backgroundColor: colors.primaryText },
    message: { flex: 1, lineHeight: 20 },
    button: { width: responsiveWidth(342), maxWidth: '100%', alignSelf: 'center' },
  });
