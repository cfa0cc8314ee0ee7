import { useLayoutEffect, useRef } from 'react';

import { followBackRule } from '@/components/screenHooks/backRules';
import { onBackButton } from '@/platform/backButton/backButton';
import { pageHistory } from '@/platform/pageHistory/pageHistory';
import { useAppStore } from '@/store/hooks';
import type { RootState } from '@/store/sections';

import { addressOf } from './links/addressOf';
import { goBack, navigationRef, openAbove } from './navigationService';
import type { Destination } from './routeParams';
import { routes } from './routes';
import { type ScreenName, ScreenNames } from './screenNames';

const DASHBOARD: Destination = { name: ScreenNames.Dashboard };
const STARTING_POINTS: ScreenName[] = [ScreenNames.Dashboard, ScreenNames.NotificationRequest, ScreenNames.Onboarding];

/** The pages that Back would walk through, the shown one last. Behind any sole page lies the dashboard. */
function currentTrail(): Destination[] {
  const pages = (navigationRef.getRootState()?.routes ?? []).map(({ name, params, state }) =>
    name === ScreenNames.BottomNavigation ? (state?.routes[state.index ?? 0] ?? DASHBOARD) : { name, params },
  ) as Destination[];
  return pages[0] && STARTING_POINTS.includes(pages[0].name) ? pages : [DASHBOARD, ...pages];
}

/** A page that no link opens keeps the address of the page below it, so a reload comes as close as it can. */
function addressesOf(trail: Destination[]) {
  let below = '/';
  return trail.map(page => (below = addressOf(page) ?? below));
}

/** Codes, payments and results are reached by their own steps alone. */
function isStep(name: ScreenName) {
  const { noBackSwipe, presentation } = routes[name];
  return Boolean(noBackSwipe || presentation) || name === ScreenNames.ResetPassword;
}

function mayReopen({ name }: Destination, { auth }: RootState) {
  if (isStep(name) || auth.accountInfo.passwordExpired) return false;
  return name !== ScreenNames.Login || !auth.isAuthenticated;
}

/** A step's parameters may hold a card, which must not outlive its page. */
const asLeft = (page: Destination): Destination => (isStep(page.name) ? { name: page.name } : page);

/**
 * Leads the system's Back through the shown screen's rule, and keeps the browser's history in step with the
 * screens. Returns the step to run after every move. Without a link, the address is "/" until the first move.
 */
export function useBackAndForward(isLinked: boolean) {
  const store = useAppStore();
  /** The trail, followed by the pages that were left by going back. */
  const visited = useRef<Destination[]>([]);
  const hasMoved = useRef(isLinked);

  // Before any sheet's own handler, so that an open sheet is asked first.
  useLayoutEffect(() => {
    const stopBack = onBackButton(button => {
      if (followBackRule(button)) return true;
      if (!navigationRef.isReady() || currentTrail().length === 1) return false;
      goBack();
      return true;
    });
    const stopFollowing = pageHistory.follow(depth => {
      for (const page of visited.current.slice(currentTrail().length, depth + 1)) {
        if (!mayReopen(page, store.getState())) return;
        openAbove(page);
      }
    });
    return () => {
      stopBack();
      stopFollowing();
    };
  }, [store]);

  return () => {
    if (!navigationRef.isReady()) return;
    const trail = currentTrail();
    const known = visited.current;
    const isOnKnownWay = trail.every((page, depth) => page.name === known[depth]?.name);
    if (known.length > 0 && !(isOnKnownWay && trail.length === known.length)) hasMoved.current = true;
    visited.current = isOnKnownWay ? [...trail, ...known.slice(trail.length).map(asLeft)] : trail;
    pageHistory.show(hasMoved.current ? addressesOf(trail) : trail.map(() => '/'));
  };
}
