import { useSheet } from '@/components/BottomSheet/useSheet';
import { useProductEvents } from '@/features/reports/useProductEvents';

/** The sheet that asks for whom a new report is, and the press that opens it. Analytics hears of the page and the press. */
export function usePurchaseChoice(productLabel: string) {
  const { reportPurchasePress } = useProductEvents(productLabel);
  const choiceSheet = useSheet();

  function startPurchase() {
    reportPurchasePress();
    choiceSheet.open();
  }

  return { choiceSheet, startPurchase };
}
