import { useEffect, useEffectEvent, useImperativeHandle, useState } from 'react';
import { useController, type FieldValues } from 'react-hook-form';

import { textEntry } from '@/platform/textEntry/textEntry';

import type { FieldTextProps } from '../FieldFrame/FieldText';
import { useFieldFocus } from '../FieldFrame/useFieldFocus';
import { textOf, type BoundField } from '../Form/BoundField';
import { formatEdit, steerBeforeLira } from './formatEdit';
import { applyFormat, drawsSeparators, type InputFormat } from './inputFormats';
import { useFormattedText } from './useFormattedText';

export interface InputOptions<Values extends FieldValues> extends BoundField<Values>, Omit<FieldTextProps, 'ref'> {
  format?: InputFormat;
  /** A secret: dots stand for the text until the member reveals it. */
  isSecureField?: boolean;
  /** A PIN: nothing but a row of large dots. */
  hidden?: boolean;
}

const PRIVATE_FORMATS = new Set<InputFormat | undefined>(['formatTcknAndPassword', 'creditCard', 'expiredDate']);
const PRIVATE_NAME = /tckn|vkn|kimlik|identity|cvv|cvc|cevap|answer/i;
const EMAIL_NAME = /e-?mail|eposta/i;

/** What a browser or a phone may offer to fill in. Nothing private is to be remembered for the next person. */
function hintsFor(name: string, isPrivate: boolean): FieldTextProps {
  if (isPrivate) return { autoComplete: 'off' };
  return EMAIL_NAME.test(name) ? { autoComplete: 'email', keyboardType: 'email-address' } : {};
}

export function useInput<Values extends FieldValues>(options: InputOptions<Values>) {
  const {
    control,
    name,
    format: ownFormat,
    maxLength,
    isSecureField,
    hidden,
    value,
    defaultValue,
    onFocus,
    onBlur,
    ...own
  } = options;
  // A phone's suggestions leave a blank behind the address.
  const format = ownFormat ?? (EMAIL_NAME.test(name) ? 'email' : undefined);
  const { field } = useController({ control, name });
  const [isRevealed, setRevealed] = useState(false);
  const { isFocused, focusProps } = useFieldFocus({ onFocus, onBlur, markTouched: field.onBlur });

  const text = applyFormat(textOf(field.value), format);
  const isFloated = isFocused || text !== '';
  const isMasked = Boolean(hidden || (isSecureField && !isRevealed));
  const showsDots = isMasked && (hidden || isFloated);
  const isPrivate =
    Boolean(hidden || isSecureField || own.secureTextEntry) || PRIVATE_FORMATS.has(format) || PRIVATE_NAME.test(name);

  const store = useEffectEvent((initial: string) => field.onChange(initial));
  useEffect(() => {
    if (defaultValue != null) store(defaultValue);
  }, [defaultValue, name]);

  const formatted = useFormattedText({
    text,
    given: value,
    format: edit => formatEdit(edit, format),
    isPlain: !drawsSeparators(format),
    maxLength,
    // Dots show no caret, so typing always goes on at the end, wherever the press fell.
    steer: isMasked ? start => Math.max(start, text.length) : steerBeforeLira(text, format),
    onChange: field.onChange,
  });

  // For the form, which focuses a refused field.
  useImperativeHandle(field.ref, () => ({
    focus: () => formatted.ref.current?.focus(),
    select: () => textEntry.selectText(formatted.ref.current, text.length),
  }));

  const isScrollOnly =
    textEntry.scrollsOnlyWhenEditable && own.multiline && own.scrollEnabled && own.editable === false;
  const textProps: FieldTextProps = {
    accessibilityShowsLargeContentViewer: true,
    secureTextEntry: isMasked,
    isLabelResting: !isFloated,
    ...(showsDots && { caretHidden: true, selectionColor: 'transparent' }),
    ...hintsFor(name, isPrivate),
    ...formatted,
    ...focusProps,
    ...own,
    ...(isScrollOnly && { editable: true, showSoftInputOnFocus: false, onChangeText: undefined }),
  };

  return {
    text,
    textProps,
    isFocused,
    isFloated,
    isRevealed,
    showsDots,
    toggleReveal: () => setRevealed(!isRevealed),
  };
}
