/*
 * Holds the state and actions of the OTP screen: the typed code, the masked phone, the remaining
 * validity and the restriction sheet. On opening it either takes over a code that the caller has
 * sent or requests one itself. Each accepted send reply replaces the phone and validity together,
 * while checking a code and moving on is left to the verification hook. Leaving the stack clears
 * the caller's phone and the recovery flag from the store.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useSheet } from '@/components/BottomSheet/useSheet';
import { sendMutation } from '@/components/screenHooks/mutation';
import { useBackRule } from '@/components/screenHooks/useBackRule';
import { useFocus } from '@/components/screenHooks/useFocus';
import { useHasLeft } from '@/components/screenHooks/useHasLeft';
import { readOtpDeadline, secondsTo } from '@/components/Timer/otpDeadline';
import { navigationRef, popTo, resetStackWithTab } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { isAccepted } from '@/services/api/envelope';
import { ERROR_CODES } from '@/services/api/errorCodes';
import { explainFailure } from '@/services/api/explainFailure';
import { setOtpMaskedCellPhone, setRecoveryOtpAccepted } from '@/store/authSection';
import { clearError } from '@/store/errorSection';
import { useAppDispatch, useAppSelector, useAppStore } from '@/store/hooks';
import { setPreviousScreen } from '@/store/previousScreenSection';

import type { OtpParams } from '../authRoutes';
import { authService } from '../authService';
import type { OtpSendResponse } from '../authTypes';
import { TRANSACTIONTYPES } from '../constants';
import { OTP_LENGTH } from '../otpDelivery';
import { leaveOtp } from './otpFlows';
import { useOtpVerification } from './useOtpVerification';

interface SentCode {
  maskedCellPhone?: string | null;
  /** In seconds. */
  validity?: number;
}

/**
 * Looks through the root routes by name, so the screen counts as present even when another page
 * covers it.
 */
const isOtpInStack = () =>
  navigationRef.isReady() && navigationRef.getRootState()?.routes.some(route => route.name === ScreenNames.Otp);

export function useOtp({ transactionType, flowType }: OtpParams) {
  const store = useAppStore();
  const dispatch = useAppDispatch();
  const hasLeft = useHasLeft();
  const verify = useOtpVerification({ transactionType, flowType });
  const callersPhone = useAppSelector(state => state.auth.otpMaskedCellPhone);
  const isFocused = useIsFocused();
  // A page above this one tells of its own restriction.
  const isRestricted = useAppSelector(
    state => isFocused && state.error.code === ERROR_CODES.OTP_TRANSACTION_RESTRICTED,
  );

  const [otpValue, setCode] = useState('');
  // A phone in the store means that the caller has sent the code, so the time left comes from the
  // stored deadline. If 40 of 120 seconds have passed, the countdown starts near 80.
  const [sent, setSent] = useState<SentCode>(() => ({
    maskedCellPhone: callersPhone,
    validity: callersPhone ? secondsTo(readOtpDeadline()) : undefined,
  }));
  const infoShelf = useSheet();
  // Refs outlive an effect that is taken down and run again, so the first code is not requested
  // twice.
  const hasOpened = useRef(false);
  const hasAttempted = useRef(false);

  function takeReply(reply: OtpSendResponse | undefined) {
    if (!reply || !isAccepted(reply)) {
      if (!hasLeft()) explainFailure(store);
      return;
    }
    const { iletisimTelefonu, otpGecerlilikSuresi } = reply;
    // The validity may arrive as text, so "120" becomes 120. A reply without a phone clears both
    // fields rather than keeping those of the earlier code.
    setSent(iletisimTelefonu ? { maskedCellPhone: iletisimTelefonu, validity: Number(otpGecerlilikSuresi) } : {});
  }

  function send(islemKodu: string | undefined) {
    dispatch(clearError());
    return sendMutation(store, authService.endpoints.sendOtp, { islemKodu }).then(({ data }) => takeReply(data));
  }

  // Callers send the first code themselves; only without a sign of that does the screen ask for one.
  const sendFirstCode = useEffectEvent(() => {
    if (hasOpened.current) return;
    hasOpened.current = true;
    // Two signs that a code is already on its way: a phone left by the caller, or the recovery
    // transaction type, whose senders request the code before opening this screen.
    if (callersPhone || transactionType === TRANSACTIONTYPES.PAROLAMI_UNUTTUM) return;
    void send(flowType === 'forgotPassword' ? TRANSACTIONTYPES.PAROLAMI_UNUTTUM : transactionType);
  });

  useEffect(() => {
    sendFirstCode();
    return () => {
      // React also takes effects down for a screen that stays, and the record of the caller is still needed then.
      if (isOtpInStack()) return;
      // Runs only once the route is gone. A phone left in the store would make the next visit
      // believe that its code had been sent already.
      dispatch(setOtpMaskedCellPhone(null));
      dispatch(setRecoveryOtpAccepted(false));
      dispatch(setPreviousScreen({ previousScreenName: ScreenNames.Otp }));
    };
  }, [dispatch]);

  useBackRule({ onBack: () => leaveOtp(store) });

  // Only the way back from the new password ends here with the code spent, where a link began the road.
  useFocus(() => {
    if (store.getState().auth.isRecoveryOtpAccepted) popTo(ScreenNames.UserIdentityStep);
  });

  useEffect(() => {
    if (isRestricted) infoShelf.open();
  }, [isRestricted, infoShelf]);

  async function attempt(code: string) {
    if (code.length < OTP_LENGTH) return;
    // Set before the await, so typing during a running check starts no second automatic attempt.
    // It is not set back, so later tries need the button.
    hasAttempted.current = true;
    await verify(code);
  }

  return {
    otpValue,
    maskedCellPhone: sent.maskedCellPhone,
    currentOtpExpireTime: sent.validity,
    infoShelf,
    setOtpValue(code: string) {
      setCode(code);
      // The code is passed on directly because `otpValue` still holds the previous text until the
      // next render. A shown error message also holds back the automatic attempt.
      if (!hasAttempted.current && !store.getState().error.message) void attempt(code);
    },
    handleVerifyOtp: () => attempt(otpValue),
    handleResendOtp: () => send(transactionType),
    errorModalOnPress() {
      dispatch(clearError());
      // Rebuilds the stack with a fresh login page above the profile tab, which also removes this
      // screen and so triggers the cleanup above.
      resetStackWithTab(ScreenNames.Profile, [{ name: ScreenNames.Login, params: {} }]);
    },
  };
}
