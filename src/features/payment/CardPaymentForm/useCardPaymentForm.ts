import { useImperativeHandle, useState, type Ref } from 'react';
import { useWatch } from 'react-hook-form';
import { Keyboard } from 'react-native';

import { useSheet } from '@/components/BottomSheet/useSheet';
import { useFormHandler } from '@/components/Form/useFormHandler';
import { withoutBlanks } from '@/services/format';

import { CARD_NUMBER_LENGTH } from '../masks';
import type { CardFormData, CardRecord, PaymentOption } from '../paymentTypes';
import { cardPaymentSchema } from './cardPaymentSchema';
import type { Installment } from './installments';
import { useCardCheck } from './useCardCheck';

export interface CardPaymentFormHandle {
  /** Checks the fields, waits for the server's word on the card, and hands a good card to `onSubmit`. */
  submit(): Promise<void>;
  resetValues(): void;
}

export interface CardPaymentFormOptions {
  ref?: Ref<CardPaymentFormHandle>;
  /** What the card is to pay. */
  option: PaymentOption;
  onSubmit: (card: CardRecord) => void;
}

const EMPTY_CARD: CardFormData = { cardNumber: '', nameOnCard: '', expiredDate: '', cvv: '', use3DSecure: true };

function completeDigits(cardNumber: string) {
  const digits = withoutBlanks(cardNumber);
  return digits.length === CARD_NUMBER_LENGTH ? digits : '';
}

/** A choice counts only in the list it was made from, which no other card number shares. */
const chosenOf = (installments: Installment[], tapped?: Installment) =>
  installments.find(installment => installment === tapped) ?? installments[0];

export function useCardPaymentForm({ ref, option, onSubmit }: CardPaymentFormOptions) {
  const form = useFormHandler<CardFormData>({ validationSchema: cardPaymentSchema, defaultValues: EMPTY_CARD });
  const digits = useWatch({ control: form.control, name: 'cardNumber', compute: completeDigits });
  const [tapped, setTapped] = useState<Installment>();
  const errorSheet = useSheet<string>();

  const { verdict, awaitVerdict } = useCardCheck(digits, option, arrived => {
    if (arrived.threeDSecure === 'required') form.setValue('use3DSecure', true);
    if (!arrived.refusal) return;
    Keyboard.dismiss();
    errorSheet.open(arrived.refusal);
  });

  async function handOn(values: CardFormData) {
    const final = await awaitVerdict();
    if (!final || final.refusal) return;
    onSubmit({
      ...values,
      // Only the bank's own word lets a payment go without its approval.
      use3DSecure: values.use3DSecure || final.threeDSecure !== 'optional',
      installment: chosenOf(final.installments, tapped)?.count ?? '',
      paymentOptionData: option,
    });
  }

  // Fields that stay drawn do not register again, and the return key would no longer find them.
  const startOver = (values: CardFormData) => form.reset(values, { keepFieldsRef: true });

  useImperativeHandle(ref, () => ({ submit: form.handleSubmit(handOn), resetValues: () => startOver(EMPTY_CARD) }));

  const installments = verdict?.installments ?? [];
  return {
    form,
    isThreeDLocked: verdict?.threeDSecure === 'required',
    installments,
    chosenInstallment: chosenOf(installments, tapped),
    chooseInstallment(installment: Installment) {
      Keyboard.dismiss();
      setTapped(installment);
    },
    errorSheet,
    forgetRefusedCard: () => startOver({ ...form.getValues(), cardNumber: '', expiredDate: '', cvv: '' }),
  };
}
