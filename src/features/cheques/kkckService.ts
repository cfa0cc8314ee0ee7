import { apiService } from '@/services/api/apiService';
import type { ApiResponseEnvelope } from '@/services/api/envelope';
import { post } from '@/services/api/operations';
import { Endpoints } from '@/services/endpoints';

export interface KkckBankCardRequest {
  firstBinDigits: string;
  lastFourDigits: string;
  transactionType: string;
}

export interface KkckBankCardResponse extends ApiResponseEnvelope {
  bankServiceInputId?: number;
  /** The phone that the bank knows for the card. */
  maskedCellPhone?: string;
}

export const kkckService = apiService.injectEndpoints({
  endpoints: build => ({
    VerifyKKCKCellPhoneByBankCard: build.mutation<KkckBankCardResponse, KkckBankCardRequest>({
      query: post(Endpoints.KKCK.VerifyKKCKCellPhoneByBankCard),
    }),
  }),
});
