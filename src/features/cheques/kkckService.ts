/*
 * Adds the cheque requests to the shared `apiService`: proving who a visitor is, verifying,
 * registering, changing and cancelling a cheque, listing registrations, and the checks before a
 * report is bought. Callers get the replies from the endpoints. Two requests also leave something
 * behind for other screens: `verifyQR` puts its reply into the `kkck` section, and `sendKKCKOtp`
 * stores the deadline of the one-time password.
 */
import { TRANSACTIONTYPES } from '@/features/auth/constants';
import { storeOtpDeadline } from '@/features/auth/otpDelivery';
import { apiService } from '@/services/api/apiService';
import { isSuccess, type ApiResponseEnvelope } from '@/services/api/envelope';
import { onReply, post, put, storeReply } from '@/services/api/operations';
import { Endpoints } from '@/services/endpoints';

import type * as Wire from './chequeTypes';
import { setQrCodeInfo } from './kkckSection';

const { KKCK, Permission } = Endpoints;

const OF_CHEQUES = { transactionType: TRANSACTIONTYPES.KKCK };
/** To the server, a visitor's proofs are those of a sign-up. */
const OF_VISITORS = { transactionType: TRANSACTIONTYPES.REGISTER };

/**
 * Runs beside `sendKKCKOtp`, so the screen that sends the password need not store the deadline
 * itself.
 */
const keepOtpDeadline = onReply((reply: Wire.KkckOtpResponse) => {
  // A refused request must not touch the deadline: the one stored by an earlier successful request
  // stays. The reply's seconds are passed on as they came, number or text.
  if (isSuccess(reply)) storeOtpDeadline(reply.otpExpireTime);
});

/**
 * The list and the history are queries, cached separately for each set of arguments, so every page
 * and `listType` has its own entry. The rest are mutations, which run when triggered; that
 * includes `getCurrencyTypeList`, although it only reads. No endpoint here declares cache tags, so
 * a save, update or cancel does not by itself make a cached list load again. The endpoint names
 * also form the names of the generated hooks, so renaming one changes what callers import.
 */
export const kkckService = apiService.injectEndpoints({
  endpoints: build => ({
    newUser: build.mutation<Wire.NewUserResponse, Wire.NonRegisteredUserInfo>({ query: post(KKCK.NewUser) }),
    VerifyKKCKCellPhoneByBankCard: build.mutation<Wire.KkckBankCardResponse, Wire.KkckBankCardRequest>({
      query: post(KKCK.VerifyKKCKCellPhoneByBankCard, OF_VISITORS),
    }),
    sendKKCKOtp: build.mutation<Wire.KkckOtpResponse, Wire.KkckOtpRequest>({
      query: post(KKCK.SendKKCKOtp, OF_VISITORS),
      onQueryStarted: keepOtpDeadline,
    }),
    verifyKKCKOtp: build.mutation<ApiResponseEnvelope, { otpValue: string }>({
      query: post(KKCK.VerifyKKCKOtp, OF_VISITORS),
    }),
    confirmKKCKUser: build.mutation<ApiResponseEnvelope, { bankServiceInputId: number }>({
      query: post(KKCK.ConfirmKKCKUser, { activeMembership: false }),
    }),

    verifyQR: build.mutation<Wire.QrCodeInfo, Wire.VerifyQrRequest>({
      query: post(KKCK.CheckInfoKKCK),
      onQueryStarted: storeReply(setQrCodeInfo),
    }),
    getCurrencyTypeList: build.mutation<Wire.CurrencyListResponse, void>({
      query: post(KKCK.CurrencyTypes, OF_CHEQUES),
    }),
    checkChangeControl: build.mutation<Wire.CheckChangeControlResponse, Wire.CheckSaveRequest>({
      query: post(KKCK.CheckChangeControl, OF_CHEQUES),
    }),
    checkSave: build.mutation<ApiResponseEnvelope, Wire.CheckSaveRequest>({ query: post(KKCK.CheckSave, OF_CHEQUES) }),
    checkUpdate: build.mutation<ApiResponseEnvelope, Wire.CheckUpdateRequest>({
      query: put(KKCK.CheckUpdate, OF_CHEQUES),
    }),
    checkCancel: build.mutation<ApiResponseEnvelope, Wire.CheckCancelRequest>({
      query: post(KKCK.CheckCancel, OF_CHEQUES),
    }),
    getCheckRequestList: build.query<Wire.CheckListResponse, Wire.CheckListRequest>({
      query: post(KKCK.RequestList, OF_CHEQUES),
    }),
    CheckHistory: build.query<Wire.CheckHistoryResponse, Wire.CheckHistoryRequest>({ query: post(KKCK.CheckHistory) }),

    checkControl: build.mutation<Wire.CheckControlInfo, Wire.CheckControlRequest>({
      query: post(KKCK.ControlKKCKCheck),
    }),
    checkMicrNoPermission: build.mutation<Wire.MicrNoPermissionResponse, Wire.MicrNoPermissionRequest>({
      query: post(Permission.MicrNo, { securityNoKontrol: true }),
    }),
  }),
});
