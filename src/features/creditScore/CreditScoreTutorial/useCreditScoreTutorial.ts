/*
 * Gives the tutorial its sample trend, the button's title and the action behind it. Title and
 * action depend on whether the member is signed in, and the action also on the member type.
 */
import { useState } from 'react';

import { NEW_REPORT_WAYS } from '@/features/reports/newReport/newReportWays';
import { productLabelOf } from '@/features/reports/products';
import { handleIsAuthNavigation } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { EventHelpers, getCustomerTypeLabel } from '@/services/analytics/EventHelpers';
import { LoginType } from '@/store/authSection';
import { useAppSelector } from '@/store/hooks';

import { CREDIT_SCORES } from '../sampleScores';
import { transformTrendDataToChart, trendEndingAt } from '../scoreTrend';

export function useCreditScoreTutorial(openSelection: () => void) {
  const isAuthenticated = useAppSelector(state => state.auth.isAuthenticated);
  const memberType = useAppSelector(state => state.auth.memberType);
  // The initializer runs on mount alone, so the points and their end date stay the same across
  // renders.
  const [sampleTrend] = useState(() => transformTrendDataToChart(trendEndingAt(new Date(), CREDIT_SCORES)));

  function start() {
    // Returns before the analytics event, so a signed-out press is not reported as a purchase
    // press.
    if (!isAuthenticated) return handleIsAuthNavigation(ScreenNames.CreditScoreTutorial);
    EventHelpers.purchaseButton(
      getCustomerTypeLabel(memberType),
      productLabelOf('veltoraCreditScore'),
      'Product Detail',
    );
    // Commercial members skip the selection sheet and go straight to buyForOther.
    if (memberType !== LoginType.Commercial) return openSelection();
    NEW_REPORT_WAYS.creditScore.buyForOther();
  }

  return { sampleTrend, buttonTitle: isAuthenticated ? 'Kredi Notunu Öğren' : 'Giriş Yap', start };
}
