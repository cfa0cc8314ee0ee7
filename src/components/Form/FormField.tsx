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
import { generateElementID, type ElementIdProps } from '../elementIds/elementIds';
import { Input } from '../Input/Input';
import { PhoneNumberInput } from '../PhoneNumberInput/PhoneNumberInput';
import { RadioButtonGroup } from '../RadioButtonGroup/RadioButtonGroup';
import { RangeInput } from '../RangeInput/RangeInput';
import { ReadOnlyField } from '../ReadOnlyField/ReadOnlyField';
import { SelectInput } from '../SelectInput/SelectInput';
import { useResponsive } from '../theme/useResponsive';
import type { FormFieldDescriptor, FormFieldType } from './FormFieldDescriptor';

/** What every type of field is given. */
interface Binding extends ElementIdProps {
  control: Control;
  name: string;
  label: string;
}

export type CalculateInputProps = FormFieldDescriptor & Binding & { methods: UseFormReturn; errorMessage?: string };

interface FormFieldProps {
  descriptor: FormFieldDescriptor;
  methods: UseFormReturn;
  screen: string;
  CalculateInput?: ComponentType<CalculateInputProps>;
}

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
  const errorMessage = errorMessageOf(useFormState({ control, name, exact: true }), name);

  const ids = generateElementID(screen, ID_KINDS[type] ?? 'input', name);
  const field = drawField(props, { control, name, label: label ? t(label) : '', ...ids }, errorMessage);
  if (notCol) return field;
  return <View style={[{ marginBottom: spacing(type === 'checkbox' ? 4 : 16) }, containerStyle]}>{field}</View>;
}

function drawField(
  { descriptor, methods, CalculateInput }: FormFieldProps,
  bound: Binding,
  errorMessage?: string,
): ReactNode {
  const { type = 'input', name, label, visibleOn, notCol, containerStyle, ...ofType } = descriptor;
  const { format, isSecureField, hidden, validationRules, fieldProp, ...ofChoice } = ofType;
  const { options, listLabel, searchPlaceholder, defaultSelection, disabled = false, ...ofSheet } = ofChoice;
  const { isSearchable, isFiltered, modalInitialPercentage, modalMaxiumumPercentage, ...textSettings } = ofSheet;
  const sheet = { isSearchable, isFiltered, modalInitialPercentage, modalMaxiumumPercentage };
  const entry = { ...bound, ...textSettings };

  switch (type) {
    case 'input':
      return <Input {...entry} {...{ errorMessage, format, isSecureField, hidden, containerStyle }} />;
    case 'readOnly':
      return <ReadOnlyField {...bound} value={entry.value} numberOfLines={entry.numberOfLines} />;
    case 'phoneNumber':
      return <PhoneNumberInput {...entry} errorMessage={errorMessage} />;
    case 'date':
      return <DateInput {...entry} errorMessage={errorMessage} />;
    case 'dateRangeInput':
      return <DateRangeInput {...entry} containerStyle={containerStyle} />;
    case 'cardDigits':
      return <CardValInput {...bound} errorMessage={errorMessage} />;
    case 'selectList': {
      const list = { options, listLabel, searchPlaceholder, defaultSelection, testId: bound.testID, uniqueId: name };
      return <SelectInput {...bound} {...sheet} {...list} {...{ methods, errorMessage, disabled }} />;
    }
    case 'checkbox':
      return <Checkbox {...bound} />;
    case 'calculateTools':
      return CalculateInput && <CalculateInput {...ofType} {...bound} {...{ methods, errorMessage }} />;
    case 'radio':
      return <RadioButtonGroup methods={methods} name={name} label={bound.label} options={options} />;
    case 'rangeInput':
      return <RangeInput {...(disabled && { editable: false })} {...entry} {...sheet} {...{ format, fieldProp }} />;
    default:
      return null;
  }
}
