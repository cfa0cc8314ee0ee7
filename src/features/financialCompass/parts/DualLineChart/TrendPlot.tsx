/*
 * Draws limits and debts per month as one SVG. The months arrive already placed, `trendShapes`
 * turns them into path strings, and the component adds gradients, dashed separators and round
 * markers. Later elements cover earlier ones, so areas come first, then lines, then points, and
 * the overlap line lies over the limit line it follows. No state is kept here: the caller passes
 * the selected month as an index and must build `months` from the same `data` and `layout`.
 */
import { useId } from 'react';
import Svg, { Circle, G, Line, LinearGradient, Path, RadialGradient, Stop } from 'react-native-svg';

import { useTheme } from '@/components/theme/useTheme';

import type { TrendPoint } from '../../products';
import { trendShapes, type MonthPlace, type Spot, type TrendLayout } from './trendGeometry';

const LINE = { fill: 'none', strokeWidth: 2, strokeLinejoin: 'round' } as const;

interface TrendPlotProps {
  data: TrendPoint[];
  months: MonthPlace[];
  selected: number;
  layout: TrendLayout;
}

/** The grid, the two lines with their areas, and every month's points. */
export function TrendPlot({ data, months, selected, layout }: TrendPlotProps) {
  const { colors } = useTheme().theme;
  // Gradients are found by id, so the prefix keeps two charts on one page from using each other's
  // fills.
  const id = useId();
  const { lift, plotHeight } = layout;
  // With a plot height of 200 and a lift of 30 this is 170, where the areas end and their fades
  // reach zero opacity.
  const floor = plotHeight - lift;
  const shapes = trendShapes(data, months, floor);
  const fill = (name: string) => `url(#${id}${name})`;

  // User space ties the fade to the plot's own coordinates. With the default units it would
  // stretch to the bounding box of whichever path it fills.
  const fade = (name: string, color: string, end: number, stops: [offset: number, opacity: number][]) => (
    <LinearGradient id={id + name} gradientUnits="userSpaceOnUse" x1={0} x2={0} y1={-lift} y2={end}>
      {stops.map(([offset, opacity]) => (
        <Stop key={offset} offset={offset} stopColor={color} stopOpacity={opacity} />
      ))}
    </LinearGradient>
  );
  const glow = (name: string, color: string) => (
    <RadialGradient id={id + name}>
      <Stop offset={0.3} stopColor={color} stopOpacity={0.3} />
      <Stop offset={1} stopColor={color} stopOpacity={0} />
    </RadialGradient>
  );

  return (
    <Svg width={layout.width} height={layout.height}>
      {fade('band', colors.malachite, floor, [
        [0, 0.4],
        [0.3, 0.2],
        [1, 0],
      ])}
      {fade('overlap', colors.error, floor, [
        [0, 0.6],
        [1, 0],
      ])}
      {fade('debt', colors.orange, floor, [
        [0, 1],
        [0.6, 0.2],
        [1, 0],
      ])}
      {glow('limitGlow', colors.malachite)}
      {glow('debtGlow', colors.orange)}
      {months.slice(1).map(({ x }, index) => {
        // `slice(1)` shifts the positions by one, so `months[index]` is the month before `x`.
        // Months at 26 and 165 get their separator at 95.5.
        const between = (x + (months[index]?.x ?? x)) / 2;
        return (
          <Line
            key={index}
            x1={between}
            x2={between}
            y1={0}
            y2={floor}
            stroke={colors.borderColor}
            opacity={0.6}
            strokeDasharray="4 4"
          />
        );
      })}
      <Path d={shapes.band} fill={fill('band')} />
      <Path d={shapes.overlapArea} fill={fill('overlap')} />
      <Path d={shapes.debtArea} fill={fill('debt')} />
      <Path d={shapes.debtLine} stroke={colors.orange} {...LINE} />
      <Path d={shapes.limitLine} stroke={colors.malachite} {...LINE} />
      <Path d={shapes.overlapLine} stroke={colors.error} {...LINE} />
      {months.map(({ x, limitY, debtY, isFull }, index) => {
        const point = { x, isSelected: index === selected };
        return (
          <G key={index}>
            {limitY !== undefined && (
              <Point {...point} y={limitY} glow={fill('limitGlow')} color={isFull ? colors.error : colors.malachite} />
            )}
            {debtY !== undefined && (
              <Point {...point} y={debtY} glow={fill('debtGlow')} color={isFull ? colors.error : colors.orange} />
            )}
          </G>
        );
      })}
    </Svg>
  );
}

/**
 * The middle disc has the background colour and cuts the lines off around the dot, so it must come
 * after the glow and before the dot.
 */
function Point({ x, y, color, glow, isSelected }: Spot & { color: string; glow: string; isSelected: boolean }) {
  const { background } = useTheme().theme.colors;

  return (
    <>
      <Circle cx={x} cy={y} r={isSelected ? 26 : 15} fill={glow} />
      <Circle cx={x} cy={y} r={isSelected ? 13 : 8} fill={background} />
      <Circle cx={x} cy={y} r={isSelected ? 6 : 4} fill={color} />
    </>
  );
}
