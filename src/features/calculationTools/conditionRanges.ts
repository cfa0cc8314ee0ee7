/*
 * Turns a calculator's reply into select options and number ranges. For a range, itemsOf finds the
 * items by group and sub key, one of them is picked, and rangeOf fills in the bounds it lacks. A
 * missing reply is no error: the lists are empty and the usual limits hold.
 */
import type { SelectOption } from '@/components/Form/SelectOption';

import type { CalculationItemsResponse, LimitItem, OptionGroup } from './calculationTypes';

export interface Range {
  min: number;
  max: number;
}

type Reply = CalculationItemsResponse | undefined;

/** A month's second text is not for the member. */
export function mapSelectListByKey(groups: OptionGroup[] | undefined, key: string): SelectOption[] {
  const options = groups?.find(({ anahtar }) => anahtar === key)?.degerListesi ?? [];
  return options.map(({ hesaplamaKodu, hesaplamaAdi, hesaplamaAdiDeger }) => ({
    key: hesaplamaKodu,
    value: hesaplamaAdi,
    ...(hesaplamaAdiDeger && key !== 'AY' && { subTitle: hesaplamaAdiDeger }),
  }));
}

/**
 * If the reply, the group or the sub key is missing the list is empty. Its first item is then
 * undefined, which rangeOf accepts.
 */
function itemsOf(reply: Reply, groupKey: string, subKey: string): LimitItem[] {
  const group = reply?.kosulListesi?.find(({ anahtar }) => anahtar === groupKey);
  return group?.degerListesi?.find(({ hesaplamaAnahtar }) => hesaplamaAnahtar === subKey)?.items ?? [];
}

/**
 * The ?? keeps a minimum of 0 sent by the server, which || would replace with the usual one.
 */
const rangeOf = (item: LimitItem | undefined, usualMin: number, usualMax: number): Range => ({
  min: item?.minDeger ?? usualMin,
  max: item?.maxDeger ?? usualMax,
});

export const getCreditLimitRange = (reply: Reply, creditType: string) =>
  rangeOf(itemsOf(reply, 'KREDI_LIMIT', creditType)[0], 0, Infinity);

/** In months, by the first band that holds the amount. */
export function getLoanTermRange(amount: number, reply: Reply, creditType: string) {
  // Both ends belong to the band, and an item lacking either end is passed over. With bands of 1
  // to 100 and 100 to 200, an amount of 100 takes the first.
  const holdsAmount = ({ baslangicKosulu: first, bitisKosulu: last }: LimitItem) =>
    first != null && last != null && first <= amount && amount <= last;
  return rangeOf(itemsOf(reply, 'VADE_SAYISI', creditType).find(holdsAmount), 1, 36);
}

export const getKMHAmountRange = (reply: Reply) => rangeOf(itemsOf(reply, 'LIMIT', 'KMH_TUTAR')[0], 1, 1_000_000);

export const getDelayedDaysRange = (reply: Reply) => rangeOf(itemsOf(reply, 'LIMIT', 'KMH_GUN')[0], 1, 360);

export const getTermDebtRange = (reply: Reply) => rangeOf(itemsOf(reply, 'KREDI_KARTI', 'DONEM_BORC')[0], 1, Infinity);

export const getCreditCardLimitRange = (reply: Reply) =>
  rangeOf(itemsOf(reply, 'KREDI_KARTI', 'TOPLAM_LIMIT')[0], 500, Infinity);
