/*
 * Runs a first start through the rendered navigator and its store, with the push platform and the
 * analytics channel spied on. The tests follow the permission screen to the slides or to the tabs,
 * and then check which events the slide buttons report.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Dimensions } from 'react-native';

import { responsiveHelpers } from '@/components/theme/responsiveHelpers';
import { engagement } from '@/platform/engagement/engagement';
import { push } from '@/platform/push/push';
import { completeGuestDashboard, completeNotification, completeOnboarding } from '@/store/onboardingSection';
import { connectBackend } from '@test/connectBackend';
import { pressText } from '@test/memberSteps';
import { openRoutes, renderNavigator } from '@test/renderNavigator';

// The tests compare the full list of sent events, so no spy may carry its calls into the next one.
afterEach(() => jest.restoreAllMocks());

/**
 * The route list must hold Onboarding alone, which shows that the permission screen was replaced
 * and not merely covered.
 */
const slidesShown = async () => {
  await screen.findByText('Finansal Hayatınız Burada!');
  await waitFor(() => expect(openRoutes()).toEqual(['Onboarding']));
};

// The first two rows differ in the event code only, since both buttons ask. In the third getToken
// would still answer with token-1, so the null shows that a refusal stores no token.
it.each([
  ['İzin Ver', true, 'eoxak', 'token-1'],
  ['Daha Sonra Hatırlat', true, 'sfyec', 'token-1'],
  ['İzin Ver', false, 'eoxak', null],
])('goes on to the slides after "%s" when the permission is %s', async (button, isGranted, code, token) => {
  const backend = await connectBackend();
  jest.spyOn(push, 'requestPermission').mockResolvedValue(isGranted);
  jest.spyOn(push, 'getToken').mockResolvedValue('token-1');
  const sendEvent = jest.spyOn(engagement, 'sendEvent');
  const { store } = await renderNavigator({ isFirstRun: true });

  await pressText(button);
  await slidesShown();
  // The slides request their metadata on opening although they draw none of it.
  await waitFor(() => expect(backend.requests('/metadata/all')).toHaveLength(1));
  expect(sendEvent.mock.calls).toEqual([[{ code }]]);
  expect(store.getState().firebase).toEqual({ pushToken: token, isNotificationPrompt: true });
});

it('stays when the push service does not answer', async () => {
  const requestPermission = jest.spyOn(push, 'requestPermission').mockRejectedValue(new Error('No service'));
  const { store } = await renderNavigator({ isFirstRun: true });

  await pressText('İzin Ver');
  // Without waiting for the call, the flag below would be false simply because nothing had
  // happened yet.
  await waitFor(() => expect(requestPermission).toHaveBeenCalled());
  expect(store.getState().onboarding.notificationStepCompleted).toBe(false);
});

// The two rows take the two branches for finished slides, one resetting to the tabs and one
// navigating to them; both must end with the tabs as the only route.
it.each([[[completeOnboarding()]], [[completeOnboarding(), completeGuestDashboard()]]])(
  'goes on to the tabs when the slides have been seen',
  async actions => {
    await renderNavigator({ isFirstRun: true, actions });
    await pressText('İzin Ver');
    await waitFor(() => expect(openRoutes()).toEqual(['BottomNavigation']));
  },
);

// Continuing reports an event from the first slide only, while skipping does so from a later one
// too.
it.each([
  ['Devam Et', 0, ['hvorc']],
  ['Devam Et', 1, []],
  ['Atla', 1, ['jhqhp']],
])('reports "%s" on slide index %d as %j', async (button, index, codes) => {
  await connectBackend();
  const sendEvent = jest.spyOn(engagement, 'sendEvent');
  await renderNavigator({ isFirstRun: true, actions: [completeNotification()] });
  await slidesShown();

  // A whole number of pages, so that the scroll handler takes the list to be at rest and sets the
  // index: at width 400, index 1 gives x = 400.
  const contentOffset = { x: index * responsiveHelpers(Dimensions.get('window')).width };
  fireEvent.scroll(screen.getByTestId('onboarding_list_slidesList'), { nativeEvent: { contentOffset } });
  await pressText(button);
  expect(sendEvent.mock.calls.map(([{ code }]) => code)).toEqual(codes);
});
