import { useIsFocused } from '@react-navigation/native';
import { use, useEffect } from 'react';

import { useAppSelector } from '@/store/hooks';

import { ScrollToTopContext } from '../KeyboardScrollView/scrollToTopContext';

/** For a page that tells its errors at the top, while the button that failed stands at the foot. Gives the message. */
export function useScrollUpToError() {
  const scrollToTop = use(ScrollToTopContext);
  const message = useAppSelector(state => state.error.message);
  const shown = useIsFocused() ? message : null;

  useEffect(() => {
    if (shown) scrollToTop();
  }, [shown, scrollToTop]);

  return shown;
}
