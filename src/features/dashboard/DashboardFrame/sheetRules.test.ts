/*
 * Pins the sheet's two heights and the swipe that raises it, on a phone where the scaled
 * allowances come out one to one.
 */
import { responsiveHelpers } from '@/components/theme/responsiveHelpers';

import { isMovingUp, isSwipeUp, sheetHeights, UNMEASURED } from './sheetRules';

const phone = responsiveHelpers({ width: 390, height: 812 });
const member = { pageHeight: 684, headerBottom: 90, shortcutBottom: 420, isGuest: false, isAndroid: false };

// For the member, 684 - 420 = 264 and 684 - 90 = 594. In the zoomed window a fifth of 190 leaves
// 38.
it.each([
  ['a member', member, { lower: 264, upper: 594 }],
  ['a member on Android', { ...member, isAndroid: true }, { lower: 252, upper: 582 }],
  ['a guest, before any measuring', { ...member, ...UNMEASURED, isGuest: true }, { lower: 214, upper: 684 }],
  ['a zoomed window', { ...member, pageHeight: 190 }, { lower: 38, upper: 190 }],
  ['edges that leave no room', { ...member, headerBottom: 600, shortcutBottom: 700 }, { lower: 100, upper: 200 }],
])('places the sheet for %s', (_, layout, heights) => {
  expect(sheetHeights(layout, phone)).toEqual(heights);
});

// Both limits are strict, so a travel of exactly 50 fails; -70 across against -60 up counts as
// sideways.
it.each([
  [{ dx: 0, dy: -60, vy: -0.6 }, true],
  [{ dx: 0, dy: -60, vy: -0.4 }, false],
  [{ dx: 0, dy: -50, vy: -2 }, false],
  [{ dx: -70, dy: -60, vy: -2 }, false],
  [{ dx: 0, dy: 60, vy: 2 }, false],
])('raises the sheet for the swipe %j: %s', (gesture, raises) => {
  expect(isMovingUp(gesture) && isSwipeUp(gesture, phone)).toBe(raises);
});
