import type { ResponsiveHelpers } from '../theme/useResponsive';

export interface ScorePoint {
  score: number;
  /** The month under the point. */
  ay: string;
  yil?: number | string;
  /** No figure has come for the month, which then has no point. */
  isUncounted?: true;
  /** `LineChartWithTabs` shows the value in red. */
  warning?: boolean;
}

export interface ChartSize {
  /** In points of the design frame. */
  chartHeight?: number;
  /** What the chart's parent adds to the page's margin on each side. */
  chartContainerMargin?: number;
}

const VERTICAL_PADDING_RATIO = 1.2;

/** How a kind of figure lies on the canvas. */
interface Scale {
  /** A smaller spread of values is drawn as flat as if it were this one. */
  leastSpan: number;
  /** How far the curve is moved down, in points of the design frame. */
  drop: number;
}

const SCORES: Scale = { leastSpan: 80, drop: 20 };
export const COUNTS: Scale = { leastSpan: 6, drop: 60 };

function medianOf(values: number[]) {
  const sorted = [...values].sort((a, b) => a - b);
  const middle = (sorted.length - 1) / 2;
  return ((sorted[Math.floor(middle)] ?? 0) + (sorted[Math.ceil(middle)] ?? 0)) / 2;
}

/** Leaves air above and below the values, and keeps a small change from looking like a cliff. */
export function verticalRange(values: number[], { leastSpan } = SCORES) {
  const lowest = Math.min(...values);
  const highest = Math.max(...values);
  const span = Math.max(highest - lowest, leastSpan, 0.1 * medianOf(values));
  const centre = (highest + lowest) / 2;
  const reach = span / 2 + span * VERTICAL_PADDING_RATIO;
  return { minY: centre - reach, maxY: centre + reach };
}

/** Where everything stands on the canvas. */
export function chartGeometry(
  data: ScorePoint[],
  { chartHeight = 220, chartContainerMargin = 0 }: ChartSize,
  { width: windowWidth, spacing, responsiveWidth, responsiveHeight }: ResponsiveHelpers,
  scale = SCORES,
) {
  const padding = spacing(30);
  const marginX = spacing(26);
  const height = responsiveHeight(chartHeight);
  const plotWidth = windowWidth - 2 * (padding + spacing(chartContainerMargin) + marginX);
  const step = plotWidth / Math.max(data.length - 1, 1);
  const lift = responsiveHeight(30);
  const { minY, maxY } = verticalRange(
    data.map(point => point.score),
    scale,
  );

  const points = data.map((point, index) => ({
    ...point,
    x: index * step + marginX,
    y: height - ((point.score - minY) / (maxY - minY)) * height + responsiveHeight(scale.drop) - lift,
  }));

  /** The bubble of a point at either end leans inwards. */
  function bubbleOf(index: number) {
    const { score = 0, x = 0, y = 0 } = points[index] ?? {};
    const width = String(score).length * responsiveWidth(9) + 2 * spacing(10);
    const bubbleHeight = responsiveHeight(29);
    let left = x - width / 2;
    if (index === points.length - 1) left = plotWidth - width + padding;
    if (index === 0) left = padding / 2 + spacing(10);
    return { left, top: y - bubbleHeight - spacing(22), width, height: bubbleHeight };
  }

  return { width: plotWidth + 2 * marginX, height, floor: height - lift, lift, step, points, bubbleOf };
}

export type ChartGeometry = ReturnType<typeof chartGeometry>;
