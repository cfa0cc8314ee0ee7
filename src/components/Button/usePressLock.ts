import { useEffect, useRef, useState } from 'react';

/** Runs `onPress` once, and again only after it has settled and `lockDuration` has passed since the press. */
export function usePressLock(onPress: (() => unknown) | undefined, lockDuration: number) {
  const [isLocked, setIsLocked] = useState(false);
  // Closes the gap between a press and the next drawing.
  const isInFlight = useRef(false);
  const isShown = useRef(false);
  const releaseTimer = useRef<ReturnType<typeof setTimeout>>(undefined);

  function release() {
    isInFlight.current = false;
    setIsLocked(false);
  }

  useEffect(() => {
    isShown.current = true;
    return () => {
      isShown.current = false;
      clearTimeout(releaseTimer.current);
    };
  }, []);

  function press() {
    if (isInFlight.current) return undefined;
    isInFlight.current = true;
    setIsLocked(true);
    const releaseAt = Date.now() + lockDuration;

    return new Promise(resolve => resolve(onPress?.())).finally(() => {
      if (!isShown.current) return;
      const remaining = releaseAt - Date.now();
      if (remaining > 0) releaseTimer.current = setTimeout(release, remaining);
      else release();
    });
  }

  return { isLocked, press };
}
