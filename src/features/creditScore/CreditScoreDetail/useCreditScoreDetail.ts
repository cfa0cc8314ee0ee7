/*
 * Gathers the state and actions of the credit score page. The reference leads to the view, and the
 * report in it supplies the request id for the PDF and the product id for a new report. A press on
 * the query button sends a guest to the login, takes a commercial member straight to buying for
 * another person and opens the selection for the rest.
 */
import { useEffect } from 'react';

import { useBackRule } from '@/components/screenHooks/useBackRule';
import { clearReportHistoryFilterState } from '@/features/reports/history/reportHistoryFilterSection';
import { NEW_REPORT_WAYS, type NewReportWay } from '@/features/reports/newReport/newReportWays';
import { productLabelOf } from '@/features/reports/products';
import { useProductEvents } from '@/features/reports/useProductEvents';
import { useReport } from '@/features/reports/useReport';
import { useReportPdf } from '@/features/reports/useReportPdf';
import { navigate, resetStackWithTab } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { LoginType } from '@/store/authSection';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import type { CreditScoreDetailParams } from '../creditScoreRoutes';

/**
 * The page renders these sheets; the hook only opens them.
 */
interface Sheets {
  openSelection: () => void;
  onPdfShareError: () => void;
}

const screenVariant = 'veltoraCreditScore';

export function useCreditScoreDetail(
  { referenceNo, back }: CreditScoreDetailParams,
  { openSelection, onPdfShareError }: Sheets,
) {
  const dispatch = useAppDispatch();
  const isAuthenticated = useAppSelector(state => state.auth.isAuthenticated);
  const memberType = useAppSelector(state => state.auth.memberType);
  const view = useReport(referenceNo);
  const report = view.value;
  // Until a report has been read there is no requestId to pass.
  const pdf = useReportPdf({ kind: 'creditScore', referenceNo, requestId: report?.requestId, onPdfShareError });
  // Later entries win, so the report's own product replaces the default one. Without a report the
  // spread adds nothing and the default stays.
  const newReportWay: NewReportWay = {
    ...NEW_REPORT_WAYS.creditScore,
    ...(report && { productId: report.productId }),
    // From here the page guard knows the payment step by its variant.
    buyForSelf: () => navigate(ScreenNames.CreditScorePaymentMethod, { screenVariant }),
  };

  const { reportPurchasePress } = useProductEvents(productLabelOf(screenVariant));

  // Does nothing at mounting: the returned function clears the filter when the page is left.
  useEffect(() => () => void dispatch(clearReportHistoryFilterState()), [dispatch]);

  function queryScore() {
    if (!isAuthenticated) return navigate(ScreenNames.Login);
    const isCommercial = memberType === LoginType.Commercial;
    reportPurchasePress(productLabelOf(screenVariant, isCommercial));
    if (!isCommercial) return openSelection();
    newReportWay.buyForOther();
  }

  // With back set no handler is given; otherwise Back resets the stack to the dashboard.
  useBackRule({ onBack: back ? undefined : () => resetStackWithTab(ScreenNames.Dashboard) });

  return { view, report, pdf, newReportWay, queryScore };
}
