/** A phone has no page around the root view: its touches are heard by that view's own handlers. */
export function onPageTouch(_listener: () => void): () => void {
  return () => {};
}
