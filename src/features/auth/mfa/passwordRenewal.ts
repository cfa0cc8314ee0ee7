/*
 * Leads the member through a password renewal: onto the renewal page, then to the success page, or
 * back to the login when the renewal can't go on.
 */
import { navigate, reset } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { t } from '@/services/translations/i18n';
import { logout } from '@/store/authSection';
import type { AppStore } from '@/store/store';

import { setSdkData } from '../secureSdkSection';
import { alertFailure } from './alertFailure';

export const navigateToResetPassword = () => reset(ScreenNames.ResetPasswordWithPeriod);

const backToLogin = (isCommercial: boolean) => logout({ screen: 'Login', initialTab: isCommercial ? 1 : 0 });

/** The renewal page has no way back, and its new password no taker any more: the login begins again. */
export function abandonRenewal({ dispatch, getState }: AppStore, reason: string) {
  // The tab depends on the owner and the account as they stand before the logout.
  const { auth, secureSdk } = getState();
  if (!auth.accountInfo.passwordExpired) return;
  // The fallback to the account covers null and undefined but not an empty string: a stored owner
  // with vkn '' gives tab 0, whatever the account holds.
  dispatch(backToLogin(Boolean(secureSdk.deviceOwner.vkn ?? auth.accountInfo.vkn)));
  alertFailure(reason);
}

export function navigateToPasswordUpdateSuccess({ dispatch }: AppStore, isCommercial: boolean, withPinReset = false) {
  navigate(ScreenNames.GenericSuccess, {
    title: t('common.updatepassword.explanation.2'),
    description: t('common.updatepassword.explanation.3'),
    iconName: 'RoundedCheck',
    isFinal: true,
    primaryButton: {
      name: t('common.login.button'),
      // The session ends when the button is pressed, not when the page opens.
      onPress() {
        dispatch(backToLogin(isCommercial));
        if (withPinReset) dispatch(setSdkData({ pinRequestType: null }));
      },
    },
  });
}
