import { useSheet } from '@/components/BottomSheet/useSheet';
import { useProductEvents } from '@/features/reports/useProductEvents';

import { COMMERCIAL_LABEL } from '../parts/CommercialNewReportSheets';
import { useRiskReport } from '../useRiskReport';

export function useCommercialRiskReportDetail(referenceNo: string | undefined) {
  const { reportPurchasePress } = useProductEvents(COMMERCIAL_LABEL);
  const riskReport = useRiskReport('commercialRiskReport', referenceNo);
  const choiceSheet = useSheet();

  function bottomButtonAction() {
    reportPurchasePress();
    choiceSheet.open();
  }

  return { ...riskReport, choiceSheet, bottomButtonAction };
}
