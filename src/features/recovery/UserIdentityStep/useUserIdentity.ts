import { Keyboard } from 'react-native';

import type { Sheet } from '@/components/BottomSheet/useSheet';
import { useLookup } from '@/components/screenHooks/useLookup';
import { authService } from '@/features/auth/authService';
import type { SecurityQuestionResponse } from '@/features/auth/authTypes';
import { TRANSACTIONTYPES } from '@/features/auth/constants';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { EventHelpers, getCustomerTypeLabel } from '@/services/analytics/EventHelpers';
import { explainFailure } from '@/services/api/explainFailure';
import { digitsOf } from '@/services/format/digits';
import { t } from '@/services/translations/i18n';
import { LoginType, setMemberType } from '@/store/authSection';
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
  const identityCheck = useLookup(authService.endpoints.forgotPassword);
  const questionRequest = useLookup(authService.endpoints.getSecurityQuestion);

  function handleForgotPassword({ tckn, vkn, dogumTarihi }: IdentityValues) {
    const memberType = vkn ? LoginType.Commercial : LoginType.Individual;
    const label = getCustomerTypeLabel(memberType);
    const reportFailure = (detail: string) => EventHelpers.forgotPassword1stStepUnsuccessfull(label, detail);
    const identity = { tckn, vkn, dogumTarihi: digitsOf(dogumTarihi), islemKodu };
    Keyboard.dismiss();
    store.dispatch(setMemberType(memberType));

    const askQuestion = () =>
      questionRequest.send(identity, {
        onSuccess: openQuestion,
        onFailure({ reply, code }) {
          if (!reply) reportFailure(t('common.failedtoloaddata'));
          else if (code === HAS_NO_QUESTION) navigate(ScreenNames.ForgotPasswordKrsStep);
        },
      });

    return identityCheck.send(identity, {
      onSuccess({ gsmGuncellemeGerekli }) {
        if (gsmGuncellemeGerekli === true) return phoneSheet.open();
        EventHelpers.forgotPassword1stStepSuccessfull(label);
        return askQuestion();
      },
      onFailure: ({ reply, code = '' }) => reportFailure(reply ? `${code} - ${t(code)}` : t('common.failedtoloaddata')),
    });
  }

  function openQuestion({ guvenlikSorusu: securityQuestion }: SecurityQuestionResponse) {
    if (securityQuestion)
      navigate(ScreenNames.SecurityQuestionKnownStep, { securityQuestion, transactionType: islemKodu });
    else explainFailure(store);
  }

  return { handleForgotPassword };
}
