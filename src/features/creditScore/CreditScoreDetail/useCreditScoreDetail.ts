import { useEffect } from 'react';

import { productLabelOf } from '@/features/reports/products';
import { useReport } from '@/features/reports/useReport';
import { useReportPdf } from '@/features/reports/useReportPdf';
import { goBack, navigate, resetStackWithTab } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { EventHelpers, getCustomerTypeLabel } from '@/services/analytics/EventHelpers';
import { LoginType } from '@/store/authSection';
import { useAppSelector } from '@/store/hooks';

import type { CreditScoreDetailParams } from '../creditScoreRoutes';

interface Sheets {
  openSelection: () => void;
  onPdfShareError: () => void;
}

const screenVariant = 'veltoraCreditScore';
const SOURCE = 'Product Detail';

export function useCreditScoreDetail(
  { referenceNo, back }: CreditScoreDetailParams,
  { openSelection, onPdfShareError }: Sheets,
) {
  const isAuthenticated = useAppSelector(state => state.auth.isAuthenticated);
  const memberType = useAppSelector(state => state.auth.memberType);
  const customerType = getCustomerTypeLabel(memberType);
  const view = useReport(referenceNo);
  const report = view.value;
  const pdf = useReportPdf({ referenceNo, requestId: report?.requestId, onPdfShareError });

  useEffect(() => {
    EventHelpers.productDetail(customerType, productLabelOf(screenVariant), SOURCE);
  }, [customerType]);

  function queryScore() {
    if (!isAuthenticated) return navigate(ScreenNames.Login);
    const isCommercial = memberType === LoginType.Commercial;
    EventHelpers.purchaseButton(customerType, productLabelOf(screenVariant, isCommercial), SOURCE);
    if (!isCommercial) return openSelection();
    navigate(ScreenNames.PurchaseForSomeoneElse, { screenVariant, routeAuthKey: 'diger' });
  }

  const handleBackPress = () => (back ? goBack() : resetStackWithTab(ScreenNames.Dashboard));

  return { view, report, pdf, queryScore, handleBackPress };
}
