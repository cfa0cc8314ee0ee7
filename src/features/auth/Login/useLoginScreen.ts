import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

import { useFocus } from '@/components/screenHooks/useFocus';
import { clearMemberType, LoginType, setAccountInfo, setCaptchaBusinessLogicFlag } from '@/store/authSection';
import { clearError } from '@/store/errorSection';
import { useAppDispatch, useAppSelector, useAppStore } from '@/store/hooks';

import type { LoginParams } from '../authRoutes';
import { loadSdk } from '../mfa/loadSdk';
import { useFreshVisit } from './useFreshVisit';

const kindOfTab = (tab: number | string) => (Number(tab) === 1 ? LoginType.Commercial : LoginType.Individual);

/** Which tab is shown, and to whom. */
export function useLoginScreen({ initialTab }: LoginParams) {
  const store = useAppStore();
  const dispatch = useAppDispatch();
  const ownerType = useAppSelector(({ secureSdk: { deviceOwner } }) =>
    deviceOwner.ownerId ? (deviceOwner.ownerType ?? LoginType.Commercial) : undefined,
  );
  const [loginType, setLoginType] = useState(ownerType ?? kindOfTab(initialTab ?? 0));

  // While the member types. A failure is met again, and shown, by the login itself.
  useEffect(() => {
    if (!store.getState().secureSdk.sdkEnabled) return;
    loadSdk().then(
      sdk => sdk.prepareSdk(),
      () => {},
    );
  }, [store]);

  function changeKind(kind: LoginType) {
    if (kind !== loginType) dispatch(clearError());
    setLoginType(kind);
    Keyboard.dismiss();
  }

  useFreshVisit(() => {
    const { memberType, isAuthenticated } = store.getState().auth;
    dispatch(clearError());
    // A login given up at the SMS step must not hold links back, nor turn a recovery into a renewal.
    if (!isAuthenticated) dispatch(setAccountInfo({ passwordExpired: false }));
    if (initialTab !== undefined) return setLoginType(kindOfTab(initialTab));
    if (!memberType) return;
    setLoginType(memberType);
    // A link can show this screen to a logged-in member, whose kind the whole application reads.
    if (!isAuthenticated) dispatch(clearMemberType());
  });

  // The form inside has kept its values by now. The next return, from any other page, finds no password typed.
  useFocus(() => dispatch(setCaptchaBusinessLogicFlag(false)));

  return { loginType, ownerType, changeKind, changeTab: (tab: number) => changeKind(kindOfTab(tab)) };
}
