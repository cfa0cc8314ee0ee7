import { steadyNow } from '@/platform/steadyClock/steadyClock';

/** Browsers and phones report a code in sight several times a second, and slow ones at least this often. */
const OUT_OF_SIGHT_MS = 1500;
const COUNTS_AGAIN_MS = 3000;

/**
 * Takes one code each time the camera comes on. Whoever comes back mostly still holds the last cheque before it, and
 * must have the time to leave: that one counts again once it has been out of sight, or when it stays there.
 */
export function createCodeWatch() {
  let isWatching = false;
  let lastTaken: string | null = null;
  let countsAgainAt = 0;
  let seenAt = Infinity;

  return {
    begin(taken: string | null) {
      isWatching = true;
      lastTaken = taken;
      countsAgainAt = steadyNow() + COUNTS_AGAIN_MS;
      seenAt = Infinity;
    },
    takes(code: string) {
      if (!isWatching) return false;
      if (code === lastTaken) {
        const now = steadyNow();
        const wasOutOfSight = now - seenAt > OUT_OF_SIGHT_MS;
        seenAt = now;
        if (now < countsAgainAt && !wasOutOfSight) return false;
      }
      isWatching = false;
      return true;
    },
  };
}
