/*
 * Draws the choice of payment for a report, above a footer with the price and the button to
 * continue. The options, the card form and the handler come from usePaymentOptionsStep, and the
 * choice drives both the selector and the footer.
 */
import { useRef } from 'react';
import type { ScrollView } from 'react-native';

import type { ElementIdProps } from '@/components/elementIds/elementIds';

import { priceOf } from '../offeredOptions';
import { FooterButtonForPayment } from '../parts/FooterButtonForPayment';
import { PaymentOptionSelector } from '../parts/PaymentOptionSelector';
import { StepBody } from '../parts/StepBody';
import { usePaymentOptionsStep, type PaymentOptionsStepOptions } from './usePaymentOptionsStep';

/** How a report is paid: from a package, from the balance or by card. */
export function PaymentOptionsStep({ buttonIds, ...step }: PaymentOptionsStepOptions & { buttonIds?: ElementIdProps }) {
  const { choice, cardForm, handleContinue } = usePaymentOptionsStep(step);
  const { isLoading, options, selectedOption } = choice;
  const scrollRef = useRef<ScrollView>(null);

  // Until an option is selected the footer shows the price of the first one. With an empty list
  // that is undefined, so priceOf is called without an option too. The button is held while the
  // options load.
  return (
    <StepBody
      scrollRef={scrollRef}
      footer={
        <FooterButtonForPayment
          {...buttonIds}
          sum={{ total: priceOf(selectedOption ?? options[0]) }}
          disabled={isLoading}
          onPress={handleContinue}
        />
      }
    >
      <PaymentOptionSelector choice={choice} cardForm={cardForm} scrollRef={scrollRef} />
    </StepBody>
  );
}
