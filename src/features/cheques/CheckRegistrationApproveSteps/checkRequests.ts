import { digitsOf } from '@/services/format';
import type { RootState } from '@/store/sections';

import type { CheckSaveRequest, CheckUpdateRequest, RegisteredCheck } from '../chequeTypes';
import { requesterOf } from '../requester';
import { formatAmountForAPI, type CheckFormValues } from './checkForm';

/** What the form hands to the summary. */
export interface CheckEntry extends CheckFormValues {
  /** The currency's name; its key, when the list lacks it. */
  currencyDesc: string;
}

/** What an update sends back as it came. */
const KEPT_FIELDS = [
  'checkBankName',
  'checkEftCode',
  'checkAccountNo',
  'checkSerialNo',
  'checkOrderNo',
  'checkBranchNo',
  'checkEditedTcknMasked',
  'checkEditedTitle',
  'requestStartTime',
  'requestEndTime',
  'requestStatus',
  'requestStatusDesc',
  'requestedTitle',
  'requestId',
  'productId',
  'productProperty',
  'productPropertyDesc',
  'productType',
  'productTypeDesc',
] as const;

const termsOf = ({ amount, currency, dueDate }: CheckEntry, { kkck }: RootState) => ({
  qrContent: kkck.qrCodeContent ?? '',
  checkAmount: formatAmountForAPI(amount),
  checkCurrencyType: currency,
  checkExpiryDate: digitsOf(dueDate),
});

export const saveRequestOf = (entry: CheckEntry, state: RootState): CheckSaveRequest => ({
  ...termsOf(entry, state),
  // The verified number, not the typed one.
  checkEditedTckn: state.kkck.verifiedCheckInfo?.checkEditedTckn ?? '',
  kvkkTextReadInfo: true,
  ...requesterOf(state),
});

export function updateRequestOf(entry: CheckEntry, registered: RegisteredCheck, state: RootState): CheckUpdateRequest {
  const { requestedTckn, requestedVkn } = requesterOf(state);
  return {
    ...Object.fromEntries(KEPT_FIELDS.map(field => [field, registered[field]])),
    ...termsOf(entry, state),
    checkCurrencyTypeDesc: entry.currencyDesc || 'TRY - Türk Lirası',
    checkEditedTckn: entry.editedByTckn,
    requestedTckn,
    requestedVkn: requestedVkn || null,
    requestedVknUnmasked: requestedVkn,
    listType: 1,
  };
}
