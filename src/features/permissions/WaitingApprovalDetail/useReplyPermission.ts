import { useState } from 'react';

import { useWrite } from '@/components/screenHooks/useWrite';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { failureWords } from '../failureWords';
import { HUB_BUTTON } from '../leaveSharing';
import { permissionService } from '../permissionService';
import type { PermissionReplyRequest } from '../permissionTypes';

export function useReplyPermission(onFailure: () => void) {
  const { t } = useAppTranslation();
  const answer = useWrite(permissionService.endpoints.getReplyPermission, 'status', { seenAt: HUB_BUTTON });
  const [errorMessage, setErrorMessage] = useState('');

  const submitReply = (request: PermissionReplyRequest) =>
    answer.send(request, {
      onSuccess(reply) {
        setErrorMessage('');
        navigate(ScreenNames.PermissionResult, {
          type: request.approve ? 'success' : 'error',
          title: request.approve
            ? t('settings.reportsharingapprovals.successmessage')
            : t('settings.reportsharingapprovals.errormessage'),
          description: reply.subErrorCode,
        });
      },
      onFailure({ reply }) {
        const refusal = failureWords({ reply }) || 'İşlem gerçekleştirilemedi.';
        setErrorMessage(reply ? refusal : 'İşlem sırasında hata oluştu.');
        onFailure();
      },
    });

  return { submitReply, isSubmitting: answer.isSending, errorMessage };
}
