import type { ReactNode } from 'react';

import type { ElementIdProps } from '@/components/elementIds/elementIds';
import { LineChart } from '@/components/LineChart/LineChart';
import { Text } from '@/components/Text/Text';
import { useResponsive } from '@/components/theme/useResponsive';
import { useTheme } from '@/components/theme/useTheme';

import type { ScoreChartPoint } from '../scoreTrend';

interface TrendChartProps {
  points: ScoreChartPoint[];
  selectedIndex: number;
  title: string;
  titleIds?: ElementIdProps;
  /** Of the plot, in points of the design frame. */
  height?: number;
  /** Stands under the title. */
  children?: ReactNode;
}

/** The score's months on a plain card. */
export function TrendChart({ points, selectedIndex, title, titleIds, height, children }: TrendChartProps) {
  const { colors } = useTheme().theme;
  const { spacing } = useResponsive();

  return (
    <LineChart
      dataProps={{ data: points, defaultMonthIndex: selectedIndex }}
      styleProps={{
        chartHeight: height,
        chartBgColor: colors.background,
        textColor: colors.primaryText,
        topContentStyle: { paddingHorizontal: spacing(16), paddingTop: spacing(16), gap: spacing(4) },
      }}
      gridProps={{
        gridLineVisibility: 0.6,
        gridLineTopY: 80,
        gradientStartOffset: '30%',
        gradientMidOffset: '50%',
        gradientStartColor: colors.primary,
      }}
      topContentChildren={
        <>
          <Text role="heading" font="SpaceGroteskSemiBold" variant="lg" {...titleIds}>
            {title}
          </Text>
          {children}
        </>
      }
    />
  );
}
