/*
 * Holds the chart's arithmetic, free of React. `trendLayout` scales the sizes to the screen,
 * `placeMonths` turns amounts into coordinates with it, and `trendShapes` joins those into SVG
 * paths. `monthAt` goes the other way, from a touch to a month, and `tooltipBox` places the bubble
 * beside a point. They agree only while they are given the same layout.
 */
import { verticalRange } from '@/components/LineChart/chartGeometry';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

import type { TrendPoint } from '../../products';

const TOUCH_RADIUS = 16;
const TOOL_TIP_VERTICAL_OFFSET = 22;

export interface Spot {
  x: number;
  y: number;
}

/** A month's place. A value that was not reported has none. */
export interface MonthPlace {
  x: number;
  limitY?: number;
  debtY?: number;
  /** The debt equals the limit. */
  isFull: boolean;
}

export type TrendLayout = ReturnType<typeof trendLayout>;

export function trendLayout({ width, spacing, responsiveWidth, responsiveHeight }: ResponsiveHelpers) {
  const padding = spacing(30);
  const marginX = spacing(26);
  const plotHeight = responsiveHeight(200);
  return {
    padding,
    marginX,
    marginY: responsiveHeight(8),
    /** From the first month to the last. */
    plotWidth: width - 2 * padding - 2 * marginX,
    plotHeight,
    /** The plot stands this much higher than its scale, to clear the labels. */
    lift: responsiveHeight(30),
    width: width - 2 * padding,
    height: plotHeight + responsiveHeight(22),
    label: { top: plotHeight - responsiveHeight(23), width: responsiveWidth(46), height: responsiveHeight(40) },
    tooltip: { height: responsiveHeight(22), charWidth: responsiveWidth(7), padding: spacing(6) },
  };
}

export function placeMonths(data: TrendPoint[], layout: TrendLayout): MonthPlace[] {
  const { plotWidth, plotHeight, marginX, marginY, lift } = layout;
  const { minY, maxY } = verticalRange(
    data.flatMap(({ limit, debt }) => [limit, debt]).filter(value => value !== undefined),
  );
  // Larger amounts get a smaller y. With a height of 200, a margin of 8 and a lift of 30, `maxY`
  // lands at -22, the middle at 78 and `minY` at 178. The bounds must differ, or this divides by
  // zero.
  const yOf = (value?: number) =>
    value === undefined ? undefined : plotHeight * (1 - (value - minY) / (maxY - minY)) + marginY - lift;

  // A single month would give 0 / 0, so the divisor is at least 1 and that month stands at the
  // left margin.
  return data.map(({ limit, debt }, index) => ({
    x: marginX + (index * plotWidth) / Math.max(data.length - 1, 1),
    limitY: yOf(limit),
    debtY: yOf(debt),
    isFull: limit !== undefined && limit === debt,
  }));
}

/** The stretches of neighbouring months that have a value. A month without one is a gap. */
function runsOf(months: MonthPlace[], yOf: (month: MonthPlace) => number | undefined): Spot[][] {
  const runs: Spot[][] = [[]];
  for (const month of months) {
    const y = yOf(month);
    // A missing value opens a new run, so several in a row leave empty runs behind.
    if (y === undefined) runs.push([]);
    else runs.at(-1)?.push({ x: month.x, y });
  }
  // A line needs two spots. A lone month is dropped here and shows only as a point.
  return runs.filter(run => run.length > 1);
}

const through = (spots: Spot[]) => `M${spots.map(({ x, y }) => `${x.toFixed(1)} ${y.toFixed(1)}`).join('L')}`;

export function trendShapes(data: TrendPoint[], months: MonthPlace[], floor: number) {
  const limits = runsOf(months, month => month.limitY);
  const debts = runsOf(months, month => month.debtY);
  const overlaps = runsOf(months, month => (month.isFull ? month.limitY : undefined));
  // Roofs and bases both break wherever either value is missing, so their runs cover the same
  // months and can be paired by index for the band.
  const roofs = runsOf(months, month => (month.debtY === undefined ? undefined : month.limitY));
  const bases = runsOf(months, month => (month.limitY === undefined ? undefined : month.debtY));

  const lineOf = (runs: Spot[][]) => runs.map(through).join('');
  // Runs along the upper edge, back along the lower one from right to left, and closes. Without
  // the reversal the outline would cross itself.
  const between = (upper: Spot[], lower: Spot[] = []) => `${through([...upper, ...[...lower].reverse()])}Z`;
  const onFloor = (run: Spot[]) => run.map(({ x }) => ({ x, y: floor }));
  const areaOf = (runs: Spot[][]) => runs.map(run => between(run, onFloor(run))).join('');
  // An unreported debt counts as zero here. When no debt is above zero the areas stay empty, while
  // the lines are still drawn.
  const owing = data.filter(({ debt = 0 }) => debt > 0);

  return {
    band: roofs.map((roof, index) => between(roof, bases[index])).join(''),
    overlapArea: owing.some(({ limit, debt }) => limit === debt) ? areaOf(overlaps) : '',
    debtArea: owing.length > 0 ? areaOf(debts) : '',
    debtLine: lineOf(debts),
    limitLine: lineOf(limits),
    overlapLine: lineOf(overlaps),
  };
}

/** The month whose label, or else one of whose points, lies under a touch. */
export function monthAt({ x, y }: Spot, months: MonthPlace[], { label }: TrendLayout) {
  const isOnLabels = y >= label.top && y <= label.top + label.height;
  const touchesLabel = (month: MonthPlace) => isOnLabels && Math.abs(x - month.x) <= label.width / 2;
  const touchesPoint = (month: MonthPlace) =>
    [month.limitY, month.debtY].some(
      pointY => pointY !== undefined && Math.hypot(x - month.x, y - pointY) <= TOUCH_RADIUS,
    );

  // Labels win over points. `findIndex` gives -1 for no match, so the test must let 0, the first
  // month, through; two misses give undefined.
  return [months.findIndex(touchesLabel), months.findIndex(touchesPoint)].find(index => index >= 0);
}

/** Above the upper point and under the lower one; at the two ends, inside the chart. */
export function tooltipBox(text: string, point: Spot, isLower: boolean, layout: TrendLayout) {
  const { padding, plotWidth, marginY, tooltip } = layout;
  const width = text.length * tooltip.charWidth + 2 * tooltip.padding;
  // If the text is too wide for both limits, the right one wins, because `Math.min` is applied
  // last.
  const [first, last] = [padding / 2 + tooltip.padding, plotWidth - width + padding];
  // `top` first subtracts the bubble's height. Below a point, with a height of 22, a padding of 30
  // and a margin of 8, the bubble starts 23 under it.
  const shift = isLower ? TOOL_TIP_VERTICAL_OFFSET + padding / 2 + marginY : -TOOL_TIP_VERTICAL_OFFSET;
  return {
    left: Math.min(Math.max(point.x - width / 2, first), last),
    top: point.y - tooltip.height + shift,
    width,
    height: tooltip.height,
  };
}
