import { useEffect, useEffectEvent } from 'react';

import type { CommercialLimitRiskResponse } from '@/features/reports/commercialLimitTypes';
import { setSelfReport } from '@/features/reports/creditScoreReportSection';
import {
  useGetCommercialLimitAndRiskReportMutation,
  useLazyGetReportRequestDetailQuery,
} from '@/features/reports/reportService';
import { formatCurrencyForTotal, LIRA_SUFFIX } from '@/services/format';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { selectIsCommercial } from '@/store/authSection';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import type { FinancialCompassParams } from '../../financialCompassRoutes';
import { NO_PRODUCT_ANSWERS } from '../../financialCompassSection';
import { companyCards, productCards, sumOfDebts, type FinancialCompassSliderModel } from './sliderModel';

interface SliderInputs extends Pick<FinancialCompassParams, 'referenceNo' | 'screenVariant'> {
  /** Without it, the limits of the risk report `referenceNo` are fetched. */
  commercialLimitProp?: CommercialLimitRiskResponse | null;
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
      ? { title, financialCompassTotalLimit: commercialLimitProp?.toplamBorc, product: companyCards(limits, t) }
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
  const [getCommercialLimitAndRiskReport, { data }] = useGetCommercialLimitAndRiskReportMutation();

  const fetchLimits = useEffectEvent((raporReferansNo: string) => {
    if (!commercialLimitProp) void getCommercialLimitAndRiskReport({ raporReferansNo });
  });
  useEffect(() => {
    if (isAuthenticated && referenceNo) fetchLimits(referenceNo);
  }, [isAuthenticated, referenceNo]);

  return commercialLimitProp ?? data;
}

/** Fetches the member's own report behind the limits, which the commercial limits screen shows. */
function useSelfReport(limits: SliderInputs['commercialLimitProp']) {
  const dispatch = useAppDispatch();
  const [getReportRequestDetail] = useLazyGetReportRequestDetailQuery();
  const detayReferansNo = limits?.detayReferansNo;

  const fetchReport = useEffectEvent(async (referenceNo: string) => {
    const { data, error } = await getReportRequestDetail({
      referenceNo,
      reportSource: limits?.kaynakTablo ?? '',
      recordId: limits?.detayTalepId ?? '',
      reportDate: limits?.raporTarihi ?? '',
    });
    if (!error && data?.reportDetail) dispatch(setSelfReport({ report: data.reportDetail }));
  });
  useEffect(() => {
    if (detayReferansNo) void fetchReport(detayReferansNo);
  }, [detayReferansNo]);
}
