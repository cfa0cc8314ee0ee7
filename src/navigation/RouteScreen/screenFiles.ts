import { type ComponentType, useEffect, useState } from 'react';

import { log } from '@/platform/log/log';
import { useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/sections';

import { firstRouteOf } from '../firstRouteOf';
import type { ScreenProps } from '../routeParams';
import { routes } from '../routes';
import { type ScreenName, ScreenNames } from '../screenNames';

type Screen = ComponentType<ScreenProps<ScreenName>>;
type ScreenFile = { kind: 'loading' } | { kind: 'failed'; retry: () => void } | { kind: 'ready'; Screen: Screen };

const LIKELY_SCREENS: ScreenName[] = ['Dashboard', 'Login', 'Otp', 'Operations', 'Profile', 'Discover', 'Campaigns'];
/** What a member mostly opens from a screen. */
const NEXT_SCREENS: Partial<Record<ScreenName, ScreenName[]>> = {
  Dashboard: ['CreditScorePaymentMethod', 'CreditScoreDetail'],
  CreditScorePaymentMethod: ['CreditScoreInformation'],
  CreditScoreInformation: ['PaymentResult', 'CreditScoreDetail'],
  PackagePurchase: ['PackageResult'],
};
const SETTLING_MS = 1500;

const loaded = new Map<ScreenName, Screen>();

async function fetchScreen(name: ScreenName) {
  try {
    // The route table has paired each screen with its own route's parameters.
    const Screen = (await routes[name].load?.()) as Screen | undefined;
    if (Screen) loaded.set(name, Screen);
    return Screen;
  } catch (error) {
    log.error(`The screen ${name} could not be loaded`, error);
    return undefined;
  }
}

/** For the time of the splash. A failure is met again, and shown, when the screen is opened. */
export function prefetchFirstScreen(state: RootState) {
  const first = firstRouteOf(state);
  void fetchScreen(first === ScreenNames.BottomNavigation ? ScreenNames.Dashboard : first);
}

/** Waits until the shown screen has settled. Returns the step that calls it off. */
function prefetch(names: ScreenName[]) {
  const timer = setTimeout(async () => {
    for (const name of names) await fetchScreen(name);
  }, SETTLING_MS);
  return () => clearTimeout(timer);
}

/** Those that nearly everybody opens after the first screen. */
export const prefetchLikelyScreens = () => prefetch(LIKELY_SCREENS);

export function useNextScreens(name: ScreenName) {
  const isMember = useAppSelector(state => state.auth.isAuthenticated);
  const next = isMember ? NEXT_SCREENS[name] : undefined;
  useEffect(() => next && prefetch(next), [next]);
}

/** A screen that has been fetched is there in the first drawing. */
export function useScreenFile(name: ScreenName): ScreenFile {
  const [file, setFile] = useState<ScreenFile>(() => {
    const Screen = loaded.get(name);
    return Screen ? { kind: 'ready', Screen } : { kind: 'loading' };
  });

  useEffect(() => {
    if (file.kind !== 'loading') return;
    void fetchScreen(name).then(Screen =>
      setFile(Screen ? { kind: 'ready', Screen } : { kind: 'failed', retry: () => setFile({ kind: 'loading' }) }),
    );
  }, [file.kind, name]);

  return file;
}
