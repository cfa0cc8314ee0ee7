/*
 * Gives somebody without a login a session for cheques, with tokens handed over in the
 * Authorization header. Identity and birth date open a first session, and a code sent to the phone
 * the bank knows is then exchanged for a visitor session. The session holds the person, so the
 * later calls do not ask for the identity again.
 */
import type * as Wire from '@/features/cheques/chequeTypes';
import type { ApiResponseEnvelope } from '@/services/api/envelope';
import { Endpoints } from '@/services/endpoints';

import type { Api } from '../api';
import { accepted, NO_SESSION, UNKNOWN_PERSON } from '../envelope';
import { findMember } from '../world/credentials';
import { bankPhoneOf, isBornOn } from '../world/members';
import { sendOtp, spendOtp } from '../world/otps';
import { openSession } from '../world/world';

const { KKCK } = Endpoints;

/** How somebody who is not logged in earns a session that is good for cheques alone. */
export function chequeVisitorRoutes(api: Api) {
  api.open<Wire.NonRegisteredUserInfo, Wire.NewUserResponse>(KKCK.NewUser, ({ body, world, reply }) => {
    const { tckn, vkn } = body;
    const member = findMember(world, body);
    // Somebody whom findMember does not find may still be known by tckn alone, as a member or an
    // applicant.
    const person = member ?? [...world.members, ...world.applicants].find(it => it.tckn === tckn);
    if (!person || !isBornOn(person, body.birthday)) return UNKNOWN_PERSON;

    const known = world.members.find(it => it.company?.vkn === vkn)?.company;
    // A company that no member belongs to gets a name made from the person's last name.
    const company = vkn ? (known ?? { vkn, name: `${person.lastName} Ticaret Ltd. Şti.` }) : undefined;
    // The session gets a copy of the person with the company of this request, or with none, so the
    // record in world keeps its own company.
    reply.header('Authorization', openSession(world, { ...person, company }, 'unproven').token);
    return {
      ...accepted,
      gsmVerified: body.cellPhone === bankPhoneOf(person),
      isExistMember: Boolean(member ?? known),
      subMember: Boolean(member && vkn),
    };
  });

  api.open<Wire.KkckOtpRequest, Wire.KkckOtpResponse>(KKCK.SendKKCKOtp, ({ world, session }) => {
    if (session?.stage !== 'awaitingOtp' && session?.stage !== 'visitor') return NO_SESSION;
    const sent = sendOtp(world, session.token, bankPhoneOf(session.member));
    // sendOtp answers with either a code's details or a refusal, and only the details have an
    // otpId. A refusal is passed on as it is.
    if (!('otpId' in sent)) return sent;
    // The same values go out under the names that the cheque pages read.
    const { iletisimTelefonu, otpGecerlilikSuresi, ...rest } = sent;
    return { ...rest, maskedCellPhone: iletisimTelefonu, otpExpireTime: otpGecerlilikSuresi };
  });

  api.open<{ otpValue: string }, ApiResponseEnvelope>(KKCK.VerifyKKCKOtp, ({ body, world, session, reply }) => {
    if (!session) return NO_SESSION;
    const refusal = spendOtp(world, session.token, body.otpValue);
    if (refusal) return refusal;
    // The old token ends with the proof, so the client must go on with the one from the header.
    world.sessions.delete(session.token);
    reply.header('Authorization', openSession(world, session.member, 'visitor').token);
    return accepted;
  });

  api.open(KKCK.ConfirmKKCKUser, ({ session }) => (session?.stage === 'visitor' ? accepted : NO_SESSION));
}
