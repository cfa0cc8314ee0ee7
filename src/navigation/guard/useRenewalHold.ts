import { useRoute } from '@react-navigation/native';

import { useBackRule } from '@/components/screenHooks/useBackRule';
import { useAppSelector } from '@/store/hooks';

import { ScreenNames } from '../screenNames';

const stay = () => {};

/**
 * An expired password is renewed first, and only once. The rule is the page's and not the screen's, so that it also
 * stands while the screen's file is on its way or has failed to come.
 */
export function useRenewalHold() {
  const { name } = useRoute();
  const isExpired = useAppSelector(state => state.auth.accountInfo.passwordExpired);

  useBackRule({
    isHeld: isExpired && name === ScreenNames.ResetPasswordWithPeriod,
    // No hold: once the result is drawn, its own rule leads to the login.
    onBack: isExpired && name === ScreenNames.GenericSuccess ? stay : undefined,
  });
}
