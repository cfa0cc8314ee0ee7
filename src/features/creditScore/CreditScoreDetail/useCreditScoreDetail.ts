import { useEffect } from 'react';

import { NEW_REPORT_LABELS } from '@/features/operations/NewReportSelectionModal/useNewReportSelection';
import { goBack, navigate, resetStackWithTab } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { EventHelpers, getCustomerTypeLabel } from '@/services/analytics/EventHelpers';
import { LoginType } from '@/store/authSection';
import { useAppSelector } from '@/store/hooks';

import { useReport } from './useReport';
import { useReportPdf } from './useReportPdf';

export interface CreditScoreDetailParams {
  referenceNo?: string;
  /** The screen was pushed over another, to which it goes back. Otherwise it leaves for the dashboard. */
  back?: boolean;
}

interface Sheets {
  openSelection: () => void;
  onPdfShareError: () => void;
}

const LABELS = NEW_REPORT_LABELS.veltoraCreditScore;
const SOURCE = 'Product Detail';

export function useCreditScoreDetail(
  { referenceNo, back }: CreditScoreDetailParams,
  { openSelection, onPdfShareError }: Sheets,
) {
  const isAuthenticated = useAppSelector(state => state.auth.isAuthenticated);
  const memberType = useAppSelector(state => state.auth.memberType);
  const customerType = getCustomerTypeLabel(memberType);
  const view = useReport(referenceNo);
  const report = view.kind === 'ready' ? view.report : undefined;
  const pdf = useReportPdf({ referenceNo, requestId: report?.requestId, onPdfShareError });

  useEffect(() => {
    EventHelpers.productDetail(customerType, LABELS.myself, SOURCE);
  }, [customerType]);

  function queryScore() {
    if (!isAuthenticated) return navigate(ScreenNames.Login);
    const isCommercial = memberType === LoginType.Commercial;
    EventHelpers.purchaseButton(customerType, isCommercial ? LABELS.someoneElse : LABELS.myself, SOURCE);
    if (!isCommercial) return openSelection();
    navigate(ScreenNames.PurchaseForSomeoneElse, { screenVariant: 'veltoraCreditScore', routeAuthKey: 'diger' });
  }

  const handleBackPress = () => (back ? goBack() : resetStackWithTab(ScreenNames.Dashboard));

  return { view, report, pdf, queryScore, handleBackPress };
}
