/*
 * Narrows the system's application states to `AppStateName`, both for a single read and for
 * listeners. Each subscription returns the function that ends it.
 */
import { AppState, Platform } from 'react-native';

import type { AppStateName } from './appStateTypes';

const named = (state: string | null): AppStateName =>
  state === 'active' || state === 'background' ? state : 'inactive';

export function getAppState(): AppStateName {
  const state = AppState.currentState;
  // An unknown state must be caught before `named`, which would make it 'inactive': a null state
  // reads as 'active' here.
  return !state || state === 'unknown' ? 'active' : named(state);
}

export function onAppStateChange(listener: (state: AppStateName) => void): () => void {
  const subscription = AppState.addEventListener('change', state => listener(named(state)));
  return () => subscription.remove();
}

/** The earliest word that the application is leaving the member's sight, or is back: Android's is its focus. */
export function onPresenceChange(listener: (event: AppStateName | 'blur' | 'focus') => void): () => void {
  if (Platform.OS !== 'android') return onAppStateChange(listener);
  // The listener gets the event's own name here, 'blur' or 'focus', and no `AppStateName`.
  const subscriptions = (['blur', 'focus'] as const).map(event =>
    AppState.addEventListener(event, () => listener(event)),
  );
  return () => subscriptions.forEach(subscription => subscription.remove());
}
