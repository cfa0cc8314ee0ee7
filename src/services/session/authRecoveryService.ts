import { log } from '@/platform/log';

import { STORAGE_KEYS, storageService } from '../storageService';

export const authRecoveryService = {
  /** Every start begins logged out. */
  clearStoredOnAppStart() {
    try {
      storageService.removeItem(STORAGE_KEYS.SESSION_ACTIVE);
    } catch (error) {
      log.error('The session flag could not be removed:', error);
    }
  },
};
