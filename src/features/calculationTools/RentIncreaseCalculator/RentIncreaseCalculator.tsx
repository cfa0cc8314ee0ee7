/*
 * Ties the rent form's fields and schema to the shared calculator form, together with the function
 * that makes a request of its values.
 */
import { useState } from 'react';

import { useFormHandler } from '@/components/Form/useFormHandler';

import { CALCULATOR_TYPES } from '../calculatorTypes';
import { CalculatorForm } from '../parts/CalculatorForm';
import { useCalculator } from '../useCalculator';
import { rentIncreaseFiels, rentIncreaseSchema, rentRequestOf, type RentValues } from './rentIncreaseForm';

export function RentIncreaseCalculator() {
  const calculator = useCalculator(CALCULATOR_TYPES.RENT_INCREASE);
  const methods = useFormHandler<RentValues>({ validationSchema: rentIncreaseSchema });
  // Taken once per mount, so a render after midnight at a month's end cannot change the
  // preselected month.
  const [today] = useState(() => new Date());
  const fields = rentIncreaseFiels(calculator.limits.value, today);

  return <CalculatorForm {...{ calculator, methods, fields }} requestOf={rentRequestOf} />;
}
