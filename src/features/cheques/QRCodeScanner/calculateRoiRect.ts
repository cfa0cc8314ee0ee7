const SCAN_WINDOW_RATIO = 0.6;

/** The square in the middle of the screen. It only guides the hand: a code anywhere in sight is read. */
export function calculateRoiRect(width: number, height: number) {
  const size = Math.min(width, height) * SCAN_WINDOW_RATIO;
  return { size, left: (width - size) / 2, top: (height - size) / 2 };
}

export type RoiRect = ReturnType<typeof calculateRoiRect>;
