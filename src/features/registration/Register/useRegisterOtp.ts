/*
 * Sends, times and checks the one-time password of the sign-up. A page calls its sendFrom
 * function, the reply goes to the store as otpData, and verify then sends the typed code and
 * starts the activation. Two refs keep a single check running at a time and limit the automatic
 * check to the first try.
 */
import { useRef, useState } from 'react';

import { sendMutation } from '@/components/screenHooks/mutation';
import { authService } from '@/features/auth/authService';
import type { OtpSendResponse } from '@/features/auth/authTypes';
import { REGISTER_STEP, TRANSACTIONTYPES } from '@/features/auth/constants';
import { OTP_LENGTH, USUAL_VALIDITY_SECONDS } from '@/features/auth/otpDelivery';
import { EventHelpers } from '@/services/analytics/EventHelpers';
import { isAccepted, isSuccess } from '@/services/api/envelope';
import { explainFailure } from '@/services/api/explainFailure';
import { clearError } from '@/store/errorSection';
import { useAppSelector, useAppStore } from '@/store/hooks';

import { startActivation } from '../password/startActivation';
import { useResetPassword } from '../password/useResetPassword';
import { markOtpSpent, setCurrentStep, setIsOtpStep, setOtpData, type OtpData } from '../registerSection';

const { sendOtp, verifyOtp } = authService.endpoints;
const islemKodu = TRANSACTIONTYPES.REGISTER;

/**
 * A validity that is missing, zero or not a number is falsy after Number(), so the usual one takes
 * its place. sentAt is the phone's own clock when the reply is read.
 */
const otpDataOf = (reply: OtpSendResponse): OtpData => ({
  maskedCellPhone: reply.iletisimTelefonu,
  otpId: reply.otpId,
  otpNo: reply.otpSiraNo,
  otpExpireTime: Number(reply.otpGecerlilikSuresi) || USUAL_VALIDITY_SECONDS,
  sentAt: Date.now(),
});

/** A code that was sent before the screen opened has already lost some of its time. */
function secondsLeft(otpData: OtpData | undefined, openedAt: number) {
  if (!otpData) return 0;
  // With a validity of 180 seconds, a code sent 30 seconds before the opening starts at 150. One
  // sent after the opening gives a negative difference, which counts as 0, so it starts at the
  // full 180.
  const lost = Math.max(0, Math.round((openedAt - otpData.sentAt) / 1000));
  return Math.max(0, otpData.otpExpireTime - lost);
}

/** The one-time password of a sign-up. `onRefused` is told of a code that the server would not send. */
export function useRegisterOtp(onRefused: (reply: OtpSendResponse) => void) {
  const store = useAppStore();
  const { dispatch, getState } = store;
  const { handleConfirmUser } = useResetPassword({ transactionType: islemKodu });
  const otpData = useAppSelector(state => state.register.otpData);
  const [openedAt] = useState(Date.now);
  const [otpValue, setCode] = useState('');
  const hasAttempted = useRef(false);
  // A ref changes at once, while a state would still read false for a second press before the next
  // drawing.
  const isVerifying = useRef(false);

  /** Back leads to the form while a reply is on its way. What that reply would go on with is then void. */
  const isAt = (step: number) => getState().register.currentStep === step;

  async function handleSendOtp(step: number) {
    if (!isAt(step)) return;
    dispatch(clearError());
    // Read now: the card step has changed the number since the last drawing.
    const { auth } = getState();
    // From the KRS step no code is sent to an unverified phone: the card step comes first and asks
    // for the code itself.
    if (step === REGISTER_STEP.KRS && !auth.gsmData.isGsmVerified) {
      return void dispatch(setCurrentStep('CARD_VAL'));
    }

    EventHelpers.registerSMSOTPContinue();
    const { data } = await sendMutation(store, sendOtp, { otpTelefonu: auth.gsmData.currentPhoneNumber, islemKodu });
    if (!isAt(step)) return;
    if (!data) return explainFailure(store);
    if (!isSuccess(data)) return onRefused(data);
    if (step !== REGISTER_STEP.LAST) setCode('');
    dispatch(setOtpData(otpDataOf(data)));
    // The flag is set before the step. The other way round, the store would for a moment hold the
    // last step without it, which Register draws as the password page.
    dispatch(setIsOtpStep(true));
    dispatch(setCurrentStep('LAST'));
  }

  async function isCodeAccepted(otpDegeri: string) {
    const { otpId = null, otpNo, isSpent } = getState().register.otpData ?? {};
    // A code accepted once is not sent again, so another press goes straight on to the activation.
    if (isSpent) return true;
    dispatch(clearError());
    const { data } = await sendMutation(store, verifyOtp, { otpId, otpSiraNo: otpNo, otpDegeri, islemKodu });
    if (isAccepted(data)) {
      EventHelpers.registerSMSOTPContinuedSuccessfully();
      dispatch(markOtpSpent());
      return true;
    }
    // Without data there was no verdict on the code, so the failure is explained but not counted
    // as a wrong code.
    if (data) EventHelpers.registerSMSOTPContinuedUnsuccessfully();
    explainFailure(store);
    return false;
  }

  async function verify(code: string) {
    if (isVerifying.current) return;
    isVerifying.current = true;
    hasAttempted.current = true;
    if ((await isCodeAccepted(code)) && isAt(REGISTER_STEP.LAST)) await startActivation(store, handleConfirmUser);
    isVerifying.current = false;
  }

  return {
    maskedCellPhone: otpData?.maskedCellPhone,
    startSeconds: secondsLeft(otpData, openedAt),
    otpValue,
    setOtpValue(code: string) {
      setCode(code);
      // The code is handed over because otpValue still holds the text of the last drawing. After a
      // first try the user has to press the button.
      if (code.length === OTP_LENGTH && !hasAttempted.current) void verify(code);
    },
    handleVerifyOtp: () => verify(otpValue),
    /** Each step goes on with one of these. */
    sendFrom: (step: number) => () => handleSendOtp(step),
  };
}
