/*
 * Styles the chart's touch surface and what is laid over it. The surface takes its size from the
 * same `trendLayout` that places the months, so touch positions and drawn points share one scale.
 */
import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

import { trendLayout } from './trendGeometry';

/** A browser keeps upright drags for the page, and leaves sideways ones to the chart. */
const sidewaysTouch = { cursor: 'pointer', userSelect: 'none', touchAction: 'pan-y' } as const;

export function dualLineChartStyle({ colors, radius }: AppTheme, responsive: ResponsiveHelpers) {
  const { width, height } = trendLayout(responsive);
  // Labels and tooltips ignore pointers, so a touch on them reaches the surface underneath.
  const box = {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.sm,
    pointerEvents: 'none',
  } as const;

  return StyleSheet.create({
    surface: { alignSelf: 'center', width, height, ...sidewaysTouch },
    layer: { position: 'absolute', inset: 0, pointerEvents: 'none' },
    label: { ...box, gap: responsive.spacing(2) },
    selectedLabel: { backgroundColor: colors.primary },
    tooltip: box,
  });
}
