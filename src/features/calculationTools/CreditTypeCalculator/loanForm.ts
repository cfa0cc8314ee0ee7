/*
 * Describes the loan form: its fields, its rules and the request made from its values. The
 * server's reply goes whole into each field as validationRules, and into the schema by way of the
 * context. The loan type decides the range of the amount and whether the extra taxes are asked
 * for.
 */
import * as yup from 'yup';

import type { FormFieldDescriptor } from '@/components/Form/FormFieldDescriptor';
import { parseFormattedNumber, parseNumber } from '@/services/format';

import type { CalculationItemsResponse, CalculationRequest } from '../calculationTypes';
import { CALCULATOR_TYPES } from '../calculatorTypes';
import { getCreditLimitRange } from '../conditionRanges';
import type { LoanType } from '../creditTypes';
import { filled, withinLimits } from '../fieldRules';

export function creditTypeFields(validationRules: CalculationItemsResponse): FormFieldDescriptor[] {
  // Common to the three fields. The term takes just this, without the keyboard settings of the
  // typed ones.
  const field = { type: 'calculateTools', validationRules } as const;
  // Spread first into the amount and the rate, so that the rate's 'decimal-pad' replaces the
  // 'number-pad' given here.
  const typed = { ...field, keyboardType: 'number-pad', placeholder: '0' } as const;
  return [
    { ...typed, name: 'creditAmount', label: 'calculation.loanamount.title', format: 'currency', maxLength: 9 },
    { ...field, name: 'loanTerm', label: 'calculation.term.title', defaultSelection: 3 },
    {
      ...typed,
      name: 'interestRate',
      label: 'calculation.interestrate.title',
      keyboardType: 'decimal-pad',
      maxLength: 4,
    },
  ];
}

/**
 * The range is worked out at validation time from the context. Without a type there, '' is passed
 * on.
 */
export const creditTypeCalculatorSchema = yup.object({
  creditAmount: withinLimits('Tutar', ({ serviceData, creditType = '' }) =>
    getCreditLimitRange(serviceData, creditType),
  ),
  interestRate: filled(),
  loanTerm: yup.number(),
});

export type LoanValues = yup.InferType<typeof creditTypeCalculatorSchema>;

/**
 * When isTaxed is false the spread adds nothing, so the tax flag is absent from the request and
 * not sent as false. The amount and the rate go through different parsers, which must not be
 * swapped.
 */
export const loanRequestOf = (values: LoanValues, { isTaxed }: LoanType): CalculationRequest => ({
  islemTipi: CALCULATOR_TYPES.CREDIT_CALCULATE,
  deger: {
    aylikFaizOrani: parseFormattedNumber(values.interestRate),
    vadeSayisi: Number(values.loanTerm),
    krediTutari: parseNumber(values.creditAmount),
    ...(isTaxed && { ekVergilerHesaplansin: true }),
  },
});
