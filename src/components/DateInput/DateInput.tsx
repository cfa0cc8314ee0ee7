import { useState } from 'react';
import type { FieldValues } from 'react-hook-form';

import { MaskedInput, type MaskedFieldProps } from '../MaskedInput/MaskedInput';
import { ANY_YEAR, birthYears } from './dateLimits';
import { dateMask } from './dateMask';

interface DateInputProps<Values extends FieldValues> extends MaskedFieldProps<Values> {
  /** Takes only the years of an adult. */
  isBirthDate?: boolean;
}

/** A date as "DD.MM.YYYY". */
export function DateInput<Values extends FieldValues>({ isBirthDate, ...props }: DateInputProps<Values>) {
  const [today] = useState(() => new Date());
  const years = isBirthDate ? birthYears(today) : ANY_YEAR;

  return <MaskedInput keyboardType="number-pad" {...props} mask={dateMask(years)} />;
}
