/*
 * Builds the root stack from the table of routes and gives every page in it a common frame. Which
 * routes exist depends on the login and on the onboarding steps, so access follows from
 * registration: a route whose condition no longer holds is taken out, and its open pages go with
 * it. The frame switches off the pages that are not in front.
 */
import { useIsFocused } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Surface } from '@/components/inSight/Surface';
import { inertProps } from '@/platform/inertProps/inertProps';
import { Stack } from '@/platform/screenStack/screenStack';
import { useAppSelector } from '@/store/hooks';

import { BottomNavigation } from './BottomNavigation/BottomNavigation';
import { useRenewalHold } from './guard/useRenewalHold';
import { routes } from './routes';
import { RouteScreen } from './RouteScreen/RouteScreen';
import { isTabName, ScreenNames } from './screenNames';
import { allowsBackSwipe, useBackSwipe } from './useBackSwipe';

/** iOS would present a true modal above the whole application, and so above the sheets, the toasts and the privacy cover. */
const MODAL_OPTIONS = {
  transparentModal: { presentation: 'containedTransparentModal', animation: 'fade' },
  fullScreenModal: { animation: 'slide_from_bottom' },
} satisfies Record<string, NativeStackNavigationOptions>;

export function RootStack() {
  const isGuest = useAppSelector(state => !state.auth.isAuthenticated);
  const { notificationStepCompleted, completed } = useAppSelector(state => state.onboarding);
  // The keys are the values that `when` may have in the table. A guest who has finished only the
  // notification step holds guest and onboardingDue; a member holds none, whatever is still open.
  const holds = {
    guest: isGuest,
    notificationStepDue: isGuest && !notificationStepCompleted,
    onboardingDue: isGuest && !completed,
  };
  // Tabs belong to BottomNavigation and are left out here, or they would be registered twice. A
  // route without `when` is there for everybody.
  const registered = Object.entries(routes).filter(([name, { when }]) => !isTabName(name) && (!when || holds[when]));

  return (
    <Stack.Navigator screenOptions={{ headerShown: false }} screenLayout={({ children }) => <Page>{children}</Page>}>
      {registered.map(([name, { presentation }]) => (
        <Stack.Screen
          key={name}
          name={name}
          component={name === ScreenNames.BottomNavigation ? BottomNavigation : RouteScreen}
          options={{ gestureEnabled: allowsBackSwipe(name), ...(presentation && MODAL_OPTIONS[presentation]) }}
        />
      ))}
    </Stack.Navigator>
  );
}

/** A page stays in sight under a see-through one, but must take no keys there. */
function Page({ children }: { children: ReactNode }) {
  // These hooks need the context of a single screen, which is why the frame is given as
  // screenLayout and not put around the navigator.
  const isFocused = useIsFocused();
  useRenewalHold();
  useBackSwipe();

  return (
    <View style={styles.page} {...inertProps(!isFocused)}>
      <Surface isShown={isFocused}>{children}</Surface>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
