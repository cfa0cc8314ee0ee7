import { onSessionEnd } from '@/services/session/sessionCleanUps';
import { setLoading } from '@/store/authSection';
import type { AppStore } from '@/store/store';

/**
 * Keeps the loading overlay up across the layer's callbacks. An exchange has many ways to end, so the returned step
 * counts once however often it is run; the end of a session runs it too, since a waiting step is then never resumed.
 * `onRelease` hears of it.
 */
export function holdLoading({ dispatch }: AppStore, onRelease?: () => void): () => void {
  let isHeld = true;
  const stopWatching = onSessionEnd(release);
  function release() {
    if (isHeld) dispatch(setLoading(false));
    isHeld = false;
    stopWatching();
    onRelease?.();
  }
  dispatch(setLoading(true));
  return release;
}

export async function whileLoading<Result>(store: AppStore, work: () => Promise<Result>): Promise<Result> {
  const release = holdLoading(store);
  try {
    return await work();
  } finally {
    release();
  }
}
