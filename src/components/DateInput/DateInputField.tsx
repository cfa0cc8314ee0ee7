import type { Dayjs } from 'dayjs';
import type { FieldValues } from 'react-hook-form';

import { dayjs } from '@/services/calendar';

import { MaskedInput, type MaskedFieldProps } from '../MaskedInput/MaskedInput';
import { boundedDateMask } from './boundedDateMask';

interface DateInputFieldProps<Values extends FieldValues> extends MaskedFieldProps<Values> {
  min: Dayjs;
  max: Dayjs;
}

/** Unlike `DateInput`, for a date that is proposed and then typed over. It never holds the empty text. */
export function DateInputField<Values extends FieldValues>({ min, max, ...props }: DateInputFieldProps<Values>) {
  return <MaskedInput keyboardType="number-pad" label="Tarih" {...props} mask={boundedDateMask(min, max, dayjs())} />;
}
