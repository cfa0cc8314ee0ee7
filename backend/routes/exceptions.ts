/*
 * Manages the exceptions by which a member lets another party see a type of report. An exception
 * is stored with the member who gives it, so listing and removing one's own works on that member
 * alone, while those received are gathered by a search through the members. A party is first
 * checked by identity, and create repeats this check itself, so it does not depend on the earlier
 * call.
 */
import type * as Wire from '@/features/permissions/permissionTypes';
import { dayjs } from '@/services/calendar';
import { Endpoints } from '@/services/endpoints';

import type { Api, MemberCall } from '../api';
import { accepted, refused } from '../envelope';
import { exceptionsInForce, giveException } from '../world/exceptions';
import { identityOf, isBornOn, nameOf, type Member } from '../world/members';
import { maskedName } from '../world/reports';
import { EXCEPTION_DURATIONS, SHARING_CLARIFICATION } from '../world/sharingTerms';
import type { World } from '../world/world';

const { Permission } = Endpoints;

const NO_SUCH_PARTY = refused('Y001', 'Girdiğiniz bilgilere ait Veltora üyeliği bulunamadı.');
const ONESELF = refused('Y002', 'Kendiniz için istisna tanımlayamazsınız.');
const NOT_AGREED = refused('Y003', 'İzin süresi veya onay bilgisi eksik.');
const NO_SUCH_EXCEPTION = refused('Y005', 'Silmek istediğiniz istisna bulunamadı.');

/** A person is found only together with their birth date. */
const findParty = ({ members }: World, identity: string, birthday?: string) =>
  members.find(it => identityOf(it) === identity && (it.company || isBornOn(it, birthday)));

/**
 * Dates go out without dots here, as in 31122025, while listReceived sends 31.12.2025.
 */
function listGiven({ member, body }: MemberCall<Wire.PermissionListRequest>): Wire.UserPermissionsResponse {
  return {
    ...accepted,
    permissionId: `${member.memberNo}${body.reportType}`,
    consentType: '1',
    permissionProfileBeanList: exceptionsInForce(member, body.reportType).map(({ id, name, from, until }) => ({
      prefProfileId: id,
      maskedName: maskedName(name),
      consentStartDate: dayjs(from).format('DDMMYYYY'),
      consentEndDate: dayjs(until).format('DDMMYYYY'),
    })),
  };
}

/**
 * The fields differ by kind of giver: a company has title and vkn, a person has name, surname and
 * tckn.
 */
const giverOf = ({ company, tckn, firstName, lastName }: Member) =>
  company ? { title: company.name, vkn: company.vkn } : { name: firstName, surname: lastName, tckn };

function listReceived({ world, member, body }: MemberCall<Wire.PermissionListRequest>): Wire.PermissionsToMeResponse {
  // The owner is kept in the outer step because an exception names only its receiver; the giver's
  // details come from the member it was found with.
  const permissionToMeList = world.members.flatMap(owner =>
    exceptionsInForce(owner, body.reportType)
      .filter(({ identity }) => identity === identityOf(member))
      .map(({ from, until }) => ({
        ...giverOf(owner),
        startDate: dayjs(from).format('DD.MM.YYYY'),
        endDate: dayjs(until).format('DD.MM.YYYY'),
      })),
  );
  return { ...accepted, permissionToMeList };
}

function checkIdentity({ world, member, body }: MemberCall<Wire.TcknVknRequest>): Wire.TcknVknResponse {
  // A vkn comes without a birth date, which findParty demands only of members that have no
  // company.
  const party = 'vkn' in body ? findParty(world, body.vkn) : findParty(world, body.tckn, body.birthday);
  if (!party) return NO_SUCH_PARTY;
  // Compares objects and not identities, so the session's member must be the very object in
  // world.members.
  return party === member ? ONESELF : { ...accepted, maskedNameSurname: maskedName(nameOf(party)) };
}

function create({ world, member, body }: MemberCall<Wire.CreateUserPermissionRequest>) {
  // The field consentValidityYear is taken as a number of months.
  const { tcknVkn, birthday, consentValidityYear: months } = body.permissionProfileBean;
  const party = findParty(world, tcknVkn, birthday);
  if (!party) return NO_SUCH_PARTY;
  if (party === member) return ONESELF;
  // Only the durations on offer are accepted. The comparison is strict, so the value must also
  // have the type used in that list.
  if (!EXCEPTION_DURATIONS.some(({ value }) => value === months)) return NOT_AGREED;
  // A person has to give explicit consent; a company is not asked for it.
  if (!member.company && !body.explicitConsentDataAccess) return NOT_AGREED;
  giveException(member, { identity: tcknVkn, name: nameOf(party) }, body.reportType, Number(months));
  return accepted;
}

function remove({ member, body }: MemberCall<Wire.RemovePermissionRequest>) {
  // The request carries the id as text, hence the conversion. Only exceptions for the same report
  // type are searched.
  const exception = exceptionsInForce(member, body.reportType).find(({ id }) => String(id) === body.prefProfileId);
  if (!exception) return NO_SUCH_EXCEPTION;
  // Removes by object, so exceptionsInForce has to hand out the stored exceptions and not copies.
  member.exceptions = member.exceptions.filter(other => other !== exception);
  return accepted;
}

export function exceptionRoutes(api: Api) {
  api.member(Permission.UserPermissions, listGiven);
  api.member(Permission.PermissionsToMe, listReceived);
  api.member(Permission.TcknVknQuery, checkIdentity);
  // Shares its path with listGiven; the PUT method alone tells creating from listing.
  api.member(Permission.UserPermissions, create, 'PUT');
  api.member(Permission.RemoveUserPermission, remove);
  api.member(Permission.TimeList, () => ({ ...accepted, permissionTimeList: EXCEPTION_DURATIONS }));
  api.member(Permission.Agreement, () => ({ ...accepted, agreementContent: SHARING_CLARIFICATION }));
}
