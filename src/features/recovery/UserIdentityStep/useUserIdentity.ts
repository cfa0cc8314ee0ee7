import { Keyboard } from 'react-native';

import type { Sheet } from '@/components/BottomSheet/useSheet';
import { useForgotPasswordMutation, useGetSecurityQuestionMutation } from '@/features/auth/authService';
import type { SecurityQuestionResponse } from '@/features/auth/authTypes';
import { TRANSACTIONTYPES } from '@/features/auth/constants';
import { explainFailure } from '@/features/auth/explainFailure';
import { useHasLeft } from '@/features/auth/useHasLeft';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { EventHelpers, getCustomerTypeLabel } from '@/services/analytics/EventHelpers';
import { isSuccess } from '@/services/api/envelope';
import { digitsOf } from '@/services/format/digits';
import { t } from '@/services/translations/i18n';
import { LoginType, setMemberType } from '@/store/authSection';
import { clearError } from '@/store/errorSection';
import { useAppStore } from '@/store/hooks';

export interface IdentityValues {
  tckn: string;
  /** Empty for a person. */
  vkn: string;
  dogumTarihi: string;
}

const islemKodu = TRANSACTIONTYPES.PAROLAMI_UNUTTUM;

/** A refusal, and yet the way on: the credit-history question is asked instead. */
const HAS_NO_QUESTION = 'E680';

export function useUserIdentity(phoneSheet: Sheet) {
  const store = useAppStore();
  const hasLeft = useHasLeft();
  const [forgotPassword] = useForgotPasswordMutation();
  const [getSecurityQuestion] = useGetSecurityQuestionMutation();

  async function handleForgotPassword({ tckn, vkn, dogumTarihi }: IdentityValues) {
    const memberType = vkn ? LoginType.Commercial : LoginType.Individual;
    const label = getCustomerTypeLabel(memberType);
    const reportFailure = (detail: string) => EventHelpers.forgotPassword1stStepUnsuccessfull(label, detail);
    const identity = { tckn, vkn, dogumTarihi: digitsOf(dogumTarihi), islemKodu };
    Keyboard.dismiss();
    store.dispatch(clearError());
    store.dispatch(setMemberType(memberType));

    const { data: verdict } = await forgotPassword(identity);
    if (hasLeft()) return;
    if (!verdict) return reportFailure(t('common.failedtoloaddata'));
    if (!isSuccess(verdict)) {
      const code = verdict.hataKodu ?? '';
      explainFailure(store);
      return reportFailure(`${code} - ${t(code)}`);
    }
    if (verdict.gsmGuncellemeGerekli === true) return phoneSheet.open();

    EventHelpers.forgotPassword1stStepSuccessfull(label);
    const { data: question } = await getSecurityQuestion(identity);
    if (hasLeft()) return;
    if (question) askQuestion(question);
    else reportFailure(t('common.failedtoloaddata'));
  }

  function askQuestion(reply: SecurityQuestionResponse) {
    const securityQuestion = reply.guvenlikSorusu;
    if (reply.hataKodu === HAS_NO_QUESTION) return navigate(ScreenNames.ForgotPasswordKrsStep);
    if (!isSuccess(reply) || !securityQuestion) return explainFailure(store);
    navigate(ScreenNames.SecurityQuestionKnownStep, { securityQuestion, transactionType: islemKodu });
  }

  return { handleForgotPassword };
}
