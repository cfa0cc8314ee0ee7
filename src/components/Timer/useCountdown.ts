import { useLayoutEffect, useState, useSyncExternalStore } from 'react';

import { STORAGE_KEYS, storageService } from '@/services/storageService';
import { useAppSelector } from '@/store/hooks';

const DEFAULT_SECONDS = 180;

const readExpiry = () => Number(storageService.getStringItem(STORAGE_KEYS.OTP_DIES_AT)) || 0;
/** The storage announces no changes: the expiry is read anew at every drawing. */
const withoutNotice = () => () => {};

function createClock(remaining: number) {
  let nextTick: ReturnType<typeof setTimeout> | undefined;
  let onChange: (() => void) | undefined;

  function set(seconds: number) {
    remaining = Math.max(0, Math.floor(seconds));
    clearTimeout(nextTick);
    if (remaining > 0) nextTick = setTimeout(() => set(remaining - 1), 1000);
    onChange?.();
  }

  function subscribe(listener: () => void) {
    onChange = listener;
    return () => clearTimeout(nextTick);
  }

  return { set, subscribe, get: () => remaining };
}

/** The seconds left to type a one-time password. After a stay in the background the stored expiry tells them. */
export function useCountdown(startSeconds = DEFAULT_SECONDS) {
  const { appState, previousAppState } = useAppSelector(state => state.appConfigs);
  const expiry = useSyncExternalStore(withoutNotice, readExpiry);
  const [clock] = useState(() => createClock(startSeconds));
  const remaining = useSyncExternalStore(clock.subscribe, clock.get);

  // In this order: where both apply, the stored expiry wins.
  useLayoutEffect(() => clock.set(startSeconds), [clock, startSeconds]);
  useLayoutEffect(() => {
    const hasReturned = appState === 'active' && previousAppState && previousAppState !== 'active';
    if (hasReturned) clock.set(Math.round((expiry - Date.now()) / 1000));
  }, [clock, appState, previousAppState, expiry]);

  return { remaining, restart: () => clock.set(DEFAULT_SECONDS) };
}
