import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationAction,
  type ParamListBase,
  StackActions,
} from '@react-navigation/native';
import type { Store } from '@reduxjs/toolkit';

import { clearError } from '@/store/errorSection';
import { setResetAgreementInfo } from '@/store/paymentActions';
import { clearpreviousScreen } from '@/store/previousScreenSection';
import { setRedirectScreen } from '@/store/redirectScreenSection';
import type { RootState } from '@/store/sections';

import type { Destination, RouteParams } from './routeParams';
import { isTabName, type ScreenName, ScreenNames, type TabName } from './screenNames';

export const navigationRef = createNavigationContainerRef<ParamListBase>();

let store: Store<RootState> | undefined;

/** Hands in the store, which this file may not import: nearly everything imports this file. */
export function connectNavigation(appStore: Store<RootState>) {
  store = appStore;
}

/** While no navigator is shown (splash, forced update) a move is dropped, not kept for later. */
function move(action: NavigationAction) {
  if (navigationRef.isReady()) navigationRef.dispatch(action);
}

/** A tab is opened through the tab bar's route. */
export function rootRouteOf(route: Destination): Destination {
  return isTabName(route.name) ? { name: ScreenNames.BottomNavigation, params: { screen: route.name } } : route;
}

/** What one screen showed must not turn up on the next. */
function clearLeftovers() {
  store?.dispatch(clearError());
  store?.dispatch(setResetAgreementInfo());
}

export function getCurrentScreen(): string | null {
  return (navigationRef.isReady() && navigationRef.getCurrentRoute()?.name) || null;
}

/** Opens a screen, or returns to it when it is already open. */
export function navigate<Name extends ScreenName>(name: Name, params?: RouteParams[Name]) {
  if (!navigationRef.isReady()) return;
  const route = rootRouteOf({ name, params } as Destination);
  move(CommonActions.navigate(route.name, route.params, { pop: true }));
  store?.dispatch(clearError());
}

export function push<Name extends ScreenName>(name: Name, params?: RouteParams[Name]) {
  move(StackActions.push(name, params));
}

export function replace<Name extends ScreenName>(name: Name, params?: RouteParams[Name]) {
  move(StackActions.replace(name, params));
}

export function pop(count = 1) {
  move(StackActions.pop(count));
}

/** Returns to a screen as it was left. One that is not open takes the place of the shown one. */
export function popTo(name: ScreenName) {
  move(StackActions.popTo(name, undefined, { merge: true }));
}

export function popToTop() {
  move(StackActions.popToTop());
}

export function reset<Name extends ScreenName>(name: Name, params?: RouteParams[Name]) {
  move(CommonActions.reset({ index: 0, routes: [rootRouteOf({ name, params } as Destination)] }));
}

export function resetToStack(routes: Destination[]) {
  move(CommonActions.reset({ index: routes.length - 1, routes }));
}

/** The tab bar on `tab` (on the dashboard for a member who lacks that tab), with `extraRoutes` open above it. */
export function resetStackWithTab(tab: TabName = ScreenNames.Dashboard, extraRoutes: Destination[] = []) {
  const tabBar = { name: ScreenNames.BottomNavigation, state: { routes: [{ name: tab }] } };
  move(CommonActions.reset({ index: extraRoutes.length, routes: [tabBar, ...extraRoutes] }));
}

export function resetToTabs() {
  resetStackWithTab();
  clearLeftovers();
}

export function navigateAfterLogin() {
  resetStackWithTab();
}

/** Opens a screen for a member. A guest logs in first; the dashboard then opens the remembered screen. */
export function handleIsAuthNavigation<Name extends ScreenName>(name: Name, params?: RouteParams[Name]) {
  if (!navigationRef.isReady()) return;
  if (store?.getState().auth.isAuthenticated) return navigate(name, params);
  store?.dispatch(setRedirectScreen({ redirectScreenName: name, params: { ...params } }));
  navigate(ScreenNames.Login, {});
}

export function handleNotificationNavigation({ screen, params }: { screen?: ScreenName; params?: object }) {
  if (screen) navigate(screen, params ?? {});
}

/** The one way back, for the header's button and for the phone's and the browser's own. */
export function goBack() {
  if (!navigationRef.isReady()) return;
  const screen = getCurrentScreen();
  if (screen === ScreenNames.Otp) return leaveOtp();
  if (isHeldForRenewal()) return;

  if (screen === ScreenNames.ResetPassword) popBackTo(ScreenNames.UserIdentityStep);
  else stepBack();
  clearLeftovers();
}

/** With the multi-factor layer on, the member is not logged in on these. A renewal that is over cannot be repeated. */
const RENEWAL_PAGES: (string | null)[] = [ScreenNames.ResetPasswordWithPeriod, ScreenNames.GenericSuccess];

/** An expired password is renewed first: there is no way around its page. */
function isHeldForRenewal() {
  const auth = store?.getState().auth;
  return auth?.accountInfo.passwordExpired && (auth.isAuthenticated || RENEWAL_PAGES.includes(getCurrentScreen()));
}

/** Takes `count` steps back; where nothing lies behind, the tabs open. */
function stepBack(count = 1) {
  if (!navigationRef.canGoBack()) resetStackWithTab();
  else move(count === 1 ? CommonActions.goBack() : StackActions.pop(count));
}

function popBackTo(name: ScreenName) {
  const routes = navigationRef.getRootState()?.routes ?? [];
  const position = routes.findLastIndex(route => route.name === name);
  stepBack(position < 0 ? 1 : routes.length - 1 - position);
}

/** The steps that led to a one-time password are spent, so going back skips them. */
const STEPS_BACK_FROM_OTP: Record<string, number> = {
  [ScreenNames.SecurityQuestionKnownStep]: 2,
  gsmNumberNotVerified: 1,
  [ScreenNames.UpdatePhoneNumberCardStep]: 3,
  [ScreenNames.ForgotPasswordKrsStep]: 3,
};

function leaveOtp() {
  const state = store?.getState();
  const cameFrom = state?.previousScreen.previousScreenName ?? '';
  if (cameFrom === ScreenNames.UpdatePhoneNumberCardStep && state?.auth.isAuthenticated) {
    return reset(ScreenNames.UpdatePhoneNumberFormStep, {});
  }
  if (cameFrom === ScreenNames.SecurityQuestionKnownStep) store?.dispatch(clearError());
  const steps = STEPS_BACK_FROM_OTP[cameFrom];
  stepBack(steps);
  if (steps) store?.dispatch(clearpreviousScreen());
}
