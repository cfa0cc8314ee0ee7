import { Keyboard } from 'react-native';

import { reset } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { engagement } from '@/platform/engagement/engagement';
import { monitoring } from '@/platform/monitoring/monitoring';
import { STORAGE_KEYS, storageService } from '@/services/storageService';
import { setAccountInfo, setAuthenticated } from '@/store/authSection';
import { setSecurityQuestionModal } from '@/store/modalQueueSection';
import { completeGuestDashboard } from '@/store/onboardingSection';
import { clearpreviousScreen } from '@/store/previousScreenSection';
import type { AppDispatch, AppStore } from '@/store/store';

import type { LoginResponse } from '../authTypes';
import type { Identity } from './loginValues';

/** The password was right. The member is known from here on, but not yet logged in. */
export function recogniseMember(dispatch: AppDispatch, response: LoginResponse, { tckn, vkn }: Identity) {
  const { passwordExpired = false, nameSurname = '', sealMemberId, minorUpdateHatirlatmaGoster } = response;
  dispatch(setAccountInfo({ passwordExpired, nameSurname, tckn, vkn }));
  if (passwordExpired) storageService.setItem(STORAGE_KEYS.MINOR_UPDATE_REMINDER, minorUpdateHatirlatmaGoster);
  monitoring.identifyUser(sealMemberId);
  engagement.setUserId(sealMemberId);
  dispatch(completeGuestDashboard());
}

/** On the member's own device the password is enough. */
export function admitMember({ dispatch, getState }: AppStore) {
  // A browser keeps the field that had the focus last, and the password in it, after its page has gone.
  Keyboard.dismiss();
  dispatch(setAuthenticated(true));
  dispatch(clearpreviousScreen());
  if (getState().auth.loginResponse?.securityQuestionId === 0) dispatch(setSecurityQuestionModal(true));
  reset(ScreenNames.BottomNavigation);
}
