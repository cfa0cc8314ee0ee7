/*
 * Starts a small application that shows one gallery page, chosen by the address, inside the
 * providers and hosts that pages rely on. The page, the texts, the store and the theme are settled
 * while the module loads, before the root component is registered. Another page therefore needs a
 * new load of the address.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { registerRootComponent } from 'expo';
import type { ComponentType } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { AlertHost } from '@/components/AlertHost/AlertHost';
import { AppColumn } from '@/components/AppColumn/AppColumn';
import { BottomSheetHost } from '@/components/BottomSheet/BottomSheetHost';
import { Loading } from '@/components/Loading/Loading';
import { ThemeProvider } from '@/components/theme/ThemeProvider';
import { useTheme } from '@/components/theme/useTheme';
import { BaseToast } from '@/components/Toast/BaseToast';
import { navigationRef } from '@/navigation/navigationService';
import { createStore } from '@/store/store';
import { setTheme } from '@/store/themeSection';
import { resetTexts } from '@test/resetTexts';

// `/?page=Inputs` shows the default export of `pages/Inputs.tsx`; `&theme=dark` shows it in the dark theme.
const query = new URLSearchParams(location.search);
/**
 * Collects the page modules at bundling time, so a new file in the folder can be opened without
 * being listed here.
 */
const pages = require.context('./pages', false, /\.tsx$/);
/**
 * A missing or unknown name throws here, before anything is drawn: without `page` the key becomes
 * './null.tsx'.
 */
const { default: Page } = pages<{ default: ComponentType }>(`./${query.get('page')}.tsx`);

resetTexts();
const store = createStore();
// Dispatched before the first render, so the page never appears in the light theme first.
if (query.get('theme') === 'dark') store.dispatch(setTheme({ mode: 'dark' }));

const Stack = createNativeStackNavigator();

/**
 * A component of its own because `useTheme` has to run below the `ThemeProvider` that `Gallery`
 * renders.
 */
function PageNavigator() {
  return (
    <NavigationContainer ref={navigationRef} theme={useTheme().theme}>
      <BottomSheetHost>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="Gallery" component={Page} />
        </Stack.Navigator>
      </BottomSheetHost>
    </NavigationContainer>
  );
}

function Gallery() {
  return (
    <AppColumn>
      <Provider store={store}>
        <ThemeProvider>
          <SafeAreaProvider>
            <PageNavigator />
            <Loading />
            <BaseToast />
            <AlertHost />
          </SafeAreaProvider>
        </ThemeProvider>
      </Provider>
    </AppColumn>
  );
}

registerRootComponent(Gallery);
