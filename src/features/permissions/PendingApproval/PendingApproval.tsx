/*
 * Lists the member's own sharing requests and opens the detail page of the one that is pressed. A
 * list handed over in the route params goes to useOwnRequests, whose result RequestList draws. The
 * chosen request travels on as route params, from which the detail page takes all that it shows of
 * it.
 */
import { navigate } from '@/navigation/navigationService';
import type { ScreenProps } from '@/navigation/routeParams';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { RequestList } from '../parts/RequestList';
import type { SharingRequest } from '../requestReplies';
import { useOwnRequests } from '../useReportSharingApprovals';
import { PendingApprovalIDs } from './PendingApprovalIDs';

/**
 * The detail page needs both talepId and token, and shows a missing request if either is absent.
 * kalanSure feeds its time left, and the other params are shown values.
 */
const openDetail = (request: SharingRequest) =>
  navigate(ScreenNames.PendingApprovalDetail, {
    talepId: request.id,
    token: request.token,
    kalanSure: request.timeLeft,
    raporTuru: request.reportName,
    talepEdilenUnvan: request.party,
    talepEdilenKisiTipi: request.partyKind,
    talepBaslangicZamani: request.requestedAt,
  });

/** The member's own requests, which await others. */
export function PendingApproval({ route }: ScreenProps<'PendingApproval'>) {
  const { t } = useAppTranslation();
  const requests = useOwnRequests('arrival', route.params?.approvalList);

  return (
    <RequestList
      requests={requests}
      headingKey="settings.reportsharingapprovals.pendingapproval"
      emptyText={t('settings.reportsharingapprovals.pendingapproval.emptyrequest')}
      onOpen={openDetail}
      ids={PendingApprovalIDs}
    />
  );
}
