import type { Sheet } from '@/components/BottomSheet/useSheet';
import { useVerifySecurityQuestionMutation } from '@/features/auth/authService';
import { TRANSACTIONTYPES } from '@/features/auth/constants';
import { sendPasswordOtp } from '@/features/auth/Otp/recoveryOtp';
import { useHasLeft } from '@/features/auth/useHasLeft';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { EventHelpers, selectCustomerType } from '@/services/analytics/EventHelpers';
import { isSuccess } from '@/services/api/envelope';
import { clearError } from '@/store/errorSection';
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
  const [verifySecurityQuestion] = useVerifySecurityQuestionMutation();

  async function handleVerifySecurityQuestion({ girilenCevap }: { girilenCevap: string }) {
    const guvenlikSoruId = securityQuestion?.guvenlikSoruId ?? 0;
    dispatch(clearError());
    const { data } = await verifySecurityQuestion({ girilenCevap, guvenlikSoruId, islemKodu: transactionType });
    if (hasLeft()) return;
    if (!isSuccess(data)) return EventHelpers.forgotPasswordSecQuestUnsuccessfull(label);

    EventHelpers.forgotPasswordSecQuestSuccessfull(label);
    await sendPasswordOtp(store, { from, hasLeft, phoneSheet, transactionType });
  }

  function askCreditHistory() {
    EventHelpers.forgotPasswordSecQuestDontRememberButton();
    dispatch(setPreviousScreen({ previousScreenName: from }));
    navigate(ScreenNames.ForgotPasswordKrsStep);
  }

  return { handleVerifySecurityQuestion, askCreditHistory };
}
