import { ERROR_CODES } from '@/services/api/errorCodes';
import { STORAGE_KEYS, storageService } from '@/services/storageService';
import { contentLanguage } from '@/services/translations/i18n';

import type { OtpSendResponse } from './authTypes';

export const OTP_LENGTH = 6;
export const USUAL_VALIDITY_SECONDS = 180;

const UNDELIVERABLE: (string | undefined)[] = [
  ERROR_CODES.OTP_ERROR_1,
  ERROR_CODES.OTP_ERROR_2,
  ERROR_CODES.OTP_ERROR_3,
];

/** The member's phone cannot receive the code, so an update of the number is offered. */
export const isUndeliverable = (reply: OtpSendResponse) =>
  UNDELIVERABLE.includes(reply.hataKodu) || UNDELIVERABLE.includes(reply.errorCode);

export const undeliverableMessage = ({ hataMesaji, hataMesajiEng }: OtpSendResponse) =>
  contentLanguage() === 'tr' ? hataMesaji || 'Bilinmeyen otp hata' : hataMesajiEng || hataMesaji || 'Unknown error';

/** The countdown follows the newest code's deadline, and never that of an older one. */
export function storeOtpDeadline(validSeconds: number | string | null | undefined) {
  if (validSeconds) storageService.setItem(STORAGE_KEYS.OTP_DIES_AT, String(Date.now() + Number(validSeconds) * 1000));
  else storageService.removeItem(STORAGE_KEYS.OTP_DIES_AT);
}
