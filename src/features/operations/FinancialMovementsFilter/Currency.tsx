/*
 * A form field for one amount in lira, which shapes the text during typing and completes it when
 * the field is left. Each edit runs through `formatAmount`, and the result goes to the form, which
 * holds text and not a number. On blur that text is read as a number and written back with its
 * decimals.
 */
import { useController, type FieldValues } from 'react-hook-form';
import { View } from 'react-native';

import { fixedID } from '@/components/elementIds/elementIds';
import { FieldFrame } from '@/components/FieldFrame/FieldFrame';
import { fieldFrameStyle } from '@/components/FieldFrame/fieldFrameStyle';
import { FieldText } from '@/components/FieldFrame/FieldText';
import { reformatted, type Entry, type TextEdit } from '@/components/FieldFrame/textEdit';
import { useFieldFocus } from '@/components/FieldFrame/useFieldFocus';
import { filterPageStyle } from '@/components/FilterPage/filterPageStyle';
import { textOf, type BoundField } from '@/components/Form/BoundField';
import { readAmount } from '@/components/Input/formatEdit';
import { useFormattedText } from '@/components/Input/useFormattedText';
import { Text } from '@/components/Text/Text';
import { useTheme } from '@/components/theme/useTheme';
import { useThemedStyle } from '@/components/theme/useThemedStyle';

import { amountOf, amountText, typedAmount } from './typedAmounts';

interface CurrencyProps<Values extends FieldValues> extends BoundField<Values> {
  /**
   * Sets the element ids of this field apart from those of another amount on the same page.
   */
  id: string;
  label: string;
}

/**
 * The edit is first read as a decimal amount and then cut to the length and grouping of
 * `typedAmount`, so that 12345678 ends as "123.456".
 */
function formatAmount(edit: TextEdit): Entry {
  const amount = readAmount(edit, 'decimal');
  return reformatted(amount, typedAmount(amount.text));
}

/** An amount in lira. The "0,00" of an empty field is only its placeholder. */
export function Currency<Values extends FieldValues>({ control, name, id, label }: CurrencyProps<Values>) {
  const frame = useThemedStyle(fieldFrameStyle);
  const { half } = useThemedStyle(filterPageStyle);
  const { colors } = useTheme().theme;
  const { field } = useController({ control, name });
  // The form's value is the one source of the text, so a reset of the form empties the field too.
  const text = textOf(field.value);
  const textProps = useFormattedText({ text, format: formatAmount, onChange: field.onChange });
  // `focusProps` are spread after `textProps` below, and so win wherever both name the same prop.
  const { isFocused, focusProps } = useFieldFocus({
    // An empty text becomes null and then an empty text again, so leaving an untouched field does
    // not turn it into an amount of 0.
    onBlur: () => field.onChange(amountText(amountOf(text))),
    markTouched: field.onBlur,
  });

  return (
    <FieldFrame
      label={label}
      isFocused={isFocused}
      isFloated
      ids={{ label: fixedID(`currency_input_label_${id}`) }}
      style={half}
    >
      <FieldText
        {...fixedID(`currency_input_${id}`)}
        label={label}
        placeholder="0,00"
        placeholderTextColor={colors.body500}
        keyboardType="decimal-pad"
        autoComplete="off"
        style={frame.besideIcon}
        {...textProps}
        {...focusProps}
      />
      <View style={[frame.iconSlot, frame.untouchable, frame.underLabel]}>
        <Text font="DMSansMedium" variant="md" color="body500">
          TL
        </Text>
      </View>
    </FieldFrame>
  );
}
