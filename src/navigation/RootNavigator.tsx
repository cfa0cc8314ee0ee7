/*
 * Mounts the navigation of the whole application and decides which pages it begins with. Nothing
 * is drawn until the start link is known; its pages, or else the first route for the state of the
 * store, become the initial stack. Links that arrive later are opened on top of what is there.
 * Each session has a number that serves as React key, so a new number throws away the old tree and
 * begins from the landing in the store.
 */
import { BaseNavigationContainer, LinkingContext } from '@react-navigation/native';
import { createRef, useEffect, useState } from 'react';

import { BottomSheetHost, type SheetHost } from '@/components/BottomSheet/BottomSheetHost';
import { useTheme } from '@/components/theme/useTheme';
import { AuthorizationModal } from '@/features/auth/AuthorizationModal/AuthorizationModal';
import { usePendingConfirmationCheck } from '@/features/auth/mfa/usePendingConfirmationCheck';
import { launchScreen } from '@/platform/launchScreen/launchScreen';
import { links } from '@/platform/links/links';
import { log } from '@/platform/log/log';
import { pageHistory } from '@/platform/pageHistory/pageHistory';
import { sessionTimeoutService } from '@/services/session/sessionTimeoutService';
import { useAppSelector, useAppStore } from '@/store/hooks';

import { firstRouteOf } from './firstRouteOf';
import { UnauthorizedAccessModal } from './guard/UnauthorizedAccessModal';
import { receiveLink } from './links/linking';
import { resumedAddress } from './links/resumedAddress';
import { navigateTo, navigationRef, rootRouteOf } from './navigationService';
import { RootStack } from './RootStack';
import type { Destination } from './routeParams';
import { prefetchLikelyScreens } from './RouteScreen/screenFiles';
import { ScreenNames } from './screenNames';
import { useBackAndForward } from './useBackAndForward';

// Links, Back and the address bar are ours: the library's own would put route parameters into the browser's history.
const NO_LIBRARY_LINKING = {};

/**
 * Lives outside the components because useLinks runs above the host that fills it. It is null
 * until Navigation is mounted.
 */
const sheetHostRef = createRef<SheetHost>();

/** The whole tree of screens. Every end of a session mounts it anew, so that nothing of a member stays in it. */
export function RootNavigator() {
  const { number, landing } = useAppSelector(state => state.session);
  const start = useLinks();
  usePendingConfirmationCheck();
  if (!start) return null;
  // The start pages hold only for the session in which they were found. If start.session is 0 and
  // a logout makes the number 1, they are passed over for the landing.
  if (number === start.session) return <Navigation key={number} pages={start.pages} isLinked={start.isLinked} />;

  const first: Destination =
    landing.screen === ScreenNames.Login
      ? { name: ScreenNames.Login, params: { initialTab: landing.initialTab } }
      : { name: ScreenNames.BottomNavigation };
  return <Navigation key={number} pages={[first]} isLinked={false} />;
}

/** Opens the links that arrive, and tells, once it is known, where the application begins. */
function useLinks() {
  const store = useAppStore();
  const [start, setStart] = useState<{ session: number; pages: Destination[]; isLinked: boolean }>();

  useEffect(() => {
    void links.getStartLink().then(link => {
      const linked = link ? receiveLink(store, pageHistory.isRevisit() ? resumedAddress(link) : link) : [];
      // Read after receiveLink, which is given the store too, so that the first route is chosen
      // from the state as the link left it.
      const state = store.getState();
      const isLinked = linked.length > 0;
      setStart({
        session: state.session.number,
        pages: isLinked ? linked : [{ name: firstRouteOf(state) }],
        isLinked,
      });
    });
    return links.subscribe(link => {
      const linked = receiveLink(store, link);
      // A link that yields no pages leaves open sheets alone.
      if (linked.length === 0) return;
      // Sheets are drawn over all routes, and would cover the linked page.
      sheetHostRef.current?.dismissClosable();
      for (const page of linked) navigateTo(page);
    });
  }, [store]);

  return start;
}

/**
 * The last of the pages is the one in front, and those before it lie beneath for Back. They are
 * read at mounting only, so new start pages need a new key.
 */
function Navigation({ pages, isLinked }: { pages: Destination[]; isLinked: boolean }) {
  const { theme } = useTheme();
  const isAwaitingConfirmation = useAppSelector(state => state.secureSdk.confirmationData.awaitingConfirmation);
  const updateHistory = useBackAndForward(isLinked);

  useEffect(prefetchLikelyScreens, []);

  // The first state sets off no onStateChange, so the history is brought up to date here. The
  // launch screen goes only once the navigator stands.
  const onReady = () => {
    updateHistory();
    launchScreen.hide();
  };
  // Moving between pages counts as use of the application and is reported to the session timeout.
  const onStateChange = () => {
    updateHistory();
    sessionTimeoutService.markActivity('navigation');
  };

  return (
    <LinkingContext value={NO_LIBRARY_LINKING}>
      <BaseNavigationContainer
        ref={navigationRef}
        theme={theme}
        initialState={{ routes: pages.map(rootRouteOf) }}
        onUnhandledAction={({ type }) => log.debug(`No open navigator knows the target of ${type}`)}
        onReady={onReady}
        onStateChange={onStateChange}
      >
        <BottomSheetHost ref={sheetHostRef}>
          <UnauthorizedAccessModal />
          <RootStack />
          {isAwaitingConfirmation && <AuthorizationModal />}
        </BottomSheetHost>
      </BaseNavigationContainer>
    </LinkingContext>
  );
}
