/** A screen reader presses and types nothing: it scrolls, moves the focus, and enters what it was told. */
const READER_EVENTS = ['scroll', 'focusin', 'input'];
const TOUCH_EVENTS = ['pointerdown', 'pointermove', 'touchmove', 'wheel', 'keydown', ...READER_EVENTS];
const BEFORE_ANYBODY_STOPS_IT = { capture: true, passive: true };

/** All that a member does anywhere on the page, also in sheets and dialogs outside the root view. */
export function onPageTouch(listener: () => void): () => void {
  const report = (event: Event) => {
    const isHovering = event instanceof PointerEvent && event.type === 'pointermove' && event.buttons === 0;
    if (!isHovering) listener();
  };
  for (const type of TOUCH_EVENTS) window.addEventListener(type, report, BEFORE_ANYBODY_STOPS_IT);
  return () => {
    for (const type of TOUCH_EVENTS) window.removeEventListener(type, report, BEFORE_ANYBODY_STOPS_IT);
  };
}

/** The page has heard it by itself. */
export function reportPageTouch() {}
