import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

/** Page positions of the two edges that the sheet keeps to. */
export interface Edges {
  headerBottom: number;
  shortcutBottom: number;
}

/** A guest has no shortcuts, so for a guest their edge stays here. */
export const UNMEASURED: Edges = { headerBottom: 0, shortcutBottom: 500 };

const ANDROID_ALLOWANCE = 12;
const GUEST_ALLOWANCE = 30;

const DETECTION_THRESHOLD = -20;
const MIN_SWIPE_DISTANCE = 50;
/** In points per millisecond. */
const MIN_SWIPE_VELOCITY = 0.5;

type Scale = Pick<ResponsiveHelpers, 'responsiveHeight'>;

interface Layout extends Edges {
  /** The page's own, above the tab bar. */
  pageHeight: number;
  isGuest: boolean;
  isAndroid: boolean;
}

/** How much of the sheet shows at its two positions: under the shortcuts, and under the header. */
export function sheetHeights(
  { pageHeight, headerBottom, shortcutBottom, isGuest, isAndroid }: Layout,
  { responsiveHeight }: Scale,
) {
  const heightOffset = pageHeight - responsiveHeight(isAndroid ? ANDROID_ALLOWANCE : 0);
  // A zoomed window can spare little more than the handle, and must keep that in sight.
  const least = Math.min(responsiveHeight(100), pageHeight / 5);
  return {
    lower: Math.max(heightOffset - shortcutBottom + (isGuest ? GUEST_ALLOWANCE : 0), least),
    upper: Math.max(heightOffset - headerBottom, Math.min(responsiveHeight(200), pageHeight)),
  };
}

export const isMovingUp = ({ dx, dy }: { dx: number; dy: number }) => dy < DETECTION_THRESHOLD && -dy > Math.abs(dx);

export const isSwipeUp = ({ dy, vy }: { dy: number; vy: number }, { responsiveHeight }: Scale) =>
  -dy > responsiveHeight(MIN_SWIPE_DISTANCE) && Math.abs(vy) > MIN_SWIPE_VELOCITY;
