import { setDeepLink } from '@/store/deepLinkSection';
import type { RootState } from '@/store/sections';
import type { AppStore } from '@/store/store';

import type { Destination } from '../routeParams';
import { ScreenNames } from '../screenNames';
import { linkedPages } from './linkedPages';
import { AUTH_REQUIRED_PATHS, LINKING_SCREENS } from './linkTables';
import { decode, type Link, parseLink, segmentsOf } from './parseLink';

/** Stores a link for the replay after login, and tells which pages it opens now, if any; the shown one last. */
export function receiveLink(store: AppStore, address: string): Destination[] {
  const link = parseLink(address);
  if (!link) return [];
  store.dispatch(setDeepLink(link));

  const { auth, onboarding } = store.getState();
  if (auth.accountInfo.passwordExpired) return [];
  if (shouldRedirectToLogin(link, auth.isAuthenticated)) return [{ name: firstStepToLogin(onboarding) }];

  const pages = resolvePath(link);
  const shown = pages.at(-1)?.name;
  // A wrong password there would end the session.
  if (shown === ScreenNames.Login && auth.isAuthenticated) return [{ name: ScreenNames.Dashboard }];
  return pages;
}

/** The route table reads the same segments, so no spelling of a path reaches a member's page around this test. */
const shouldRedirectToLogin = ({ path }: Link, isAuthenticated: boolean) =>
  !isAuthenticated && AUTH_REQUIRED_PATHS.has(segmentsOf(path)[0] ?? '');

function firstStepToLogin({ notificationStepCompleted, completed }: RootState['onboarding']) {
  if (!notificationStepCompleted) return ScreenNames.NotificationRequest;
  return completed ? ScreenNames.Login : ScreenNames.Onboarding;
}

function resolvePath({ path, params }: Link): Destination[] {
  for (const [pattern, name] of Object.entries(LINKING_SCREENS)) {
    const pathParams = match(segmentsOf(pattern), segmentsOf(path));
    if (pathParams) return linkedPages(name, params, pathParams);
  }
  return [];
}

/** The parameters that a path holds, or nothing when it does not fit the pattern. */
function match([base, param]: string[], [first, second, ...surplus]: string[]): [string, string][] | undefined {
  if (first !== base || surplus.length > 0) return undefined;
  if (second === undefined) return !param || param.endsWith('?') ? [] : undefined;
  const value = decode(second);
  return param && value ? [[param.replace(/[:?]/g, ''), value]] : undefined;
}
