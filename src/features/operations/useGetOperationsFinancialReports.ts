/*
 * Reads the member's latest reports and mirrors the outcome into the store: a result goes to the
 * reports, a denial, failure or refusal to the section's error message. A guest's read is skipped,
 * and what an earlier member left behind is cleared. Effects run in the order they are written, so
 * the old message is cleared before a new one of the same render is set.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { useErrorHandle } from '@/components/screenHooks/useErrorHandle';
import { SKIP, useRead } from '@/components/screenHooks/useRead';
import { clearOwnedPackages } from '@/features/packages/ownedPackagesSection';
import { readLatestReports, reportService } from '@/features/reports/reportService';
import { ERROR_CODES } from '@/services/api/errorCodes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import {
  clearOperationReportErrorMessage,
  clearOperationScreen,
  setOperationReportError,
  setReports,
} from './operationSection';

const FAILED_TEXT = 'Finansal raporlar alınırken bir hata oluştu.';
/**
 * These two live outside the hook to keep their identity. An object made during render would
 * differ each time and set off the error effect after every render.
 */
const DENIAL = { status: ERROR_CODES.UNAUTHORIZED_USER_STATUS };
const UNREADABLE = { status: 'PARSING_ERROR' };

/** Keeps the member's latest reports in the `operation` section, anew whenever the hosting screen gains the focus. */
export function useGetOperationsFinancialReports() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isAuthenticated = useAppSelector(state => state.auth.isAuthenticated);

  const reports = useRead(
    reportService.endpoints.getSearchReport,
    isAuthenticated ? undefined : SKIP,
    readLatestReports,
    {
      on: 'focus',
      onReady: latest => dispatch(setReports({ gecmisEnGuncelRaporList: latest })),
    },
  );

  useEffect(() => {
    dispatch(clearOperationReportErrorMessage());
  }, [dispatch, isFocused]);

  const handleError = useErrorHandle({ setDispatch: setOperationReportError });
  // A denial becomes the unauthorized status; a failure passes on its own error, or UNREADABLE if
  // it carries none. Other kinds give false, and nothing is reported.
  const failure = reports.kind === 'denied' ? DENIAL : reports.kind === 'failed' && (reports.error ?? UNREADABLE);
  useEffect(() => {
    if (failure) handleError(failure, FAILED_TEXT);
  }, [failure, handleError]);

  const refusal = reports.kind === 'refused' && (reports.message || FAILED_TEXT);
  useEffect(() => {
    if (refusal) dispatch(setOperationReportError(refusal));
  }, [dispatch, refusal]);

  useEffect(() => {
    if (isAuthenticated) return;
    dispatch(clearOperationScreen());
    dispatch(clearOwnedPackages());
  }, [dispatch, isAuthenticated]);

  return reports;
}
