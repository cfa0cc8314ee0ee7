import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { StrictMode } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { setConfirmationData, setSdkData } from '@/features/auth/secureSdkSection';
import { addressOpener } from '@/platform/addressOpener/addressOpener';
import { engagement } from '@/platform/engagement/engagement';
import { monitoring } from '@/platform/monitoring/monitoring';
import { push } from '@/platform/push/push';
import { contentService } from '@/services/content/contentService';
import { STORAGE_KEYS, storageService } from '@/services/storageService';
import { setLoading } from '@/store/authSection';
import { setIsNotificationPrompt } from '@/store/firebaseSection';
import { completeNotification, completeOnboarding } from '@/store/onboardingSection';
import { connectBackend } from '@test/connectBackend';
import { createTestStore, logIn } from '@test/createTestStore';
import { changeAppState } from '@test/platform/appState/appState';

import { RootApp } from './RootApp';

const PHONE = { frame: { x: 0, y: 0, width: 390, height: 812 }, insets: { top: 0, right: 0, bottom: 0, left: 0 } };
const mockCallSdkMethod = jest.fn();

jest.mock('@/navigation/routes', () => require('@test/plainRoutes'));
jest.mock('@/features/auth/mfa/useSecureSdkMethods', () => ({
  useSecureSdkMethods: () => ({ callSdkMethod: mockCallSdkMethod }),
}));

afterEach(() => jest.restoreAllMocks());

/** `shownFor` is how long the splash has been up when the root is first drawn. */
function renderApp(shownFor = 2500) {
  const store = createTestStore({ actions: [completeNotification(), completeOnboarding()] });
  render(
    <StrictMode>
      <Provider store={store}>
        <SafeAreaProvider initialMetrics={PHONE}>
          <RootApp startedAt={Date.now() - shownFor} />
        </SafeAreaProvider>
      </Provider>
    </StrictMode>,
  );
  return store;
}

const splashGone = () => waitFor(() => expect(screen.queryByTestId('splash')).not.toBeOnTheScreen());
const cover = () => screen.queryByTestId('banking-security-blackout');
const splashSteps = () =>
  monitoring
    .takeBeacon()
    .records.map(({ name }) => name.replace(/\d+ms$/, '…'))
    .filter(name => name.startsWith('SPLASH'));

it('runs the start once, although the root is mounted twice, and waits out what is left of the splash', async () => {
  jest.spyOn(contentService, 'getContent').mockResolvedValue({ version: 1, data: {} });
  jest.useFakeTimers();
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(Response.json({}));
  renderApp(300);

  await act(() => jest.advanceTimersByTimeAsync(2199));
  expect(screen.queryByText('Keşfet')).toBeNull();
  await act(() => jest.advanceTimersByTimeAsync(1));
  await act(() => jest.advanceTimersByTimeAsync(499));
  expect(screen.getByTestId('splash')).toBeTruthy();
  expect(screen.getByText('Keşfet')).toBeTruthy();
  await act(() => jest.advanceTimersByTimeAsync(1));
  expect(screen.queryByTestId('splash')).toBeNull();

  expect(splashSteps()).toEqual([
    'SPLASH_INIT_START',
    'SPLASH_STEP_1_AUTH_CLEAR',
    'SPLASH_STEP_2_SESSION_INIT',
    'SPLASH_STEP_3_APP_DATA_INIT',
    'SPLASH_STEP_4_SDK_INIT',
    'SPLASH_STEP_5_MIN_WAIT -> …',
    'SPLASH_STEP_6_IOS_TRACKING',
    'SPLASH_COMPLETE -> …',
    'SPLASH_FINISH',
  ]);
});

it('ends a failed start like a good one once the alert is answered', async () => {
  await connectBackend();
  jest.spyOn(contentService, 'getContent').mockRejectedValue(new Error('No texts'));
  renderApp();

  await screen.findByText('Başlatma Hatası!');
  expect(splashSteps().slice(-3)).toEqual([
    'SPLASH_ERR_APP_DATA -> No texts',
    'SPLASH_FATAL_ERR -> No texts',
    'SPLASH_FINISH',
  ]);
  fireEvent.press(screen.getByText('Tamam'));
  await splashGone();
  expect(screen.getByText('Keşfet')).toBeTruthy();
});

it.each([
  [{ hataLink: 'https://store.example/new' }, 'https://store.example/new'],
  [{}, addressOpener.storePage],
])('shows nothing but the update page when the start is refused with %j', async (body, target) => {
  (await connectBackend()).fail('*', 400, { hataKodu: 'M990', ...body });
  renderApp();

  fireEvent.press(await screen.findByText('Güncelle'));
  expect(addressOpener.open).toHaveBeenLastCalledWith(target);
  await waitFor(() => expect(splashSteps()).toContain('SPLASH_FINISH'));
  expect(screen.queryByTestId('splash')).toBeNull();
  expect(screen.queryByText('Keşfet')).toBeNull();
});

it('covers the screen out of the foreground, but not once under the notification prompt', async () => {
  await connectBackend();
  const store = renderApp();
  await splashGone();
  act(() => void store.dispatch(setIsNotificationPrompt(true)));

  const covered = (['inactive', 'active', 'inactive', 'background', 'active'] as const).map(state => {
    act(() => changeAppState(state));
    return cover() !== null;
  });
  expect(covered).toEqual([false, false, true, true, false]);
  expect(store.getState().appConfigs).toEqual({ appState: 'active', previousAppState: 'background' });
});

it('lays no loading cover over a pushed transaction until the member has answered it', async () => {
  await connectBackend();
  const store = renderApp();
  await splashGone();
  const covers = () => screen.queryByTestId('loading-overlay') !== null;
  await waitFor(() => expect(covers()).toBe(false));

  act(() => void store.dispatch(setLoading(true)));
  expect(covers()).toBe(true);
  storageService.setItem(STORAGE_KEYS.AUTHORIZATION_PUSH_DIES_AT, String(Date.now() + 60_000));
  act(() => void store.dispatch(setConfirmationData({ awaitingConfirmation: true, message: 'Onay' })));
  expect(covers()).toBe(false);
  act(() => void store.dispatch(setSdkData({ isAnswering: true })));
  expect(covers()).toBe(true);
});

it('keeps the cover up after too long away, until the member is logged out', async () => {
  const backend = await connectBackend();
  const store = renderApp();
  await splashGone();
  act(() => logIn(store, backend));
  const answerLogout = backend.hang('/auth/logout');

  act(() => changeAppState('background'));
  const { now } = Date;
  jest.spyOn(Date, 'now').mockImplementation(() => now() + 3_600_000);
  await act(async () => changeAppState('active'));
  expect(cover()).toBeOnTheScreen();

  answerLogout();
  await waitFor(() => expect(cover()).not.toBeOnTheScreen());
  expect(store.getState().auth.isAuthenticated).toBe(false);
});

it('hands the token and each push message to whom it belongs', async () => {
  await connectBackend();
  const campaign = { _nm: 'campaign' };
  jest.spyOn(push, 'getToken').mockResolvedValue('token-1');
  jest.spyOn(push, 'getInitialNotification').mockResolvedValue({ data: campaign });
  jest.spyOn(engagement, 'isOwnMessage').mockImplementation(data => data === campaign);
  const onNewToken = jest.spyOn(engagement, 'onNewToken');
  const onPushReceived = jest.spyOn(engagement, 'onPushReceived');
  const store = renderApp();
  await splashGone();

  push.deliverMessage({ data: campaign });
  push.deliverMessage({ data: { seal: 'transaction' } });

  expect(store.getState().firebase.pushToken).toBe('token-1');
  expect(onNewToken.mock.calls).toEqual([['token-1']]);
  expect(onPushReceived.mock.calls).toEqual([['', campaign]]);
  expect(mockCallSdkMethod.mock.calls).toEqual([
    ['pushReceivedFromSeal', { pushMessage: campaign }],
    ['pushReceivedFromSeal', { pushMessage: { seal: 'transaction' } }],
  ]);
});
