/*
 * Draws a form field as a list of options of which one can be chosen. The form holds the choice: a
 * press writes the option's key with `setValue`, `useWatch` brings the new value back, and that
 * render marks the matching row. There is no local state, so a value set elsewhere in the form
 * shows here too.
 */
import { useWatch, type FieldValues, type Path, type PathValue, type UseFormReturn } from 'react-hook-form';
import { View } from 'react-native';

import type { SelectOption } from '../Form/SelectOption';
import { RadioButton } from '../RadioButton/RadioButton';
import { Text } from '../Text/Text';
import { useThemedStyle } from '../theme/useThemedStyle';
import { TouchableOpacity } from '../TouchableOpacity/TouchableOpacity';
import { radioButtonGroupStyle } from './radioButtonGroupStyle';
import { useRadioButtonGroupIds } from './useRadioButtonGroupIds';

interface RadioButtonGroupProps<Values extends FieldValues> {
  methods: Pick<UseFormReturn<Values>, 'control' | 'setValue'>;
  /** The field that receives the chosen key, as text. */
  name: Path<Values>;
  options?: readonly SelectOption[];
  label?: string;
  /** Draws each option as a card with its subtitle. */
  radioCard?: boolean;
}

/**
 * The press calls `setValue` without options, so choosing does not by itself validate the field or
 * mark it as dirty or touched.
 */
export function RadioButtonGroup<Values extends FieldValues>(props: RadioButtonGroupProps<Values>) {
  const { methods, name, options = [], label, radioCard = false } = props;
  const styles = useThemedStyle(radioButtonGroupStyle);
  const ids = useRadioButtonGroupIds();
  // Compared with each key as text. An option with key 1 is stored and matched as '1'; a number 1
  // put into the form by other code would mark no row.
  const chosen: unknown = useWatch({ control: methods.control, name, exact: true });

  return (
    <View {...ids.mainContainer} accessibilityRole="radiogroup" style={radioCard && styles.cards}>
      {label ? (
        <Text {...ids.groupLabel} variant="xs" color="body450">
          {label}
        </Text>
      ) : null}
      {options.map(({ key, value, subTitle }) => (
        <TouchableOpacity
          key={key}
          {...ids.optionRow(key)}
          accessibilityRole="radio"
          aria-checked={chosen === String(key)}
          activeOpacity={1}
          onPress={() => methods.setValue(name, String(key) as PathValue<Values, Path<Values>>)}
          style={[styles.option, radioCard && styles.card]}
        >
          <RadioButton {...ids.radioButton(key)} selected={chosen === String(key)} customStyle={styles.mark} />
          <View style={styles.texts}>
            <Text {...ids.optionLabel(key)} variant="md" font={radioCard ? 'DMSansSemiBold' : 'DMSansRegular'}>
              {value}
            </Text>
            {radioCard && subTitle ? (
              <Text {...ids.optionSubtitle(key)} color="disabledText">
                {subTitle}
              </Text>
            ) : null}
          </View>
        </TouchableOpacity>
      ))}
    </View>
  );
}
