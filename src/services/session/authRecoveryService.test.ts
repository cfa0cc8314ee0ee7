/*
 * Checks that the start-up clean-up reaches shared files, though nothing has registered a clean-up
 * beforehand.
 */
import { deleteSharedFiles } from '@/platform/share/shareFile';

import { authRecoveryService } from './authRecoveryService';

it('deletes at start the reports that an interrupted session has left on the device', () => {
  authRecoveryService.clearStoredOnAppStart();
  expect(deleteSharedFiles).toHaveBeenCalled();
});
