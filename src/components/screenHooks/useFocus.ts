import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/** Runs when the screen opens, and at every return to it. */
export function useFocus(listener: () => unknown) {
  const isFocused = useIsFocused();
  const onFocus = useEffectEvent(listener);
  useEffect(() => {
    if (isFocused) onFocus();
  }, [isFocused]);
}
