import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { useAppSelector } from '@/store/hooks';

import { BottomNavigation } from './BottomNavigation/BottomNavigation';
import { firstRouteOf } from './firstRouteOf';
import { routes } from './routes';
import { RouteScreen } from './RouteScreen/RouteScreen';
import { isTabName, ScreenNames } from './screenNames';

const Stack = createNativeStackNavigator();

export function RootStack() {
  const isGuest = useAppSelector(state => !state.auth.isAuthenticated);
  const { notificationStepCompleted, completed } = useAppSelector(state => state.onboarding);
  const firstRoute = useAppSelector(firstRouteOf);
  const holds = {
    guest: isGuest,
    notificationStepDue: isGuest && !notificationStepCompleted,
    onboardingDue: isGuest && !completed,
  };
  const registered = Object.entries(routes).filter(([name, { when }]) => !isTabName(name) && (!when || holds[when]));

  return (
    // The first route also takes over when every open route has vanished, as the pre-login ones do at a login.
    <Stack.Navigator
      initialRouteName={isGuest ? firstRoute : ScreenNames.BottomNavigation}
      screenOptions={{ headerShown: false }}
    >
      <Stack.Screen
        name={ScreenNames.BottomNavigation}
        component={BottomNavigation}
        options={{ gestureEnabled: false }}
      />
      {registered.map(([name, { noBackSwipe, presentation }]) => (
        <Stack.Screen
          key={name}
          name={name}
          component={RouteScreen}
          options={{ gestureEnabled: !noBackSwipe, presentation }}
        />
      ))}
    </Stack.Navigator>
  );
}
