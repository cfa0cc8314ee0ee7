import { useEffect, useEffectEvent } from 'react';

import { useSheet } from '@/components/BottomSheet/useSheet';
import { useFocus } from '@/components/screenHooks/useFocus';
import { selectSubject } from '@/features/financialCompass/compassSubject';
import { useFinancialCompass } from '@/features/financialCompass/useFinancialCompass';
import { NEW_REPORT_WAYS, type NewReportWay } from '@/features/reports/newReport/newReportWays';
import { productIdOf, productLabelOf } from '@/features/reports/products';
import type { ReportDetail } from '@/features/reports/reportTypes';
import { useProductEvents } from '@/features/reports/useProductEvents';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { EventHelpers, selectCustomerType } from '@/services/analytics/EventHelpers';
import { useAppSelector, useAppStore } from '@/store/hooks';

import { useRiskReport } from '../useRiskReport';

const screenVariant = 'riskReport';

const SAME_DAY_TEXT =
  'Bugün içinde Veltora Risk Raporu almıştınız, son raporunuzu inceleyebilirsiniz. Yine de satın almaya devam etmek istiyor musunuz?';

export function useReportDetail(givenReference: string | undefined) {
  const isMasked = useAppSelector(state => state.creditScoreReport.report?.masked);
  const { reportPurchasePress } = useProductEvents(productLabelOf(screenVariant, isMasked));
  const riskReport = useRiskReport('riskReport', givenReference);
  const isCompassLoading = useCompassOf(riskReport.referenceNo);
  const newReportWay = useNewReportWay(riskReport.report);
  const choiceSheet = useSheet();

  function startPurchase() {
    reportPurchasePress();
    choiceSheet.open();
  }

  const isLoading = riskReport.read.kind === 'loading' || isCompassLoading;
  return { ...riskReport, isLoading, newReportWay, choiceSheet, startPurchase };
}

/** Asks the compass about the report, and again on a return if it has turned to another subject meanwhile. */
function useCompassOf(referenceNo: string | undefined) {
  const store = useAppStore();
  const { fetchAll, loadingForFinancialCompass } = useFinancialCompass();
  const ask = useEffectEvent((raporReferansNo?: string) => fetchAll({ raporReferansNo }));

  useEffect(() => {
    ask(referenceNo);
  }, [referenceNo]);
  useFocus(
    () => selectSubject(store.getState()) !== (referenceNo ?? null) && fetchAll({ raporReferansNo: referenceNo }),
  );

  return loadingForFinancialCompass;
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
