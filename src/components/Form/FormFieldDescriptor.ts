import type { StyleProp, TextInputProps, ViewStyle } from 'react-native';

import type { InputFormat } from '../Input/inputFormats';
import type { SelectOption } from './SelectOption';

export type FormFieldType =
  | 'input'
  | 'readOnly'
  | 'phoneNumber'
  | 'date'
  | 'dateRangeInput'
  | 'cardDigits'
  | 'selectList'
  | 'checkbox'
  | 'calculateTools'
  | 'radio'
  | 'rangeInput';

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

/** One row of a form's table. The settings of a text field are handed on to the types that draw one. */
export interface FormFieldDescriptor extends TextInputProps {
  /** Unique within its table. */
  name: string;
  /** "input" when absent. */
  type?: FormFieldType;
  /** A translation key, or a text that is already translated. */
  label?: string;
  format?: InputFormat;
  isSecureField?: boolean;
  /** Draws the entry as a row of PIN dots; it does not hide the field. */
  hidden?: boolean;
  options?: readonly SelectOption[];
  listLabel?: string;
  searchPlaceholder?: string;
  defaultSelection?: SelectOption['key'];
  isSearchable?: boolean;
  isFiltered?: boolean;
  /** The limits of a "calculateTools" field. */
  validationRules?: object;
  /** For "selectList" and "rangeInput" only; text entries take `editable: false`. */
  disabled?: boolean;
  modalInitialPercentage?: `${number}%`;
  modalMaxiumumPercentage?: `${number}%`;
  fieldProp?: RangeFieldProp;
  /** The field is drawn only while that other field holds exactly this value. It keeps its own value meanwhile. */
  visibleOn?: { field: string; value: unknown };
  /** Leaves out the column around the field. */
  notCol?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}
