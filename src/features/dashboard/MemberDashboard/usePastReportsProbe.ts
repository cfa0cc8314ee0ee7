/*
 * Asks the server for a minimal page of past reports, then either opens their screen or the sheet
 * that it returns to its owner.
 */
import { useSheet } from '@/components/BottomSheet/useSheet';
import { useGetReportHistoryMutation } from '@/features/reports/reportService';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { isDenied } from '@/services/api/apiError';

/** Not everybody in a company may see its past reports; asking for one row tells. */
export function usePastReportsProbe() {
  const [getReportHistory] = useGetReportHistoryMutation();
  const unauthorizedSheet = useSheet();

  async function openPastReports() {
    // The mutation resolves with an `error` instead of rejecting, so no try is needed.
    const { error } = await getReportHistory({ adet: 1, sayfaNo: 1, urunTipi: '1', sonHareketAdeti: null });
    if (!error) return navigate(ScreenNames.PastReports);
    if (isDenied(error)) unauthorizedSheet.open();
  }

  return { unauthorizedSheet, openPastReports };
}
