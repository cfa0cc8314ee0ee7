const listeners = new Set<() => boolean>();

export function onHardwareBack(listener: () => boolean): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/** Presses Android's back key, and tells whether somebody kept the press from the navigator. */
export function pressHardwareBack(): boolean {
  return [...listeners].reverse().some(listener => listener());
}
