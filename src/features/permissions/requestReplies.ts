import type { SelectOption } from '@/components/Form/SelectOption';
import { listOf, required, requireSuccess, textOf } from '@/services/api/replyFields';
import { parseKalanSureTextToMinutes } from '@/services/format/dates';

import type * as Wire from './permissionTypes';

/** Somebody's wish to see a report, from either side. */
export interface SharingRequest {
  id: string;
  token: string;
  /** The other side: who asks the member, or whom the member has asked. */
  party: string;
  partyKind: string;
  /** Whom the report is about. */
  owner: string;
  reportName: string;
  requestedAt: string;
  /** In the server's words, as of the moment at which it sent the list. */
  timeLeft: string;
}

export const minutesOf = ({ timeLeft }: SharingRequest) => parseKalanSureTextToMinutes(timeLeft);

const commonFieldsOf = (row: Wire.PermissionRequest) => ({
  owner: textOf(row.talepEdilenUnvan),
  reportName: textOf(row.raporTuruAciklama),
  requestedAt: textOf(row.talepBaslangicZamani),
  timeLeft: typeof row.talepOnayIcinKalanSure === 'string' ? row.talepOnayIcinKalanSure : '',
});

export function readRequestsToMe(reply: Wire.ApprovalsResponse): SharingRequest[] {
  requireSuccess(reply, 'hataKodu');
  return listOf(reply.onayBekleyenTalepListesi).map(row => ({
    ...commonFieldsOf(row),
    id: textOf(row.sifreliTalepIdStr),
    token: textOf(row.sifreliTokenStr),
    party: textOf(row.talepEdenUnvan),
    partyKind: textOf(row.talepEdenKisiTipi),
  }));
}

export function readOwnRequests(reply: Wire.MyRequestsResponse): SharingRequest[] {
  requireSuccess(reply, 'hataKodu');
  return listOf(reply.onayaGonderdigimTaleplerimList).map(row => ({
    ...commonFieldsOf(row),
    id: textOf(row.talepIdStr),
    token: textOf(row.tokenStr),
    party: textOf(row.talepEdilenUnvan),
    partyKind: textOf(row.talepEdilenKisiTipi),
  }));
}

const readDurations = (reply: Wire.PermissionTimeListResponse): SelectOption[] =>
  listOf(reply.permissionTimeList).map(({ value, text }) => ({ key: textOf(value), value: textOf(text ?? value) }));

/** For a form that begins without a duration, and cannot be sent without one. */
export function readOfferedDurations(reply: Wire.PermissionTimeListResponse): SelectOption[] {
  const durations = readDurations(reply);
  return required(durations.length > 0 ? durations : undefined);
}

/** The duration of an approval that holds for one report. */
export const ONE_TIME = '0';

export type RequestRecord = ReturnType<typeof readRequestRecord>;

export function readRequestRecord(reply: Wire.PermissionRequestDetail) {
  requireSuccess(reply, 'status');
  const askedDuration = textOf(reply.permissionTime ?? ONE_TIME);
  const durations = readDurations(reply);
  // The answer begins with the duration that was asked for, so the member must see it even where the list lacks it.
  if (!durations.some(({ key }) => key === askedDuration)) {
    durations.unshift({ key: askedDuration, value: askedDuration === ONE_TIME ? 'Tek Seferlik' : askedDuration });
  }

  return {
    requester: textOf(reply.requestingTitle),
    shownRequester: textOf(reply.requestingMaskedTitle) || textOf(reply.requestingTitle),
    requesterKind: textOf(reply.requestingType),
    owner: textOf(reply.requestedTitle),
    reportName: textOf(reply.requestedType),
    requestedAt: textOf(reply.requestStartTime),
    askedDuration,
    durations,
  };
}
