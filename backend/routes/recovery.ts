/*
 * Lets a member back in after a forgotten password and changes the security question, phone check
 * and password. Recovery starts by naming the person, which opens an 'unproven' session whose
 * token travels in the Authorization header. Later steps work on that session: a right answer is
 * noted by `acceptAnswer`, and a confirmed phone number is held in `newPhone`. Handlers under
 * `api.open` may run without a session and must test for it themselves.
 */
import type * as Wire from '@/features/auth/authTypes';
import type { ApiResponseEnvelope } from '@/services/api/envelope';
import { guvenlikSorulari } from '@/services/content/builtIn/guvenlikSorulari';
import { Endpoints } from '@/services/endpoints';

import type { Api } from '../api';
import { decryptField } from '../decryptField';
import { accepted, NO_SESSION, refused, UNKNOWN_PERSON } from '../envelope';
import { findMember } from '../world/credentials';
import { bankPhoneOf, isBornOn, type Member } from '../world/members';
import { isOldPassword, OLD_PASSWORD, setPassword } from '../world/passwords';
import { acceptAnswer, openSession, type Session, type World } from '../world/world';

const { Auth } = Endpoints;

/**
 * Ids become numbers because `questionOf` compares them strictly with the id stored on the member.
 */
const QUESTIONS = guvenlikSorulari.map(([id, text]) => ({ soruId: Number(id), soruIcerik: text }));

const NO_QUESTION = refused(
  'E680',
  'Üyeye ait aktif güvenlik sorusu bulunamadı',
  'The member has no security question.',
);
const WRONG_ANSWER = refused(
  'E681',
  'Güvenlik sorusuna verdiğiniz cevap hatalı. Lütfen kontrol ederek tekrar deneyin.',
  'The answer is wrong. Please check it and try again.',
);
const PASSWORDS_DIFFER = refused('E096', 'Şifreler uyuşmuyor.', 'The passwords do not match.');

/**
 * Undefined both when the member has chosen no question and when the stored id is not in the list.
 */
const questionOf = ({ securityQuestion }: Member) => QUESTIONS.find(it => it.soruId === securityQuestion?.id);

const lowerCase = (text = '') => text.toLocaleLowerCase('tr');

/**
 * An unknown person and a wrong birth date both give undefined, so callers answer the two cases
 * alike.
 */
function identify(world: World, identity: Wire.IdentityRequest) {
  const member = findMember(world, identity);
  return member && isBornOn(member, identity.dogumTarihi) ? member : undefined;
}

/** A number that the banks know needs no card. */
function checkPhone(session: Session, gsmNo: string) {
  const gsmDogrulandi = gsmNo === bankPhoneOf(session.member);
  // A failed check also wipes a number confirmed earlier in the session, so `newPhone` always
  // reflects the latest attempt.
  session.newPhone = gsmDogrulandi ? gsmNo : undefined;
  return { ...accepted, gsmDogrulandi };
}

export function recoveryRoutes(api: Api) {
  api.open<Wire.IdentityRequest, Wire.ForgotPasswordResponse>(Auth.ForgotPassword, ({ body, world, reply }) => {
    const member = identify(world, body);
    if (!member) return UNKNOWN_PERSON;
    // Only the header carries the token; the client needs it for the answer and phone steps that
    // follow.
    reply.header('Authorization', openSession(world, member, 'unproven').token);
    return { ...accepted, gsmGuncellemeGerekli: member.phoneState === 'outdated' };
  });

  api.open<Wire.IdentityRequest, Wire.SecurityQuestionResponse>(Auth.GetSecurityQuestion, ({ body, world }) => {
    const member = identify(world, body);
    if (!member) return UNKNOWN_PERSON;
    const question = questionOf(member);
    if (!question) return NO_QUESTION;
    return { ...accepted, guvenlikSorusu: { guvenlikSoruId: question.soruId, soruIcerik: question.soruIcerik } };
  });

  api.open<Wire.VerifySecurityQuestionRequest, ApiResponseEnvelope>(
    Auth.VerifySecurityQuestion,
    ({ body, session }) => {
      if (!session) return NO_SESSION;
      const { id, answer } = session.member.securityQuestion ?? {};
      // The stored answer is tested first, so a member without one cannot pass by leaving the
      // reply out, although `lowerCase` turns both into the same text. The id must match too, and
      // letter case does not count.
      if (!answer || id !== body.guvenlikSoruId || lowerCase(answer) !== lowerCase(body.girilenCevap))
        return WRONG_ANSWER;
      acceptAnswer(session);
      return accepted;
    },
  );

  api.member<object, Wire.SecurityQuestionListResponse>(Auth.GetSecurityQuestionList, () => ({
    ...accepted,
    soruList: QUESTIONS,
  }));

  api.member<Wire.UpdateSecurityQuestionRequest, ApiResponseEnvelope>(
    Auth.UpdateSecurityQuestion,
    ({ body, member }) => {
      // Question and answer are replaced together, so an old answer never stays behind under a new
      // question.
      member.securityQuestion = { id: body.soruId, answer: body.girilenCevap };
      return accepted;
    },
  );

  api.open<Wire.VerifyCellPhoneRequest, Wire.PhoneCheckResponse>(Auth.VerifyCellPhone, ({ body, session }) =>
    session ? checkPhone(session, body.gsmNo) : NO_SESSION,
  );

  // For a caller who has no session yet. It opens one before the check, because `checkPhone` keeps
  // the confirmed number there.
  api.open<Wire.VerifyCellPhoneNonLoginRequest, Wire.PhoneCheckResponse>(
    Auth.VerifyCellPhoneNonLogin,
    ({ body, world, reply }) => {
      const member = findMember(world, body);
      if (!member) return UNKNOWN_PERSON;
      const session = openSession(world, member, 'unproven');
      reply.header('Authorization', session.token);
      return checkPhone(session, body.gsmNo);
    },
  );

  api.member<Wire.ChangePasswordRequest, ApiResponseEnvelope>(
    Auth.ChangePassword,
    ({ body, member }) => {
      // Both fields are decrypted before they are compared. An empty result counts as a mismatch;
      // otherwise two unreadable fields would agree with each other.
      const digest = decryptField(body.yeniParola);
      if (!digest || digest !== decryptField(body.yeniParolaTekrar)) return PASSWORDS_DIFFER;
      // Comes before `setPassword`, so a refused password leaves the current one untouched.
      if (isOldPassword(member, digest)) return OLD_PASSWORD;
      setPassword(member, digest);
      return accepted;
    },
    'PUT',
  );
}
