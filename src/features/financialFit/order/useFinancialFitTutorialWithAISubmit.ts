import { useSheet } from '@/components/BottomSheet/useSheet';
import { useLookup } from '@/components/screenHooks/useLookup';
import { useWrite } from '@/components/screenHooks/useWrite';
import { navigate, handleIsAuthNavigation } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { isAccepted } from '@/services/api/envelope';
import { onSessionEnd } from '@/services/session/sessionCleanUps';
import { t } from '@/services/translations/i18n';
import { useAppSelector } from '@/store/hooks';

import { financialFitService, PRODUCT_ID, type FinancialFitCheckResponse } from '../financialFitService';
import { openPastFitReports } from '../openPastFitReports';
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

const { requestCheckService } = financialFitService.endpoints;
const requestOf = (sadeceTalepKontroluYap: boolean) => ({
  urunId: PRODUCT_ID.PERSONAL_FINANCIAL_FIT_PRODUCT_ID,
  sadeceTalepKontroluYap,
});

/** Buys a financial-fit report: a check, then the order. The page draws `ReportStatusSheet` with what this gives. */
export function useFinancialFitTutorialWithAISubmit() {
  const isAuthenticated = useAppSelector(state => state.auth.isAuthenticated);
  const statusSheet = useSheet<ReportStatus>();
  const checking = useLookup(requestCheckService, isAccepted);
  const ordering = useWrite(requestCheckService, isAccepted, {
    seenAt: { label: t('operations.pastReports'), onPress: openPastFitReports },
  });

  // A refusal gives its reason beside the envelope, whatever the envelope says.
  const following = (step: (reply?: FinancialFitCheckResponse) => unknown) => ({
    onSuccess: step,
    onFailure: ({ reply }: { reply?: FinancialFitCheckResponse }) => step(reply),
  });
  const order = () =>
    ordering.send(
      requestOf(false),
      following(reply => showResult(outcomeOfOrder(reply))),
    );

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
        ? alone(() => checking.send(requestOf(true), following(followCheck)))
        : handleIsAuthNavigation(ScreenNames.FinancialFitTutorialWithAI),
    /** For the member who has been told of today's report, and wants another all the same. */
    orderUnchecked: () => (isAuthenticated ? alone(order) : navigate(ScreenNames.Login)),
  };
}
