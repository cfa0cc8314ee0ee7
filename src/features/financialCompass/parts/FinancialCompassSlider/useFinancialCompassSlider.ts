import { SKIP, useRead, type Read } from '@/components/screenHooks/useRead';
import { readCommercialLimits, type CommercialLimits } from '@/features/reports/commercialLimits';
import { reportService } from '@/features/reports/reportService';
import { formatCurrencyForTotal, LIRA_SUFFIX } from '@/services/format';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { selectIsCommercial } from '@/store/authSection';
import { useAppSelector } from '@/store/hooks';

import { selectSubject } from '../../compassSubject';
import type { FinancialCompassParams } from '../../financialCompassRoutes';
import { useCompassAnswers } from '../../useCompassAnswers';
import { useSelfReport } from '../../useSelfReport';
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
  const heldSubject = useAppSelector(selectSubject);
  const isCommercial = useAppSelector(selectIsCommercial);
  const limits = useCommercialLimits(inputs);
  useSelfReport(commercialLimitProp?.ownReport);

  const isDashboard = screenVariant === 'Dashboard';
  // The dashboard shows again, from under a risk report, before it has asked for the member's own answers.
  const { answers, reads, isThirdPerson } = useCompassAnswers(isDashboard ? null : (inputs.referenceNo ?? heldSubject));
  const missing = missingOf([reads.card, reads.loan, reads.overdraft]);
  const totalDebt = sumOfDebts(answers, limits);
  const title = t('homepage.financialcompass.title');
  const view = isThirdPerson ? 'other' : 'own';

  const model: FinancialCompassSliderModel =
    isCommercial && isDashboard
      ? { title, financialCompassTotalLimit: commercialLimitProp?.debt, product: companyCards(limits, t) }
      : {
          title,
          financialCompassTotalLimit: missing ? '-' : formatCurrencyForTotal(totalDebt) + LIRA_SUFFIX,
          missing,
          product: productCards(answers, limits, { t, view, showCommercialLimit }),
        };

  return {
    FINANCIAL_COMPASS_SLIDER: model,
    isFinancialCompassPresent: model.product.some(item => item.isVisible),
    totalDebt,
  };
}

/** A failure goes first: it is what the member can do something about. */
const missingOf = (reads: Read<unknown>[]) =>
  ['failed', 'loading', 'refused', 'denied'].flatMap(kind => reads.filter(read => read.kind === kind))[0];

function useCommercialLimits({ commercialLimitProp, referenceNo }: SliderInputs) {
  const isAuthenticated = useAppSelector(state => state.auth.isAuthenticated);
  const request = isAuthenticated && referenceNo && !commercialLimitProp ? { raporReferansNo: referenceNo } : SKIP;
  const fetched = useRead(reportService.endpoints.getCommercialLimitAndRiskReport, request, readCommercialLimits);
  return commercialLimitProp ?? fetched.value;
}
