import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { useAppSelector } from '@/store/hooks';

import { BottomNavigation } from './BottomNavigation/BottomNavigation';
import { routes } from './routes';
import { RouteScreen } from './RouteScreen/RouteScreen';
import { isTabName, ScreenNames } from './screenNames';

const Stack = createNativeStackNavigator();

export function RootStack() {
  const isGuest = useAppSelector(state => !state.auth.isAuthenticated);
  const { notificationStepCompleted, completed } = useAppSelector(state => state.onboarding);
  const holds = {
    guest: isGuest,
    notificationStepDue: isGuest && !notificationStepCompleted,
    onboardingDue: isGuest && !completed,
  };
  const registered = Object.entries(routes).filter(([name, { when }]) => !isTabName(name) && (!when || holds[when]));

  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      {registered.map(([name, { noBackSwipe, presentation }]) => (
        <Stack.Screen
          key={name}
          name={name}
          component={name === ScreenNames.BottomNavigation ? BottomNavigation : RouteScreen}
          options={{ gestureEnabled: !noBackSwipe, presentation }}
        />
      ))}
    </Stack.Navigator>
  );
}
