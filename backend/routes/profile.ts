/*
 * Keeps the parts of a profile that members edit themselves: photo, e-mail address, demographic
 * answers and contact consents, each stored on the member object. A new e-mail address stays
 * unverified until the link announced for it is opened, which goes through a plain server route
 * and not through `api`. Letters to the support desk are kept in the world instead, where they
 * also serve to limit how many one person sends.
 */
import { randomUUID } from 'node:crypto';

import type { ProfilePhotoResponse, SaveProfilePhotoRequest } from '@/features/profile/profilePhotoService';
import type * as Wire from '@/features/profile/profileTypes';
import { EEmailActive, WRITE_TO_US_ERROR_CODES } from '@/features/profile/profileTypes';
import type { ApiResponseEnvelope } from '@/services/api/envelope';
import { Endpoints } from '@/services/endpoints';
import { emailRegex } from '@/services/validators';

import type { Api } from '../api';
import { accepted, refused } from '../envelope';

const { Account, Contact, ProfilePhoto } = Endpoints;

const VERIFICATION_PATH = '/mail/verify';
const LETTERS_AN_HOUR = 3;
const HOUR_MS = 3_600_000;

const NO_ADDRESS = refused(
  'E020',
  'Lütfen geçerli bir e-posta adresi giriniz.',
  'Please enter a valid e-mail address.',
);

/**
 * Saving and deleting both write `member.photo`; after a delete it is undefined, so the next read
 * carries no picture.
 */
function photoRoutes(api: Api) {
  api.member<object, ProfilePhotoResponse>(ProfilePhoto.Get, ({ member }) => ({
    ...accepted,
    profilResmi: member.photo,
  }));

  api.member<SaveProfilePhotoRequest, ApiResponseEnvelope>(ProfilePhoto.Save, ({ body, member }) => {
    member.photo = body.profilResmi;
    return accepted;
  });

  api.member(ProfilePhoto.Delete, ({ member }) => {
    member.photo = undefined;
    return accepted;
  });
}

function emailRoutes(api: Api) {
  api.member<object, Wire.ActivateUserResponse>(Account.ActivateUser, ({ member }) => ({
    ...accepted,
    active: member.isEmailVerified ? EEmailActive.ACTIVE : EEmailActive.PASSIVE,
  }));

  api.member<Wire.SaveEmailRequest, ApiResponseEnvelope>(Account.SaveEmail, ({ body, member, world, reply }) => {
    if (!emailRegex.test(body.email)) return NO_ADDRESS;
    // All three fields change together: the new address has not been proven yet, and the fresh
    // code replaces the earlier one, so a link sent to the former address stops working.
    Object.assign(member, { email: body.email, isEmailVerified: false, emailCode: randomUUID() });
    // Must follow the assignment, since both the address and the code in the message are read from
    // the member.
    world.announce(
      `E-mail to ${member.email}: open http://${reply.request.host}${VERIFICATION_PATH}/${member.emailCode}`,
    );
    return accepted;
  });

  // The link is opened from an e-mail, so the code alone identifies the member and the answer is
  // plain text, not an envelope. The code is kept afterwards, so opening the same link twice
  // succeeds both times.
  api.server.get<{ Params: { code: string } }>(`${VERIFICATION_PATH}/:code`, ({ params }, reply) => {
    const member = api.world.members.find(({ emailCode }) => emailCode === params.code);
    if (!member) return reply.code(404).send('Bu bağlantı artık geçerli değil.');
    member.isEmailVerified = true;
    return reply.send('E-posta adresiniz doğrulandı.');
  });
}

function answerRoutes(api: Api) {
  api.member<object, Wire.DemographicResponse>(Account.GetDemographicInfo, ({ member }) => ({
    ...accepted,
    ...member.demographics,
  }));

  api.member<Wire.DemographicRecord, ApiResponseEnvelope>(Account.SaveDemographicInfo, ({ body, member }) => {
    // Picking the four fields by name keeps anything else in the body off the member, and so out
    // of the spread in the reading handler.
    const { egitimDurumu, meslekDetay, calismaSekli, aylikGelir } = body;
    member.demographics = { egitimDurumu, meslekDetay, calismaSekli, aylikGelir };
    return accepted;
  });

  api.member<object, Wire.CommunicationPrefsResponse>(Account.CommunicationPrefs, ({ member }) => ({
    ...accepted,
    ...member.consents,
  }));

  // Shares its endpoint with the reading handler above; the 'PUT' method is what tells the two
  // apart.
  api.member<Wire.CommunicationPrefs, ApiResponseEnvelope>(
    Account.CommunicationPrefs,
    ({ body: { sms, ePosta, telefon }, member }) => {
      member.consents = { sms, ePosta, telefon };
      return accepted;
    },
    'PUT',
  );
}

export function profileRoutes(api: Api) {
  photoRoutes(api);
  emailRoutes(api);
  answerRoutes(api);

  api.open<Wire.ContactMailRequest, unknown>(Contact.SendMail, ({ body, world, reply }) => {
    // A sliding hour for each `tckn`. After letters at 10:00, 10:20 and 10:50, one at 10:59 is
    // refused and one at 11:00 is taken, because the first has then left the window.
    const recent = world.letters.filter(({ tckn, at }) => tckn === body.tckn && Date.now() - at.getTime() < HOUR_MS);
    // The limit is reported by the HTTP status with an empty body, not by an error code in the
    // envelope. A refused letter is not stored, so trying again does not prolong the wait.
    if (recent.length >= LETTERS_AN_HOUR) return reply.code(WRITE_TO_US_ERROR_CODES.limit).send({});
    world.letters.push({ tckn: body.tckn, text: body.icerik, at: new Date() });
    return accepted;
  });
}
