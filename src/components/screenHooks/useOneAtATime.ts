import { useRef, useState } from 'react';

import { onSessionEnd } from '@/services/session/sessionCleanUps';

/**
 * Drops a press until what an earlier one has begun is over. `onStart` may take hold of something for that long: what it
 * gives lets go.
 */
export function useOneAtATime(onStart?: () => () => void) {
  const [isRunning, setRunning] = useState(false);
  // Closes the gap between a press and the next drawing.
  const isLocked = useRef(false);

  async function runAlone(task: () => Promise<unknown>) {
    if (isLocked.current) return;
    isLocked.current = true;
    setRunning(true);
    const letGo = onStart?.();
    // A request that the end of its session cuts off never returns.
    const stopWatching = onSessionEnd(release);
    function release() {
      stopWatching();
      letGo?.();
      isLocked.current = false;
      setRunning(false);
    }
    await task().finally(release);
  }

  return { runAlone, isRunning };
}
