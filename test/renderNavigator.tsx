import { act, render } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { ThemeProvider } from '@/components/theme/ThemeProvider';
import { useDeepLinkPostLogin } from '@/navigation/links/useDeepLinkPostLogin';
import { navigationRef } from '@/navigation/navigationService';
import { RootNavigator } from '@/navigation/RootNavigator';
import { completeNotification, completeOnboarding } from '@/store/onboardingSection';

import { createTestStore, type StoreOptions } from './createTestStore';
import { deliverLink, setStartLink } from './platform/links/links';
import { PHONE } from './renderScreen';

interface NavigatorOptions extends StoreOptions {
  /** The path of the link that starts the application, such as "login?initialTab=1". */
  link?: string;
  /** Leaves the notification step and the onboarding still to be done. */
  isFirstRun?: boolean;
}

function Screens() {
  useDeepLinkPostLogin();
  return <RootNavigator />;
}

/** Makes a move (`navigate`, a dispatch, Back) and waits until the screen it leads to has been fetched and drawn. */
export async function move(step: () => unknown) {
  await act(async () => void step());
}

export const openLink = (path: string) => move(() => deliverLink(`veltoramobile://${path}`));

/** The names of the root stack's routes, the shown one last. */
export const openRoutes = () => navigationRef.getRootState()?.routes.map(route => route.name);

export const shownParams = () => navigationRef.getCurrentRoute()?.params;

/** Draws the whole navigator with the real screens, for flows that lead across several of them. */
export async function renderNavigator({ link, isFirstRun, actions = [], ...storeOptions }: NavigatorOptions = {}) {
  const firstRunSteps = isFirstRun ? [] : [completeNotification(), completeOnboarding()];
  const store = createTestStore({ ...storeOptions, actions: [...firstRunSteps, ...actions] });
  setStartLink(link === undefined ? null : `veltoramobile://${link}`);

  const view = render(
    <Provider store={store}>
      <ThemeProvider>
        <SafeAreaProvider initialMetrics={PHONE}>
          <Screens />
        </SafeAreaProvider>
      </ThemeProvider>
    </Provider>,
  );
  await move(() => {});
  return { store, ...view };
}
