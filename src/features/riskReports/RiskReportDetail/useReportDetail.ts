import { useFinancialCompass } from '@/features/financialCompass/useFinancialCompass';
import { NEW_REPORT_WAYS, type NewReportWay } from '@/features/reports/newReport/newReportWays';
import { productIdOf, productLabelOf } from '@/features/reports/products';
import type { ReportDetail } from '@/features/reports/reportTypes';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { EventHelpers, selectCustomerType } from '@/services/analytics/EventHelpers';
import { useAppSelector } from '@/store/hooks';

import { usePurchaseChoice } from '../usePurchaseChoice';
import { useRiskReport } from '../useRiskReport';

const screenVariant = 'riskReport';

const SAME_DAY_TEXT =
  'Bugün içinde Veltora Risk Raporu almıştınız, son raporunuzu inceleyebilirsiniz. Yine de satın almaya devam etmek istiyor musunuz?';

export function useReportDetail(givenReference: string | undefined) {
  const isMasked = useAppSelector(state => state.creditScoreReport.report?.masked);
  const { choiceSheet, startPurchase } = usePurchaseChoice(productLabelOf(screenVariant, isMasked));
  const riskReport = useRiskReport('riskReport', givenReference);
  const { loadingForFinancialCompass } = useFinancialCompass(riskReport.referenceNo || null, { on: 'arrival' });
  const newReportWay = useNewReportWay(riskReport.report);

  const isLoading = riskReport.read.kind === 'loading' || loadingForFinancialCompass;
  return { ...riskReport, isLoading, newReportWay, choiceSheet, startPurchase };
}

function useNewReportWay(report: ReportDetail | undefined): NewReportWay {
  const customerType = useAppSelector(selectCustomerType);
  const heldProductId = useAppSelector(state => state.creditScoreReport.report?.productId);
  const usual = NEW_REPORT_WAYS.riskReport;

  return {
    ...usual,
    ...(report && { productId: report.productId }),
    sameDayText: SAME_DAY_TEXT,
    buyForOther: () => navigate(ScreenNames.PurchaseForSomeoneElse, { screenVariant, routeAuthKey: 'diger' }),
    // The warning was about this report's product, which may be the one about somebody else.
    buyAgain() {
      if (String(heldProductId) === productIdOf(screenVariant, true)) {
        EventHelpers.newReportForOthers(customerType, productLabelOf(screenVariant, true));
        usual.buyForOther();
      } else {
        EventHelpers.newReportForMyself(customerType, productLabelOf(screenVariant));
        usual.buyForSelf();
      }
    },
  };
}
