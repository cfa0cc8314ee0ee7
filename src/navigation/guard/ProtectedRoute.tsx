import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { type ReactNode, useEffectEvent, useLayoutEffect } from 'react';

import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { showUnauthorizedBottomSheet } from '@/store/unauthorizedAccessSection';

import { ScreenNames } from '../screenNames';
import { pageKeyOf } from './pageKeyOf';

/** Draws its page unless the member's role may not open it: then it leaves before anything is seen, and says why. */
export function ProtectedRoute({ children }: { children: ReactNode }) {
  const navigation = useNavigation();
  const pageKey = pageKeyOf(useRoute());
  const dispatch = useAppDispatch();
  const { c } = useAppTranslation();
  const isAuthenticated = useAppSelector(state => state.auth.isAuthenticated);
  const isDenied = useAppSelector(({ auth, rolePageMapping }) => {
    const deniedPages = auth.roleId ? rolePageMapping.mapping?.[auth.roleId] : undefined;
    return Array.isArray(deniedPages) && deniedPages.includes(pageKey);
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
  }, [isDenied, isAuthenticated, pageKey]);

  return isDenied ? null : children;
}
