import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { ErrorBoundary } from '@/components/ErrorBoundary/ErrorBoundary';
import { ThemeProvider } from '@/components/theme/ThemeProvider';
import { initializePushReceivers } from '@/features/auth/mfa/initializePushReceivers';
import { Splash } from '@/features/onboarding/Splash/Splash';
import { engagement } from '@/platform/engagement/engagement';
import { launchScreen } from '@/platform/launchScreen/launchScreen';
import { log } from '@/platform/log/log';
import { logout } from '@/store/authSection';
import { createStore } from '@/store/store';

import { LoadFailure } from './LoadFailure';
import { RootApp } from './RootApp';

// A browser has no measurements yet, and without any the provider would draw nothing: the splash would blink.
const UNMEASURED_WINDOW = {
  frame: { x: 0, y: 0, width: 0, height: 0 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

const store = createStore();

const logEvent = (name: string) => (event: object) => log.debug(name, event);

engagement.registerReceiver({
  onPushRegister: logEvent('onPushRegister'),
  onPushReceive: logEvent('onPushReceive'),
  onPushOpen: logEvent('onPushOpen'),
  onPushDismiss: logEvent('onPushDismiss'),
  onPushButtonClicked: logEvent('onPushButtonClicked'),
  onCarouselObjectSelected: logEvent('onCarouselObjectSelected'),
});
initializePushReceivers(store);

function giveUp() {
  launchScreen.hide();
  // Nothing watches the idle time now: whoever tries again, however much later, must not find a member logged in.
  store.dispatch(logout());
}

const drawFailure = (retry: () => void) => (
  <Splash>
    <LoadFailure onRetry={retry} />
  </Splash>
);

export function App({ startedAt }: { startedAt: number }) {
  return (
    <Provider store={store}>
      <ThemeProvider>
        <SafeAreaProvider initialMetrics={initialWindowMetrics ?? UNMEASURED_WINDOW}>
          <ErrorBoundary name="The application" onFailure={giveUp} fallback={drawFailure}>
            <RootApp startedAt={startedAt} />
          </ErrorBoundary>
        </SafeAreaProvider>
      </ThemeProvider>
    </Provider>
  );
}
