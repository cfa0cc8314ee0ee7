/*
 * Joins the report's state with the purchase flow; the report is spread first, so choiceSheet and
 * bottomButtonAction win over equally named fields.
 */
import { COMMERCIAL_LABEL } from '../parts/CommercialNewReportSheets';
import { usePurchaseChoice } from '../usePurchaseChoice';
import { useRiskReport } from '../useRiskReport';

export function useCommercialRiskReportDetail(referenceNo: string | undefined) {
  const { choiceSheet, startPurchase } = usePurchaseChoice(COMMERCIAL_LABEL);
  const riskReport = useRiskReport('commercialRiskReport', referenceNo);

  return { ...riskReport, choiceSheet, bottomButtonAction: startPurchase };
}
