import { useState } from 'react';
import type { BlurEvent, FocusEvent, TextInputProps } from 'react-native';

import { textEntry } from '@/platform/textEntry/textEntry';

interface FieldFocusOptions extends Pick<TextInputProps, 'onFocus' | 'onBlur'> {
  /** Tells the form that the field was left, which may add an error line under it. */
  markTouched?: () => void;
}

export function useFieldFocus({ onFocus, onBlur, markTouched }: FieldFocusOptions) {
  const [isFocused, setFocused] = useState(false);

  const focusProps = {
    onFocus(event: FocusEvent) {
      setFocused(true);
      onFocus?.(event);
    },
    onBlur(event: BlurEvent) {
      setFocused(false);
      onBlur?.(event);
      if (markTouched) textEntry.afterPress(markTouched);
    },
  };

  return { isFocused, focusProps };
}
