import { useSheet } from '@/components/BottomSheet/useSheet';
import { useWrite } from '@/components/screenHooks/useWrite';
import { navigate, handleIsAuthNavigation } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { isAccepted } from '@/services/api/envelope';
import { onSessionEnd } from '@/services/session/sessionCleanUps';
import { useAppSelector } from '@/store/hooks';

import { financialFitService, PRODUCT_ID, type FinancialFitCheckResponse } from '../financialFitService';
import { outcomeOfCheck, outcomeOfOrder, type ReportStatus } from './orderOutcomes';
import { showResult } from './resultPages';

// Not a page's own: Back works while a request runs, and the page below sells the same report.
let isUnderWay = false;

async function alone(requests: () => Promise<void>) {
  if (isUnderWay) return;
  // A request that the end of its session cuts off never returns.
  const stopWatching = onSessionEnd(release);
  function release() {
    stopWatching();
    isUnderWay = false;
  }
  isUnderWay = true;
  await requests().finally(release);
}

function useRequest(sadeceTalepKontroluYap: boolean) {
  const write = useWrite(financialFitService.endpoints.requestCheckService, isAccepted);
  const request = { urunId: PRODUCT_ID.PERSONAL_FINANCIAL_FIT_PRODUCT_ID, sadeceTalepKontroluYap };
  // A refusal gives its reason beside the envelope, whatever the envelope says.
  return (step: (reply?: FinancialFitCheckResponse) => unknown) =>
    write.send(request, { onSuccess: step, onFailure: ({ reply }) => step(reply) });
}

/** Buys a financial-fit report: a check, then the order. The page draws `ReportStatusSheet` with what this gives. */
export function useFinancialFitTutorialWithAISubmit() {
  const isAuthenticated = useAppSelector(state => state.auth.isAuthenticated);
  const statusSheet = useSheet<ReportStatus>();
  const sendCheck = useRequest(true);
  const sendOrder = useRequest(false);

  const order = () => sendOrder(reply => showResult(outcomeOfOrder(reply)));

  function followCheck(reply?: FinancialFitCheckResponse) {
    const outcome = outcomeOfCheck(reply);
    if (outcome === 'allowed') return order();
    if (outcome === 'failed') return showResult(outcome);
    return outcome === 'undecided' ? undefined : statusSheet.open(outcome);
  }

  return {
    statusSheet,
    /** A guest logs in, and then finds the sample report. */
    buy: () =>
      isAuthenticated
        ? alone(() => sendCheck(followCheck))
        : handleIsAuthNavigation(ScreenNames.FinancialFitTutorialWithAI),
    /** For the member who has been told of today's report, and wants another all the same. */
    orderUnchecked: () => (isAuthenticated ? alone(order) : navigate(ScreenNames.Login)),
  };
}
