/*
 * Gathers what was read from a cheque as label and value pairs and hands them to SummaryRows,
 * which puts a dash where a value is empty.
 */
import { joined } from '../checkTexts';
import type { CheckInfo } from '../chequeTypes';
import { SummaryRows, type SummaryRow } from './SummaryRows';

/**
 * Returns a list so that the caller can spread it: without a number the row is left out
 * altogether, where the other fields would show a dash.
 */
export const mersisRowOf = ({ checkEditedMersisNo }: CheckInfo): SummaryRow[] =>
  checkEditedMersisNo ? [['Firma Mersis', checkEditedMersisNo]] : [];

/** What the code has told about a cheque, for the holder to compare with the leaf. */
export function ScannedCheck({ check }: { check: CheckInfo }) {
  const rows: SummaryRow[] = [
    ...mersisRowOf(check),
    ['Çek Seri No', check.checkSerialNo],
    ['Çek Sıra No', check.checkOrderNo],
    ['EFT Kodu / Banka', joined([check.checkEftCode, check.checkBankName])],
    ['Şube Kodu / Şube Adı', joined([check.checkBranchNo, check.checkBranchName], '  / ')],
    ['Hesap No', check.checkAccountNo],
    ['TCKN / VKN', check.checkEditedTckn || check.requestedVkn],
  ];
  return <SummaryRows rows={rows} />;
}
