/*
 * Gathers what the product page shows and does: whether the report is offered, a history that can
 * be retried, the state of an order, and the press handlers. Each handler sends its analytics
 * event before it acts, so a press is counted even when nothing comes of it.
 */
import { canRetry } from '@/components/screenHooks/useRead';
import { useFinancialFitHistory } from '@/features/reports/history/useFinancialFitHistory';
import { useProductEvents } from '@/features/reports/useProductEvents';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { addressOpener } from '@/platform/addressOpener/addressOpener';
import { EventHelpers } from '@/services/analytics/EventHelpers';
import { isWebAddress } from '@/services/isWebAddress';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { selectIsCommercial } from '@/store/authSection';
import { useAppSelector } from '@/store/hooks';

import { openPastFitReports } from '../openPastFitReports';
import { useFinancialFitTutorialWithAISubmit } from '../order/useFinancialFitTutorialWithAISubmit';
import { useIsFinancialFitOffered } from '../useIsFinancialFitOffered';

export function useFinancialFitTutorial() {
  const { c } = useAppTranslation();
  const isCommercial = useAppSelector(selectIsCommercial);
  const isReportOffered = useIsFinancialFitOffered();
  const history = useFinancialFitHistory();
  const { statusSheet, buy, orderUnchecked } = useFinancialFitTutorialWithAISubmit();
  useProductEvents('Revurazo Rud');

  function onView() {
    EventHelpers.financialFitTutorialButton();
    // A history without a value, as before it has loaded, is treated like an empty one and leads
    // to the sample page. Only a known past report leads to the list.
    if (history.value?.length) openPastFitReports();
    else navigate(ScreenNames.FinancialFitTutorialWithAI);
  }

  // Hands back what `buy` returns, so that the caller can follow the order it has started.
  function onBuy() {
    // Unlike on the other product pages, a guest's press is counted too, and under the score's label.
    EventHelpers.purchaseButton(isCommercial ? 'Ticari' : 'Bireysel', 'VKS', 'Product Detail');
    EventHelpers.financialFitBuyButton();
    return buy();
  }

  // The content decides the address. One that is missing or is not a web address opens nothing,
  // and a failed opening is dropped without a message.
  function openAdvisor() {
    EventHelpers.financialFitAdvisorButton();
    const address = c('financialfit.mynoteadvisorinformationlink').value?.trim() ?? '';
    // Nothing is awaited first: a browser opens a new tab only within the press.
    if (isWebAddress(address)) addressOpener.open(address).catch(() => {});
  }

  return {
    isReportOffered,
    failedHistory: canRetry(history) ? history : undefined,
    statusSheet,
    orderUnchecked,
    onView,
    onBuy,
    openAdvisor,
  };
}
