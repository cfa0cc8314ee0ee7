import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { useAppStore } from '@/store/hooks';

/** Runs whenever the login screen comes into view, except on the return from the puzzle, which is the same visit. */
export function useFreshVisit(onVisit: () => void) {
  const store = useAppStore();
  const isFocused = useIsFocused();
  const visit = useEffectEvent(onVisit);
  useEffect(() => {
    if (isFocused && !store.getState().auth.captchaBusinessLogicIsActive) visit();
  }, [isFocused, store]);
}
