import type { View } from 'react-native';

import { textEntry } from '../textEntry/textEntry.web';

type Unsubscribe = (() => void) | undefined;

/** A wheel or a touch pad keeps sending events while it runs out; after this much silence it has been turned anew. */
const PAUSE_MS = 150;

/** Reports the beginning of each vertical turn of the wheel over an area. */
export function onWheelTurn(area: View | null, listener: (direction: 'up' | 'down') => void): Unsubscribe {
  if (!(area instanceof HTMLElement)) return undefined;
  let last = { at: -Infinity, direction: '' };
  const report = ({ deltaX, deltaY, ctrlKey: isZooming, timeStamp }: WheelEvent) => {
    if (isZooming || Math.abs(deltaY) <= Math.abs(deltaX)) return;
    const direction = deltaY > 0 ? 'down' : 'up';
    if (direction !== last.direction || timeStamp - last.at > PAUSE_MS) listener(direction);
    last = { at: timeStamp, direction };
  };
  area.addEventListener('wheel', report, { passive: true });
  return () => area.removeEventListener('wheel', report);
}

/** Reports that the keyboard, not a press, has brought the focus to something within an area. */
export function onKeyboardFocus(area: View | null, listener: () => void): Unsubscribe {
  if (!(area instanceof HTMLElement)) return undefined;
  const report = ({ target }: FocusEvent) => {
    if (target instanceof Element && target.matches(':focus-visible')) listener();
  };
  area.addEventListener('focusin', report);
  return () => area.removeEventListener('focusin', report);
}

const SLIDER_KEYS: Partial<Record<string, number>> = {
  ArrowRight: 1,
  ArrowUp: 1,
  ArrowLeft: -1,
  ArrowDown: -1,
  Home: -Infinity,
  End: Infinity,
};

/** Reports by how many steps a key moves a slider's thumb. Neither the key nor a finger on the thumb scrolls the page. */
export function onSliderKey(thumb: View | null, listener: (steps: number) => void): Unsubscribe {
  if (!(thumb instanceof HTMLElement)) return undefined;
  const report = (event: KeyboardEvent) => {
    const steps = SLIDER_KEYS[event.key];
    if (!steps || event.altKey || event.metaKey) return;
    event.preventDefault();
    listener(steps);
  };
  thumb.style.touchAction = 'none';
  thumb.addEventListener('keydown', report);
  return () => thumb.removeEventListener('keydown', report);
}

/** Keys scroll what holds the focus. An area with nothing in it to take the focus takes it itself. */
export function letKeysScroll(scroller: unknown) {
  if (!(scroller instanceof HTMLElement)) return;
  const hasControl = scroller.querySelector(':is(button, input, textarea):enabled, a[href], [tabindex="0"]') !== null;
  if (!hasControl && scroller.scrollHeight > scroller.clientHeight) scroller.tabIndex = 0;
  else scroller.removeAttribute('tabindex');
}

/** A cover that rises between a mouse button's going down and coming up would swallow that click. */
export function letPressFinish(cover: View | null) {
  if (!(cover instanceof HTMLElement)) return;
  cover.style.pointerEvents = 'none';
  textEntry.afterPress(() => cover.style.removeProperty('pointer-events'));
}

/** What a focused field takes for itself, and what belongs to the browser, is no press on the page. */
function isPress({ target, key, ctrlKey, metaKey, altKey }: KeyboardEvent) {
  if (ctrlKey || metaKey || altKey || /^F\d/.test(key)) return false;
  const isField = target instanceof Element && target.matches('input, textarea');
  return !isField || ['Tab', 'Enter', 'Escape'].includes(key);
}

/**
 * A cover stops keys, and a screen reader's presses, as it stops fingers: for all that comes before it in the page. The
 * focus stays where it is. Tab leads to the cover's own button, and the focus comes back once the cover has gone.
 */
export function keepKeysOut(cover: View | null): Unsubscribe {
  if (!(cover instanceof HTMLElement)) return undefined;
  const listening = new AbortController();
  const options = { capture: true, signal: listening.signal };
  let covered: EventTarget | null = null;

  const isBelow = (target: EventTarget | null) =>
    target instanceof Node && Boolean(cover.compareDocumentPosition(target) & Node.DOCUMENT_POSITION_PRECEDING);
  const stop = (event: Event) => {
    event.preventDefault();
    event.stopPropagation();
  };

  const onKeyDown = (event: KeyboardEvent) => {
    if (!isBelow(event.target) || !isPress(event)) return;
    stop(event);
    if (event.key === 'Tab') cover.querySelector('button')?.focus();
  };
  // No mouse has brought this one about, nor a script.
  const onClick = (event: MouseEvent) => {
    if (event.detail === 0 && event.isTrusted && isBelow(event.target)) stop(event);
  };

  window.addEventListener('keydown', onKeyDown, options);
  window.addEventListener('click', onClick, options);
  cover.addEventListener('mousedown', event => event.preventDefault(), options);
  cover.addEventListener('focusin', event => (covered ??= event.relatedTarget), options);
  return () => {
    listening.abort();
    const isLost = document.activeElement === document.body || cover.contains(document.activeElement);
    if (isLost && covered instanceof HTMLElement) covered.focus({ preventScroll: true });
  };
}
