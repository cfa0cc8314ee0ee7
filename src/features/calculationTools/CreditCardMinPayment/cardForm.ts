/*
 * Describes the card form: its two fields, their rules and the request made from them. The values
 * stay formatted text while they are edited, and become numbers in the debt comparison and in the
 * request.
 */
import * as yup from 'yup';

import type { FormFieldDescriptor } from '@/components/Form/FormFieldDescriptor';
import { parseNumber } from '@/services/format';

import type { CalculationRequest } from '../calculationTypes';
import { CALCULATOR_TYPES } from '../calculatorTypes';
import { getCreditCardLimitRange, getTermDebtRange } from '../conditionRanges';
import { withinLimits } from '../fieldRules';

/**
 * Both amounts are typed the same way, so they share these settings.
 */
const AMOUNT = { format: 'lira', keyboardType: 'number-pad', maxLength: 12 } as const;

export const creditCardMinPaymentFields: FormFieldDescriptor[] = [
  { name: 'creditCardLimit', label: 'calculation.creditcardlimit.title', ...AMOUNT },
  { name: 'periodDebt', label: 'calculation.statementbalance.title', ...AMOUNT },
];

/**
 * Each amount has its own range from the server's data, and the debt is also held against the
 * limit. Without a limit that last test passes, leaving the message to the limit's own field. A
 * debt equal to the limit is accepted.
 */
export const creditCardMinPaymentSchema = yup.object({
  creditCardLimit: withinLimits('Kredi Kartı Limiti', ({ serviceData }) => getCreditCardLimitRange(serviceData)),
  periodDebt: withinLimits('Dönem Borcu', ({ serviceData }) => getTermDebtRange(serviceData)).test(
    'debt-less-than-limit',
    'Dönem Borcu, kredi kartı limitinden fazla olamaz',
    (debt, { parent }) => !parent.creditCardLimit || parseNumber(debt) <= parseNumber(parent.creditCardLimit),
  ),
});

export type CardValues = yup.InferType<typeof creditCardMinPaymentSchema>;

export const cardRequestOf = ({ creditCardLimit, periodDebt }: CardValues): CalculationRequest => ({
  islemTipi: CALCULATOR_TYPES.CREDIT_CARD_MIN_PAYMENT,
  deger: { toplamLimit: parseNumber(creditCardLimit), donemBorcu: parseNumber(periodDebt) },
});
