import { STORAGE_KEYS, storageService } from '@/services/storageService';

/** A login that had to renew its password leaves the reminder for the next one. */
export const minorUpdateReminder = {
  isStored: () => storageService.getBooleanItem(STORAGE_KEYS.MINOR_UPDATE_REMINDER) === true,
  remove: () => storageService.removeItem(STORAGE_KEYS.MINOR_UPDATE_REMINDER),
};
