/** A height in points, or a share of the window's height. */
export type SnapPoint = number | `${number}%`;

/** How far ahead a flick carries the sheet, in milliseconds of its speed. */
const FLICK_MS = 150;

export function heightOf(snapPoint: SnapPoint, windowHeight: number) {
  return typeof snapPoint === 'number' ? snapPoint : (parseFloat(snapPoint) * windowHeight) / 100;
}

interface Release {
  /** The heights at which the sheet can rest. */
  heights: readonly number[];
  /** How much of the sheet shows. */
  height: number;
  /** In points per millisecond, downwards. */
  speed: number;
  canClose: boolean;
}

/** The index of the height at which a sheet comes to rest when it is let go; -1 when it closes. */
export function restingIndex({ heights, height, speed, canClose }: Release) {
  const aim = height - speed * FLICK_MS;
  if (canClose && aim < Math.min(...heights) * 0.6) return -1;
  const distances = heights.map(candidate => Math.abs(candidate - aim));
  return distances.indexOf(Math.min(...distances));
}
