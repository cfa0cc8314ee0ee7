import { useEffect, useRef } from 'react';
import { Keyboard } from 'react-native';

import type { BottomSheetHandle } from '@/components/BottomSheet/CommonBottomSheetModal';
import { useFormHandler } from '@/components/Form/useFormHandler';
import { getCurrentScreen, navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import type { LoginType } from '@/store/authSection';
import { clearError, setError } from '@/store/errorSection';
import { useAppSelector, useAppStore } from '@/store/hooks';

import { activeUserLoginSchema } from '../forms/schemas';
import type { LoginValues } from './loginAttempt';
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
  const errorSheet = useRef<BottomSheetHandle>(null);
  const phoneSheet = useRef<BottomSheetHandle>(null);
  const forgetMeSheet = useRef<BottomSheetHandle>(null);
  const form = useFormHandler<LoginValues>({
    validationSchema: activeUserLoginSchema,
    defaultValues: { password: '' },
  });
  const login = useLogin(form.setValue, errorSheet, loginType, phoneSheet);
  const submit = useLoginSubmit(form, login);
  const error = login.activeUserErrorFeatures;

  useFreshVisit(() => form.reset());

  // The other tab is for somebody else, so the owner would have to go.
  useEffect(() => {
    if (loginType !== ownerType) forgetMeSheet.current?.open();
  }, [loginType, ownerType]);

  useEffect(() => {
    if (error) errorSheet.current?.open();
  }, [error]);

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
    forgetMeSheet.current?.close();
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
    askToForget: () => forgetMeSheet.current?.open(),
    forget,
    keepOwner,
  };
}
