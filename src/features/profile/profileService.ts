/*
 * Adds the endpoints for the member's e-mail, demographic answers, advertising channels and
 * messages to customer service. The functions below them translate between the wire's field names
 * and the app's own, in both directions for the demographic answers. Reading endpoints are
 * mutations too, so each call asks the server again.
 */
import { apiService } from '@/services/api/apiService';
import type { ApiResponseEnvelope } from '@/services/api/envelope';
import { post, put } from '@/services/api/operations';
import { flagOf, requireSuccess, textOf } from '@/services/api/replyFields';
import { Endpoints } from '@/services/endpoints';

import type * as Wire from './profileTypes';
import { EEmailActive } from './profileTypes';

const { Account, Contact } = Endpoints;

/**
 * The advertising channels have one path for both directions: POST reads them and PUT writes them.
 */
export const profileService = apiService.injectEndpoints({
  endpoints: build => ({
    saveEmail: build.mutation<ApiResponseEnvelope, Wire.SaveEmailRequest>({ query: post(Account.SaveEmail) }),
    /** Only asks for the state of the e-mail address. */
    activateUser: build.mutation<Wire.ActivateUserResponse, void>({ query: post(Account.ActivateUser) }),

    GetDemographicInfo: build.mutation<Wire.DemographicResponse, void>({ query: post(Account.GetDemographicInfo) }),
    SaveDemographicInfo: build.mutation<ApiResponseEnvelope, Wire.DemographicRecord>({
      query: post(Account.SaveDemographicInfo),
    }),

    communicationPrefs: build.mutation<Wire.CommunicationPrefsResponse, void>({
      query: post(Account.CommunicationPrefs),
    }),
    setCommunicationPrefs: build.mutation<ApiResponseEnvelope, Wire.CommunicationPrefs>({
      query: put(Account.CommunicationPrefs),
    }),

    sendContactMail: build.mutation<ApiResponseEnvelope, Wire.ContactMailRequest>({ query: post(Contact.SendMail) }),
  }),
});

/**
 * Only `'1'` counts as verified; `'0'`, `'2'` and a missing field all give false.
 */
export const readIsEmailVerified = ({ active }: Wire.ActivateUserResponse) => active === EEmailActive.ACTIVE;

/** Codes; absent for a question that was not answered. */
export type DemographicAnswers = Partial<Record<'education' | 'workingStatus' | 'workDetail' | 'salary', string>>;

/**
 * An empty text becomes `undefined`, so an unanswered question looks the same whether the server
 * leaves the field out or sends it empty.
 */
export const readDemographicAnswers = (reply: Wire.DemographicResponse): DemographicAnswers => ({
  education: textOf(reply.egitimDurumu) || undefined,
  workingStatus: textOf(reply.meslekDetay) || undefined,
  workDetail: textOf(reply.calismaSekli) || undefined,
  salary: textOf(reply.aylikGelir) || undefined,
});

/**
 * The inverse of `readDemographicAnswers`. The pairs of names have to match in both, or an answer
 * would be saved under another question: `workingStatus` belongs to `meslekDetay`, `workDetail` to
 * `calismaSekli`.
 */
export const demographicRecordOf = (answers: DemographicAnswers): Wire.DemographicRecord => ({
  egitimDurumu: answers.education,
  meslekDetay: answers.workingStatus,
  calismaSekli: answers.workDetail,
  aylikGelir: answers.salary,
});

/**
 * The check comes before the flags are read. All three are optional in the reply, so a failed one
 * fits the type too, and its missing flags could pass for the member's choices.
 */
export function readCommunicationPrefs(reply: Wire.CommunicationPrefsResponse): Wire.CommunicationPrefs {
  requireSuccess(reply, 'hataKodu');
  return { sms: flagOf(reply.sms), ePosta: flagOf(reply.ePosta), telefon: flagOf(reply.telefon) };
}
