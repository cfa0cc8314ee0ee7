import { useEffect, useRef } from 'react';

import { useAppSelector, useAppStore } from '@/store/hooks';

/**
 * Takes a step once a sheet has had time to leave, unless another has been asked for since, the screen has gone or the
 * session is over: a request that ends it fails like any other, and its caller would go on.
 */
export function usePause() {
  const store = useAppStore();
  const session = useAppSelector(state => state.session.number);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  return (milliseconds: number, step: () => void) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => store.getState().session.number === session && step(), milliseconds);
  };
}
