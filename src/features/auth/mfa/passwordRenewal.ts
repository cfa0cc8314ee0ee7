import { navigate, reset } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { t } from '@/services/translations/i18n';
import { logout } from '@/store/authSection';
import type { AppStore } from '@/store/store';

import { setSdkData } from '../secureSdkSection';

export const navigateToResetPassword = () => reset(ScreenNames.ResetPasswordWithPeriod);

export function navigateToPasswordUpdateSuccess({ dispatch }: AppStore, isCommercial: boolean, withPinReset = false) {
  navigate(ScreenNames.GenericSuccess, {
    title: t('common.updatepassword.explanation.2'),
    description: t('common.updatepassword.explanation.3'),
    iconName: 'RoundedCheck',
    primaryButton: {
      name: t('common.login.button'),
      onPress() {
        dispatch(logout({ screen: 'Login', initialTab: isCommercial ? 1 : 0 }));
        if (withPinReset) dispatch(setSdkData({ pinRequestType: null }));
      },
    },
  });
}
