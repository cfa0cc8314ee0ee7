/*
 * Shows a figure of the loan form in large type and lets the member type it. The form owns the
 * text: it comes in through useController, and edits go back through field.onChange after
 * useFormattedText has applied the format chosen by the field's name. The ref from that hook is
 * shared, as the box focuses the text field through it and useBlur takes the focus away.
 */
import { useController } from 'react-hook-form';
import { View } from 'react-native';

import { fieldFrameStyle } from '@/components/FieldFrame/fieldFrameStyle';
import { FieldText } from '@/components/FieldFrame/FieldText';
import type { Entry, TextEdit } from '@/components/FieldFrame/textEdit';
import { useFieldFocus } from '@/components/FieldFrame/useFieldFocus';
import { textOf } from '@/components/Form/BoundField';
import type { CalculateInputProps } from '@/components/Form/FormField';
import { formatEdit } from '@/components/Input/formatEdit';
import { useFormattedText } from '@/components/Input/useFormattedText';
import { Pressable } from '@/components/Pressable/Pressable';
import { useBlur } from '@/components/screenHooks/useBlur';
import { Text } from '@/components/Text/Text';
import { useTheme } from '@/components/theme/useTheme';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { LIRA_SUFFIX } from '@/services/format';

import { calculateInputStyle } from './calculateInputStyle';
import { formatRateEdit } from './formatLoanRate';
import { useCalculateInputIds } from './useCalculateInputIds';

/**
 * Looked up by field name. A name without an entry is formatted by plain formatEdit and has no
 * suffix; Partial makes the compiler demand that this case is handled.
 */
const SHAPES: Partial<Record<string, { format: (edit: TextEdit) => Entry; suffix?: string }>> = {
  creditAmount: { format: edit => formatEdit(edit, 'currency'), suffix: LIRA_SUFFIX },
  interestRate: { format: formatRateEdit },
};

/** An amount or a rate in large type. A press anywhere on its box begins the typing. */
export function FigureField(props: CalculateInputProps) {
  const { control, name, label, errorMessage, maxLength, keyboardType, placeholder, pressesButton } = props;
  const frame = useThemedStyle(fieldFrameStyle);
  const styles = useThemedStyle(calculateInputStyle);
  const { colors } = useTheme().theme;
  const ids = useCalculateInputIds(name);
  const { field } = useController({ control, name });
  // Leaving the field is what marks it as touched in the form, while isFocused serves the frame's
  // style alone.
  const { isFocused, focusProps } = useFieldFocus({ markTouched: field.onBlur });
  const shape = SHAPES[name];
  // While this is empty the hidden copy measures the placeholder instead, and no suffix is drawn.
  const text = textOf(field.value);

  // The form receives text, not a number, so a reader such as TermField has to parse the amount
  // again.
  const formatted = useFormattedText({
    text,
    format: shape?.format ?? formatEdit,
    maxLength,
    onChange: field.onChange,
  });
  // The ref is read when the callback runs, not during render, because it is empty until the text
  // field has mounted.
  useBlur(() => formatted.ref.current?.blur());

  // The box stays out of the accessibility tree and the tab order. An accessible parent would
  // merge its children into one element and hide the text field from a screen reader. The failed
  // style stands last, so it wins over the focused one where both set the same property.
  return (
    <Pressable
      {...ids.inputContainer}
      accessible={false}
      tabIndex={-1}
      onPress={() => formatted.ref.current?.focus()}
      style={[frame.box, styles.box, isFocused && frame.focused, Boolean(errorMessage) && frame.failed]}
    >
      <Text {...ids.label} font="DMSansMedium" color="body500" align="center">
        {label}
      </Text>
      <View style={styles.valueRow}>
        <View>
          {/* A text field does not grow with its text, so it lies over an unseen copy that does. */}
          <Text aria-hidden maxFontSizeMultiplier={1.3} style={[styles.value, styles.measure]}>
            {text || placeholder}
          </Text>
          <FieldText
            {...{ keyboardType, placeholder, pressesButton, ...formatted, ...focusProps }}
            {...ids.textInput}
            aria-label={label}
            autoComplete="off"
            placeholderTextColor={colors.body450}
            style={[styles.value, styles.input]}
          />
        </View>
        {text && shape?.suffix ? (
          <Text maxFontSizeMultiplier={1.3} style={styles.value}>
            {shape.suffix}
          </Text>
        ) : null}
      </View>
    </Pressable>
  );
}
