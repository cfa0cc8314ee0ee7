import type { AgreementResponse, UserProfileResponse } from '@/features/auth/authTypes';
import { apiService } from '@/services/api/apiService';
import { onReply, post, storeReply } from '@/services/api/operations';
import { Endpoints } from '@/services/endpoints';

import { sanitizeFormContent } from './bank/sanitizeFormContent';
import { AGREEMENT_TYPE_CODE } from './paymentCodes';
import {
  setAgreementsInfo,
  setBkmExpressFormContent,
  setIsSecureThreeD,
  setRemainingUsageInfo,
  setThreeDFormContent,
  setUserProfileInfo,
} from './paymentSection';
import type * as Wire from './paymentTypes';

const { Account, Metadata, Packages, Payment } = Endpoints;

/** The member's press waits for the two card checks, so they must end. */
const CARD_CHECK_LIMIT_MS = 15_000;
const cardCheck = (path: string) => (body: object) => ({ ...post(path)(body), timeout: CARD_CHECK_LIMIT_MS });

const cleaned = (reply: Wire.PaymentFormContent) => ({ ...reply, formContent: sanitizeFormContent(reply.formContent) });

// Whatever is sent card data is a mutation: a query's argument would stand in the store as its cache key.
export const paymentService = apiService.injectEndpoints({
  endpoints: build => ({
    userProfileInfo: build.mutation<UserProfileResponse, void>({
      query: post(Account.User),
      onQueryStarted: onReply((reply, { dispatch }) => reply.profileBean && dispatch(setUserProfileInfo(reply))),
    }),
    userBalance: build.mutation<Wire.UserBalanceResponse, void>({ query: post(Account.UserBalance) }),
    paymentOptions: build.mutation<Wire.PaymentOptionsResponse, Wire.PaymentOptionsRequest>({
      query: post(Payment.Options),
    }),
    threeDRequired: build.mutation<Wire.ThreeDRequiredResponse, Wire.ThreeDRequiredRequest>({
      query: cardCheck(Payment.ThreeDRequired),
      onQueryStarted: storeReply(reply => setIsSecureThreeD(Boolean(reply.isRequired))),
    }),
    installmentDetail: build.mutation<Wire.InstallmentDetailResponse, Wire.InstallmentDetailRequest>({
      query: cardCheck(Payment.InstallmentDetail),
    }),
    creditCard3DForm: build.mutation<Wire.PaymentFormContent, Wire.ThreeDFormRequest>({
      query: post(Payment.ThreeDForm),
      onQueryStarted: storeReply(reply => setThreeDFormContent(cleaned(reply))),
    }),
    bkmExpressForm: build.mutation<Wire.PaymentFormContent, Wire.BkmExpressFormRequest>({
      query: post(Payment.ThirdParty),
      onQueryStarted: storeReply(reply => setBkmExpressFormContent(cleaned(reply))),
    }),
    getAgreementInfo: build.mutation<AgreementResponse, Wire.PurchaseAgreementRequest>({
      query: post(Metadata.Agreement),
      onQueryStarted: onReply(({ agreementContent }, { dispatch, argument: { agreementType, packageCode } }) => {
        const type = AGREEMENT_TYPE_CODE[agreementType];
        if (type) dispatch(setAgreementsInfo({ type, packageCode, content: agreementContent }));
      }),
    }),
    remainingUsageInfo: build.query<Wire.ProductUsage, { paketSatisId: number }>({
      query: post(Packages.GetProductUsageInfo),
      onQueryStarted: storeReply(setRemainingUsageInfo),
    }),
  }),
});

export const {
  useUserProfileInfoMutation,
  useUserBalanceMutation,
  usePaymentOptionsMutation,
  useThreeDRequiredMutation,
  useInstallmentDetailMutation,
  useCreditCard3DFormMutation,
  useBkmExpressFormMutation,
  useGetAgreementInfoMutation,
  useLazyRemainingUsageInfoQuery,
} = paymentService;
