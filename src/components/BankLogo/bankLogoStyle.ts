/*
 * Holds the plate and logo measures for the two variants of `BankLogo`, small on a card and larger
 * on a page.
 */
import { StyleSheet } from 'react-native';

import { Palette } from '../theme/palette';
import type { AppTheme } from '../theme/themes';
import type { ResponsiveHelpers } from '../theme/useResponsive';

/**
 * A palette colour, not a theme colour, because the plate beneath the name stays white in a dark
 * theme too.
 */
export const INK = Palette.GOVERNOR_BAY;

/**
 * `BankLogo` builds the keys from its variant, as 'card' plus 'Plate' or 'Logo', so a renamed key
 * must be changed there as well. The logo boxes have fixed sizes, which hold the place while a
 * picture loads.
 */
export const bankLogoStyle = ({ radius, colors }: AppTheme, { spacing, responsiveWidth }: ResponsiveHelpers) =>
  StyleSheet.create({
    plate: {
      alignSelf: 'flex-start',
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: radius.sm,
      backgroundColor: Palette.WHITE,
    },
    cardPlate: {
      minWidth: responsiveWidth(96),
      maxWidth: responsiveWidth(150),
      minHeight: responsiveWidth(40),
      paddingHorizontal: spacing(8),
    },
    cardLogo: { width: responsiveWidth(88), height: responsiveWidth(26) },
    pagePlate: {
      maxWidth: '100%',
      minHeight: responsiveWidth(52),
      paddingHorizontal: spacing(16),
      borderWidth: 1,
      borderColor: colors.borderColor,
    },
    pageLogo: { width: responsiveWidth(124), height: responsiveWidth(35) },
  });
