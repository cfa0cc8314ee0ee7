/*
 * Sends a one-time code to a visitor's phone, verifies what they type and confirms the visitor to
 * the server. A full-length first entry starts verification by itself; later tries go through the
 * button handler. An accepted code starts the time limits, then `finish` calls `onProved`,
 * straight away for a member and after the confirmation request for anyone else. The ref `stage`
 * steers this path, and each new send sets it back.
 */
import { useRef, useState } from 'react';

import { useLookup } from '@/components/screenHooks/useLookup';
import { OTP_LENGTH, USUAL_VALIDITY_SECONDS } from '@/features/auth/otpDelivery';
import { ERROR_CODES } from '@/services/api/errorCodes';
import { setMaskedCellPhone } from '@/store/authSection';
import { useAppSelector, useAppStore } from '@/store/hooks';

import { kkckService } from '../kkckService';
import { beginTimeLimits } from './visit';

interface VisitorOtpOptions {
  /** The server knows a member already: there is nobody to confirm. */
  isExistMember: boolean;
  onProved: () => void;
  onRestricted: () => void;
}

export function useVisitorOtp({ isExistMember, onProved, onRestricted }: VisitorOtpOptions) {
  const { dispatch, getState } = useAppStore();
  const sending = useLookup(kkckService.endpoints.sendKKCKOtp);
  const verification = useLookup(kkckService.endpoints.verifyKKCKOtp, 'errorCode');
  const confirmation = useLookup(kkckService.endpoints.confirmKKCKUser, 'errorCode');
  const maskedCellPhone = useAppSelector(state => state.auth.maskedCellPhone);
  const [otpValue, setCode] = useState('');
  const [startSeconds, setStartSeconds] = useState(0);
  /** Only a code's first entry is verified by itself; one that the server has accepted is not sent again. */
  const stage = useRef<'untried' | 'tried' | 'spent'>('untried');

  // A restricted transaction leaves the step by way of `onRestricted`, whichever of the three
  // requests reports it; other codes are not handled here.
  const onFailure = ({ code }: { code?: string }) => code === ERROR_CODES.OTP_TRANSACTION_RESTRICTED && onRestricted();

  function forgetCode() {
    stage.current = 'untried';
    setCode('');
    setStartSeconds(0);
  }

  function send(onSent?: () => void) {
    const { auth, kkck } = getState();
    // Clears the old entry before the request goes out, so a code typed earlier is not verified in
    // place of the new one, and `startSeconds` stays 0 until the reply arrives.
    forgetCode();
    return sending.send(
      { bankServiceInputId: auth.bankServiceInputId, cellPhone: kkck.nonRegisteredUserInfo?.cellPhone ?? '' },
      {
        onSuccess(reply) {
          // After a card it is the phone that the card's bank knows, whatever phone was typed.
          dispatch(setMaskedCellPhone(auth.maskedCellPhone || reply.maskedCellPhone));
          setStartSeconds(Number(reply.otpExpireTime) || USUAL_VALIDITY_SECONDS);
          onSent?.();
        },
        onFailure,
      },
    );
  }

  function cancel() {
    for (const request of [sending, verification, confirmation]) request.cancel();
  }

  function finish() {
    // Marked before the confirmation is sent: if that fails, the next `verify` comes straight back
    // here and repeats the confirmation alone.
    stage.current = 'spent';
    if (isExistMember) return onProved();
    const { bankServiceInputId } = getState().auth;
    return confirmation.send({ bankServiceInputId }, { onSuccess: onProved, onFailure });
  }

  function verify(code: string) {
    if (stage.current === 'spent') return finish();
    stage.current = 'tried';
    return verification.send(
      { otpValue: code },
      {
        onSuccess() {
          beginTimeLimits();
          return finish();
        },
        onFailure,
      },
    );
  }

  const entry = {
    maskedCellPhone,
    startSeconds,
    otpValue,
    setOtpValue(code: string) {
      setCode(code);
      if (code.length === OTP_LENGTH && stage.current === 'untried') void verify(code);
    },
    handleVerifyOtp: () => verify(otpValue),
    onResendOtp: () => send(),
  };

  return { entry, send, cancel, forgetCode };
}
