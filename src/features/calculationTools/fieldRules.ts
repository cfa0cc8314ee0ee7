import * as yup from 'yup';

import { LIRA_SUFFIX, parseNumber } from '@/services/format';

import type { CalculationItemsResponse } from './calculationTypes';
import type { Range } from './conditionRanges';

/** What a form hands to its schema. Without the server's limits the usual ones hold. */
export interface LimitsContext {
  serviceData?: CalculationItemsResponse;
  creditType?: string;
}

export const filled = () => yup.string().required('Bu alan boş bırakılamaz');

/** Groups of three, and up to three decimals: 1234.5 is "1.234,5 TL". */
export const inLiras = (amount: number) => amount.toLocaleString('tr-TR') + LIRA_SUFFIX;

/** A required whole number within the server's limits. `subject` begins the message, `write` words its limit. */
export const withinLimits = (subject: string, rangeOf: (context: LimitsContext) => Range, write = inLiras) =>
  filled().test('range', (text, { options, createError }) => {
    if (!text) return true;
    const { min, max } = rangeOf(options.context ?? {});
    const value = parseNumber(text);
    if (value < min) return createError({ message: `${subject} en az ${write(min)} olmalıdır` });
    if (value > max) return createError({ message: `${subject} en fazla ${write(max)} olmalıdır` });
    return true;
  });
