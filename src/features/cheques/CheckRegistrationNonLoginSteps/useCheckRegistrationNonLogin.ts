/*
 * Steers the visitor through form, question, card, code and choice, and ends the visit on the way
 * out. Each step reports success through a callback that calls `goTo`; the card step is passed
 * over when the phone already counts as verified. Going back first cancels the open requests and
 * then picks the previous step by the same flag. Restarting and leaving both wipe the visit from
 * the store.
 */
import { useState } from 'react';

import { useSheet } from '@/components/BottomSheet/useSheet';
import { useBackRule } from '@/components/screenHooks/useBackRule';
import { useLookup } from '@/components/screenHooks/useLookup';
import type { CardCheck } from '@/features/registration/CardValStep/useCardValStep';
import { cleanRegisterFormStepData } from '@/features/registration/registerSection';
import { goBack } from '@/navigation/navigationService';
import { setBankServiceInputId, setMaskedCellPhone } from '@/store/authSection';
import { clearError } from '@/store/errorSection';
import { useAppSelector, useAppStore } from '@/store/hooks';

import { KKCK_STEP, type KkckStep } from '../chequeCodes';
import { kkckService } from '../kkckService';
import { useIdentityStep } from './useIdentityStep';
import { useVisitorOtp } from './useVisitorOtp';
import { endVisit } from './visit';

const { REGISTER_FORM, KRS, CARD_VAL, OTP, SELECTION } = KKCK_STEP;

export function useCheckRegistrationNonLogin(initialStep: KkckStep = REGISTER_FORM) {
  const store = useAppStore();
  const { dispatch } = store;
  const hasVisitor = useAppSelector(state => state.kkck.nonRegisteredUserInfo !== null);
  const isGsmVerified = useAppSelector(state => state.auth.gsmData.isGsmVerified);
  const cardCheck = useLookup(kkckService.endpoints.VerifyKKCKCellPhoneByBankCard);
  // A later step needs a known visitor, so without one in the store the flow starts at the form,
  // whatever the route asked for.
  const [currentStep, setCurrentStep] = useState(hasVisitor ? initialStep : REGISTER_FORM);
  const restartSheet = useSheet();
  const restrictionSheet = useSheet();

  // Clears the error first, so that a message from one step does not appear on the next.
  function goTo(step: KkckStep) {
    dispatch(clearError());
    setCurrentStep(step);
  }

  const identity = useIdentityStep(() => goTo(KRS));
  const otp = useVisitorOtp({
    isExistMember: identity.isExistMember,
    onProved: () => goTo(SELECTION),
    onRestricted: () => restrictionSheet.open(),
  });

  function afterQuestion() {
    // Here the code entry opens before the code is sent. On the way through the card, `afterCard`
    // sends first and moves on from the callback, so a failed send leaves the visitor at the card.
    if (!isGsmVerified) return goTo(CARD_VAL);
    // Drops a masked number left over from an earlier card check.
    dispatch(setMaskedCellPhone(''));
    goTo(OTP);
    return otp.send();
  }

  const verifyCard: CardCheck = (firstBinDigits, lastFourDigits, onAccepted) =>
    cardCheck.send(
      { firstBinDigits, lastFourDigits },
      {
        onSuccess({ bankServiceInputId, maskedCellPhone }) {
          // The id may come as text or number: '7' becomes 7, and a missing or unreadable one
          // becomes 0. Both values are stored before `onAccepted`, because the code that is sent
          // next relies on them.
          dispatch(setBankServiceInputId(Number(bankServiceInputId) || 0));
          dispatch(setMaskedCellPhone(maskedCellPhone));
          return onAccepted();
        },
      },
    );

  // Clears the store, the typed code and both forms before the form is shown again, so nothing of
  // the last visitor reappears there.
  function restart() {
    endVisit(store);
    otp.forgetCode();
    identity.emptyForms();
    dispatch(cleanRegisterFormStepData());
    goTo(REGISTER_FORM);
  }

  function stepBack() {
    // A late reply would move the flow on from another step than the one that asked.
    for (const { cancel } of [identity, cardCheck, otp]) cancel();
    if (currentStep === SELECTION) return restartSheet.open();
    // Retraces the way that was taken: a verified phone skipped the card, so the code leads back
    // to the question.
    if (currentStep === OTP) return goTo(isGsmVerified ? KRS : CARD_VAL);
    if (currentStep !== REGISTER_FORM) return goTo(currentStep === CARD_VAL ? KRS : REGISTER_FORM);
    // The page behind may be one of the visit's own.
    endVisit(store);
    // Runs after the visit has ended, so the page that comes into view finds no visitor in the
    // store.
    goBack();
    dispatch(cleanRegisterFormStepData());
  }

  useBackRule({ onBack: stepBack, isPhoneBackOff: true });

  return {
    currentStep,
    identity,
    otpEntry: otp.entry,
    afterQuestion,
    verifyCard,
    afterCard: () => otp.send(() => goTo(OTP)),
    restartSheet,
    restart,
    restrictionSheet,
    // Unlike `restart`, keeps the visitor and the typed values, so that they can be corrected.
    backToForm: () => goTo(REGISTER_FORM),
  };
}
