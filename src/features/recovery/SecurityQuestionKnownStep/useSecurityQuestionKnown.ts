import type { Sheet } from '@/components/BottomSheet/useSheet';
import { useHasLeft } from '@/components/screenHooks/useHasLeft';
import { useLookup } from '@/components/screenHooks/useLookup';
import { authService } from '@/features/auth/authService';
import { TRANSACTIONTYPES } from '@/features/auth/constants';
import { sendPasswordOtp } from '@/features/auth/Otp/recoveryOtp';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { EventHelpers, selectCustomerType } from '@/services/analytics/EventHelpers';
import { useAppSelector, useAppStore } from '@/store/hooks';
import { setPreviousScreen } from '@/store/previousScreenSection';

import type { SecurityQuestionKnownParams } from '../recoveryRoutes';

const from = ScreenNames.SecurityQuestionKnownStep;

export function useSecurityQuestionKnown(
  { securityQuestion, transactionType = TRANSACTIONTYPES.PAROLAMI_UNUTTUM }: SecurityQuestionKnownParams,
  phoneSheet: Sheet,
) {
  const store = useAppStore();
  const { dispatch } = store;
  const hasLeft = useHasLeft();
  const label = useAppSelector(selectCustomerType);
  const verification = useLookup(authService.endpoints.verifySecurityQuestion);

  function handleVerifySecurityQuestion({ girilenCevap }: { girilenCevap: string }) {
    const guvenlikSoruId = securityQuestion?.guvenlikSoruId ?? 0;
    return verification.send(
      { girilenCevap, guvenlikSoruId, islemKodu: transactionType },
      {
        onSuccess() {
          EventHelpers.forgotPasswordSecQuestSuccessfull(label);
          return sendPasswordOtp(store, { from, hasLeft, phoneSheet, transactionType });
        },
        onFailure: () => EventHelpers.forgotPasswordSecQuestUnsuccessfull(label),
      },
    );
  }

  function askCreditHistory() {
    EventHelpers.forgotPasswordSecQuestDontRememberButton();
    dispatch(setPreviousScreen({ previousScreenName: from }));
    navigate(ScreenNames.ForgotPasswordKrsStep);
  }

  return { handleVerifySecurityQuestion, askCreditHistory };
}
