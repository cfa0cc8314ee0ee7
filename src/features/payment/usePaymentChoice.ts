import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { isSuccess, type ApiResponseEnvelope } from '@/services/api/envelope';
import { useAppDispatch } from '@/store/hooks';

import { canPay, findPaymentMethod, hasUsesLeft, offeredOptions } from './offeredOptions';
import { setSelectedPaymentOption } from './paymentSection';
import { usePaymentOptionsMutation, useUserBalanceMutation } from './paymentService';
import type { PaymentOption, UsablePackage } from './paymentTypes';
import { useGetPackagesMutation } from './report/purchaseService';

const ifAccepted = <Reply extends ApiResponseEnvelope>(reply?: Reply) =>
  isSuccess(reply, 'errorCode') ? reply : undefined;

export type PaymentChoice = ReturnType<typeof usePaymentChoice>;

/** Fetches what can pay for a report, and holds what the member picks of it. */
export function usePaymentChoice(productId: string) {
  const dispatch = useAppDispatch();
  const [fetchOptions, optionsCall] = usePaymentOptionsMutation();
  const [fetchBalance, balanceCall] = useUserBalanceMutation();
  const [fetchPackages, packagesCall] = useGetPackagesMutation();
  const [pickedOption, selectOption] = useState<PaymentOption>();
  const [pickedPackage, selectPackage] = useState<UsablePackage>();

  function load() {
    void fetchOptions({ packageCode: '', reportToBeSold: 1, productId });
    void fetchBalance();
    // The list does not wait for the packages, and chooses anew when they bring another option.
    void fetchPackages({ productId }).then(({ data }) => ifAccepted(data) && selectOption(undefined));
  }
  const loadOnArrival = useEffectEvent(load);
  useEffect(() => loadOnArrival(), [productId]);

  const reply = ifAccepted(optionsCall.data);
  const balance = ifAccepted(balanceCall.data);
  const packages = ifAccepted(packagesCall.data)?.packageList ?? [];
  const options = offeredOptions(reply, Number(balance?.balance ?? 0), packages);

  const payers = options.filter(option => canPay(option, packages));
  const selectedOption =
    payers.find(option => option === pickedOption) ??
    findPaymentMethod(payers, reply?.recommendedPaymentOption) ??
    payers[0];

  // The steps that follow pay by the choice in the store: a late reply must not change it behind the member's back.
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused && selectedOption) dispatch(setSelectedPaymentOption(selectedOption));
  }, [dispatch, isFocused, selectedOption]);

  return {
    isLoading: [optionsCall, balanceCall].some(call => call.isUninitialized || call.isLoading),
    reload: load,
    options,
    threeDsecureShow: reply?.threeDsecureShow,
    balanceFormatted: balance?.balanceFormatted ?? '',
    selectedOption,
    selectOption,
    packages,
    selectedPackage: packages.find(it => it === pickedPackage) ?? packages.find(hasUsesLeft),
    selectPackage,
  };
}
