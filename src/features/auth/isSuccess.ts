import { isRefusal, type ApiResponseEnvelope } from '@/services/api/envelope';

import { ERROR_CODES } from './constants';

/** Stricter than `isAccepted`: the reply names its success, and no other field contradicts it. */
export const isSuccess = (reply: ApiResponseEnvelope | undefined) =>
  reply?.hataKodu === ERROR_CODES.SUCCESS && !isRefusal(reply);
