import { useController } from 'react-hook-form';
import { Pressable, View } from 'react-native';

import { fieldFrameStyle } from '@/components/FieldFrame/fieldFrameStyle';
import { FieldText } from '@/components/FieldFrame/FieldText';
import { reformatted } from '@/components/FieldFrame/textEdit';
import { useFieldFocus } from '@/components/FieldFrame/useFieldFocus';
import { textOf } from '@/components/Form/BoundField';
import type { CalculateInputProps } from '@/components/Form/FormField';
import { useFormattedText } from '@/components/Input/useFormattedText';
import { useBlur } from '@/components/screenHooks/useBlur';
import { Text } from '@/components/Text/Text';
import { useTheme } from '@/components/theme/useTheme';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { LIRA_SUFFIX } from '@/services/format';

import { calculateInputStyle } from './calculateInputStyle';
import { formatLoanAmount, formatLoanRate } from './loanFormats';
import { useCalculateInputIds } from './useCalculateInputIds';

const SHAPES: Partial<Record<string, { format: typeof formatLoanAmount; suffix?: string }>> = {
  creditAmount: { format: formatLoanAmount, suffix: LIRA_SUFFIX },
  interestRate: { format: formatLoanRate },
};

/** An amount or a rate in large type. A press anywhere on its box begins the typing. */
export function FigureField(props: CalculateInputProps) {
  const { control, name, label, errorMessage, maxLength, keyboardType, placeholder } = props;
  const frame = useThemedStyle(fieldFrameStyle);
  const styles = useThemedStyle(calculateInputStyle);
  const { colors } = useTheme().theme;
  const ids = useCalculateInputIds(name);
  const { field } = useController({ control, name });
  const { isFocused, focusProps } = useFieldFocus({ markTouched: field.onBlur });
  const shape = SHAPES[name];
  const text = textOf(field.value);

  const formatted = useFormattedText({
    text,
    format: edit => reformatted(edit, shape?.format(edit.text, maxLength) ?? edit.text),
    onChange: field.onChange,
  });
  useBlur(() => formatted.ref.current?.blur());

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
            {...{ maxLength, keyboardType, placeholder, ...formatted, ...focusProps }}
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
