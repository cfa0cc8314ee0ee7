/*
 * Builds the styles of the dashboard strip and exports the card measures that its scrolling
 * depends on.
 */
import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

import { stripCard } from '../parts/stripCard';

/**
 * Also used for the strip's snap interval, so a change here alters the snapping as well.
 */
export const CARD_WIDTH = 140;
export const CARD_GAP = 8;

export const nonLoginDashboardPackagesStyle = (theme: AppTheme, { spacing, responsiveWidth }: ResponsiveHelpers) =>
  StyleSheet.create({
    section: { gap: spacing(16) },
    card: {
      ...stripCard(theme),
      justifyContent: 'space-between',
      gap: spacing(12),
      width: responsiveWidth(CARD_WIDTH),
      padding: spacing(14),
    },
  });
