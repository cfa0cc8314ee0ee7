import { useEffect } from 'react';

import { resetToTabs } from '@/navigation/navigationService';

/** Stands for a page that has been opened without the purchase that it belongs to, and leads to the tabs. */
export function NothingToShow() {
  useEffect(() => {
    // As the first page of all, it is drawn before the navigator takes moves.
    const timer = setTimeout(resetToTabs);
    return () => clearTimeout(timer);
  }, []);

  return null;
}
