import { useSheet } from '@/components/BottomSheet/useSheet';
import { useLookup } from '@/components/screenHooks/useLookup';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { isDenied } from '@/services/api/apiError';
import { clearError } from '@/store/errorSection';
import { useAppDispatch } from '@/store/hooks';

import { reportService } from '../reportService';

const ONE_ROW = { adet: 1, sayfaNo: 1, urunTipi: '1', sonHareketAdeti: null };

/** Not everybody in a company may see its past reports; asking for one row tells. */
export function usePastReportsProbe() {
  const dispatch = useAppDispatch();
  // A refusal is no denial: the history opens, and tells of its own.
  const probe = useLookup(reportService.endpoints.getReportHistory, () => true);
  const unauthorizedSheet = useSheet<string | undefined>();

  const openPastReports = () =>
    probe.send(ONE_ROW, {
      onSuccess: () => navigate(ScreenNames.PastReports),
      onFailure({ error, message }) {
        dispatch(clearError());
        unauthorizedSheet.open(isDenied(error) ? undefined : message);
      },
    });

  return { unauthorizedSheet, openPastReports, isProbing: probe.isSending };
}
