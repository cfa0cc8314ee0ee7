import { useRef } from 'react';

import { useSheet } from '@/components/BottomSheet/useSheet';
import { useFocus } from '@/components/screenHooks/useFocus';
import type { ScreenWrapperHandle } from '@/components/ScreenWrapper/ScreenWrapper';
import { TRANSACTIONTYPES } from '@/features/auth/constants';
import { useSecureSdkMethods } from '@/features/auth/mfa/useSecureSdkMethods';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { device } from '@/platform/device/device';
import { log } from '@/platform/log/log';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { useAppSelector } from '@/store/hooks';

import { getProfileOptions } from '../getProfileOptions';
import type { ProfileMenuOption } from '../profileMenuOption';
import { useAuth } from '../useAuth';

export function useProfile() {
  const { isAuthenticated, isMemberTypeCommercial, logOut } = useAuth();
  const { callSdkMethod } = useSecureSdkMethods();
  const hasOwner = useAppSelector(state => Boolean(state.secureSdk.deviceOwner.ownerId));
  const frame = useRef<ScreenWrapperHandle>(null);
  const { c } = useAppTranslation();
  const photoSheet = useSheet();
  const logoutSheet = useSheet();
  const forgetDeviceSheet = useSheet();

  useFocus(() => frame.current?.scrollToTop());

  function optionAction(action: ProfileMenuOption['action']) {
    if (action === 'exit') logoutSheet.open();
    else navigate(action);
  }

  /** The content can switch the photo off on the systems that it lists. */
  function changePhoto() {
    const systems = (c('profile.photocrashfix.button').value ?? '').split(',');
    if (!systems.includes(device.os.toUpperCase())) photoSheet.open();
  }

  /** A device belongs to one member: its owner is forgotten before somebody signs up on it. */
  function signUp(isDeviceBound?: boolean) {
    if (isDeviceBound) forgetDeviceSheet.open();
    else navigate(ScreenNames.Register);
  }

  function forgetDevice() {
    forgetDeviceSheet.close();
    callSdkMethod('forgetMe', { islemKodu: TRANSACTIONTYPES.LOGIN, doAfterSdkMethod: signUp }).catch(error =>
      log.error("The device's owner was not forgotten:", error),
    );
  }

  return {
    frame,
    photoSheet,
    logoutSheet,
    forgetDeviceSheet,
    isAuthenticated,
    options: getProfileOptions(isAuthenticated, isMemberTypeCommercial).filter(option => !option.hide),
    optionAction,
    changePhoto,
    confirmLogout: () => void logOut(),
    register: () => signUp(hasOwner),
    forgetDevice,
  };
}
