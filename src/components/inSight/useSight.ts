import { use, useEffect, useLayoutEffect, useState } from 'react';

import { createSight, onSightChange, uncoverAll, type Sight } from './sight';
import { SurfaceContext } from './Surface';

/**
 * Buttons stand in the same place on every page, so the second press of a finger may meet the next page's. A press
 * counts only for what had been in sight: whatever can be pressed asks `takesPress` first, and drops a press for good.
 */
export function useSight(): Sight {
  const surface = use(SurfaceContext);
  const [sight] = useState(() => createSight(surface));
  useLayoutEffect(() => sight.appear(), [sight]);
  return sight;
}

/** For a standing place that shows one thing after another: with each, all that can be pressed counts as new. */
export function useFreshSight(subject: unknown) {
  useLayoutEffect(() => uncoverAll, [subject]);
}

/** Whether what commits the member is to look locked, since it takes no press yet. */
export function useIsTooNew(sight: Sight, commits: boolean): boolean {
  const [isTooNew, setTooNew] = useState(commits);

  useEffect(() => {
    if (!commits) return undefined;
    let timer: ReturnType<typeof setTimeout>;

    function look() {
      clearTimeout(timer);
      const timeLeft = sight.timeLeft(true);
      setTooNew(timeLeft > 0);
      if (timeLeft > 0) timer = setTimeout(look, timeLeft);
    }

    look();
    const stopListening = onSightChange(look);
    return () => {
      clearTimeout(timer);
      stopListening();
    };
  }, [sight, commits]);

  return commits && isTooNew;
}
