/*
 * Builds the styles shared by the packages section, its offer cards and its footer from the theme
 * and the responsive helpers.
 */
import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

import { stripCard } from '../parts/stripCard';

/**
 * The shared card style is spread first, so the keys after it win. Heights are minimums, which
 * lets a longer text stretch its row. The flex on text takes up the spare width and so pushes the
 * icon behind it to the edge.
 */
export const packagesStyle = (theme: AppTheme, { spacing, responsiveWidth }: ResponsiveHelpers) =>
  StyleSheet.create({
    section: { gap: spacing(16) },
    text: { flex: 1 },
    offer: {
      ...stripCard(theme),
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing(4),
      width: responsiveWidth(150),
      minHeight: responsiveWidth(56),
      paddingLeft: spacing(12),
      paddingRight: spacing(8),
    },
    footer: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing(12),
      minHeight: responsiveWidth(75),
      paddingHorizontal: spacing(16),
      borderRadius: theme.radius.sm,
      backgroundColor: theme.colors.body600,
    },
    arrowDisc: { padding: spacing(6), borderRadius: theme.radius.xl, backgroundColor: theme.colors.primary },
  });
