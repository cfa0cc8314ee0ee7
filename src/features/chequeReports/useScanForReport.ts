import { TRANSACTION_TYPE } from '@/features/cheques/chequeCodes';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppSelector } from '@/store/hooks';

export const SCAN_FOR_REPORT = { transactionType: TRANSACTION_TYPE.QR_REPORT_PURCHASE };

/** The way to a QR-coded report begins at the scanner, and for a guest at the login. */
export function useScanForReport() {
  const isAuthenticated = useAppSelector(state => state.auth.isAuthenticated);
  return () => (isAuthenticated ? navigate(ScreenNames.QRCodeScanner, SCAN_FOR_REPORT) : navigate(ScreenNames.Login));
}
