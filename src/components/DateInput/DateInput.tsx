import { useState } from 'react';
import type { FieldValues } from 'react-hook-form';

import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { MaskedInput, type MaskedFieldProps } from '../MaskedInput/MaskedInput';
import { ANY_YEAR, birthYears } from './dateLimits';
import { dateMask } from './dateMask';

/** A date as "DD.MM.YYYY". Under the label of a birth date it takes only the years of an adult. */
export function DateInput<Values extends FieldValues>(props: MaskedFieldProps<Values>) {
  const { t } = useAppTranslation();
  const [today] = useState(() => new Date());
  const years = props.label === t('common.birthday') ? birthYears(today) : ANY_YEAR;

  return <MaskedInput keyboardType="number-pad" {...props} mask={dateMask(years)} />;
}
