import { isCommercialCheck } from '../checkIdentity';
import { joined } from '../checkTexts';
import type { CheckInfo, RegisteredCheck } from '../chequeTypes';
import { mersisRowOf } from '../parts/ScannedCheck';
import type { SummaryRow } from '../parts/SummaryRows';
import type { CheckEntry } from './checkRequests';

function drawerRowsOf(registered: RegisteredCheck, { editedByTckn }: CheckEntry): SummaryRow[] {
  if (!isCommercialCheck(registered)) {
    return [
      ['Çeki Düzenleyen Adı Soyadı', registered.checkEditedTitle],
      ['Çeki Düzenleyen Kimlik No', registered.checkEditedTckn],
    ];
  }
  const rows: SummaryRow[] = [
    ['Firma Vergi Kimlik No', registered.requestedVkn || registered.requestedVknUnmasked],
    ['Firma Personeli Adı Soyadı', registered.operationTitle],
  ];
  return editedByTckn ? [...rows, ['Firma Personeli Kimlik No', editedByTckn]] : rows;
}

export const summaryRowsOf = (check: CheckInfo, entry: CheckEntry, updated: RegisteredCheck | null): SummaryRow[] => [
  ...mersisRowOf(check),
  ['Çek Tutarı', entry.amount],
  ['Döviz Cinsi', entry.currencyDesc],
  ['Vade Tarihi', entry.dueDate],
  ['EFT Kodu / Banka', joined([check.checkEftCode, check.checkBankName])],
  ['Şube Kodu / Şube Adı', joined([check.checkBranchNo, check.checkBranchName])],
  ['Çek Seri No', check.checkSerialNo],
  ['Çek Sıra No', check.checkOrderNo],
  ['Hesap No', check.checkAccountNo],
  ...(updated ? drawerRowsOf(updated, entry) : []),
];
