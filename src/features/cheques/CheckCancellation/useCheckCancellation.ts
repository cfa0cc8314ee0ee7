import { useBackRule } from '@/components/screenHooks/useBackRule';
import { useWrite } from '@/components/screenHooks/useWrite';
import { reset } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppSelector, useAppStore } from '@/store/hooks';

import { isCarriedOut, tellFailure } from '../chequeReplies';
import { kkckService } from '../kkckService';
import { requesterOf } from '../requester';
import { registrationSeenAt, showOutcome } from '../resultPages';

export function useCheckCancellation() {
  const { dispatch, getState } = useAppStore();
  const check = useAppSelector(state => state.kkck.verifiedCheckInfo);
  const isAuthenticated = useAppSelector(state => state.auth.isAuthenticated);
  const cancellation = useWrite(kkckService.endpoints.checkCancel, isCarriedOut, {
    seenAt: registrationSeenAt(isAuthenticated),
  });

  useBackRule({
    onBack: () => reset(isAuthenticated ? ScreenNames.CheckRegistrationSystem : ScreenNames.CheckRegistrationSelection),
    isPhoneBackOff: true,
  });

  const handleCancelCheck = () =>
    cancellation.send(
      { qrContent: getState().kkck.qrCodeContent ?? '', ...requesterOf(getState()) },
      {
        onSuccess: () => showOutcome('cancelled', isAuthenticated),
        onFailure: failure => dispatch(tellFailure(failure, 'Çek iptali sırasında bir hata oluştu.')),
      },
    );

  return { check, handleCancelCheck, isCancelling: cancellation.isSending };
}
