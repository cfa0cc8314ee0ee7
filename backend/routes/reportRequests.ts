/*
 * Handles requests to see a report about somebody else, from both sides: the owner lists, opens
 * and answers them, the requester follows and withdraws them. Every handler starts from
 * `openRequests` and narrows it to the caller's own role in the request, so nobody reaches a
 * request between two others. Answering or withdrawing changes the shared request object itself.
 * For a company, only a member with the admin role may act as owner.
 */
import { ONLY_AUTHORISED_PERSON, PARTY_KIND } from '@/features/permissions/permissionCodes';
import type * as Wire from '@/features/permissions/permissionTypes';
import { CommercialRoleId } from '@/navigation/roles';
import { Endpoints } from '@/services/endpoints';

import type { Api, MemberCall } from '../api';
import { accepted, refused } from '../envelope';
import { giveException, permissionTypeOf } from '../world/exceptions';
import { identityOf, nameOf, type Member } from '../world/members';
import { SINGLE_REPORTS } from '../world/prices';
import { approveRequest, minutesLeft, openRequests, type ReportRequest } from '../world/reportRequests';
import { maskedName } from '../world/reports';
import { ANSWER_DURATIONS } from '../world/sharingTerms';
import { timeOf } from '../world/timeOf';

const { Permission } = Endpoints;

const NOT_AUTHORISED = refused(
  ONLY_AUTHORISED_PERSON,
  'İlgili işlem sadece firma yetkilisi tarafından yapılabilmektedir.',
);
/**
 * Status '400' is set over the one from `refused`, as in NOT_AGREED, so these answers also fail
 * for a client that reads the status alone.
 */
const NOT_OPEN = { ...refused('Y006', 'Bu talep yanıtlanmış, geri çekilmiş veya süresi dolmuş.'), status: '400' };
const NOT_AGREED = { ...refused('Y003', 'İzin süresi veya onay bilgisi eksik.'), status: '400' };

/**
 * A private person may always answer for themselves; the role counts only for a member with a
 * company.
 */
const mayAnswer = ({ company, roleId }: Member) => !company || roleId === CommercialRoleId.ROL_KURUM_ADMIN;
const kindOf = ({ company }: Member) => (company ? PARTY_KIND.COMPANY : PARTY_KIND.PERSON);
/**
 * Cuts the name at its first space and bracket, so "Report (single)" becomes "Report". A product
 * without a price entry gives undefined.
 */
const reportNameOf = ({ productId }: ReportRequest) => SINGLE_REPORTS[productId]?.name.replace(/ \(.*/, '');

function rowOf(request: ReportRequest): Wire.PermissionRequest {
  // Read once, so that hours and minutes come from the same moment: 125 minutes become "2 saat 5
  // dakika".
  const minutes = minutesLeft(request);
  return {
    talepEdenUnvan: nameOf(request.requester),
    talepEdenKisiTipi: kindOf(request.requester),
    talepEdilenUnvan: nameOf(request.owner),
    talepEdilenKisiTipi: kindOf(request.owner),
    raporTuruAciklama: reportNameOf(request),
    talepBaslangicZamani: timeOf(request.createdAt),
    talepOnayIcinKalanSure: `${Math.floor(minutes / 60)} saat ${minutes % 60} dakika`,
  };
}

function listWaiting({ world, member }: MemberCall<object>): Wire.ApprovalsResponse {
  if (!mayAnswer(member)) return NOT_AUTHORISED;
  // The row is shared with `listOwn`, but id and token go out under other names in each list. The
  // client has to send both back to open or answer a request.
  const onayBekleyenTalepListesi = openRequests(world)
    .filter(({ owner }) => owner === member)
    .map(request => ({ ...rowOf(request), sifreliTalepIdStr: request.id, sifreliTokenStr: request.token }));
  return { ...accepted, onayBekleyenTalepListesi };
}

function listOwn({ world, member }: MemberCall<object>): Wire.MyRequestsResponse {
  const onayaGonderdigimTaleplerimList = openRequests(world)
    .filter(({ requester }) => requester === member)
    .map(request => ({ ...rowOf(request), talepIdStr: request.id, tokenStr: request.token }));
  return { ...accepted, onayaGonderdigimTaleplerimList };
}

/**
 * Id, token, owner and the right to answer must all fit. Any mismatch gives undefined, so callers
 * reply NOT_OPEN without telling which part failed.
 */
const findWaiting = ({ world, member, body }: MemberCall<Wire.RequestKey>) =>
  openRequests(world).find(
    ({ id, token, owner }) => id === body.requestId && token === body.token && owner === member && mayAnswer(member),
  );

function detail(call: MemberCall<Wire.RequestKey>): Wire.PermissionRequestDetail {
  const request = findWaiting(call);
  if (!request) return NOT_OPEN;
  const { requester, owner } = request;
  // The masked name is given only for a private requester; a company appears by its title alone.
  return {
    ...accepted,
    requestingTitle: nameOf(requester),
    requestingMaskedTitle: requester.company ? undefined : maskedName(nameOf(requester)),
    requestingType: kindOf(requester),
    requestedTitle: nameOf(owner),
    requestedType: reportNameOf(request),
    requestStartTime: timeOf(request.createdAt),
    permissionTime: 0,
    permissionTimeList: ANSWER_DURATIONS,
  };
}

/**
 * The request is looked up afresh, so one that is no longer open cannot be answered again. A
 * refusal needs neither consent nor a duration, and is settled before those are tested.
 */
function answer(call: MemberCall<Wire.PermissionReplyRequest>): Wire.PermissionReplyResponse {
  const { approve, permissionTime: months, explicitConsentDataAccess } = call.body;
  const request = findWaiting(call);
  if (!request) return NOT_OPEN;
  const { requester, owner, productId } = request;
  const name = nameOf(requester);
  if (!approve) {
    request.state = 'refused';
    return { ...accepted, subErrorCode: `Raporunuz ${name} ile paylaşılmadı.` };
  }

  // The offered values are converted to numbers because `months` is compared strictly. Both tests
  // come before `approveRequest`, so an incomplete answer leaves the request open for another try.
  if (!explicitConsentDataAccess || !ANSWER_DURATIONS.some(({ value }) => Number(value) === months)) return NOT_AGREED;
  approveRequest(request);
  // A duration of 0 approves this request alone. Anything longer also gives the requester an
  // exception for this type of report, so 3 covers three months.
  if (months > 0) giveException(owner, { identity: identityOf(requester), name }, permissionTypeOf(productId), months);
  call.world.announce(`SMS to ${requester.phone}: the report about ${nameOf(owner)} is ready`);
  // `subErrorCode` carries the text of a successful answer here, not an error.
  return { ...accepted, subErrorCode: `Raporunuz ${name} ile paylaşıldı.` };
}

function withdraw({ world, member, body }: MemberCall<Wire.CancelRequest>): Wire.CancelResponse {
  // The caller must be the requester; an owner who knows the id and token still gets NOT_OPEN and
  // has to refuse through `answer`.
  const request = openRequests(world).find(
    ({ id, token, requester }) => id === body.talepIdStr && token === body.tokenStr && requester === member,
  );
  if (!request) return NOT_OPEN;
  request.state = 'cancelled';
  return accepted;
}

export function reportRequestRoutes(api: Api) {
  api.member(Permission.PendingList, listWaiting);
  api.member(Permission.MyRequest, listOwn);
  api.member(Permission.RequestDetail, detail);
  api.member(Permission.Reply, answer);
  api.member(Permission.CancelRequest, withdraw);
}
