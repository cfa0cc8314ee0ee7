import { useId } from 'react';
import { Circle, Line, LinearGradient, Path, Stop, Svg } from 'react-native-svg';

import { useTheme } from '../theme/useTheme';
import type { ChartGeometry } from './chartGeometry';

type GradientStop = 'Start' | 'Mid' | 'End';

export type GridProps = Partial<Record<`gradient${GradientStop}${'Offset' | 'Color' | 'Opacity'}`, string>> & {
  gridLineTopY?: number;
  /** The opacity of the lines between the months. */
  gridLineVisibility?: number;
};

interface PlotProps {
  geometry: ChartGeometry;
  grid: GridProps;
  selectedIndex?: number;
  lineColor?: string;
  dotColor?: string;
}

/** The drawing alone: separators, area, line and dots. */
export function Plot({ geometry, grid, selectedIndex, lineColor, dotColor }: PlotProps) {
  const { colors } = useTheme().theme;
  const gradientId = useId();
  const { width, height, floor, lift, step, points } = geometry;
  const counted = points.filter(({ isUncounted }) => !isUncounted);

  const line = counted.map(({ x, y }) => `${x},${y}`).join(' L');
  const area = `M${counted[0]?.x},${floor} L${line} L${counted.at(-1)?.x},${floor} Z`;
  const stop = (name: GradientStop, offset: string, color: string, opacity: string) => (
    <Stop
      offset={grid[`gradient${name}Offset`] ?? offset}
      stopColor={grid[`gradient${name}Color`] ?? color}
      stopOpacity={grid[`gradient${name}Opacity`] ?? opacity}
    />
  );

  return (
    <Svg width={width} height={height} viewBox={`0 0 ${width} ${height}`} aria-hidden>
      <LinearGradient id={gradientId} x1={0} y1={0} x2={0} y2={1}>
        {stop('Start', '0%', '#D9D9D9', '0.3')}
        {stop('Mid', '90%', colors.primary, '0.15')}
        {stop('End', '100%', colors.primary, '0')}
      </LinearGradient>
      {points.slice(1).map(({ x }) => (
        <Line
          key={x}
          x1={x - step / 2}
          x2={x - step / 2}
          y1={(grid.gridLineTopY ?? 0) - lift}
          y2={height}
          stroke={colors.borderColor}
          strokeDasharray="4 4"
          opacity={grid.gridLineVisibility ?? 0.2}
        />
      ))}
      {counted.some(({ score }) => score > 0) && <Path d={area} fill={`url(#${gradientId})`} />}
      {counted.length > 0 && <Path d={`M${line}`} stroke={lineColor ?? colors.primary} strokeWidth={2} fill="none" />}
      {points.map(
        ({ x, y, isUncounted }, index) =>
          !isUncounted && (
            <Circle
              key={x}
              cx={x}
              cy={y}
              r={index === selectedIndex ? 12 : 6}
              strokeWidth={index === selectedIndex ? 10 : 4}
              stroke={colors.background}
              fill={dotColor ?? colors.primary}
            />
          ),
      )}
    </Svg>
  );
}
