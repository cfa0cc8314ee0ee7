/*
 * Logs a new member in from the reply that confirmed the sign-up. It fills the login data in the
 * store, marks the user as authenticated, empties the sign-up and resets the navigation to the
 * dashboard.
 */
import { Keyboard } from 'react-native';

import type { ConfirmUserResponse } from '@/features/auth/authTypes';
import { resetStackWithTab } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { monitoring } from '@/platform/monitoring/monitoring';
import { setAccountInfo, setAuthenticated, setLoginResponse, setMemberType, type LoginType } from '@/store/authSection';
import { setSecurityQuestionModal } from '@/store/modalQueueSection';
import type { AppDispatch } from '@/store/store';

import { cleanRegisterFormStepData, setCurrentStep } from '../registerSection';

/** A confirmed sign-up is also the member's first login. */
export function admitNewMember(dispatch: AppDispatch, reply: ConfirmUserResponse, memberType: LoginType) {
  const nameSurname = reply.adSoyad ?? '';
  const chooseSecurityQuestion = reply.guvenlikSorusuSec ?? false;
  // A reply without uyeId gives undefined, which goes to the store and to monitoring alike.
  const sealMemberId = reply.uyeId?.toString();
  // As after a login: the password must not outlive its field.
  Keyboard.dismiss();

  dispatch(
    setLoginResponse({
      nameSurname,
      chooseSecurityQuestion,
      rolId: reply.rolId,
      authorizedUser: reply.yetkiliKullanici,
      sealMemberId,
    }),
  );
  dispatch(setAccountInfo({ nameSurname, passwordExpired: false }));
  dispatch(setSecurityQuestionModal(chooseSecurityQuestion));
  dispatch(setMemberType(memberType));
  monitoring.identifyUser(sealMemberId);
  // Set after the login data, so that whatever reacts to it finds the name and the member type
  // already stored.
  dispatch(setAuthenticated(true));
  dispatch(cleanRegisterFormStepData());
  // The step is kept in the store and not in the screen, so without this the next sign-up would
  // open at the old step.
  dispatch(setCurrentStep('REGISTER_FORM'));
  resetStackWithTab(ScreenNames.Dashboard);
}
