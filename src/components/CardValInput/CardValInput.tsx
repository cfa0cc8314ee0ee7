import type { FieldValues } from 'react-hook-form';

import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { MaskedInput, type MaskedFieldProps } from '../MaskedInput/MaskedInput';
import { firstEightMask, lastFourMask, noMask } from './cardMasks';

const MASKS = [
  { label: 'common.cardfirstdigits', mask: firstEightMask },
  { label: 'common.cardlastdigits', mask: lastFourMask },
];

/** The first eight or the last four digits of a card, as its label says; under any other label a plain field. */
export function CardValInput<Values extends FieldValues>({ maxLength, ...props }: MaskedFieldProps<Values>) {
  const { t } = useAppTranslation();
  const mask = MASKS.find(({ label }) => t(label) === props.label)?.mask;

  return (
    <MaskedInput
      keyboardType="numeric"
      {...props}
      maxLength={mask ? undefined : maxLength}
      mask={mask ?? noMask}
      errorId={null}
    />
  );
}
