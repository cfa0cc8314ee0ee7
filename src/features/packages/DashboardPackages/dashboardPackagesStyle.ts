/*
 * Styles the dashboard's package section and its offer cards.
 */
import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

import { stripCard } from '../parts/stripCard';

/**
 * The shared card style is spread first, so the width and padding given here win over its own. The
 * growing title pushes the price to the bottom of the card.
 */
export const dashboardPackagesStyle = (theme: AppTheme, { spacing, fontScale, responsiveWidth }: ResponsiveHelpers) =>
  StyleSheet.create({
    section: { gap: spacing(16) },
    offer: { ...stripCard(theme), width: responsiveWidth(157), padding: spacing(16) },
    offerTitle: { flexGrow: 1, marginBottom: spacing(16) },
    // Keeps its line while the catalogue is on its way.
    price: { minHeight: fontScale(24), lineHeight: fontScale(24) },
  });
