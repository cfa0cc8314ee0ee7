/*
 * Turns the history reply into entries that the page can draw. Each entry gets the same rows in
 * the same order from one table, and a row is marked as changed when its area code is among the
 * entry's updated areas.
 */
import { listOf, textOf } from '@/services/api/replyFields';

import { amountTextOf } from '../checkTexts';
import type { CheckHistoryEntry, CheckHistoryResponse } from '../chequeTypes';
import type { LabelledRow } from '../parts/LabelledRows';

export interface HistoryEntry {
  processTime: string;
  /** The cheque after that change. */
  rows: LabelledRow[];
}

const amountOf = ({ checkAmount, checkCurrencyType }: CheckHistoryEntry) =>
  amountTextOf(checkAmount, checkCurrencyType === 'TRY' ? 'TL' : checkCurrencyType);

/**
 * `area` is the server's code for the field and is compared exactly, case included; `key` and
 * `label` serve the display.
 */
type Row = [key: string, area: string, label: string, valueOf: (entry: CheckHistoryEntry) => string | undefined];

// prettier-ignore
const CHECK_DETAIL_SUMMARY: Row[] = [
  ['checkAmount', 'CEK_TUTARI', 'checkregistersystem.checkamount', amountOf],
  ['checkCurrencyType', 'DOVIZ_CINSI', 'checkregistersystem.currencytype', it => it.currencyTypeDesc],
  ['checkExpiryDate', 'VADE_TARIHI', 'checkregistersystem.maturitydate', it => it.checkExpiryDate],
  ['userTckn', 'TCKN', 'checkregistersystem.tcknorvknoftransactionperformer', it => it.userTckn || it.userVkn],
  ['userNameSurname', 'NAME', 'İşlemi Yapan Kullanıcı Adı Soyadı/Unvanı', it => it.userNameSurname || it.userTitle],
  ['checkEditedTckn', 'CEKI_DUZENLEYEN_TCKN', 'checkregistersystem.checkissuerstckn', it => it.checkEditedTckn],
];

/**
 * Accepts the areas as a comma-separated text or as an array: 'CEK_TUTARI, TCKN' gives
 * ['CEK_TUTARI', 'TCKN'], so a space after the comma does not spoil the match. Anything else means
 * no change is marked.
 */
function changedAreasOf({ updatedAreas }: CheckHistoryEntry) {
  if (typeof updatedAreas === 'string') return updatedAreas.split(',').map(area => area.trim());
  return Array.isArray(updatedAreas) ? updatedAreas : [];
}

export const readHistory = ({ historyList }: CheckHistoryResponse): HistoryEntry[] =>
  listOf(historyList).map(entry => ({
    processTime: textOf(entry.processTime),
    rows: CHECK_DETAIL_SUMMARY.map(([key, area, label, valueOf]) => ({
      key,
      label,
      value: textOf(valueOf(entry)),
      isChanged: changedAreasOf(entry).includes(area),
    })),
  }));
