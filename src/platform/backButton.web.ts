/** A browser has no back key that a page could keep to itself. */
export function onHardwareBack(_listener: () => boolean): () => void {
  return () => {};
}
