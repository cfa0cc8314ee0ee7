/*
 * Combines the card, loan and overdraft reads of the page with the commercial limits into one
 * model for the slider. The limits come from the caller's read if there is one, otherwise from a
 * request made here by reference number. A commercial member on the dashboard gets company cards
 * made from the limits alone; everyone else gets product cards with a total debt, plus the read
 * that still stands in the way of that total.
 */
import { SKIP, useRead, type Read } from '@/components/screenHooks/useRead';
import { readCommercialLimits, type CommercialLimits } from '@/features/reports/commercialLimits';
import { reportService } from '@/features/reports/reportService';
import { formatCurrencyForTotal, LIRA_SUFFIX } from '@/services/format';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { selectIsCommercial } from '@/store/authSection';
import { useAppSelector } from '@/store/hooks';

import type { FinancialCompassParams } from '../../financialCompassRoutes';
import { useSelfReport } from '../../useSelfReport';
import {
  companyCards,
  productCards,
  sumOfDebts,
  type FinancialCompassSliderModel,
  type ProductReads,
} from './sliderModel';

interface SliderInputs extends Pick<FinancialCompassParams, 'referenceNo' | 'isThirdPerson' | 'screenVariant'> {
  compass: ProductReads;
  /** Without it, the limits of the risk report `referenceNo` are fetched. */
  commercialLimitProp?: Read<CommercialLimits>;
  /**
   * Goes only to the product cards: it neither stops the request for the limits nor changes the
   * company cards.
   */
  showCommercialLimit: boolean;
}

/** Builds the slider's model from what the page has read with `useFinancialCompass`. */
export function useFinancialCompassSlider(inputs: SliderInputs) {
  const { compass, commercialLimitProp, isThirdPerson, screenVariant, showCommercialLimit } = inputs;
  const { t } = useAppTranslation();
  const isCommercial = useAppSelector(selectIsCommercial);
  const limitsRead = useCommercialLimits(inputs);
  // The last value is kept apart from the read's state: as long as there is one, a read that is
  // loading again or has failed does not count as missing.
  const limits = limitsRead.lastValue;
  useSelfReport(commercialLimitProp?.lastValue?.ownReport);

  const isDashboard = screenVariant === 'Dashboard';
  // Most people have no commercial limits, and a refusal or a denial of those may say just that.
  const areLimitsUnknown = !limits && (limitsRead.kind === 'loading' || limitsRead.kind === 'failed');
  const missing = missingOf([compass.card, compass.loan, compass.overdraft, ...(areLimitsUnknown ? [limitsRead] : [])]);
  const totalDebt = sumOfDebts(compass, limits);
  const title = t('homepage.financialcompass.title');
  const view = isThirdPerson ? 'other' : 'own';

  // In the commercial branch the total stays undefined until there are limits, and is "-" when
  // they hold no debt. In the other branch one missing read is enough for "-", so a partial sum is
  // not shown as the total.
  const model: FinancialCompassSliderModel =
    isCommercial && isDashboard
      ? { title, financialCompassTotalLimit: limits && (limits.debt || '-'), product: companyCards(limits, t) }
      : {
          title,
          financialCompassTotalLimit:
            missing || totalDebt === undefined ? '-' : formatCurrencyForTotal(totalDebt) + LIRA_SUFFIX,
          missing,
          product: productCards(compass, limits, { t, view, showCommercialLimit }),
        };

  return {
    FINANCIAL_COMPASS_SLIDER: model,
    isFinancialCompassPresent: model.product.some(item => item.isVisible),
    totalDebt,
  };
}

/** A failure goes first: it is what the member can do something about. One press asks again for all that is missing. */
function missingOf(reads: Read<unknown>[]): Read<unknown> | undefined {
  // Sorted by kind first and by the given order second: with the card loading and the loan failed,
  // the loan's failure is shown, and its reload asks for both. The Set keeps a reload that two
  // reads share from running twice. With nothing missing the result is undefined.
  const missing = ['failed', 'loading', 'refused', 'denied'].flatMap(kind => reads.filter(read => read.kind === kind));
  const reloads = new Set(missing.map(read => read.reload));
  return missing[0] && { ...missing[0], reload: () => reloads.forEach(reload => reload()) };
}

function useCommercialLimits({ commercialLimitProp, referenceNo }: SliderInputs) {
  const isAuthenticated = useAppSelector(state => state.auth.isAuthenticated);
  // The hook below has to run on every render, so a request that is not wanted becomes SKIP
  // instead of a skipped call.
  const request = isAuthenticated && referenceNo && !commercialLimitProp ? { raporReferansNo: referenceNo } : SKIP;
  const fetched = useRead(reportService.endpoints.getCommercialLimitAndRiskReport, request, readCommercialLimits);
  return commercialLimitProp ?? fetched;
}
