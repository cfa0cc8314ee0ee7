/*
 * Declares the auth requests on the shared API service and the side effects tied to some of them.
 * Most endpoints only pair a request type with an address, and their callers handle the outcome.
 * Those with a reply hook also alert when the request itself fails, and sending an OTP stores the
 * deadline of the new code. The readers at the end turn raw replies into the values that screens
 * use.
 */
import { apiService } from '@/services/api/apiService';
import { isSuccess, type ApiResponseEnvelope } from '@/services/api/envelope';
import { onReply, post, put } from '@/services/api/operations';
import { listOf, required, textOf } from '@/services/api/replyFields';
import { Endpoints } from '@/services/endpoints';
import { setToken } from '@/store/authSection';

import type * as Wire from './authTypes';
import { alertFailure } from './mfa/alertFailure';
import { storeOtpDeadline } from './otpDelivery';

/**
 * The address groups are unpacked once, so each endpoint below names its address by group and
 * action.
 */
const { Account, Auth, Captcha, Metadata } = Endpoints;

/** A refusal is no failure: it reaches the caller as the reply. */
const alertOnFailure = onReply(() => {}, alertFailure);

/**
 * Goes with `sendOtp`, so the deadline is kept whichever screen asks for the code. The OTP screen
 * can then count down a code that was sent before it opened.
 */
const keepOtpDeadline = onReply((reply: Wire.OtpSendResponse) => {
  // A refused send leaves the stored deadline untouched, even if the reply names a validity.
  if (isSuccess(reply)) storeOtpDeadline(reply.otpGecerlilikSuresi);
}, alertFailure);

/**
 * Whether an endpoint carries `alertOnFailure` decides who reports a failed request.
 * `verifyCellPhoneByBankCard` and `verifyBankCard` post the same request to the same address, but
 * only the first alerts by itself. A caller that also explains failures should use an endpoint
 * without the hook, or the member may be told twice.
 */
export const authService = apiService.injectEndpoints({
  endpoints: build => ({
    login: build.mutation<Wire.LoginResponse, Wire.LoginRequest>({
      query: post(Auth.Login),
      // Runs as the request starts, before its headers are built, so a login never carries the
      // token of an earlier session. The token stays empty if the login then fails.
      onQueryStarted: (_, { dispatch }) => void dispatch(setToken('')),
    }),
    getUserInfo: build.mutation<Wire.UserProfileResponse, void>({ query: post(Account.User) }),
    userInfo: build.mutation<Wire.UserInfoResponse, void>({ query: post(Auth.UserInfo) }),

    createCaptcha: build.query<Wire.TextCaptchaData, Wire.CaptchaRequest>({
      query: post(Captcha.CreateCaptcha),
      // A captcha picture serves one challenge, so a cached one must not come back. This line asks
      // the server again even for equal arguments, and the zero below drops the data as soon as no
      // component uses it.
      forceRefetch: () => true,
      keepUnusedDataFor: 0,
    }),
    verifyCaptcha: build.mutation<ApiResponseEnvelope, Wire.VerifyCaptchaRequest>({
      query: post(Captcha.VerifyCaptcha),
    }),
    captcha: build.mutation<Wire.PuzzleCaptchaData, Wire.CaptchaRequest>({ query: post(Auth.Captcha) }),
    captchaConfirmation: build.mutation<ApiResponseEnvelope, Wire.CaptchaConfirmationRequest>({
      query: post(Auth.CaptchaConfirmation),
    }),

    sendOtp: build.mutation<Wire.OtpSendResponse, Wire.OtpSendRequest>({
      query: post(Auth.SendOtp),
      onQueryStarted: keepOtpDeadline,
    }),
    verifyOtp: build.mutation<ApiResponseEnvelope, Wire.OtpVerifyRequest>({ query: post(Auth.VerifyOtp) }),

    register: build.mutation<Wire.PhoneCheckResponse, Wire.RegisterRequest>({
      query: post(Auth.Register),
      onQueryStarted: alertOnFailure,
    }),
    agreement: build.mutation<Wire.AgreementResponse, Wire.AgreementRequest>({
      query: post(Metadata.Agreement),
      onQueryStarted: alertOnFailure,
    }),
    verifyCellPhoneByBankCard: build.mutation<Wire.BankCardResponse, Wire.BankCardRequest>({
      query: post(Auth.VerifyCellPhoneByBankCard),
      onQueryStarted: alertOnFailure,
    }),
    verifyBankCard: build.mutation<Wire.BankCardResponse, Wire.BankCardRequest>({
      query: post(Auth.VerifyCellPhoneByBankCard),
    }),
    verifyKrsQuestion: build.mutation<ApiResponseEnvelope, Wire.KrsQuestionRequest>({
      query: post(Auth.VerifyKrsQuestion),
      onQueryStarted: alertOnFailure,
    }),
    newPassword: build.mutation<ApiResponseEnvelope, Wire.NewPasswordRequest>({ query: post(Auth.NewPassword) }),
    confirmUser: build.mutation<Wire.ConfirmUserResponse, void>({ query: post(Auth.ConfirmUser) }),

    forgotPassword: build.mutation<Wire.ForgotPasswordResponse, Wire.IdentityRequest>({
      query: post(Auth.ForgotPassword),
    }),
    getSecurityQuestion: build.mutation<Wire.SecurityQuestionResponse, Wire.IdentityRequest>({
      query: post(Auth.GetSecurityQuestion),
    }),
    verifySecurityQuestion: build.mutation<ApiResponseEnvelope, Wire.VerifySecurityQuestionRequest>({
      query: post(Auth.VerifySecurityQuestion),
    }),
    getSecurityQuestionList: build.mutation<Wire.SecurityQuestionListResponse, { islemKodu: string }>({
      // Builds the body anew from the named field, so further properties on a caller's object are
      // not sent.
      query: ({ islemKodu }) => post(Auth.GetSecurityQuestionList)({ islemKodu }),
    }),
    updateSecurityQuestion: build.mutation<ApiResponseEnvelope, Wire.UpdateSecurityQuestionRequest>({
      // Names its three fields for the same reason: a wider object passes the type check when it
      // comes from a variable, and its extras would otherwise reach the server.
      query: ({ islemKodu, soruId, girilenCevap }) =>
        post(Auth.UpdateSecurityQuestion)({ islemKodu, soruId, girilenCevap }),
    }),
    verifyCellPhone: build.mutation<Wire.PhoneCheckResponse, Wire.VerifyCellPhoneRequest>({
      query: post(Auth.VerifyCellPhone),
    }),
    verifyCellPhoneNonLogin: build.mutation<Wire.PhoneCheckResponse, Wire.VerifyCellPhoneNonLoginRequest>({
      query: post(Auth.VerifyCellPhoneNonLogin),
    }),

    changePassword: build.mutation<ApiResponseEnvelope, Wire.ChangePasswordRequest>({
      query: put(Auth.ChangePassword),
    }),
    afterAuthAgreement: build.mutation<Wire.AgreementResponse, Wire.AgreementRequest>({
      query: post(Auth.UserAgreement),
      onQueryStarted: alertOnFailure,
    }),
    approveAgreement: build.mutation<ApiResponseEnvelope, void>({
      query: post(Auth.ApproveUserAgreement),
    }),
  }),
});

/**
 * Hooks are exported for these four alone. Other endpoints can be run through
 * `authService.endpoints`, as the OTP code does with `sendMutation`.
 */
export const { useUserInfoMutation, useLazyCreateCaptchaQuery, useCaptchaMutation, useCaptchaConfirmationMutation } =
  authService;

/**
 * Contact information is optional in the reply, so a profile without it hands undefined to
 * `textOf` instead of throwing here.
 */
export const readCellPhone = ({ contactInformation }: Wire.UserProfileResponse) =>
  textOf(contactInformation?.cellPhone);

/**
 * The list goes through `required` first, so a reply without one is not taken for an empty list.
 * Each entry becomes a key and value pair: `soruId` 3 with the text "A" gives key 3 and value "A".
 */
export const readSecurityQuestions = ({ soruList }: Wire.SecurityQuestionListResponse) =>
  listOf(required(soruList)).map(({ soruId, soruIcerik }) => ({ key: soruId, value: textOf(soruIcerik) }));
