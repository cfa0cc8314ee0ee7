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

const GLIDE_MS = { shortest: 100, longest: 300 };

/** How long `animateTo` may take over a distance downwards, to set out at the speed of the finger that let go. */
export function glideTime(distance: number, speed: number) {
  if (distance * speed <= 0) return GLIDE_MS.longest;
  // Its curve begins at three times its mean speed.
  return Math.min(Math.max((3 * distance) / speed, GLIDE_MS.shortest), GLIDE_MS.longest);
}
