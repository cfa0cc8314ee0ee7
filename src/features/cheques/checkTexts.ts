import { isGiven } from '@/services/api/isGiven';
import { formatCurrency } from '@/services/format';

import type { RegisteredCheck } from './chequeTypes';

/** "1.250,5 TRY"; "-" without an amount. */
export const amountTextOf = (amount: RegisteredCheck['checkAmount'], currency = '') =>
  isGiven(amount) ? `${formatCurrency(String(amount)) || 0} ${currency}`.trim() : '-';

/** A code and its name in one row; "-" stands for what is missing. */
export const joined = (values: (string | undefined)[], separator = ' / ') =>
  values.map(value => value || '-').join(separator);
