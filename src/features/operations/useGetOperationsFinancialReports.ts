import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { useErrorHandle } from '@/components/screenHooks/useErrorHandle';
import { clearOwnedPackages } from '@/features/packages/ownedPackagesSection';
import { useLazyGetSearchReportQuery } from '@/features/reports/reportService';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import {
  clearOperationReportErrorMessage,
  clearOperationScreen,
  setOperationReportError,
  setReports,
} from './operationSection';

/** Keeps the member's latest reports in the `operation` section, anew whenever the hosting screen gains the focus. */
export function useGetOperationsFinancialReports(fetchReportsOnMount = false) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isAuthenticated = useAppSelector(state => state.auth.isAuthenticated);
  const [getSearchReport] = useLazyGetSearchReportQuery();
  const handleError = useErrorHandle({ setDispatch: setOperationReportError });

  const loadReports = useEffectEvent(async () => {
    const { data, error } = await getSearchReport();
    if (error) handleError(error, 'Finansal raporlar alınırken bir hata oluştu.');
    else if (data) dispatch(setReports(data));
  });

  const shouldLoad = fetchReportsOnMount && isFocused && isAuthenticated;
  useEffect(() => {
    if (shouldLoad) void loadReports();
  }, [shouldLoad]);

  useEffect(() => {
    dispatch(clearOperationReportErrorMessage());
  }, [dispatch, isFocused]);

  useEffect(() => {
    if (isAuthenticated) return;
    dispatch(clearOperationScreen());
    dispatch(clearOwnedPackages());
  }, [dispatch, isAuthenticated]);
}
