import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { clearRedirectScreen } from '@/store/redirectScreenSection';

/** Opens, on top of the dashboard, the page that a member asked for before the login. */
export function useRedirectAfterLogin() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isAuthenticated = useAppSelector(state => state.auth.isAuthenticated);
  const { redirectScreenName, params } = useAppSelector(state => state.redirectScreen);

  useEffect(() => {
    if (!isFocused || !isAuthenticated || redirectScreenName === ScreenNames.Login) return;
    navigate(redirectScreenName, params);
    dispatch(clearRedirectScreen());
  }, [dispatch, isFocused, isAuthenticated, redirectScreenName, params]);
}
