import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { type ReactNode, useEffectEvent, useLayoutEffect } from 'react';

import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { showUnauthorizedBottomSheet } from '@/store/unauthorizedAccessSection';

import { ScreenNames } from '../screenNames';
import { isPageDenied } from './isPageDenied';

/** Draws its page unless the member's role may not open it: then it leaves before anything is seen, and says why. */
export function ProtectedRoute({ children }: { children: ReactNode }) {
  const navigation = useNavigation();
  const route = useRoute();
  const dispatch = useAppDispatch();
  const { c } = useAppTranslation();
  const isAuthenticated = useAppSelector(state => state.auth.isAuthenticated);
  const isDenied = useAppSelector(({ auth, rolePageMapping }) => {
    const deniedPages = auth.roleId ? rolePageMapping.mapping?.[auth.roleId] : undefined;
    return Array.isArray(deniedPages) && isPageDenied(route, deniedPages);
  });

  const leave = useEffectEvent(() => {
    // Not the application's `goBack`: the page below keeps its error and its agreements.
    if (navigation.canGoBack()) navigation.goBack();
    else navigation.dispatch(StackActions.replace(ScreenNames.BottomNavigation, { screen: ScreenNames.Dashboard }));
    dispatch(
      showUnauthorizedBottomSheet({
        title: c('common.unauthorizedtransaction').value,
        // oxlint-disable-next-line house/key-has-text -- without the server's text the sheet keeps its own
        message: c('common.unauthorizedmessage').desc,
      }),
    );
  });

  useLayoutEffect(() => {
    if (isDenied && isAuthenticated) leave();
  }, [isDenied, isAuthenticated]);

  return isDenied ? null : children;
}
