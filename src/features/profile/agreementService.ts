/*
 * Adds two POST endpoints for agreements to the shared `apiService` and turns their replies into
 * plain texts for display. The readers stand apart from the endpoints, so whoever sends a request
 * passes the reply through the matching one. Both ids leave `readAgreements` as texts, the form in
 * which the detail request takes them.
 */
import { apiService } from '@/services/api/apiService';
import { post } from '@/services/api/operations';
import { listOf, required, textOf } from '@/services/api/replyFields';
import { Endpoints } from '@/services/endpoints';

import type * as Wire from './agreementTypes';

const { Auth } = Endpoints;

export const agreementService = apiService.injectEndpoints({
  endpoints: build => ({
    getAgreementList: build.mutation<Wire.AgreementListResponse, Wire.AgreementListRequest>({
      query: post(Auth.UserAgreementAll),
    }),
    getAgreementDetail: build.mutation<Wire.AgreementDetailResponse, Wire.AgreementDetailRequest>({
      query: post(Auth.UserAgreementDetail),
    }),
  }),
});

/**
 * Derived from the reader, so a field added to `readAgreements` shows up here by itself.
 */
export type Agreement = ReturnType<typeof readAgreements>[number];

export const readAgreements = ({ userAgreementList }: Wire.AgreementListResponse) =>
  listOf(userAgreementList).map(row => ({
    agreementId: textOf(required(row.agreementId)),
    packageId: textOf(row.packageId),
    title: textOf(row.agreementName),
    agreementDate: textOf(row.agreementDate),
  }));

export const readAgreementContent = (reply: Wire.AgreementDetailResponse) => ({
  content: textOf(reply.agreementDetail),
  date: textOf(reply.agreementDate),
});
