import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { setOtpMaskedCellPhone } from '@/store/authSection';
import { setPreviousScreen } from '@/store/previousScreenSection';
import type { AppDispatch } from '@/store/store';

import type { OtpParams } from '../authRoutes';
import type { OtpSender } from './otpFlows';

/** Asks for the code that `from` has sent, to the phone that is shown masked. */
export function openOtp(dispatch: AppDispatch, from: OtpSender, maskedPhone: string | undefined, params: OtpParams) {
  dispatch(setOtpMaskedCellPhone(maskedPhone ?? null));
  dispatch(setPreviousScreen({ previousScreenName: from }));
  navigate(ScreenNames.Otp, params);
}
