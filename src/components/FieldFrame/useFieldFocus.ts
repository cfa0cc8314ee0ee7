import { useState } from 'react';
import type { BlurEvent, FocusEvent, TextInputProps } from 'react-native';

export function useFieldFocus({ onFocus, onBlur }: Pick<TextInputProps, 'onFocus' | 'onBlur'>) {
  const [isFocused, setFocused] = useState(false);

  const focusProps = {
    onFocus(event: FocusEvent) {
      setFocused(true);
      onFocus?.(event);
    },
    onBlur(event: BlurEvent) {
      setFocused(false);
      onBlur?.(event);
    },
  };

  return { isFocused, focusProps };
}
