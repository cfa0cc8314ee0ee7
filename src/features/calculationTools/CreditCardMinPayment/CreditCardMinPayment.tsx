/*
 * Joins the card's fields, rules and request to the shared calculator form. The limits held by the
 * calculator are handed to the validation as context, so the ranges follow the server's reply.
 */
import { useFieldChange } from '@/components/Form/useFieldChange';
import { useFormHandler } from '@/components/Form/useFormHandler';

import { CALCULATOR_TYPES } from '../calculatorTypes';
import { CalculatorForm } from '../parts/CalculatorForm';
import { useCalculator } from '../useCalculator';
import { cardRequestOf, creditCardMinPaymentFields, creditCardMinPaymentSchema, type CardValues } from './cardForm';

export function CreditCardMinPayment() {
  const calculator = useCalculator(CALCULATOR_TYPES.CREDIT_CARD_MIN_PAYMENT);
  const methods = useFormHandler<CardValues>({
    validationSchema: creditCardMinPaymentSchema,
    context: { serviceData: calculator.limits.value },
  });

  // A higher limit also mends a debt that was above the old one.
  useFieldChange(methods, 'creditCardLimit', () => {
    // A debt of 1.500 refused at a limit of 1.000 is checked again once the limit is 2.000. A debt
    // without an error is left alone, so no message appears before the member has typed one.
    if (methods.getFieldState('periodDebt').invalid) void methods.trigger('periodDebt');
  });

  return <CalculatorForm {...{ calculator, methods }} fields={creditCardMinPaymentFields} requestOf={cardRequestOf} />;
}
