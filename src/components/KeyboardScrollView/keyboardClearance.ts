/** Where something stands on the screen. */
export interface Span {
  top: number;
  bottom: number;
}

interface Scene {
  viewport: Span;
  /** All that scrolls. */
  content: Span;
  field: Span;
  keyboardTop: number;
}

/** Keeps the field's error line in sight too. */
const AIR_BELOW_FIELD = 40;

/** How much of a scroll view the keyboard covers, and the offset that brings a hidden field back above it. */
export function keyboardClearance({ viewport, content, field, keyboardTop }: Scene) {
  const visibleBottom = Math.min(viewport.bottom, keyboardTop);
  // Where there is little room, the field's top matters more than the air below it.
  const rise = Math.min(field.bottom + AIR_BELOW_FIELD - visibleBottom, field.top - viewport.top);
  return {
    covered: viewport.bottom - visibleBottom,
    offset: rise > 0 ? viewport.top - content.top + rise : undefined,
  };
}
