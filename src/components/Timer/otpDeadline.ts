import { STORAGE_KEYS, storageService } from '@/services/storageService';

/** The moment at which the newest one-time password expires; 0 while none is known. */
export const readOtpDeadline = () => Number(storageService.getStringItem(STORAGE_KEYS.OTP_DIES_AT)) || 0;

export const secondsTo = (deadline: number) => Math.max(0, Math.round((deadline - Date.now()) / 1000));
