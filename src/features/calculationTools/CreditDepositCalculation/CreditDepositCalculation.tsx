/*
 * Joins the overdraft fields, rules and request to the shared calculator form. The server's reply
 * is used twice: as context for the ranges, and as the source of the monthly rate.
 */
import { useFormHandler } from '@/components/Form/useFormHandler';

import { CALCULATOR_TYPES } from '../calculatorTypes';
import { CalculatorForm } from '../parts/CalculatorForm';
import { useCalculator } from '../useCalculator';
import {
  creditDepositCalculationsFields,
  kmhInterestSchema,
  monthlyRateOf,
  overdraftRequestOf,
  type OverdraftValues,
} from './overdraftForm';

/** The interest on an overdraft account. */
export function CreditDepositCalculation() {
  const calculator = useCalculator(CALCULATOR_TYPES.KMH);
  const serviceData = calculator.limits.value;
  const methods = useFormHandler<OverdraftValues>({ validationSchema: kmhInterestSchema, context: { serviceData } });
  // Made again on each render, so the rate appears in its field once the reply has come.
  const fields = creditDepositCalculationsFields(monthlyRateOf(serviceData));

  return <CalculatorForm {...{ calculator, methods, fields }} requestOf={overdraftRequestOf} />;
}
