import { formatCurrency } from '@/services/format';

import type { RegisteredCheck } from './chequeTypes';

/** "1.250,5 TRY" */
export const amountTextOf = ({ checkAmount, checkCurrencyType }: RegisteredCheck) =>
  `${formatCurrency(String(checkAmount ?? 0)) || 0} ${checkCurrencyType ?? ''}`.trim();

/** A code and its name in one row; "-" stands for what is missing. */
export const joined = (values: (string | undefined)[], separator = ' / ') =>
  values.map(value => value || '-').join(separator);
