import { useEffect } from 'react';

import type { PhoneUpdateFlow } from '@/features/auth/authRoutes';
import {
  useGetUserInfoMutation,
  useVerifyBankCardMutation,
  useVerifyCellPhoneMutation,
} from '@/features/auth/authService';
import { TRANSACTIONTYPES } from '@/features/auth/constants';
import { sendPhoneOtp } from '@/features/auth/Otp/recoveryOtp';
import { useHasLeft } from '@/features/auth/useHasLeft';
import type { CardDigits } from '@/features/registration/CardValStep/useCardValStep';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { isSuccess } from '@/services/api/envelope';
import { withoutBlanks } from '@/services/format';
import { clearError } from '@/store/errorSection';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setPreviousScreen } from '@/store/previousScreenSection';
import type { AppDispatch } from '@/store/store';

import { maskPhone, normalizePhone } from './phoneNumbers';
import type { PhoneUpdateParams } from './recoveryRoutes';

/** Also for a logged-in member. */
const islemKodu = TRANSACTIONTYPES.PAROLAMI_UNUTTUM;
/** Also where the card step was skipped: the code's screen knows a phone update by this name. */
const from = ScreenNames.UpdatePhoneNumberCardStep;

/** A number that is not known to be the member's is proved by a bank card. */
export function openCardStep(dispatch: AppDispatch, params: PhoneUpdateParams) {
  dispatch(setPreviousScreen({ previousScreenName: 'gsmNumberNotVerified' }));
  navigate(ScreenNames.UpdatePhoneNumberCardStep, params);
}

export function useUpdatePhoneNumber(flowType: PhoneUpdateFlow | undefined) {
  const dispatch = useAppDispatch();
  const hasLeft = useHasLeft();
  const isAuthenticated = useAppSelector(state => state.auth.isAuthenticated);
  const [getUserInfo, { data: profile }] = useGetUserInfoMutation();
  const [verifyCellPhone] = useVerifyCellPhoneMutation();
  const [verifyBankCard] = useVerifyBankCardMutation();

  useEffect(() => {
    if (isAuthenticated) void getUserInfo();
  }, [isAuthenticated, getUserInfo]);

  async function handleUpdatePhoneNumber({ phoneNumber }: { phoneNumber: string }) {
    const gsmNo = normalizePhone(phoneNumber);
    dispatch(clearError());
    const { data } = await verifyCellPhone({ gsmNo, islemKodu });
    if (hasLeft() || !isSuccess(data)) return;
    if (data?.gsmDogrulandi === false) openCardStep(dispatch, { enteredPhone: gsmNo, flowType });
    if (data?.gsmDogrulandi === true) await sendPhoneOtp(dispatch, { from, hasLeft, flowType });
  }

  /** Resolves to the reply for an accepted card, and to nothing for any other. */
  async function checkCard({ firstEightDigits, lastFourDigits }: CardDigits) {
    const kartIlkAltiHane = withoutBlanks(firstEightDigits);
    dispatch(clearError());
    const { data } = await verifyBankCard({ kartIlkAltiHane, kartSonDortHane: lastFourDigits, islemKodu });
    return !hasLeft() && isSuccess(data) ? data : undefined;
  }

  /** Goes on with the number that the card's bank knows. */
  async function handleUpdatePhoneNumber2(card: CardDigits) {
    const reply = await checkCard(card);
    if (reply) await sendPhoneOtp(dispatch, { from, hasLeft, flowType, maskedPhone: maskPhone(reply.gsmNo ?? '') });
  }

  return {
    isAuthenticated,
    cellPhone: profile?.contactInformation?.cellPhone ?? '',
    handleUpdatePhoneNumber,
    checkCard,
    handleUpdatePhoneNumber2,
  };
}
