/*
 * Turns an applicant into a member in two steps. Register checks the person and opens an
 * 'unproven' session around a copy of the applicant; ConfirmUser later adds that same copy to
 * world.members. In between, the copy must have received a newPasswordDigest.
 */
import type { ConfirmUserResponse, PhoneCheckResponse, RegisterRequest } from '@/features/auth/authTypes';
import { Endpoints } from '@/services/endpoints';

import type { Api } from '../api';
import { accepted, NO_SESSION, refused, UNKNOWN_PERSON } from '../envelope';
import { findMember } from '../world/credentials';
import { fullName, isBornOn } from '../world/members';
import { welcomePackage } from '../world/packages';
import { openSession } from '../world/world';

const ALREADY_MEMBER = refused('E904', 'Bu bilgilerle kayıt işlemine devam edemiyoruz.', 'We cannot sign you up.');
const EMAIL_TAKEN = refused(
  'E607',
  'Girmiş olduğunuz eposta başka bir üyede kayıtlıdır.',
  'This e-mail address belongs to another member.',
);

export function signUpRoutes(api: Api) {
  api.open<RegisterRequest, PhoneCheckResponse>(Endpoints.Auth.Register, ({ body, world, reply }) => {
    if (findMember(world, { tckn: body.tckn })) return ALREADY_MEMBER;
    const person = world.applicants.find(({ tckn }) => tckn === body.tckn);
    // A wrong birth date gets the same answer as an unknown identity number.
    if (!person || !isBornOn(person, body.dogumTarihi)) return UNKNOWN_PERSON;
    if (world.members.some(({ email }) => email === body.eposta)) return EMAIL_TAKEN;

    // A copy, so that a sign-up that is given up leaves nothing behind.
    reply.header('Authorization', openSession(world, { ...person, email: body.eposta }, 'unproven').token);
    return { ...accepted, gsmDogrulandi: body.gsmNo === person.phone };
  });

  api.member<object, ConfirmUserResponse>(Endpoints.Auth.ConfirmUser, ({ member, world }) => {
    // A repeated call finds the member in the list and skips to the answer, so it neither assigns
    // a second number nor restarts the trial.
    if (!world.members.includes(member)) {
      if (!member.newPasswordDigest) return NO_SESSION;
      // Checked again because two sign-ups for one person can run side by side, each with its own
      // copy; the first to be confirmed wins.
      if (findMember(world, member)) return ALREADY_MEMBER;
      // The length is read before the push: with 4 members present, the new one gets 300_005.
      member.memberNo = 300_001 + world.members.length;
      member.packages = [welcomePackage()];
      member.trialNotice = 'start';
      world.members.push(member);
    }
    return {
      ...accepted,
      adSoyad: fullName(member),
      guvenlikSorusuSec: !member.securityQuestion,
      rolId: member.roleId,
      yetkiliKullanici: false,
      uyeId: member.memberNo,
    };
  });
}
