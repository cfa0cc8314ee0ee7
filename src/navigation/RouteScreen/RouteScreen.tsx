/*
 * Puts the layers around a screen: the announcement outermost, then the guard where the route asks
 * for one, then the fetched file with its error boundary and frame. The route's name leads through
 * all of them, as the key to the route table and to the file. `FetchedScreen` turns the state of
 * the file into a loading page, a failed page or the screen itself.
 */
import { useIsFocused, type ParamListBase, type RouteProp } from '@react-navigation/native';
import { useEffect, useRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ErrorBoundary } from '@/components/ErrorBoundary/ErrorBoundary';
import { MainButtonScope } from '@/components/PageFooter/mainButton';
import { ScreenWrapper } from '@/components/ScreenWrapper/ScreenWrapper';
import { announcePage } from '@/platform/pageTitle/pageTitle';

import { bottomTabTitles, TABS } from '../BottomNavigation/tabs';
import { ProtectedRoute } from '../guard/ProtectedRoute';
import type { ScreenProps } from '../routeParams';
import { routes } from '../routes';
import type { ScreenName } from '../screenNames';
import { FailedPage } from './FailedPage';
import { LoadingPage } from './LoadingPage';
import { useNextScreens, useScreenFile } from './screenFiles';

/** Draws any route as its line in the route table says. */
export function RouteScreen(props: { route: RouteProp<ParamListBase> }) {
  const { route } = props as ScreenProps<ScreenName>;
  const { guarded } = routes[route.name];
  // Only an element so far. A guard that denies the page never mounts it, so its hooks do not run
  // and its file is not fetched from here.
  const page = <FetchedScreen route={route} />;
  return <Announced name={route.name}>{guarded ? <ProtectedRoute>{page}</ProtectedRoute> : page}</Announced>;
}

/** Tells the browser, and with it a screen reader, whenever this page comes to the front. */
function Announced({ name, children }: { name: ScreenName; children: ReactNode }) {
  const page = useRef<View>(null);
  const isFocused = useIsFocused();
  const tab = TABS.find(it => it.name === name);
  const title = tab && bottomTabTitles[tab.icon];

  // What `announcePage` returns becomes the effect's cleanup, run when the page loses focus,
  // changes its title or is unmounted. A route that is no tab passes an undefined title.
  useEffect(() => (isFocused ? announcePage(page.current, title) : undefined), [isFocused, title]);

  return (
    <View ref={page} role="main" style={styles.page}>
      <MainButtonScope>{children}</MainButtonScope>
    </View>
  );
}

function FetchedScreen({ route }: ScreenProps<ScreenName>) {
  const file = useScreenFile(route.name);
  useNextScreens(route.name);
  // Comes after both hooks, whose order must not change between drawings. `file.retry` sets the
  // state back to loading, and that makes `useScreenFile` fetch again.
  if (file.kind === 'failed') return <FailedPage name={route.name} onRetry={file.retry} />;

  const content = file.kind === 'ready' ? <file.Screen route={route} /> : <LoadingPage name={route.name} />;
  // For a file that arrived but whose screen throws while drawing. The retry here is the
  // boundary's own and not the one that fetches the file.
  return (
    <ErrorBoundary
      name={`The screen ${route.name}`}
      fallback={retry => <FailedPage name={route.name} onRetry={retry} />}
    >
      {routes[route.name].framed ? <ScreenWrapper screenName={route.name}>{content}</ScreenWrapper> : content}
    </ErrorBoundary>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
