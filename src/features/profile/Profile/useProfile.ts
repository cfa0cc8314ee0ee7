/*
 * Gathers the state and the actions of the profile page: its menu options, three sheets and what a
 * press leads to. The longest path is registering on a device that has an owner: register opens
 * forgetDeviceSheet, then forgetDevice closes it and calls the SDK with signUp as the follow-up. A
 * refusal comes back through the store's error section and ends as a toast.
 */
import { useRef } from 'react';

import { useSheet } from '@/components/BottomSheet/useSheet';
import { useFocus } from '@/components/screenHooks/useFocus';
import type { ScreenWrapperHandle } from '@/components/ScreenWrapper/ScreenWrapper';
import { showToast } from '@/components/Toast/showToast';
import { TRANSACTIONTYPES } from '@/features/auth/constants';
import { useSecureSdkMethods } from '@/features/auth/mfa/useSecureSdkMethods';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { device } from '@/platform/device/device';
import { log } from '@/platform/log/log';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { clearError } from '@/store/errorSection';
import { useAppSelector, useAppStore } from '@/store/hooks';

import { getProfileOptions } from '../getProfileOptions';
import type { ProfileMenuOption } from '../profileMenuOption';
import { useAuth } from '../useAuth';

export function useProfile() {
  const { isAuthenticated, isMemberTypeCommercial, logOut } = useAuth();
  const { callSdkMethod } = useSecureSdkMethods();
  const store = useAppStore();
  const hasOwner = useAppSelector(state => Boolean(state.secureSdk.deviceOwner.ownerId));
  const frame = useRef<ScreenWrapperHandle>(null);
  const { c } = useAppTranslation();
  const photoSheet = useSheet();
  const logoutSheet = useSheet();
  const forgetDeviceSheet = useSheet();

  useFocus(() => frame.current?.scrollToTop());

  function optionAction(action: ProfileMenuOption['action']) {
    // 'exit' is the one action that names no screen; the others go to navigate as they are.
    if (action === 'exit') logoutSheet.open();
    else navigate(action);
  }

  /** The content can switch the photo off on the systems that it lists. */
  function changePhoto() {
    // Names are compared exactly, in capitals and without blanks: 'ANDROID,IOS' keeps the sheet
    // shut on ios. Missing content gives [''], which matches no system, so the sheet opens.
    const systems = (c('profile.photocrashfix.button').value ?? '').split(',');
    if (!systems.includes(device.os.toUpperCase())) photoSheet.open();
  }

  /** A device belongs to one member: its owner is forgotten before somebody signs up on it. */
  function signUp(isDeviceBound?: boolean) {
    if (isDeviceBound) forgetDeviceSheet.open();
    else navigate(ScreenNames.Register);
  }

  async function forgetDevice() {
    forgetDeviceSheet.close();
    // A message left in the store would otherwise be taken below for the answer to this call.
    store.dispatch(clearError());
    try {
      await callSdkMethod('forgetMe', { islemKodu: TRANSACTIONTYPES.LOGIN, doAfterSdkMethod: signUp });
    } catch (error) {
      // An alert has told the member.
      return log.error("The device's owner was not forgotten:", error);
    }
    // Read from the store after the await, since a selected value would still be that of the
    // render that started the call.
    const { message } = store.getState().error;
    if (!message) return;
    // The page has no place for a refusal, and a change of tabs would carry it along.
    store.dispatch(clearError());
    showToast({ type: 'error', text1: message });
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
