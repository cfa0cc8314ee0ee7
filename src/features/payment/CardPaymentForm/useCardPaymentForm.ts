import { useEffect, useEffectEvent, useImperativeHandle, useState, type Ref } from 'react';
import { useWatch } from 'react-hook-form';
import { Keyboard } from 'react-native';

import { useSheet } from '@/components/BottomSheet/useSheet';
import { useFormHandler } from '@/components/Form/useFormHandler';
import { withoutBlanks } from '@/services/format';

import { CARD_NUMBER_LENGTH } from '../masks';
import type { CardTerms } from '../offeredOptions';
import type { CardFormData, CardRecord } from '../paymentTypes';
import { cardPaymentSchema } from './cardPaymentSchema';
import type { Installment } from './installments';
import { useCardCheck } from './useCardCheck';

export interface CardPaymentFormHandle {
  /** Checks the fields, waits for the server's word on the card, and gives a good card. */
  submit(): Promise<CardRecord | undefined>;
  resetValues(): void;
  forgetInstallment(): void;
}

export interface CardPaymentFormOptions {
  ref?: Ref<CardPaymentFormHandle>;
  terms: CardTerms;
  /** The member has typed something. */
  onEdit: () => void;
}

const EMPTY_CARD: CardFormData = { cardNumber: '', nameOnCard: '', expiredDate: '', cvv: '', use3DSecure: true };

function completeDigits(cardNumber: string) {
  const digits = withoutBlanks(cardNumber);
  return digits.length === CARD_NUMBER_LENGTH ? digits : '';
}

/** A choice counts only in the list it was made from, which no other card number shares. */
const chosenOf = (installments: Installment[], tapped?: Installment) =>
  installments.find(installment => installment === tapped) ?? installments[0];

export function useCardPaymentForm({ ref, terms, onEdit }: CardPaymentFormOptions) {
  const form = useFormHandler<CardFormData>({ validationSchema: cardPaymentSchema, defaultValues: EMPTY_CARD });
  const digits = useWatch({ control: form.control, name: 'cardNumber', compute: completeDigits });
  const [tapped, setTapped] = useState<Installment>();
  const errorSheet = useSheet<string>();

  const { verdict, awaitVerdict } = useCardCheck(digits, terms, arrived => {
    if (arrived.threeDSecure === 'required') form.setValue('use3DSecure', true);
    if (!arrived.refusal) return;
    Keyboard.dismiss();
    errorSheet.open(arrived.refusal);
  });

  async function checked(values: CardFormData): Promise<CardRecord | undefined> {
    const final = await awaitVerdict();
    if (!final || final.refusal) return undefined;
    // A member who has pressed before the list came has agreed to no instalments, whichever row is its first.
    const choices = verdict ? final.installments : final.installments.filter(({ count }) => Number(count) <= 1);
    return {
      ...values,
      // Only the bank's own word lets a payment go without its approval.
      use3DSecure: values.use3DSecure || final.threeDSecure !== 'optional',
      installment: chosenOf(choices, tapped)?.count ?? '',
    };
  }

  async function submit() {
    let card: CardRecord | undefined;
    await form.handleSubmit(async values => {
      card = await checked(values);
    })();
    return card;
  }

  const reportEdit = useEffectEvent(onEdit);
  useEffect(() => form.subscribe({ formState: { values: true }, callback: () => reportEdit() }), [form]);

  // Fields that stay drawn do not register again, and the return key would no longer find them.
  const startOver = (values: CardFormData) => form.reset(values, { keepFieldsRef: true });

  useImperativeHandle(ref, () => ({
    submit,
    resetValues: () => startOver(EMPTY_CARD),
    forgetInstallment: () => setTapped(undefined),
  }));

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
