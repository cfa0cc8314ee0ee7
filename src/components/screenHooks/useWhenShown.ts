import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { isPageShown } from './isPageShown';

/**
 * For an outcome that the member must learn, and on the page that asked. A link may have covered that: then the step
 * waits until the member comes back. A page that was closed takes none.
 */
export function useWhenShown() {
  const navigation = useNavigation();
  const waitingStep = useRef<() => unknown>(undefined);

  useEffect(
    () =>
      navigation.addListener('focus', () => {
        const step = waitingStep.current;
        waitingStep.current = undefined;
        step?.();
      }),
    [navigation],
  );

  return (step: () => unknown) => {
    if (isPageShown(navigation)) step();
    else waitingStep.current = step;
  };
}
