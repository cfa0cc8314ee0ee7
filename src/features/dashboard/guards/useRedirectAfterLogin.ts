/*
 * Waits until the dashboard is focused and the member is logged in, then opens the stored page and
 * clears it.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { navigateTo } from '@/navigation/navigationService';
import { ScreenNames, type ScreenName } from '@/navigation/screenNames';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { clearRedirectScreen, type Redirect } from '@/store/redirectScreenSection';

const open = <Name extends ScreenName>({ redirectScreenName, params }: Redirect<Name>) =>
  navigateTo<Name>({ name: redirectScreenName, params });

/** Opens, on top of the dashboard, the page that a member asked for before the login. */
export function useRedirectAfterLogin() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isAuthenticated = useAppSelector(state => state.auth.isAuthenticated);
  const redirect = useAppSelector(state => state.redirectScreen);

  useEffect(() => {
    // `Login` as the stored name counts as no redirect.
    if (!isFocused || !isAuthenticated || redirect.redirectScreenName === ScreenNames.Login) return;
    open(redirect);
    // Clearing changes `redirect` and so runs the effect again. Left in place, the page would
    // reopen at each return to the dashboard.
    dispatch(clearRedirectScreen());
  }, [dispatch, isFocused, isAuthenticated, redirect]);
}
