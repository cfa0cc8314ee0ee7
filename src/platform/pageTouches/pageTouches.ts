const listeners = new Set<() => void>();

/**
 * A phone has no page around the root view, whose own handlers hear fingers, fields and presses. What they cannot hear
 * is reported here.
 */
export function onPageTouch(listener: () => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Something has moved on that no finger may have touched, as when a screen reader scrolls to what it reads next. */
export const reportPageTouch = () => listeners.forEach(listener => listener());
