/*
 * Chooses the closing page of a phone number update and the destination of its button. The flow
 * type is weighed before the signed-in flag, and every outcome goes through one builder, so only
 * the description, button label and press action differ. Nothing navigates here: the caller hands
 * the result to the success page, and the stack is reset on the press.
 */
import type { GenericSuccessParams } from '@/components/GenericSuccess/genericSuccessRoutes';
import { reset, resetStackWithTab } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { t } from '@/services/translations/i18n';
import { LoginType } from '@/store/authSection';
import type { RootState } from '@/store/sections';

import type { PhoneUpdateFlow } from '../authRoutes';

const resultPage = (description: string, button: string, onPress: () => void): GenericSuccessParams => ({
  title: t('common.updatephonesuccess.title'),
  description: t(description),
  iconName: 'RoundedCheck',
  isFinal: true,
  primaryButton: { name: t(button), onPress },
});

/** The page that ends a phone update leads back to what the member was doing. */
export function phoneUpdateResult(
  flowType: PhoneUpdateFlow | undefined,
  { isAuthenticated, memberType }: RootState['auth'],
) {
  if (flowType === 'forgotPassword') {
    return resultPage('common.updatephonesuccess.explanation.3', 'common.forgotpassword.button', () =>
      reset(ScreenNames.UserIdentityStep, { loginType: memberType ?? LoginType.Individual }),
    );
  }
  // A 'login' flow falls through to the login page even when the state says authenticated. With no
  // flow type, the flag alone decides.
  if (flowType !== 'login' && isAuthenticated) {
    return resultPage('common.updatephonesuccess.explanation.2', 'common.dashboard.button', () =>
      resetStackWithTab(ScreenNames.Dashboard),
    );
  }
  return resultPage('common.updatephonesuccess.explanation.1', 'common.login.button', () => reset(ScreenNames.Login));
}
