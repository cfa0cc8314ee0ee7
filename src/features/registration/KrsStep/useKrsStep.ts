/*
 * Submits the answer to the credit history question and decides what follows. A valid form becomes
 * an answer through krsAnswerOf, is logged and then sent; a right answer leads to goOn, a refusal
 * empties the form, and a failure without a reply opens the sheet. Sign-up and recovery share this
 * path but log under different event names, and a recovery also sends its one-time code before the
 * host goes on.
 */
import { useSheet } from '@/components/BottomSheet/useSheet';
import { useHasLeft } from '@/components/screenHooks/useHasLeft';
import { useLookup } from '@/components/screenHooks/useLookup';
import { authService } from '@/features/auth/authService';
import { TRANSACTIONTYPES, type TransactionType } from '@/features/auth/constants';
import { sendPasswordOtp } from '@/features/auth/Otp/recoveryOtp';
import { ScreenNames } from '@/navigation/screenNames';
import { EventHelpers } from '@/services/analytics/EventHelpers';
import { errorBodyOf } from '@/services/api/apiError';
import { messageOf } from '@/services/messageOf';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { clearError } from '@/store/errorSection';
import { useAppStore } from '@/store/hooks';

import type { ErrorSheetContent } from '../parts/ErrorSheet';
import { krsAnswerOf, type KrsValues } from './krsAnswer';
import { useKrsForm } from './useKrsForm';

const { FORGOT_PASSWORD, PAROLAMI_UNUTTUM } = TRANSACTIONTYPES;

/**
 * The values are names of EventHelpers methods. "as const" keeps them literal, so that
 * EventHelpers[events.answered] can be checked by the compiler.
 */
const EVENTS = {
  signUp: {
    answered: 'registerKRSAnswered',
    passed: 'registerKRSAnsweredSuccessfully',
    failed: 'registerKRSAnsweredUnsuccessfully',
  },
  recovery: {
    answered: 'forgotPasswordKRSAnswered',
    passed: 'forgotPasswordKRSAnsweredSuccessfully',
    failed: 'forgotPasswordKRSAnsweredUnsuccessfully',
  },
} as const;

/**
 * Joins the code and the message and drops whichever is empty: E100 without any message gives
 * "E100", not "E100 - ".
 */
function describeFailure(failure: unknown) {
  const { hataKodu, hataMesaji } = errorBodyOf(failure);
  return [hataKodu, hataMesaji || messageOf(failure, '')].filter(Boolean).join(' - ');
}

export function useKrsStep(transactionType: TransactionType, handleExtras?: () => unknown) {
  const store = useAppStore();
  const hasLeft = useHasLeft();
  const { c } = useAppTranslation();
  const { form, banks, questionList, productFields } = useKrsForm();
  const verification = useLookup(authService.endpoints.verifyKrsQuestion);
  const infoSheet = useSheet<ErrorSheetContent>();
  const phoneSheet = useSheet();
  // Two transaction types mean a password recovery; any other value is treated as a sign-up.
  const isRecovery = transactionType === PAROLAMI_UNUTTUM || transactionType === FORGOT_PASSWORD;
  const events = EVENTS[isRecovery ? 'recovery' : 'signUp'];

  async function handleVerifyKrsQuestion(values: KrsValues) {
    const answer = krsAnswerOf(values);
    // The "used" choice without a bank or a product ends here, before any event or request.
    if (!answer) {
      const { value: title, desc: subTitle } = c('common.staticerror.2');
      return infoSheet.open({ title, subTitle });
    }

    // The "never used" answer has an empty soruKodu, so with no matching product the event gets an
    // empty name, and an empty bank is passed as undefined.
    const product = questionList.find(({ key }) => key === answer.soruKodu);
    EventHelpers[events.answered](product?.value ?? '', values.usedFinancialCorp || undefined);
    await verification.send(
      { islemKodu: transactionType, ...answer },
      {
        onSuccess: goOn,
        // A reply means the server judged the answer, so the form starts over. Without one the
        // answer was never judged, and the person's choices stay for another try.
        onFailure({ reply, error }) {
          if (reply) {
            EventHelpers[events.failed](`${reply.hataKodu ?? ''} - ${reply.hataMesaji ?? ''}`);
            return form.reset();
          }
          EventHelpers[events.failed](describeFailure(error));
          // The sheet tells it. The line on the page would say the same in other words.
          store.dispatch(clearError());
          return infoSheet.open({ title: 'Hata', subTitle: 'Beklenmeyen bir hata oluştu' });
        },
      },
    );
  }

  // The recovery code is awaited before handleExtras, so a host that passes one is called after
  // the sending has finished. hasLeft goes along so that the sending can tell whether the person
  // is still on this screen.
  async function goOn() {
    EventHelpers[events.passed]();
    if (isRecovery) await sendPasswordOtp(store, { from: ScreenNames.ForgotPasswordKrsStep, hasLeft, phoneSheet });
    await handleExtras?.();
  }

  return {
    form,
    banks,
    productFields,
    infoSheet,
    phoneSheet,
    submit: () => form.handleSubmit(handleVerifyKrsQuestion)(),
  };
}
