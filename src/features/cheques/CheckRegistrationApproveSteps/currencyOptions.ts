import { listOf, textOf } from '@/services/api/replyFields';

import type { CurrencyListResponse } from '../chequeTypes';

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

export function readCurrencies({ currencyTypeList }: CurrencyListResponse): Currencies {
  const [first, ...others] = listOf(currencyTypeList).map(({ value, label }) => {
    const [code = '', name = code] = textOf(label).split(' - ');
    return { key: textOf(value), value: name, subTitle: code };
  });
  return first ? [first, ...others] : LIRA_ALONE;
}
