import { SKIP, useRead } from '@/components/screenHooks/useRead';
import { readCommercialLimits, type CommercialLimits } from '@/features/reports/commercialLimits';
import { setSelfReport } from '@/features/reports/creditScoreReportSection';
import { readReport, reportService } from '@/features/reports/reportService';
import { formatCurrencyForTotal, LIRA_SUFFIX } from '@/services/format';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { selectIsCommercial } from '@/store/authSection';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import type { FinancialCompassParams } from '../../financialCompassRoutes';
import { NO_PRODUCT_ANSWERS } from '../../financialCompassSection';
import { companyCards, productCards, sumOfDebts, type FinancialCompassSliderModel } from './sliderModel';

interface SliderInputs extends Pick<FinancialCompassParams, 'referenceNo' | 'screenVariant'> {
  /** Without it, the limits of the risk report `referenceNo` are fetched. */
  commercialLimitProp?: CommercialLimits;
  showCommercialLimit: boolean;
}

/** Builds the slider's model from the compass section, which the caller fills with `fetchAll`. */
export function useFinancialCompassSlider(inputs: SliderInputs) {
  const { commercialLimitProp, screenVariant, showCommercialLimit } = inputs;
  const { t } = useAppTranslation();
  const compass = useAppSelector(state => state.financialCompass);
  const isCommercial = useAppSelector(selectIsCommercial);
  const isMasked = useAppSelector(state => state.creditScoreReport.report?.masked);
  const limits = useCommercialLimits(inputs);
  useSelfReport(commercialLimitProp);

  const isDashboard = screenVariant === 'Dashboard';
  // The dashboard shows again, from under a risk report, before it has asked for the member's own answers.
  const answers = isDashboard && compass.subject ? NO_PRODUCT_ANSWERS : compass;
  const totalDebt = sumOfDebts(answers, limits);
  const title = t('homepage.financialcompass.title');
  const view = isMasked && !isDashboard ? 'other' : 'own';

  const model: FinancialCompassSliderModel =
    isCommercial && isDashboard
      ? { title, financialCompassTotalLimit: commercialLimitProp?.debt, product: companyCards(limits, t) }
      : {
          title,
          financialCompassTotalLimit: formatCurrencyForTotal(totalDebt) + LIRA_SUFFIX,
          product: productCards(answers, limits, { t, view, showCommercialLimit }),
        };

  return {
    FINANCIAL_COMPASS_SLIDER: model,
    isFinancialCompassPresent: model.product.some(item => item.isVisible),
    totalDebt,
  };
}

function useCommercialLimits({ commercialLimitProp, referenceNo }: SliderInputs) {
  const isAuthenticated = useAppSelector(state => state.auth.isAuthenticated);
  const request = isAuthenticated && referenceNo && !commercialLimitProp ? { raporReferansNo: referenceNo } : SKIP;
  const fetched = useRead(reportService.endpoints.getCommercialLimitAndRiskReport, request, readCommercialLimits);
  return commercialLimitProp ?? fetched.value;
}

/** Fetches the member's own report behind the limits, which the commercial limits screen shows. */
function useSelfReport(limits: CommercialLimits | undefined) {
  const dispatch = useAppDispatch();
  useRead(reportService.endpoints.getReportRequestDetail, limits?.ownReport ?? SKIP, readReport, {
    onReady: report => dispatch(setSelfReport({ report })),
  });
}
