import { fireEvent, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Text } from 'react-native';

import { setOwnerData } from '@/features/auth/secureSdkSection';
import { logout, setAuthenticated, setMemberType } from '@/store/authSection';
import { completeNotification, completeOnboarding } from '@/store/onboardingSection';
import { move, openRoutes, renderNavigator } from '@test/renderNavigator';

import { cleanScreenName } from './headerTitles';
import { getCurrentScreen, navigate, navigationRef, reset } from './navigationService';
import { routes } from './routes';

// Replaces the table of routes, so that no real screen is loaded. The factory uses require because
// jest lifts the mock above the imports.
jest.mock('./routes', () => require('@test/plainRoutes'));

const boundOwner = setOwnerData({ ownerId: '7' });
const tabIds = () => screen.getAllByRole('tab').map(tab => tab.props.testID);

// Each row leaves out what decides its first page: the notification step, then the onboarding.
// With both done, a bound owner begins on Login and a device without one on Dashboard.
it.each([
  { first: 'NotificationRequest', actions: [completeOnboarding(), boundOwner] },
  { first: 'Onboarding', actions: [completeNotification(), boundOwner] },
  { first: 'Login', actions: [completeNotification(), completeOnboarding(), boundOwner] },
  { first: 'Dashboard', actions: [completeNotification(), completeOnboarding()] },
])('begins on $first', async ({ first, actions }) => {
  await renderNavigator({ isFirstRun: true, actions });

  expect(getCurrentScreen()).toBe(first);
});

it('names the tabs by the login, and has no discover tab for a company', async () => {
  const { store } = await renderNavigator();
  expect(tabIds()).toEqual(
    ['homePage', 'explore', 'operations', 'campaigns', 'profile'].map(it => `PreAuth_bottomNav_${it}`),
  );

  expect(screen.getByTestId('dashboard_text_header_title')).toBeOnTheScreen();

  await move(() => [setMemberType('commercial'), setAuthenticated(true)].map(store.dispatch));
  expect(tabIds()).toEqual(['homePage', 'operations', 'campaigns', 'profile'].map(it => `Auth_bottomNav_${it}`));
});

// A bound device would begin on Login, so landing on Dashboard shows that the login itself chose
// the page.
it('takes the pre-login pages away at a login, also on a bound device', async () => {
  const { store } = await renderNavigator({ actions: [boundOwner] });
  await move(() => reset('Register'));
  await move(() => store.dispatch(setAuthenticated(true)));

  expect(getCurrentScreen()).toBe('Dashboard');
});

it.each([
  { ending: logout(), only: 'BottomNavigation', shown: { name: 'Dashboard' } },
  { ending: logout({ screen: 'Login', initialTab: 1 }), only: 'Login', shown: { params: { initialTab: 1 } } },
])('starts anew on $only at the end of a session', async ({ ending, only, shown }) => {
  // A linked page and Settings are opened first, so that a single route left at the end proves the
  // old stack is gone.
  const { store } = await renderNavigator({ link: 'faq', actions: [setAuthenticated(true), boundOwner] });
  await move(() => navigate('Settings'));
  await move(() => store.dispatch(ending));

  expect(openRoutes()).toEqual([only]);
  expect(navigationRef.getCurrentRoute()).toMatchObject(shown);
});

it('offers another try when the file of a screen does not arrive', async () => {
  // The first load fails and every later one succeeds, so the content can only come from a second
  // try.
  const load = jest
    .fn()
    .mockRejectedValueOnce(new Error('offline'))
    .mockResolvedValue(() => <Text>İçerik</Text>);
  Object.assign(routes, { AboutApp: { ...routes.AboutApp, load } });
  await renderNavigator({ link: 'about' });
  expect(screen.getByTestId('about_app_btn_back')).toBeOnTheScreen();

  await move(() => fireEvent.press(screen.getByText('Tekrar Dene')));
  expect(screen.getByText('İçerik')).toBeOnTheScreen();
});

it('offers another try when a screen throws while it is drawn', async () => {
  // React reports an error caught by a boundary to the console as well; the spy keeps the expected
  // one out of the test's output.
  const reports = jest.spyOn(console, 'error').mockImplementation();
  const draw = jest.fn<ReactElement, []>(() => {
    throw new TypeError('A list was expected');
  });
  // The screen calls draw() anew at each render, so giving draw another implementation mends the
  // screen without loading it again.
  Object.assign(routes, { LegalNotices: { ...routes.LegalNotices, load: async () => () => draw() } });
  await renderNavigator({ link: 'legal' });
  expect(screen.getByText('Sayfa yüklenemedi')).toBeOnTheScreen();
  reports.mockRestore();

  draw.mockImplementation(() => <Text>İçerik</Text>);
  await move(() => fireEvent.press(screen.getByText('Tekrar Dene')));
  expect(screen.getByText('İçerik')).toBeOnTheScreen();
});

// A title may be plain text or a translation key, and one that no screen has gives undefined.
it.each([
  ['Kapalı Kredi Kartı Detayı', 'CreditCardDetail'],
  ['Filtreleme', 'ReportHistoryDetailFilterScreen'],
  ['common.updatephone.title', 'UpdatePhoneNumberHelpCenterFormStep'],
  ['Credit Card Details', undefined],
])('finds the screen of the title %s', (title, name) => {
  expect(cleanScreenName(title)).toBe(name);
});
