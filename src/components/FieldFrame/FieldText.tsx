import type { Ref } from 'react';
import { TextInput, type TextInputProps } from 'react-native';

import { textEntry } from '@/platform/textEntry/textEntry';

import { useMainButton } from '../PageFooter/mainButton';
import { useTheme } from '../theme/useTheme';
import { useThemedStyle } from '../theme/useThemedStyle';
import { useFieldError } from './FieldErrorContext';
import { fieldFrameStyle } from './fieldFrameStyle';

export interface FieldTextProps extends TextInputProps {
  ref?: Ref<TextInput>;
  /** The floating label above the text. It names the field for a screen reader. */
  label?: string;
  /** A label at rest stands where the placeholder would. */
  isLabelResting?: boolean;
  /** The last field of a form: its return key presses the page's main button. */
  pressesButton?: boolean;
  /** Called when the field is left, besides the screen's own `onBlur`. */
  onLeave?: () => void;
}

/** The native text field in the look that all entries share. It fills its frame. */
export function FieldText(fieldProps: FieldTextProps) {
  const { label, isLabelResting, pressesButton, placeholder, style, onBlur, onLeave, ...props } = fieldProps;
  const { colors, dark } = useTheme().theme;
  const styles = useThemedStyle(fieldFrameStyle);
  const error = useFieldError();
  const pressMainButton = useMainButton();
  const isLocked = props.editable === false && !props.readOnly;

  return (
    <TextInput
      autoCapitalize="none"
      autoCorrect={false}
      keyboardAppearance={dark ? 'dark' : 'light'}
      maxFontSizeMultiplier={1.3}
      placeholder={label && isLabelResting ? undefined : placeholder}
      placeholderTextColor={colors.primaryText}
      underlineColorAndroid="transparent"
      {...error}
      aria-label={label || undefined}
      {...(pressesButton &&
        !props.multiline && {
          returnKeyType: 'go',
          onSubmitEditing: pressMainButton,
          blurOnSubmit: textEntry.hasScreenKeyboard,
        })}
      {...props}
      onBlur={event => {
        onLeave?.();
        onBlur?.(event);
      }}
      style={[styles.text, Boolean(label) && styles.underLabel, isLocked && styles.lockedText, style]}
    />
  );
}
