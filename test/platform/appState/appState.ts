import type { AppStateName } from '@/platform/appState/appStateTypes';

let current: AppStateName = 'active';
const listeners = new Set<(state: AppStateName) => void>();

export const getAppState = () => current;

export function onAppStateChange(listener: (state: AppStateName) => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export const onPresenceChange = (listener: (state: AppStateName) => void) => onAppStateChange(listener);

export function changeAppState(state: AppStateName) {
  current = state;
  for (const listener of listeners) listener(state);
}

export function resetAppState() {
  current = 'active';
}
