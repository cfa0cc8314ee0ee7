import { log } from '@/platform/log/log';
import { deleteSharedFiles } from '@/platform/share/shareFile';

type CleanUp = () => void | Promise<void>;

const cleanUps = new Set<CleanUp>([deleteSharedFiles]);

/** For what a member leaves outside the store and the main storage, such as files. Runs at every way out. */
export function onSessionEnd(cleanUp: CleanUp): () => void {
  cleanUps.add(cleanUp);
  return () => void cleanUps.delete(cleanUp);
}

/** One that fails or takes its time holds up no other. */
export function runSessionCleanUps() {
  for (const cleanUp of cleanUps) {
    new Promise(resolve => resolve(cleanUp())).catch(error => log.error('A clean-up after logout failed:', error));
  }
}
