/*
 * Performs the service's moves on a rendered navigator and checks the result from two sides:
 * `openRoutes` gives the root stack, where a tab counts as `BottomNavigation`, while
 * `getCurrentScreen` gives the screen in front. The store matters as well, since several moves
 * clear the last error or remember a screen for after the login. The last test has its point at
 * compile time.
 */
import { screen } from '@testing-library/react-native';

import { setAccountInfo, setAuthenticated, setMemberType } from '@/store/authSection';
import { setError } from '@/store/errorSection';
import { createTestStore } from '@test/createTestStore';
import { pressBackButton } from '@test/platform/backButton/backButton';
import { move, openRoutes, renderNavigator } from '@test/renderNavigator';

import {
  getCurrentScreen,
  goBack,
  goBackTo,
  handleIsAuthNavigation,
  handleNotificationNavigation,
  navigate,
  navigateAfterLogin,
  navigateTo,
  pop,
  popToTop,
  push,
  resetToStack,
  reset,
  resetStackWithTab,
  resetToTabs,
} from './navigationService';
import type { ScreenName } from './screenNames';

jest.mock('./routes', () => require('@test/plainRoutes'));

/**
 * Serves as a marker: whether it survives shows if a move touched the store.
 */
const anError = setError({ message: 'Hata', code: 'E001' });
const openAboveTabs = (...names: ScreenName[]) =>
  move(() =>
    resetStackWithTab(
      'Dashboard',
      names.map(name => ({ name })),
    ),
  );

// `navigate` and `goBack` return before they clear anything when no navigator is ready.
// `resetToTabs` has no such check: its move is dropped, but the leftovers are still cleared.
it('drops a move while no navigator is shown', () => {
  const store = createTestStore({ actions: [anError] });

  navigate('Login');
  goBack();
  expect(getCurrentScreen()).toBeNull();
  expect(store.getState().error.message).toBe('Hata');

  resetToTabs();
  expect(store.getState().error.message).toBeFalsy();
});

it('returns to a screen that is already open, and leaves the error behind', async () => {
  const { store } = await renderNavigator({ actions: [anError] });
  await openAboveTabs('Packages', 'MyPackages');

  await move(() => navigate('BottomNavigation', { screen: 'Profile' }));

  expect(openRoutes()).toEqual(['BottomNavigation']);
  expect(getCurrentScreen()).toBe('Profile');
  expect(store.getState().error.message).toBeFalsy();
});

// `push` adds a second Packages, whereas a notification returns to the open one and so removes
// MyPackages. A notification without a screen changes nothing.
it.each([
  { step: () => push('Packages'), routes: ['Settings', 'Packages', 'MyPackages', 'Packages'] },
  { step: () => pop(), routes: ['Settings', 'Packages'] },
  { step: popToTop, routes: ['Settings'] },
  { step: navigateAfterLogin, routes: ['BottomNavigation'] },
  { step: () => handleNotificationNavigation({ screen: 'Packages' }), routes: ['Settings', 'Packages'] },
  { step: () => handleNotificationNavigation({}), routes: ['Settings', 'Packages', 'MyPackages'] },
])('turns three open pages into $routes', async ({ step, routes }) => {
  await renderNavigator();
  await move(() => resetToStack([{ name: 'Settings' }, { name: 'Packages' }, { name: 'MyPackages' }]));
  await move(step);

  expect(openRoutes()).toEqual(routes);
});

it('goes back from a result to its tab, from there to the dashboard, and only then out of the application', async () => {
  await renderNavigator();
  await move(() => resetStackWithTab('Operations', [{ name: 'PaymentResult' }]));

  for (const expected of ['Operations', 'Dashboard']) {
    await move(pressBackButton);
    expect(getCurrentScreen()).toBe(expected);
  }
  // False means that nothing handled the press, which leaves it to the system.
  expect(pressBackButton()).toBe(false);
});

it('takes the dashboard for a tab that the member does not have', async () => {
  await renderNavigator({ actions: [setMemberType('commercial')] });
  await move(() => resetStackWithTab('Discover'));

  expect(getCurrentScreen()).toBe('Dashboard');
});

it.each<ScreenName>(['Packages', 'Otp', 'ResetPassword'])('opens the tabs on going back from %s alone', async name => {
  await renderNavigator();
  // The reset leaves a single route, so there is nothing to go back to and `stepBack` opens the
  // tabs instead.
  await move(() => reset(name));
  await move(goBack);

  expect(screen.getByTestId('PreAuth_bottomNav_homePage')).toBeSelected();
});

it('goes back from the new password to the identity step', async () => {
  await renderNavigator();
  await openAboveTabs('Login', 'UserIdentityStep', 'SecurityQuestionKnownStep', 'Otp', 'ResetPassword');
  // Six routes are open with the identity step at index 2, so 6 - 1 - 2 = 3 pages are popped.
  await move(() => goBackTo('UserIdentityStep'));

  expect(openRoutes()).toEqual(['BottomNavigation', 'Login', 'UserIdentityStep']);
});

it('stays on the renewal of an expired password', async () => {
  await renderNavigator({ actions: [setAuthenticated(true), setAccountInfo({ passwordExpired: true })] });
  await move(() => reset('ResetPasswordWithPeriod'));
  // The button is pressed here because `goBack` would skip the screen's Back rule and open the
  // tabs.
  await move(pressBackButton);

  expect(openRoutes()).toEqual(['ResetPasswordWithPeriod']);
});

// A guest's target is stored with empty parameters before Login opens. For a member nothing is
// stored, so the section keeps the value it had.
it.each([
  { isMember: false, shown: 'Login', remembered: { redirectScreenName: 'Packages', params: {} } },
  { isMember: true, shown: 'Packages', remembered: { redirectScreenName: 'Login' } },
])('shows $shown for an entry that needs a member', async ({ isMember, shown, remembered }) => {
  const { store } = await renderNavigator({ actions: [setAuthenticated(isMember)] });
  await move(() => handleIsAuthNavigation('Packages'));

  expect(getCurrentScreen()).toBe(shown);
  expect(store.getState().redirectScreen).toEqual(remembered);
});

// The type check fails when one of these compiles.
it('takes no wrong parameters', () => {
  // The cast keeps the type as wide as all screen names; the plain literal would be checked as
  // Login alone. No navigator is shown here, so the calls move nothing at run time.
  const any = 'Login' as ScreenName;
  // Both screens take `referenceNo` but only one takes `routeAuthKey`, the case that
  // `NoneUnknownToOne` rules out.
  const report = 'RiskReportDetail' as 'RiskReportDetail' | 'CreditScoreDetail';
  // @ts-expect-error Another screen's.
  navigate('Login', { referenceNo: '1' });
  // @ts-expect-error Not every screen takes it.
  push(any, { referenceNo: '1' });
  // @ts-expect-error Only one of the two takes it.
  navigate(report, { referenceNo: '1', routeAuthKey: 'kendim' });
  // @ts-expect-error Another screen's.
  navigateTo({ name: 'Login', params: { referenceNo: '1' } });
  // @ts-expect-error Not every screen takes it.
  navigateTo({ name: any, params: { referenceNo: '1' } });
});
