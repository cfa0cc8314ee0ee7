/*
 * Moves the start through three phases: 'starting' until the splash sequence resolves, 'ready'
 * while the first screen is drawn beneath the splash, and 'shown' once the splash may go. The
 * sequence is kept per store, outside the component, so a remount joins the running one.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { config } from '@/config';
import { storeFamily } from '@/platform/device/device';
import { monitoring } from '@/platform/monitoring/monitoring';
import { sessionTimeoutService } from '@/services/session/sessionTimeoutService';
import { useAppStore } from '@/store/hooks';
import type { AppStore } from '@/store/store';

import { runSplashSequence, startSessionTimeout } from './runSplashSequence';

/** The first screen is drawn under the splash for this long. */
const SPLASH_OVERLAP_MS = 500;

type StartUpPhase = 'starting' | 'ready' | 'shown';

/** A development build mounts the root more than once; the sequence runs once all the same. */
const sequences = new WeakMap<AppStore, Promise<void>>();

/**
 * Gives exactly one header. The Huawei value is looked at once iOS is ruled out, and Android is
 * what remains.
 */
function beaconHeaders(): Record<string, string> {
  if (storeFamily === 'ios') return { VXiOS: config.SECURITY_VALUE_IOS };
  if (config.SECURITY_VALUE_HUAWEI) return { VXHuawei: config.SECURITY_VALUE_HUAWEI };
  return { VXAndroid: config.SECURITY_VALUE_ANDROID };
}

export function useStartUp(startedAt: number, initializeSecureSdk: () => Promise<void>) {
  const store = useAppStore();
  const [phase, setPhase] = useState<StartUpPhase>('starting');

  const start = useEffectEvent(() => {
    const running = sequences.get(store);
    if (running) {
      // The earlier mount's cleanup also cleaned up the session timeout service, so it is
      // initialized again although the sequence is shared.
      startSessionTimeout(store.dispatch);
      return running;
    }
    monitoring.setBeaconHeaders(beaconHeaders());
    const sequence = runSplashSequence({ store, startedAt, initializeSecureSdk });
    // Stored without an `await` in between, so that a second mount finds the promise while the
    // first steps still run.
    sequences.set(store, sequence);
    return sequence;
  });

  useEffect(() => {
    // A failed start resolves too, once its alert is answered, so this phase is reached either
    // way.
    void start().then(() => setPhase('ready'));
    return () => sessionTimeoutService.cleanup();
  }, []);

  useEffect(() => {
    if (phase !== 'ready') return undefined;
    const timer = setTimeout(() => setPhase('shown'), SPLASH_OVERLAP_MS);
    return () => clearTimeout(timer);
  }, [phase]);

  // Both are true during 'ready', which is what makes the overlap.
  return { isReady: phase !== 'starting', isSplashShown: phase !== 'shown' };
}
