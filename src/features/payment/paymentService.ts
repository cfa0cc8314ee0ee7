/*
 * Talks to the server about everything around a purchase: profile, balance, payment options, card
 * checks, bank forms and agreement texts. Most endpoints hand back the reply as it came, and the
 * read functions at the end turn such replies into checked values for the callers. The agreement
 * endpoint also writes to the payment slice, where selectAgreementText finds the text again by
 * type and package code.
 */
import { readAgreementText } from '@/features/auth/agreementText/readAgreementText';
import type { AgreementResponse, UserProfileResponse } from '@/features/auth/authTypes';
import { apiService } from '@/services/api/apiService';
import { onReply, post } from '@/services/api/operations';
import { outcomeOfReply } from '@/services/api/readOutcome';
import { listOf, numberOf, required, requireSuccess, textOf } from '@/services/api/replyFields';
import { Endpoints } from '@/services/endpoints';

import { AGREEMENT_TYPE_CODE } from './paymentCodes';
import { setAgreementsInfo } from './paymentSection';
import type * as Wire from './paymentTypes';

const { Account, Metadata, Packages, Payment, Report } = Endpoints;

/** The member's press waits for the two card checks, so they must end. */
const CARD_CHECK_LIMIT_MS = 15_000;
/**
 * The limit is added beside what post builds, so it holds for this one request and leaves the
 * other endpoints as they are.
 */
const cardCheck = (path: string) => (body: object) => ({ ...post(path)(body), timeout: CARD_CHECK_LIMIT_MS });

// All are mutations: a query's argument would stand in the store as its cache key, and a kept price would be stale.
export const paymentService = apiService.injectEndpoints({
  endpoints: build => ({
    userProfileInfo: build.mutation<UserProfileResponse, void>({ query: post(Account.User) }),
    userBalance: build.mutation<Wire.UserBalanceResponse, void>({ query: post(Account.UserBalance) }),
    paymentOptions: build.mutation<Wire.PaymentOptionsResponse, Wire.PaymentOptionsRequest>({
      query: post(Payment.Options),
    }),
    getPackages: build.mutation<Wire.UsablePackagesResponse, { productId: string }>({ query: post(Payment.Packages) }),
    checkMember: build.mutation<Wire.CheckMemberResponse, Wire.CheckMemberRequest>({ query: post(Report.CheckMember) }),
    threeDRequired: build.mutation<Wire.ThreeDRequiredResponse, Wire.ThreeDRequiredRequest>({
      query: cardCheck(Payment.ThreeDRequired),
    }),
    installmentDetail: build.mutation<Wire.InstallmentDetailResponse, Wire.InstallmentDetailRequest>({
      query: cardCheck(Payment.InstallmentDetail),
    }),
    creditCard3DForm: build.mutation<Wire.PaymentFormContent, Wire.ThreeDFormRequest>({
      query: post(Payment.ThreeDForm),
    }),
    bkmExpressForm: build.mutation<Wire.PaymentFormContent, Wire.BkmExpressFormRequest>({
      query: post(Payment.ThirdParty),
    }),
    getAgreementInfo: build.mutation<AgreementResponse, Wire.PurchaseAgreementRequest>({
      query: post(Metadata.Agreement),
      onQueryStarted: onReply((reply, { dispatch, argument: { agreementType, packageCode } }) => {
        // The code is looked up from a plain string, so it can be missing, and then nothing is
        // stored.
        const type = AGREEMENT_TYPE_CODE[agreementType];
        const outcome = outcomeOfReply(reply, readAgreementText);
        // The text is filed under the package code that was asked for, not one from the reply.
        // Each type has a single slot, so a later reply replaces the text of another package, and
        // selectAgreementText then returns undefined for the former one. A reply that is not ready
        // leaves the slot as it was.
        if (type && outcome.kind === 'ready')
          dispatch(setAgreementsInfo({ type, packageCode, content: outcome.value }));
      }),
    }),
    remainingUsageInfo: build.mutation<Wire.ProductUsage, { paketSatisId: number }>({
      query: post(Packages.GetProductUsageInfo),
    }),
  }),
});

export const { useThreeDRequiredMutation, useInstallmentDetailMutation } = paymentService;

export const readProfile = (reply: UserProfileResponse) => ({ ...reply, profileBean: required(reply.profileBean) });

export function readOptions(reply: Wire.PaymentOptionsResponse) {
  requireSuccess(reply, 'errorCode');
  return { ...reply, paymentOptionsList: listOf(reply.paymentOptionsList) };
}

export function readBalance(reply: Wire.UserBalanceResponse) {
  requireSuccess(reply, 'errorCode');
  // A balance of 0 stays 0, and a missing one also becomes 0. The text uses || so that an empty
  // string turns into a dash too: a reply with neither field reads as amount 0 and text '-'.
  return { amount: numberOf(reply.balance) ?? 0, text: textOf(reply.balanceFormatted) || '-' };
}

export function readUsablePackages(reply: Wire.UsablePackagesResponse) {
  requireSuccess(reply, 'errorCode');
  return listOf(reply.packageList);
}

export function readCheckedMember(reply: Wire.CheckMemberResponse): Wire.CheckMemberResult {
  requireSuccess(reply, 'errorCode');
  // Picks the three fields by name, so the envelope's status and error fields do not travel on
  // with the member's details.
  return { adSoyad: textOf(reply.adSoyad), firmaUnvan: textOf(reply.firmaUnvan), cellPhone: textOf(reply.cellPhone) };
}
