import type { FieldValues } from 'react-hook-form';

import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { MaskedInput, type MaskedFieldProps } from '../MaskedInput/MaskedInput';
import { closedPhoneMask, phoneMask } from './phoneMask';

const MASKED_LABELS = ['common.cellphone', 'common.newphone'];

/** A Turkish mobile number as "+90 (5XX) XXX XX XX". It takes input only under one of the two phone labels. */
export function PhoneNumberInput<Values extends FieldValues>(props: MaskedFieldProps<Values>) {
  const { t } = useAppTranslation();
  const isMasked = MASKED_LABELS.some(key => t(key) === props.label);

  return (
    <MaskedInput
      keyboardType="phone-pad"
      returnKeyType="done"
      textContentType="telephoneNumber"
      autoComplete="tel"
      {...props}
      mask={isMasked ? phoneMask : closedPhoneMask}
      errorId={props.name}
    />
  );
}
