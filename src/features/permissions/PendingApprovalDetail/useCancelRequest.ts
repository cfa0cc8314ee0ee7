/*
 * Withdraws one sharing request and tracks the time it has left. A success moves to the result
 * page, while a failure stays on the detail page.
 */
import { useSheet } from '@/components/BottomSheet/useSheet';
import { useWrite } from '@/components/screenHooks/useWrite';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { setError } from '@/store/errorSection';
import { useAppDispatch } from '@/store/hooks';

import { failureWords } from '../failureWords';
import { HUB_BUTTON } from '../leaveSharing';
import { permissionService } from '../permissionService';
import type { CancelRequest } from '../permissionTypes';
import { useRequestTime } from '../useRequestTime';

export function useCancelRequest(request: CancelRequest, timeLeft?: string) {
  const { t } = useAppTranslation();
  const dispatch = useAppDispatch();
  const withdrawal = useWrite(permissionService.endpoints.getCancelRequest, 'hataKodu', { seenAt: HUB_BUTTON });
  const { minutes, hasTimeLeft } = useRequestTime(timeLeft);
  const confirmation = useSheet();

  function cancelRequest() {
    // Asked again at the moment of confirming, because time can run out while the sheet is open,
    // and the button's lock guards only the opening.
    if (!hasTimeLeft()) return;
    void withdrawal.send(request, {
      // The server's own explanation is preferred; a missing or empty one gives way to the
      // translated sentence.
      onSuccess: reply =>
        navigate(ScreenNames.PermissionResult, {
          type: 'success',
          title: t('settings.reportsharingapprovals.cancelrequest'),
          description: reply.hataEkAciklama || t('settings.reportsharingapprovals.cancelrequest.success'),
        }),
      // The fixed sentence is set only for a reply in which failureWords finds nothing. A reply
      // with words of its own, or no reply at all, dispatches nothing here.
      onFailure: ({ reply }) => reply && !failureWords({ reply }) && dispatch(setError('İşlem gerçekleştirilemedi.')),
    });
  }

  // The comparison with 0 is strict, so minutes that are undefined would not lock the button.
  return { minutes, isLocked: withdrawal.isSending || minutes === 0, confirmation, cancelRequest };
}
