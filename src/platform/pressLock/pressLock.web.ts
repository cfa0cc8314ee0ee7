import { useLayoutEffect, useRef } from 'react';
import type { View } from 'react-native';

interface Lock {
  disabled: boolean;
  isLocked: boolean;
}

/**
 * A browser takes the focus from a disabled button, and whoever uses the keyboard would have to look for it again after
 * every press. So a locked one only says that it is, and drops its presses by itself, also where its page disables it
 * while the request runs.
 */
export function useLockProps({ disabled, isLocked }: Lock) {
  const ref = useRef<View>(null);

  useLayoutEffect(() => {
    const button: unknown = ref.current;
    if (!isLocked || !(button instanceof HTMLElement)) return undefined;
    button.ariaDisabled = 'true';
    return () => {
      button.ariaDisabled = null;
    };
  }, [isLocked]);

  return { ref, disabled: disabled && !isLocked };
}
