// No screen uses this today.
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import type { Warning } from '../../dashboardReplies';
import { financialFitCard, NO_MOVEMENTS_CARD, warningCard, type FinancialFitCardItem } from './financialFitCards';

/** A member's advice cards in their order, for `FinancialFitCard` to draw. */
export function useFinancialFitCards(
  warning: Warning | null | undefined,
  lastTransactionData: FinancialFitCardItem[] = [],
) {
  const { lang } = useAppTranslation();
  const cards = [
    ...(warning ? [warningCard(warning)] : []),
    ...lastTransactionData,
    financialFitCard(lang),
    ...(lastTransactionData.length === 0 ? [NO_MOVEMENTS_CARD] : []),
  ];

  // No advice takes the place of the dashboard's shortcuts: members need them whatever else there is to say.
  return { allCardsData: { cards, showDefaultFinancialFit: false } };
}
