import { listOf, textOf } from '@/services/api/replyFields';

import type { CurrencyListResponse, RegisteredCheck } from '../chequeTypes';

export interface CurrencyOption {
  key: string;
  /** "Türk Lirası" */
  value: string;
  /** "TRY" */
  subTitle: string;
}

/** Never empty. */
type Currencies = [CurrencyOption, ...CurrencyOption[]];

/** Offered until the list is there, and in its place when it does not come. */
export const LIRA_ALONE: Currencies = [{ key: '50', value: 'Türk Lirası', subTitle: 'TRY' }];

function optionOf(key: string, label: string): CurrencyOption {
  const [code = '', name = code] = label.split(' - ');
  return { key, value: name, subTitle: code };
}

export function readCurrencies({ currencyTypeList }: CurrencyListResponse): Currencies {
  const [first, ...others] = listOf(currencyTypeList).map(({ value, label }) => optionOf(textOf(value), textOf(label)));
  return first ? [first, ...others] : LIRA_ALONE;
}

/**
 * What the form begins with: the first of the list, and for an update the currency that is registered, if need be by
 * its short name. One that the list does not know is left to choose: another would be saved in its place.
 */
export function startingCurrencyOf(registered: RegisteredCheck | null, [first, ...others]: Currencies) {
  if (!registered) return first.key;
  const named = [first, ...others].find(({ subTitle }) => subTitle === registered.checkCurrencyType);
  return textOf(registered.checkCurrencyTypeCode) || (named?.key ?? '');
}

/** The currency of a registration that is being updated can always be kept, also when the list has not come. */
export function withCurrencyOf(registered: RegisteredCheck | null, listed: Currencies): Currencies {
  const key = textOf(registered?.checkCurrencyTypeCode);
  if (!key || listed.some(option => option.key === key)) return listed;
  return [optionOf(key, registered?.checkCurrencyTypeDesc || registered?.checkCurrencyType || key), ...listed];
}
