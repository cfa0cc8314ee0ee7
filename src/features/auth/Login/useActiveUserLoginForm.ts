import { useEffect } from 'react';
import { Keyboard } from 'react-native';

import { useSheet } from '@/components/BottomSheet/useSheet';
import { useFormHandler } from '@/components/Form/useFormHandler';
import { getCurrentScreen, navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import type { LoginType } from '@/store/authSection';
import { clearError, setError } from '@/store/errorSection';
import { useAppSelector, useAppStore } from '@/store/hooks';

import { activeUserLoginSchema } from '../forms/schemas';
import type { LoginValues } from './loginValues';
import { useFreshVisit } from './useFreshVisit';
import { useLogin } from './useLogin';
import { useLoginSubmit } from './useLoginSubmit';

export interface ActiveUserLoginProps {
  /** The tab that is shown. */
  loginType: LoginType;
  ownerType: LoginType;
  onChangeKind: (kind: LoginType) => void;
}

export function useActiveUserLoginForm({ loginType, ownerType, onChangeKind }: ActiveUserLoginProps) {
  const store = useAppStore();
  const owner = useAppSelector(state => state.secureSdk.deviceOwner);
  const errorSheet = useSheet();
  const phoneSheet = useSheet();
  const forgetMeSheet = useSheet();
  const form = useFormHandler<LoginValues>({
    validationSchema: activeUserLoginSchema,
    defaultValues: { password: '' },
    // The field has the focus from the start, so it is left by whoever presses anything else.
    mode: 'onSubmit',
  });
  const login = useLogin({ form, loginType, phoneSheet, smsSheet: errorSheet });
  const submit = useLoginSubmit(form, login);
  const error = login.activeUserErrorFeatures;

  useFreshVisit(() => form.reset());

  // The other tab is for somebody else, so the owner would have to go.
  useEffect(() => {
    if (loginType !== ownerType) forgetMeSheet.open();
  }, [loginType, ownerType, forgetMeSheet]);

  useEffect(() => {
    if (error) errorSheet.open();
  }, [error, errorSheet]);

  function closeError() {
    login.handleErrorModalOnClose(errorSheet);
    form.clearErrors();
    if (getCurrentScreen() === ScreenNames.Login) form.setFocus('password');
  }

  function recoverPassword() {
    Keyboard.dismiss();
    navigate(ScreenNames.UserIdentityStep, { loginType });
  }

  function keepOwner() {
    if (store.getState().secureSdk.deviceOwner.ownerId) onChangeKind(ownerType);
    forgetMeSheet.close();
  }

  async function forget() {
    store.dispatch(clearError());
    // The request layer tells of a failure.
    await login.forgetMe().catch(() => {});
    const { message } = store.getState().error;
    if (!message) return;
    // The sheet would cover the message, and the way back to the owner's tab clears it.
    keepOwner();
    store.dispatch(setError(message));
  }

  return {
    owner,
    form,
    login,
    errorSheet,
    phoneSheet,
    forgetMeSheet,
    submit,
    closeError,
    recoverPassword,
    refreshCaptcha: () => login.fetchCaptcha(owner.tckn ?? ''),
    askToForget: forgetMeSheet.open,
    forget,
    keepOwner,
  };
}
