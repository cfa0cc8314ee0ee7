import { SKIP, useRead } from '@/components/screenHooks/useRead';
import type { ScreenProps } from '@/navigation/routeParams';
import { ScreenNames } from '@/navigation/screenNames';

import { MissingRequest } from '../parts/MissingRequest';
import { permissionService } from '../permissionService';
import { readRequestRecord } from '../requestReplies';
import { AnswerPage } from './AnswerPage';

/** A request that awaits the member's answer. A link passes only its key and its time: the words are the server's. */
export function WaitingApprovalDetail({ route }: ScreenProps<'WaitingApprovalDetail'>) {
  const { talepId, token, kalanSure, raporTuru, talepEdilenUnvan = '' } = route.params ?? {};
  const requestKey = talepId && token ? { requestId: talepId, token } : undefined;
  const read = useRead(permissionService.endpoints.getPermissionRequestDetail, requestKey ?? SKIP, readRequestRecord);

  if (!requestKey || read.kind !== 'ready') {
    return <MissingRequest screenName={ScreenNames.WaitingApprovalDetail} read={read} />;
  }

  const { reportName, owner } = read.value;
  const record = { ...read.value, reportName: raporTuru || reportName, owner: owner || talepEdilenUnvan };
  return <AnswerPage requestKey={requestKey} record={record} timeLeft={kalanSure} />;
}
