import { useLayoutEffect, useState, useSyncExternalStore } from 'react';

import { useAppSelector } from '@/store/hooks';

import { readOtpDeadline, secondsTo } from './otpDeadline';

const DEFAULT_SECONDS = 180;

/** The storage announces no changes: the deadline is read anew at every drawing. */
const withoutNotice = () => () => {};

function createClock(remaining: number) {
  let nextTick: ReturnType<typeof setTimeout> | undefined;
  let onChange: (() => void) | undefined;

  function set(seconds: number) {
    remaining = Math.max(0, Math.floor(seconds));
    clearTimeout(nextTick);
    if (remaining > 0 && onChange) nextTick = setTimeout(() => set(remaining - 1), 1000);
    onChange?.();
  }

  function subscribe(listener: () => void) {
    onChange = listener;
    set(remaining);
    return () => {
      onChange = undefined;
      clearTimeout(nextTick);
    };
  }

  return { set, subscribe, get: () => remaining };
}

/** The seconds left to type a one-time password. After a stay in the background the stored deadline tells them. */
export function useCountdown(startSeconds = DEFAULT_SECONDS) {
  const { appState, previousAppState } = useAppSelector(state => state.appConfigs);
  const deadline = useSyncExternalStore(withoutNotice, readOtpDeadline);
  const [clock] = useState(() => createClock(startSeconds));
  const remaining = useSyncExternalStore(clock.subscribe, clock.get);

  // In this order: where both apply, the stored deadline wins.
  useLayoutEffect(() => clock.set(startSeconds), [clock, startSeconds]);
  useLayoutEffect(() => {
    const hasReturned = appState === 'active' && previousAppState && previousAppState !== 'active';
    if (hasReturned) clock.set(secondsTo(deadline));
  }, [clock, appState, previousAppState, deadline]);

  /** Follows the newest code. Where none could be sent, the old one's time stays over. */
  function restart() {
    const newest = readOtpDeadline();
    clock.set(newest ? secondsTo(newest) : DEFAULT_SECONDS);
  }

  return { remaining, restart };
}
