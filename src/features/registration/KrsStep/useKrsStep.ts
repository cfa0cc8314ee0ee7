import { useSheet } from '@/components/BottomSheet/useSheet';
import { useVerifyKrsQuestionMutation } from '@/features/auth/authService';
import { TRANSACTIONTYPES, type TransactionType } from '@/features/auth/constants';
import { explainFailure } from '@/features/auth/explainFailure';
import { sendPasswordOtp } from '@/features/auth/Otp/recoveryOtp';
import { useHasLeft } from '@/features/auth/useHasLeft';
import { ScreenNames } from '@/navigation/screenNames';
import { EventHelpers } from '@/services/analytics/EventHelpers';
import { errorBodyOf } from '@/services/api/apiError';
import { isSuccess } from '@/services/api/envelope';
import { messageOf } from '@/services/messageOf';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { useAppStore } from '@/store/hooks';

import type { ErrorSheetContent } from '../parts/ErrorSheet';
import { krsAnswerOf, type KrsValues } from './krsAnswer';
import { useKrsForm } from './useKrsForm';

const { FORGOT_PASSWORD, PAROLAMI_UNUTTUM } = TRANSACTIONTYPES;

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

function describeFailure(failure: unknown) {
  const { hataKodu, hataMesaji } = errorBodyOf(failure);
  return [hataKodu, hataMesaji || messageOf(failure, '')].filter(Boolean).join(' - ');
}

export function useKrsStep(transactionType: TransactionType, handleExtras?: () => unknown) {
  const store = useAppStore();
  const hasLeft = useHasLeft();
  const { c } = useAppTranslation();
  const { form, questionList, productFields } = useKrsForm();
  const [verifyKrsQuestion] = useVerifyKrsQuestionMutation();
  const infoSheet = useSheet<ErrorSheetContent>();
  const phoneSheet = useSheet();
  const isRecovery = transactionType === PAROLAMI_UNUTTUM || transactionType === FORGOT_PASSWORD;
  const events = EVENTS[isRecovery ? 'recovery' : 'signUp'];

  async function handleVerifyKrsQuestion(values: KrsValues) {
    const answer = krsAnswerOf(values);
    if (!answer) {
      const { value: title, desc: subTitle } = c('common.staticerror.2');
      return infoSheet.open({ title, subTitle });
    }

    const product = questionList.find(({ key }) => key === answer.soruKodu);
    EventHelpers[events.answered](product?.value ?? '', values.usedFinancialCorp || undefined);
    const { data, error } = await verifyKrsQuestion({ islemKodu: transactionType, ...answer });
    if (hasLeft()) return;
    if (!data) {
      EventHelpers[events.failed](describeFailure(error));
      return infoSheet.open({ title: 'Hata', subTitle: 'Beklenmeyen bir hata oluştu' });
    }
    if (!isSuccess(data)) {
      EventHelpers[events.failed](`${data.hataKodu ?? ''} - ${data.hataMesaji ?? ''}`);
      explainFailure(store);
      return form.reset();
    }

    EventHelpers[events.passed]();
    if (isRecovery) await sendPasswordOtp(store, { from: ScreenNames.ForgotPasswordKrsStep, hasLeft, phoneSheet });
    await handleExtras?.();
  }

  return { form, productFields, infoSheet, phoneSheet, submit: () => form.handleSubmit(handleVerifyKrsQuestion)() };
}
