import { useState } from 'react';

import { useSheet } from '@/components/BottomSheet/useSheet';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { useAppDispatch } from '@/store/hooks';

import { CHECK_TAB_TYPES, TRANSACTION_TYPE, type CheckTab, type ScanPurpose } from '../chequeCodes';
import type { RegisteredCheck } from '../chequeTypes';
import { calculateDaysUntilDue, shouldShowDueReminder } from '../dueDates';
import { setSelectedCheck } from '../kkckSection';

export function useCheckDetail(check: RegisteredCheck, tab: CheckTab) {
  const dispatch = useAppDispatch();
  const { t } = useAppTranslation();
  const tooLateSheet = useSheet();
  const [count] = useState(() => calculateDaysUntilDue(check.checkExpiryDate, new Date()));
  const isHolder = tab === CHECK_TAB_TYPES.MY_REGISTERED_CHECKS;
  const reminderKey = isHolder
    ? 'checkregistersystem.daysleftuntilduedate'
    : 'checkregistersystem.checkcollectiondayleft';
  const { requestId, checkEftCode, checkBankName } = check;

  function scanFor(transactionType: ScanPurpose) {
    dispatch(setSelectedCheck(check));
    navigate(ScreenNames.QRCodeScanner, { transactionType });
  }

  return {
    isHolder,
    tooLateSheet,
    reminder: shouldShowDueReminder(count) ? t(reminderKey, { count }) : '',
    handleUpdateCheck: () => scanFor(TRANSACTION_TYPE.QR_CHECK_UPDATE),
    handleCancelCheck: () =>
      check.cancelable === false ? tooLateSheet.open() : scanFor(TRANSACTION_TYPE.QR_CHECK_CANCEL),
    handleCheckHistory: () =>
      navigate(ScreenNames.CheckRegistrationHistory, { requestId, checkEftCode, checkBankName }),
  };
}
