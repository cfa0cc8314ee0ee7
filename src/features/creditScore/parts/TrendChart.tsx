/*
 * Adapts score points to the shared line chart. The look comes from `usePlainChart`, and the title
 * and children go into the chart's top content.
 */
import type { ReactNode } from 'react';

import type { ElementIdProps } from '@/components/elementIds/elementIds';
import { LineChart } from '@/components/LineChart/LineChart';
import { usePlainChart } from '@/components/LineChart/usePlainChart';
import { Text } from '@/components/Text/Text';
import { useResponsive } from '@/components/theme/useResponsive';

import type { ScoreChartPoint } from '../scoreTrend';

interface TrendChartProps {
  points: ScoreChartPoint[];
  /**
   * An index into `points`, handed to the chart as its default month.
   */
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
  const look = usePlainChart();
  const { spacing } = useResponsive();

  // The height and the top content's style follow the spread look, so they win over it. An omitted
  // `height` still overwrites a `chartHeight` from the look, with undefined.
  return (
    <LineChart
      dataProps={{ data: points, defaultMonthIndex: selectedIndex }}
      styleProps={{
        ...look.styleProps,
        chartHeight: height,
        topContentStyle: { paddingHorizontal: spacing(16), paddingTop: spacing(16), gap: spacing(4) },
      }}
      gridProps={look.gridProps}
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
