import type { ScrollView, ViewStyle } from 'react-native';

import { prefersReducedMotion } from '../motion/motion';

const DRAG_SLOP = 6;
const GLIDE_MS = 500;
const SNAPPING = 'x mandatory';

/** For each card of a row that comes to rest card by card: in the middle, or at a distance from the left edge. */
export const restingCard = (left?: number) =>
  ({
    scrollSnapAlign: left === undefined ? 'center' : 'start',
    scrollMarginLeft: left,
    scrollSnapStop: 'always',
  }) as ViewStyle;

const glide = (): ScrollBehavior => (prefersReducedMotion() ? 'instant' : 'smooth');

/**
 * A browser scrolls a row for fingers and touch pads only. This lets a mouse drag it, shows the whole of a card that
 * the keyboard reaches, and brings the row to rest on one of its stops, where there are any.
 */
export function followMouseAndKeys(
  list: Pick<ScrollView, 'getScrollableNode'> | null,
  getStops: () => number[] | undefined,
): (() => void) | undefined {
  const row: unknown = list?.getScrollableNode();
  if (!(row instanceof HTMLElement)) return undefined;
  const listening = new AbortController();
  const { signal } = listening;

  row.style.userSelect = 'none';
  row.style.scrollSnapType = getStops() ? SNAPPING : '';
  row.addEventListener('dragstart', event => event.preventDefault(), { signal });
  row.addEventListener('focusin', showFocusedCard, { signal });
  followMouse(row, getStops, signal);
  return () => listening.abort();
}

function showFocusedCard({ target }: FocusEvent) {
  if (target instanceof HTMLElement && target.matches(':focus-visible')) {
    target.scrollIntoView({ inline: 'center', block: 'nearest', behavior: glide() });
  }
}

function followMouse(row: HTMLElement, getStops: () => number[] | undefined, signal: AbortSignal) {
  let drag: { x: number; y: number; from: number; direction?: 'sideways' | 'upright' } | undefined;
  let resumeSnapping: ReturnType<typeof setTimeout> | undefined;

  function press({ pointerType, button, clientX, clientY }: PointerEvent) {
    if (pointerType === 'mouse' && button === 0) drag = { x: clientX, y: clientY, from: row.scrollLeft };
  }

  function move({ clientX, clientY }: PointerEvent) {
    if (!drag) return;
    const [dx, dy] = [clientX - drag.x, clientY - drag.y];
    if (Math.hypot(dx, dy) > DRAG_SLOP) drag.direction ??= Math.abs(dx) > Math.abs(dy) ? 'sideways' : 'upright';
    if (drag.direction !== 'sideways') return;
    clearTimeout(resumeSnapping);
    row.style.scrollSnapType = 'none';
    row.scrollLeft = drag.from - dx;
  }

  function release() {
    const ended = drag;
    const stops = getStops();
    drag = undefined;
    if (ended?.direction) swallowClick(row);
    if (ended?.direction !== 'sideways' || !stops) return;
    const at = row.scrollLeft;
    const next = at > ended.from ? stops.find(stop => stop >= at) : stops.findLast(stop => stop <= at);
    // The list has put a `scrollTo` with other arguments on its element.
    row.scroll({ left: next ?? at, behavior: glide() });
    resumeSnapping = setTimeout(() => row.style.setProperty('scroll-snap-type', SNAPPING), GLIDE_MS);
  }

  row.addEventListener('pointerdown', press, { signal });
  window.addEventListener('pointermove', move, { signal });
  window.addEventListener('pointerup', release, { signal });
  window.addEventListener('pointercancel', release, { signal });
}

/** The card has moved with the mouse, so the browser takes the end of the drag for a click on it. */
function swallowClick(row: HTMLElement) {
  const stop = (click: Event) => click.stopPropagation();
  row.addEventListener('click', stop, { capture: true });
  setTimeout(() => row.removeEventListener('click', stop, { capture: true }));
}
