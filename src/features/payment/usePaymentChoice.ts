import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';

import { useBlur } from '@/components/screenHooks/useBlur';
import { SKIP, useRead } from '@/components/screenHooks/useRead';
import { useAppSelector } from '@/store/hooks';

import type { CardPaymentFormHandle } from './CardPaymentForm/useCardPaymentForm';
import { canPay, hasUsesLeft, offeredOptions, selectedOf, type Goods } from './offeredOptions';
import { PaymentOptionCode } from './paymentCodes';
import { paymentService, readBalance, readOptions, readUsablePackages } from './paymentService';
import type { PaymentOption, PaymentSelection, UsablePackage } from './paymentTypes';

const { getPackages, paymentOptions, userBalance } = paymentService.endpoints;

export type PaymentChoice = ReturnType<typeof usePaymentChoice>['choice'];

const optionsRequest = (goods: Goods) =>
  goods.kind === 'package'
    ? { packageCode: String(goods.offer.paketKodu) }
    : { packageCode: '', reportToBeSold: 1, productId: goods.productId };

function useMeans(goods: Goods) {
  const isMember = useAppSelector(state => state.auth.isAuthenticated);
  const product = isMember && goods.kind === 'report' ? { productId: goods.productId } : SKIP;
  return {
    options: useRead(paymentOptions, isMember ? optionsRequest(goods) : SKIP, readOptions),
    balance: useRead(userBalance, isMember ? undefined : SKIP, readBalance),
    packages: useRead(getPackages, product, readUsablePackages),
  };
}

/** Fetches what can pay for a report or a package, and holds what the member picks of it. */
export function usePaymentChoice(goods: Goods, chosenBefore?: PaymentOption) {
  const reads = useMeans(goods);
  const [pickedCode, pick] = useState(chosenBefore?.paymentOption);
  const [pickedPackage, selectPackage] = useState<UsablePackage>();
  const cardForm = useRef<CardPaymentFormHandle>(null);

  // The step may stay drawn under the later ones. Whoever comes back finds the choice as it was, and no card.
  useBlur(() => cardForm.current?.resetValues());

  // The list does not wait for the packages.
  const isLoading = reads.options.kind === 'loading' || reads.balance.kind === 'loading';
  const reply = isLoading ? undefined : reads.options.value;
  const packages = reads.packages.value ?? [];
  const price = goods.kind === 'package' ? Number(goods.offer.paketFiyati) : undefined;
  const options = offeredOptions(reply, reads.balance.value?.amount ?? 0, packages, price);
  const isUsable = (option: PaymentOption) => goods.kind === 'package' || canPay(option, packages);
  const favoured = goods.kind === 'package' ? PaymentOptionCode.BALANCE : reply?.recommendedPaymentOption;
  const selectedOption = selectedOf(options.filter(isUsable), pickedCode, favoured);
  const selectedPackage = packages.find(it => it === pickedPackage) ?? packages.find(hasUsesLeft);

  function selectOption({ paymentOption }: PaymentOption) {
    if (goods.kind === 'package') cardForm.current?.forgetInstallment();
    pick(paymentOption);
  }

  /** Typing a card, or going on, makes a preselection the member's own choice, which no late reply changes. */
  const keepSelection = () => pick(selectedOption?.paymentOption);

  /** Nothing while no option is chosen, or the card form has something to say. */
  async function takeSelection(): Promise<PaymentSelection | undefined> {
    if (!selectedOption) return undefined;
    keepSelection();
    const isByCard = selectedOption.paymentOption === PaymentOptionCode.CREDIT_CARD;
    const isFromPackage = selectedOption.paymentOption === PaymentOptionCode.PACKAGE;
    if (isByCard) Keyboard.dismiss();
    const card = isByCard ? await cardForm.current?.submit() : undefined;
    if (isByCard && !card) return undefined;
    // A stepper merges this over an earlier choice, so what does not apply is named all the same.
    return {
      selectedPaymentMethod: selectedOption,
      selectedPackageForPayment: isFromPackage ? selectedPackage : undefined,
      selectedCardForPayment: card,
    };
  }

  const choice = {
    goods,
    reads,
    isLoading,
    options,
    isUsable,
    threeDsecureShow: reply?.threeDsecureShow,
    selectedOption,
    selectOption,
    keepSelection,
    packages,
    selectedPackage,
    selectPackage,
  };
  return { choice, cardForm, takeSelection };
}
