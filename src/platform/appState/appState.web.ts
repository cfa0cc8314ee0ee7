/*
 * Derives the application's state from the page's visibility, so 'inactive' is never reported
 * here.
 */
import type { AppStateName } from './appStateTypes';

export const getAppState = (): AppStateName => (document.visibilityState === 'hidden' ? 'background' : 'active');

export function onAppStateChange(listener: (state: AppStateName) => void): () => void {
  // The event carries no state, so the visibility is read anew each time it fires.
  const report = () => listener(getAppState());
  document.addEventListener('visibilitychange', report);
  return () => document.removeEventListener('visibilitychange', report);
}

/** A window that merely loses the focus is still in sight. */
export function onPresenceChange(listener: (event: AppStateName | 'blur' | 'focus') => void): () => void {
  return onAppStateChange(listener);
}
