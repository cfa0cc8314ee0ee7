/*
 * Turns one row of a form's table into the component that draws it. FormField listens to the error
 * of its own name, makes the identifiers and the translated label, and puts a column with a bottom
 * margin around the result. In between, drawField picks the component by the row's type and passes
 * on what settingsOf leaves once the form's own keys are taken out. A row without a type is a text
 * input.
 */
import type { ComponentType, ReactNode } from 'react';
import {
  get,
  useFormState,
  type Control,
  type FieldError,
  type FieldValues,
  type FormState,
  type UseFormReturn,
} from 'react-hook-form';
import { View } from 'react-native';

import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { CardValInput } from '../CardValInput/CardValInput';
import { Checkbox } from '../Checkbox/Checkbox';
import { DateInput } from '../DateInput/DateInput';
import { DateRangeInput } from '../DateRangeInput/DateRangeInput';
import { generateElementID } from '../elementIds/elementIds';
import { Input } from '../Input/Input';
import { PhoneNumberInput } from '../PhoneNumberInput/PhoneNumberInput';
import { RadioButtonGroup } from '../RadioButtonGroup/RadioButtonGroup';
import { RangeInput } from '../RangeInput/RangeInput';
import { ReadOnlyField } from '../ReadOnlyField/ReadOnlyField';
import { SelectInput } from '../SelectInput/SelectInput';
import { useResponsive } from '../theme/useResponsive';
import type { CalculateField, FormFieldDescriptor, FormFieldType } from './FormFieldDescriptor';

/** What every type of field is given. */
interface Binding {
  testID: string;
  control: Control;
  name: string;
  /**
   * Empty when the row has none.
   */
  label: string;
}

export type CalculateInputProps = Omit<CalculateField, 'type'> &
  Binding & { methods: UseFormReturn; errorMessage?: string; pressesButton?: boolean };

interface FormFieldProps {
  descriptor: FormFieldDescriptor;
  methods: UseFormReturn;
  screen: string;
  /**
   * True for the last row that can be filled in. It reaches the typed inputs as pressesButton.
   */
  isLast: boolean;
  CalculateInput?: ComponentType<CalculateInputProps>;
}

/**
 * Types that are not listed count as 'input'. On the screen Register, the list "period" becomes
 * register_select_period.
 */
const ID_KINDS: Partial<Record<FormFieldType, 'select' | 'checkbox'>> = { selectList: 'select', checkbox: 'checkbox' };

/** Not `getFieldState`: it also listens to validations under way, and those are told to every field of the form. */
const errorMessageOf = ({ errors }: FormState<FieldValues>, name: string): string | undefined =>
  (get(errors, name) as FieldError | undefined)?.message;

export function FormField(props: FormFieldProps) {
  const { descriptor, methods, screen } = props;
  const { name, type = 'input', label, notCol, containerStyle } = descriptor;
  const { control } = methods;
  const { t } = useAppTranslation();
  const { spacing } = useResponsive();
  // Without exact, names that begin alike match as well, so field1 would also be redrawn for
  // field10 to field19.
  const errorMessage = errorMessageOf(useFormState({ control, name, exact: true }), name);

  const ids = generateElementID(screen, ID_KINDS[type] ?? 'input', name);
  const field = drawField(props, { control, name, label: label ? t(label) : '', ...ids }, errorMessage);
  // Without the column there is no margin either, and spacing is left to the caller.
  if (notCol) return field;
  return <View style={[{ marginBottom: spacing(type === 'checkbox' ? 4 : 16) }, containerStyle]}>{field}</View>;
}

function drawField(
  { descriptor, methods, isLast, CalculateInput }: FormFieldProps,
  bound: Binding,
  errorMessage?: string,
): ReactNode {
  // settingsOf drops this style, so the components that take it are given it by hand.
  const { containerStyle } = descriptor;
  const typed = { ...bound, pressesButton: isLast };

  // Switching on descriptor.type itself narrows the row, so settingsOf returns the settings of
  // that type alone.
  switch (descriptor.type) {
    case undefined:
    case 'input':
      // The settings follow the binding, so a testID in the row replaces the generated one.
      return <Input {...typed} {...settingsOf(descriptor)} {...{ errorMessage, containerStyle }} />;
    case 'readOnly':
      return <ReadOnlyField {...bound} {...settingsOf(descriptor)} />;
    case 'phoneNumber':
      return <PhoneNumberInput {...typed} {...settingsOf(descriptor)} errorMessage={errorMessage} />;
    case 'date':
      return <DateInput {...typed} {...settingsOf(descriptor)} errorMessage={errorMessage} />;
    case 'dateRangeInput':
      return <DateRangeInput {...bound} {...settingsOf(descriptor)} containerStyle={containerStyle} />;
    case 'cardDigits':
      return <CardValInput {...typed} errorMessage={errorMessage} />;
    case 'selectList': {
      const ids = { testId: bound.testID, uniqueId: bound.name };
      const { disabled = false, ...settings } = settingsOf(descriptor);
      return <SelectInput {...bound} {...settings} {...ids} {...{ methods, errorMessage, disabled }} />;
    }
    case 'checkbox':
      // Gets the binding alone, so a row cannot lock it.
      return <Checkbox {...bound} />;
    case 'calculateTools':
      // Fails loudly, since a calculator without its input would otherwise just lack a field.
      if (!CalculateInput) throw new Error(`The field "${bound.name}" needs the form's CalculateInput.`);
      // Here the binding comes last and wins over the row's settings.
      return <CalculateInput {...settingsOf(descriptor)} {...typed} {...{ methods, errorMessage }} />;
    case 'radio':
      return <RadioButtonGroup methods={methods} name={bound.name} label={bound.label} options={descriptor.options} />;
    case 'rangeInput': {
      const { disabled, ...settings } = settingsOf(descriptor);
      // A locked row becomes a text input that is not editable, unless the row sets editable
      // itself. No error is passed, because it lies one level deeper, as at debt.val, where
      // errorMessageOf finds no message for "debt".
      return <RangeInput {...(disabled && { editable: false })} {...typed} {...settings} />;
    }
    default:
      return null;
  }
}

/** What a row says to its component, as against the form. */
function settingsOf<Field extends FormFieldDescriptor>(field: Field) {
  // The named keys are picked out only to be left behind. A new key meant for the form must join
  // them, or it is passed on to the component.
  const { type, name, label, visibleOn, notCol, containerStyle, ...settings } = field;
  return settings;
}
