import type { ResponsiveHelpers } from '../theme/useResponsive';

export interface ScorePoint {
  score: number;
  /** The month under the point. */
  ay: string;
  yil?: number | string;
}

export interface ChartSize {
  /** In points of the design frame. */
  chartHeight?: number;
  /** What the chart's parent adds to the page's margin on each side. */
  chartContainerMargin?: number;
}

const VERTICAL_PADDING_RATIO = 1.2;
const LEAST_SPAN = 80;

function medianOf(scores: number[]) {
  const sorted = [...scores].sort((a, b) => a - b);
  const middle = (sorted.length - 1) / 2;
  return ((sorted[Math.floor(middle)] ?? 0) + (sorted[Math.ceil(middle)] ?? 0)) / 2;
}

/** Leaves air above and below the scores, and keeps a few points' change from looking like a cliff. */
export function verticalRange(scores: number[]) {
  const lowest = Math.min(...scores);
  const highest = Math.max(...scores);
  const span = Math.max(highest - lowest, LEAST_SPAN, 0.1 * medianOf(scores));
  const centre = (highest + lowest) / 2;
  const reach = span / 2 + span * VERTICAL_PADDING_RATIO;
  return { minY: centre - reach, maxY: centre + reach };
}

/** Where everything stands on the canvas. */
export function chartGeometry(
  data: ScorePoint[],
  { chartHeight = 220, chartContainerMargin = 0 }: ChartSize,
  { width: windowWidth, spacing, responsiveWidth, responsiveHeight }: ResponsiveHelpers,
) {
  const padding = spacing(30);
  const marginX = spacing(26);
  const height = responsiveHeight(chartHeight);
  const plotWidth = windowWidth - 2 * (padding + spacing(chartContainerMargin) + marginX);
  const step = plotWidth / Math.max(data.length - 1, 1);
  const lift = responsiveHeight(30);
  const { minY, maxY } = verticalRange(data.map(point => point.score));

  const points = data.map((point, index) => ({
    ...point,
    x: index * step + marginX,
    y: height - ((point.score - minY) / (maxY - minY)) * height + responsiveHeight(20) - lift,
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
