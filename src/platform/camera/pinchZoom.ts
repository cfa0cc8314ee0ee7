interface Finger {
  pageX: number;
  pageY: number;
}

/** How much of the camera's range is gained by moving two fingers twice as far apart. */
const ZOOM_PER_DOUBLING = 0.25;

export function spreadOf([first, second]: readonly Finger[]) {
  return first && second ? Math.hypot(first.pageX - second.pageX, first.pageY - second.pageY) : 0;
}

/** From 0 to 1. A spread of 0 is a moment with fewer than two fingers. */
export function zoomAfter(zoom: number, spreadBefore: number, spread: number) {
  if (!spreadBefore || !spread) return zoom;
  return Math.min(1, Math.max(0, zoom + Math.log2(spread / spreadBefore) * ZOOM_PER_DOUBLING));
}
