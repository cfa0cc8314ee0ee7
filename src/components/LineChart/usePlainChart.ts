import { useTheme } from '../theme/useTheme';

/** The looks of a chart on a plain card. Without them it lies on a dark ground of its own. */
export function usePlainChart() {
  const { colors } = useTheme().theme;
  return {
    styleProps: { chartBgColor: colors.background, textColor: colors.primaryText },
    gridProps: {
      gridLineVisibility: 0.6,
      gridLineTopY: 80,
      gradientStartOffset: '30%',
      gradientMidOffset: '50%',
      gradientStartColor: colors.primary,
    },
  };
}
