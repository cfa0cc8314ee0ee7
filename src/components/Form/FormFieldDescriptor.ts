import type { StyleProp, TextInputProps, ViewStyle } from 'react-native';

import type { InputFormat } from '../Input/inputFormats';
import type { SelectOption } from './SelectOption';

/** An amount, and the key of the comparison that goes with it. */
export interface RangeValue {
  val: string;
  range: string;
}

export interface RangeFieldProp {
  description?: string;
  selectListDescription?: string;
  defaultRange: RangeValue;
  rangeOptions: readonly SelectOption[];
}

interface BaseField {
  /** Unique within its table. */
  name: string;
  /** A translation key, or a text that is already translated. */
  label?: string;
  /** The field is drawn only while that other field holds exactly this value. It keeps its own value meanwhile. */
  visibleOn?: { field: string; value: unknown };
  /** Leaves out the column around the field. */
  notCol?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A field that is typed into takes the settings of a text input, and is locked by `editable: false`. */
type TextEntry = BaseField & TextInputProps;

/** A field whose options rise in a sheet. */
interface OptionSheet {
  isSearchable?: boolean;
  isFiltered?: boolean;
  disabled?: boolean;
  modalInitialPercentage?: `${number}%`;
  modalMaxiumumPercentage?: `${number}%`;
}

export interface InputField extends TextEntry {
  type?: 'input';
  format?: InputFormat;
  isSecureField?: boolean;
  /** Draws the entry as a row of PIN dots; it does not hide the field. */
  hidden?: boolean;
  /** Refuses a choice whose `type` was forgotten. */
  options?: never;
}

interface MaskedField extends TextEntry {
  type: 'phoneNumber' | 'dateRangeInput';
}

interface DateField extends TextEntry {
  type: 'date';
  /** Takes only the years of an adult. */
  isBirthDate?: boolean;
}

interface ShownField extends BaseField, Pick<TextInputProps, 'value' | 'numberOfLines'> {
  type: 'readOnly';
}

interface PlainField extends BaseField {
  type: 'cardDigits' | 'checkbox';
}

interface SelectField extends BaseField, OptionSheet {
  type: 'selectList';
  options?: readonly SelectOption[];
  listLabel?: string;
  searchPlaceholder?: string;
  defaultSelection?: SelectOption['key'];
}

interface RadioField extends BaseField {
  type: 'radio';
  options?: readonly SelectOption[];
}

interface RangeField extends TextEntry, OptionSheet {
  type: 'rangeInput';
  format?: InputFormat;
  fieldProp?: RangeFieldProp;
}

export interface CalculateField extends TextEntry {
  type: 'calculateTools';
  format?: InputFormat;
  /** The value that it begins with. */
  defaultSelection?: SelectOption['key'];
  /** The limits of the value. */
  validationRules?: object;
}

/** One row of a form's table. Its `type` decides what else it may say. */
export type FormFieldDescriptor =
  | InputField
  | MaskedField
  | DateField
  | ShownField
  | PlainField
  | SelectField
  | RadioField
  | RangeField
  | CalculateField;

export type FormFieldType = NonNullable<FormFieldDescriptor['type']>;
