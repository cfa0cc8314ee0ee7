import { getAppState } from '@/platform/appState/appState';

const PAUSE_MS = 3000;

/** Runs the errand every few seconds while the member can see the application. A failed round is just skipped. */
export function whileVisible(errand: () => Promise<void>) {
  setTimeout(async () => {
    if (getAppState() === 'active') await errand().catch(() => {});
    whileVisible(errand);
  }, PAUSE_MS);
}
