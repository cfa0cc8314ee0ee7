/*
 * Joins the form of one login tab with its login, its submit and the ways out of it. The
 * configuration of the login type supplies the schema, the default values and the registration
 * route. Both ways out go through `leaveFor`, so the password is emptied before another page
 * opens.
 */
import { useSheet } from '@/components/BottomSheet/useSheet';
import { useFieldChange } from '@/components/Form/useFieldChange';
import { useFormHandler } from '@/components/Form/useFormHandler';
import { navigateTo } from '@/navigation/navigationService';
import type { Destination } from '@/navigation/routeParams';
import { EventHelpers, getCustomerTypeLabel } from '@/services/analytics/EventHelpers';
import { LoginType, setMemberType } from '@/store/authSection';
import { useAppDispatch } from '@/store/hooks';

import { SCREEN_ROUTES } from '../constants';
import { loginConfigs } from './loginConfigs';
import type { LoginValues } from './loginValues';
import { useFreshVisit } from './useFreshVisit';
import { useLogin } from './useLogin';
import { useLoginSubmit } from './useLoginSubmit';

const TCKN_LENGTH = 11;

export function useTabLoginForm(loginType: LoginType) {
  const { schema, defaultValues, registerKey } = loginConfigs[loginType];
  const isCommercial = loginType === LoginType.Commercial;
  const dispatch = useAppDispatch();
  const phoneSheet = useSheet();
  const form = useFormHandler<LoginValues>({ validationSchema: schema, defaultValues, mode: 'onBlur' });
  const login = useLogin({ form, loginType, phoneSheet });
  const submit = useLoginSubmit(form, login);

  function resetPassword() {
    form.setValue('password', '');
    // Without a field name `clearErrors` clears the errors of the whole form, so the individual
    // tab loses them all and the commercial tab just the password's.
    form.clearErrors(isCommercial ? 'password' : undefined);
  }

  useFreshVisit(resetPassword);

  // Validation otherwise waits for the blur. This checks the number as soon as it has 11
  // characters; at 10 it stays quiet.
  useFieldChange(form, 'tckn', (tckn = '') => {
    if (tckn.length === TCKN_LENGTH) void form.trigger('tckn');
  });

  function leaveFor(destination: Destination) {
    resetPassword();
    navigateTo(destination);
  }

  return {
    form,
    login,
    phoneSheet,
    submit,
    refreshCaptcha: () => login.fetchCaptcha(form.getValues('tckn') ?? ''),
    register() {
      EventHelpers.loginToRegisterEvent();
      leaveFor({ name: SCREEN_ROUTES[registerKey] });
    },
    recoverPassword() {
      EventHelpers.loginRenewPasswordButton(getCustomerTypeLabel(loginType));
      // Needed on the commercial tab, where `resetPassword` would leave the errors of the other
      // fields standing.
      form.clearErrors();
      // The way back to this screen then finds the commercial tab again.
      if (isCommercial) dispatch(setMemberType(loginType));
      leaveFor({ name: SCREEN_ROUTES.FORGOT_PASSWORD, params: isCommercial ? { loginType } : undefined });
    },
  };
}
