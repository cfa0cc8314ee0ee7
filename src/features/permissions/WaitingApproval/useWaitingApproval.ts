import { useEffect, useState } from 'react';

import { useSheet } from '@/components/BottomSheet/useSheet';
import { useLookup } from '@/components/screenHooks/useLookup';
import { canRetry } from '@/components/screenHooks/useRead';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';

import { failureWords } from '../failureWords';
import { permissionService } from '../permissionService';
import type { SharingRequest } from '../requestReplies';
import { useRequestsToMe } from '../useReportSharingApprovals';

export function useWaitingApproval(approvalList?: SharingRequest[]) {
  const requests = useRequestsToMe(approvalList);
  const check = useLookup(permissionService.endpoints.getPermissionRequestDetail, 'status');
  const [checkError, setCheckError] = useState('');
  const errorSheet = useSheet();

  const hasFailed = canRetry(requests);
  useEffect(() => {
    if (hasFailed) errorSheet.open();
  }, [hasFailed, errorSheet]);

  /** The request may have been withdrawn since the list came. */
  function checkDetailBeforeNavigate({ id, token, timeLeft, reportName, owner }: SharingRequest) {
    setCheckError('');
    return check.send(
      { requestId: id, token },
      {
        onSuccess: () =>
          navigate(ScreenNames.WaitingApprovalDetail, {
            talepId: id,
            token,
            kalanSure: timeLeft,
            raporTuru: reportName,
            talepEdilenUnvan: owner,
          }),
        onFailure({ reply }) {
          const refusal = failureWords({ reply }) || 'Talep rapor paylaşım onay işlemi için uygun değil.';
          setCheckError(reply ? refusal : 'Beklenmeyen bir hata oluştu.');
          errorSheet.open();
        },
      },
    );
  }

  return { requests, checkDetailBeforeNavigate, checkError, clearCheckError: () => setCheckError(''), errorSheet };
}
