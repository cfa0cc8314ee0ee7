import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { render, renderHook } from '@testing-library/react-native';
import { type ReactElement, type ReactNode, useLayoutEffect } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { BottomSheetHost } from '@/components/BottomSheet/BottomSheetHost';
import { followBackRule } from '@/components/screenHooks/backRules';
import { ThemeProvider } from '@/components/theme/ThemeProvider';

import { createTestStore, type StoreOptions } from './createTestStore';
import { onBackButton } from './platform/backButton/backButton';

interface ScreenOptions extends StoreOptions {
  /** The route that the screen believes it is. */
  route?: string;
  params?: object;
}

export const PHONE = {
  frame: { x: 0, y: 0, width: 390, height: 812 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

const Stack = createNativeStackNavigator();

/** Takes the root navigator's part in bringing the system's Back to the screen's rule. */
function SystemBack() {
  useLayoutEffect(() => onBackButton(followBackRule), []);
  return null;
}

function createSurroundings({ route = 'Test', params, ...storeOptions }: ScreenOptions) {
  const store = createTestStore(storeOptions);
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <ThemeProvider>
        <SafeAreaProvider initialMetrics={PHONE}>
          <NavigationContainer>
            <SystemBack />
            <BottomSheetHost>
              <Stack.Navigator screenOptions={{ headerShown: false }}>
                <Stack.Screen name={route} initialParams={params}>
                  {() => children}
                </Stack.Screen>
              </Stack.Navigator>
            </BottomSheetHost>
          </NavigationContainer>
        </SafeAreaProvider>
      </ThemeProvider>
    </Provider>
  );
  return { store, wrapper };
}

/** Draws a screen or a component as the application would: a real store, the request layer and a route around it. */
export function renderScreen(element: ReactElement, options: ScreenOptions = {}) {
  const { store, wrapper } = createSurroundings(options);
  return { store, ...render(element, { wrapper }) };
}

/** The same surroundings for a controller alone. */
export function renderController<Result>(useController: () => Result, options: ScreenOptions = {}) {
  const { store, wrapper } = createSurroundings(options);
  return { store, ...renderHook(useController, { wrapper }) };
}
