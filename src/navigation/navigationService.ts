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
import { setRedirectScreen, type Redirect } from '@/store/redirectScreenSection';
import type { RootState } from '@/store/sections';

import type { Destination, ParamsFor } from './routeParams';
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

/** Behind the moves' own signatures, where a name and its parameters have been held against each other. */
interface CheckedRoute {
  name: ScreenName;
  params?: object;
}

/** A tab is opened through the tab bar's route. */
export function rootRouteOf(route: CheckedRoute): CheckedRoute {
  return isTabName(route.name) ? { name: ScreenNames.BottomNavigation, params: { screen: route.name } } : route;
}

/** What one screen showed must not turn up on the next. */
export function clearLeftovers() {
  store?.dispatch(clearError());
  store?.dispatch(setResetAgreementInfo());
}

export function getCurrentScreen(): string | null {
  return (navigationRef.isReady() && navigationRef.getCurrentRoute()?.name) || null;
}

/** Opens a screen, or returns to it when it is already open. */
export function navigate<Name extends ScreenName>(name: Name, params?: ParamsFor<Name>) {
  open({ name, params });
}

/** The same for a route that was chosen elsewhere, together with its parameters. */
export function navigateTo<Name extends ScreenName>(destination: Destination<Name>) {
  open(destination);
}

/** Opens a screen above the shown one, also when it is open further below. There is only one tab bar. */
export function openAbove<Name extends ScreenName>(destination: Destination<Name>) {
  open(destination, isTabName(destination.name) ? returnTo : StackActions.push);
}

const returnTo = (name: string, params?: object) => CommonActions.navigate(name, params, { pop: true });

function open(destination: CheckedRoute, action: (name: string, params?: object) => NavigationAction = returnTo) {
  if (!navigationRef.isReady()) return;
  const { name, params } = rootRouteOf(destination);
  move(action(name, params));
  store?.dispatch(clearError());
}

export function push<Name extends ScreenName>(name: Name, params?: ParamsFor<Name>) {
  move(StackActions.push(name, params));
}

export function replace<Name extends ScreenName>(name: Name, params?: ParamsFor<Name>) {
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

export function reset<Name extends ScreenName>(name: Name, params?: ParamsFor<Name>) {
  resetTo<Name>({ name, params });
}

export function resetTo<Name extends ScreenName>(destination: Destination<Name>) {
  move(CommonActions.reset({ index: 0, routes: [rootRouteOf(destination)] }));
}

export function resetToStack(routes: Destination[]) {
  move(CommonActions.reset({ index: routes.length - 1, routes: routes.map(rootRouteOf) }));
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
export function handleIsAuthNavigation<Name extends ScreenName>(name: Name, params?: ParamsFor<Name>) {
  if (!navigationRef.isReady()) return;
  if (store?.getState().auth.isAuthenticated) return navigate(name, params);
  store?.dispatch(setRedirectScreen({ redirectScreenName: name, params: { ...params } } as Redirect));
  navigate(ScreenNames.Login, {});
}

export function handleNotificationNavigation<Name extends ScreenName>(target: {
  screen?: Name;
  params?: ParamsFor<Name>;
}) {
  if (target.screen) open({ name: target.screen, params: target.params ?? {} });
}

/** Leaves the shown screen without asking its Back rule: for the rule itself, and for a screen whose work is done. */
export function goBack() {
  if (!navigationRef.isReady()) return;
  stepBack();
  clearLeftovers();
}

/** Goes back to the nearest open screen of that name; one step, when there is none. */
export function goBackTo(name: ScreenName) {
  if (!navigationRef.isReady()) return;
  const routes = navigationRef.getRootState()?.routes ?? [];
  const position = routes.findLastIndex(route => route.name === name);
  stepBack(position < 0 ? 1 : routes.length - 1 - position);
  clearLeftovers();
}

/** Takes `count` steps back and clears nothing; where nothing lies behind, the tabs open. */
export function stepBack(count = 1) {
  if (!navigationRef.isReady()) return;
  if (!navigationRef.canGoBack()) resetStackWithTab();
  else move(count === 1 ? CommonActions.goBack() : StackActions.pop(count));
}
