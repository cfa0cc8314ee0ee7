import { STORAGE_KEYS, storageService } from '../storageService';
import { runSessionCleanUps } from './sessionCleanUps';

export const authRecoveryService = {
  /** Every start begins logged out, also when the last run was ended in the middle of a session. */
  clearStoredOnAppStart() {
    runSessionCleanUps();
    storageService.removeItem(STORAGE_KEYS.SESSION_ACTIVE);
  },
};
