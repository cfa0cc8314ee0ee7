/*
 * Gathers what the person's report page needs: the report, its compass, the loading state and the
 * ways to buy a new one. The report is read first, because the compass takes its reference number
 * and the new report way takes its product. If the report turns out to be about a company, the
 * page is replaced by the commercial one with the same params.
 */
import { useEffect, useEffectEvent } from 'react';

import { useWhenShown } from '@/components/screenHooks/useWhenShown';
import { useFinancialCompass } from '@/features/financialCompass/useFinancialCompass';
import { NEW_REPORT_WAYS, type NewReportWay } from '@/features/reports/newReport/newReportWays';
import { productIdOf, productLabelOf } from '@/features/reports/products';
import type { ReportDetail } from '@/features/reports/reportTypes';
import { navigate, replace } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { EventHelpers, selectCustomerType } from '@/services/analytics/EventHelpers';
import { useAppSelector } from '@/store/hooks';

import type { RiskReportParams } from '../riskReportsRoutes';
import { usePurchaseChoice } from '../usePurchaseChoice';
import { useRiskReport } from '../useRiskReport';

const screenVariant = 'riskReport';

const SAME_DAY_TEXT =
  'Bugün içinde Veltora Risk Raporu almıştınız, son raporunuzu inceleyebilirsiniz. Yine de satın almaya devam etmek istiyor musunuz?';

export function useReportDetail(params: RiskReportParams | undefined) {
  const isMasked = useAppSelector(state => state.creditScoreReport.report?.masked);
  // A true second argument selects the label for a report about somebody else, as buyAgain does
  // below. Here the masked flag of the report in the store decides.
  const { choiceSheet, startPurchase } = usePurchaseChoice(productLabelOf(screenVariant, isMasked));
  const riskReport = useRiskReport('riskReport', params?.referenceNo);
  const compass = useFinancialCompass(riskReport.referenceNo, { on: 'arrival' });
  const newReportWay = useNewReportWay(riskReport.report);

  // A link names the reference alone, and only the report tells whom it is about.
  const isOfCompany = riskReport.report?.individual === false;
  const whenShown = useWhenShown();
  // As an effect event this sees the latest params without being a dependency, so the effect
  // reruns when isOfCompany changes and not when params do.
  const openCompanyPage = useEffectEvent(() =>
    whenShown(() => replace(ScreenNames.CommercialRiskReportDetail, { ...params })),
  );
  useEffect(() => {
    if (isOfCompany) openCompanyPage();
  }, [isOfCompany]);

  // Counting isOfCompany as loading keeps a company's data from being drawn in the personal layout
  // before the replacement happens. The strict comparison with false above means that a report
  // without the individual flag stays on this page.
  const isLoading = riskReport.read.kind === 'loading' || compass.loadingForFinancialCompass || isOfCompany;
  return { ...riskReport, compass, isLoading, newReportWay, choiceSheet, startPurchase };
}

/**
 * Takes the shared riskReport way and overrides parts of it. With a report loaded, its productId
 * replaces the shared one; until then the shared one stays.
 */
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
      // The ID is compared as text, so a number in the store can match too. With no report in the
      // store the text is "undefined", and the purchase goes on as one for the member.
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
