/*
 * Joins one cheque report's data with the steps for buying another. The result of useChequeReport
 * is passed on whole, and openBuyNewReportModal opens a sheet with two choices. One sheet control
 * is shared by this hook, useNewReport and the caller: onMyself leaves the rest to chooseMyself,
 * while onSomeoneElse closes the sheet itself and goes straight on to buyForOther.
 */
import { useSheet } from '@/components/BottomSheet/useSheet';
import { NEW_REPORT_WAYS } from '@/features/reports/newReport/newReportWays';
import { useNewReport } from '@/features/reports/newReport/useNewReport';
import { productLabelOf } from '@/features/reports/products';
import { useProductEvents } from '@/features/reports/useProductEvents';
import { EventHelpers, selectCustomerType } from '@/services/analytics/EventHelpers';
import { useAppSelector } from '@/store/hooks';

import { useChequeReport } from '../useChequeReport';
import { readCheckReport } from './readCheckReport';

const OWN = productLabelOf('checkReport');
const OTHER = productLabelOf('checkReport', true);

export function useCheckReportDetail(referenceNo: string | undefined) {
  const customerType = useAppSelector(selectCustomerType);
  const report = useChequeReport(referenceNo, readCheckReport);
  const { reportPurchasePress } = useProductEvents(OWN);
  const choiceSheet = useSheet();
  const { chooseMyself, warning } = useNewReport(choiceSheet, NEW_REPORT_WAYS.checkReport);

  function openBuyNewReportModal() {
    reportPurchasePress();
    choiceSheet.open();
  }

  function onMyself() {
    EventHelpers.newReportForMyself(customerType, OWN);
    return chooseMyself();
  }

  function onSomeoneElse() {
    EventHelpers.newReportForOthers(customerType, OTHER);
    EventHelpers.purchaseButton(customerType, OTHER, 'Product Detail');
    choiceSheet.close();
    NEW_REPORT_WAYS.checkReport.buyForOther();
  }

  // The report is spread first, so the keys named after it win should both hold the same one.
  return { ...report, openBuyNewReportModal, choice: { sheet: choiceSheet, onMyself, onSomeoneElse }, warning };
}
