/*
 * Gives access to the stored results for cards, loans and overdraft accounts, each with a check
 * for whether it holds any product. The checks are functions and have to be called: the bare
 * function is always truthy.
 */
import { useAppSelector } from '@/store/hooks';

// Closed products count as data too.

export function useCreditCardInfo() {
  const creditCardInfoResult = useAppSelector(state => state.financialCompass.creditCardInfoResult);
  const warningServiceResult = useAppSelector(state => state.financialCompass.warningServiceInfoResult);
  return {
    creditCardInfoResult,
    warningServiceResult,
    // False for an absent result as well as for an empty list.
    hasCreditCardData: () => Boolean(creditCardInfoResult?.bankaKartList?.length),
  };
}

export function useCreditInfo() {
  const creditInfoResult = useAppSelector(state => state.financialCompass.creditInfoResult);
  return { creditInfoResult, hasCreditData: () => Boolean(creditInfoResult?.krediList?.length) };
}

export function useOverdraftAccountInfo() {
  const overdraftAccountInfoResult = useAppSelector(state => state.financialCompass.overdraftAccountInfoResult);
  // The empty list lets the filter and the count below work before there is a result.
  const accounts = overdraftAccountInfoResult?.ekHesapList ?? [];
  return {
    overdraftAccountInfoResult,
    closedAccounts: accounts.filter(account => account.kapaliMi),
    hasOverdraftAccountData: () => accounts.length > 0,
  };
}
