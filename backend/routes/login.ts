/*
 * Takes a member from credentials to a logged-in session and serves the profile. Login opens a
 * session in the stage 'awaitingOtp', SendOtp sends a code for it, and VerifyOtp raises it to
 * 'loggedIn'. The same two code calls also confirm a new phone number, whenever session.newPhone
 * is set.
 */
import type {
  LoginRequest,
  LoginResponse,
  OtpSendRequest,
  OtpSendResponse,
  OtpVerifyRequest,
  UserProfileResponse,
} from '@/features/auth/authTypes';
import type { ApiResponseEnvelope } from '@/services/api/envelope';
import { Endpoints } from '@/services/endpoints';

import type { Api } from '../api';
import { decryptField } from '../decryptField';
import { accepted, NO_SESSION, refused } from '../envelope';
import { checkCredentials, recordLogin } from '../world/credentials';
import { fullName, maskPhone } from '../world/members';
import { sendOtp, spendOtp } from '../world/otps';
import { hasPassword } from '../world/passwords';
import { openSession } from '../world/world';

const NOT_DELIVERED = refused(
  'E746',
  'SMS kodu telefonunuza iletilemedi. Numaranız değiştiyse lütfen güncelleyin.',
  'The SMS code could not be delivered. Please update your number if it has changed.',
);

export function loginRoutes(api: Api) {
  api.open<LoginRequest, LoginResponse>(Endpoints.Auth.Login, ({ body, world, reply }) => {
    const identity = { tckn: decryptField(body.tckn), vkn: decryptField(body.vkn) };
    const digest = decryptField(body.password);
    // The check takes the password test as a function, so the PIN login in multiFactor.ts can use
    // it with a digest made in another way.
    const { member, refusal } = checkCredentials(world, identity, it => hasPassword(it, digest));
    if (refusal) return refusal;
    // The token travels in the reply's header and not in its body. The session it names still has
    // to pass VerifyOtp.
    reply.header('Authorization', openSession(world, member, 'awaitingOtp').token);
    return recordLogin(member);
  });

  api.open<OtpSendRequest, OtpSendResponse>(Endpoints.Auth.SendOtp, ({ body, world, session }) => {
    // Comes first on purpose: a session with a new number gets its code there even while its stage
    // is 'unproven' or the member's old phone does not work.
    if (session?.newPhone) return sendOtp(world, session.token, session.newPhone);
    if (!session || session.stage === 'unproven') return NO_SESSION;
    const { phone, phoneState } = session.member;
    // A request without otpTelefonu means the member's own phone; any other number is turned down.
    if (phoneState !== 'working' || (body.otpTelefonu ?? phone) !== phone) return NOT_DELIVERED;
    return sendOtp(world, session.token, phone);
  });

  api.open<OtpVerifyRequest, ApiResponseEnvelope>(Endpoints.Auth.VerifyOtp, ({ body, world, session }) => {
    if (!session) return NO_SESSION;
    const refusal = spendOtp(world, session.token, body.otpDegeri);
    if (refusal) return refusal;
    // Confirming a new phone leaves the stage untouched. Clearing newPhone matters, because the
    // next code would otherwise go to it again and be taken for another change of number.
    if (session.newPhone) {
      Object.assign(session.member, { phone: session.newPhone, phoneState: 'working' });
      session.newPhone = undefined;
    } else if (session.stage === 'awaitingOtp') {
      session.stage = 'loggedIn';
    }
    return accepted;
  });

  api.member<object, UserProfileResponse>(Endpoints.Account.User, ({ member }) => ({
    ...accepted,
    profileBean: {
      memberType: member.company ? 'T' : 'G',
      nameSurname: fullName(member),
      tckn: member.tckn,
      vkn: member.company?.vkn,
      orgName: member.company?.name,
      membershipDate: '05.02.2021',
    },
    contactInformation: {
      email: member.email,
      cellPhone: member.phone,
      maskedCellPhone: `+90 ${maskPhone(member.phone)}`,
    },
  }));
}
