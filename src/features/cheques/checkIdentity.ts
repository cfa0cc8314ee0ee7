import { textOf } from '@/services/api/replyFields';

import type { CheckInfo, RegisteredCheck } from './chequeTypes';

const EXACT_FIELDS = ['checkSerialNo', 'checkBranchNo', 'checkAccountNo', 'checkEftCode'] as const;

const normalizeCheckNumber = (text: string) => text.replace(/^0+/, '') || '0';

/** Whether a scanned leaf is the cheque of a registration. */
export function areChecksMatching(selected?: RegisteredCheck | null, scanned?: CheckInfo | null) {
  if (!selected?.checkOrderNo || !scanned?.checkOrderNo) return false;
  return (
    normalizeCheckNumber(selected.checkOrderNo) === normalizeCheckNumber(scanned.checkOrderNo) &&
    EXACT_FIELDS.every(field => textOf(selected[field]) === textOf(scanned[field])) &&
    (!scanned.checkEditedTckn || scanned.checkEditedTckn === selected.checkEditedTckn) &&
    (!scanned.requestedVkn || scanned.requestedVkn === selected.requestedVknUnmasked)
  );
}

export const isCommercialCheck = (check?: CheckInfo | RegisteredCheck | null) =>
  Boolean(check?.requestedVkn || check?.requestedVknUnmasked);
