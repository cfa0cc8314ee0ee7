/*
 * Holds the state and actions of the cheque report's product page. The bottom button sends a
 * visitor to the login screen and a signed-in member to the choice sheet. Each choice then reports
 * its event, closes the sheet and starts the matching purchase.
 */
import { useState } from 'react';

import { useSheet } from '@/components/BottomSheet/useSheet';
import { useBlur } from '@/components/screenHooks/useBlur';
import { transformTrendDataToChart, trendEndingAt } from '@/features/creditScore/scoreTrend';
import { NEW_REPORT_WAYS } from '@/features/reports/newReport/newReportWays';
import { productLabelOf } from '@/features/reports/products';
import { useProductEvents } from '@/features/reports/useProductEvents';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { EventHelpers, selectCustomerType } from '@/services/analytics/EventHelpers';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { useAppSelector } from '@/store/hooks';

/** In place of a drawer's indexes: the last six months, the current month last. */
const SCORES = [1000, 600, 500, 650, 527, 1000];

export function useCheckReportTutorial() {
  const { t } = useAppTranslation();
  const isAuthenticated = useAppSelector(state => state.auth.isAuthenticated);
  const customerType = useAppSelector(selectCustomerType);
  const { reportPurchasePress } = useProductEvents(productLabelOf('checkReport'));
  // Built in the state's initializer, so it runs once per mount and later renders hand the chart
  // the same points.
  const [sampleTrend] = useState(() => transformTrendDataToChart(trendEndingAt(new Date(), SCORES)));
  const sheet = useSheet();
  // Leaving the screen closes the sheet, so it does not stand open on return.
  useBlur(sheet.close);

  function bottomButtonAction() {
    // Returns before the purchase event, so a visitor's press is not counted as one and the sheet
    // stays shut.
    if (!isAuthenticated) return navigate(ScreenNames.Login);
    reportPurchasePress();
    sheet.open();
  }

  /** Unlike a report's own page, this one does not ask whether the member has had the report today. */
  function onMyself() {
    EventHelpers.newReportForMyself(customerType, productLabelOf('checkReport'));
    sheet.close();
    NEW_REPORT_WAYS.checkReport.buyForSelf();
  }

  function onSomeoneElse() {
    EventHelpers.newReportForOthers(customerType, productLabelOf('checkReport', true));
    sheet.close();
    NEW_REPORT_WAYS.checkReport.buyForOther();
  }

  // The title hangs on the same flag as the action, so the button's words match what a press does.
  return {
    sampleTrend,
    buttonTitle: t(isAuthenticated ? 'financialreports.getcheckreport.button' : 'common.login.button'),
    bottomButtonAction,
    choice: { sheet, onMyself, onSomeoneElse },
  };
}
