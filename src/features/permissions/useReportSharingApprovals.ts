import { SKIP, useRead, type Read } from '@/components/screenHooks/useRead';
import { errorBodyOf } from '@/services/api/apiError';

import { ONLY_AUTHORISED_PERSON } from './permissionCodes';
import { permissionService } from './permissionService';
import { readOwnRequests, readRequestsToMe, type SharingRequest } from './requestReplies';

const { getReportSharingApprovals, getMyRequest } = permissionService.endpoints;

type RequestList = Read<SharingRequest[]>;

const isNotAuthorised = (read: RequestList) =>
  (read.kind === 'refused' && read.code === ONLY_AUTHORISED_PERSON) ||
  (read.kind === 'failed' && errorBodyOf(read.error).hataKodu === ONLY_AUTHORISED_PERSON);

/** A list that a page was handed is never loaded again. */
const isHanded = (list?: SharingRequest[]): list is SharingRequest[] => Array.isArray(list) && list.length > 0;

/** The requests that await the member's answer; `denied` for a company's user who may not give it. */
export function useRequestsToMe(handed?: SharingRequest[]): RequestList {
  const read = useRead(getReportSharingApprovals, isHanded(handed) ? SKIP : undefined, readRequestsToMe, {
    on: 'focus',
  });
  if (isHanded(handed)) return { kind: 'ready', value: handed, reload: read.reload };
  return isNotAuthorised(read) ? { kind: 'denied', reload: read.reload } : read;
}

/** The member's own requests, which await others. */
export function useOwnRequests(on: 'arrival' | 'focus', handed?: SharingRequest[]): RequestList {
  const read = useRead(getMyRequest, isHanded(handed) ? SKIP : undefined, readOwnRequests, { on });
  return isHanded(handed) ? { kind: 'ready', value: handed, reload: read.reload } : read;
}
