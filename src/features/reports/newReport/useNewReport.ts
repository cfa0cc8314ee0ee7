import { useSheet, type SheetControl } from '@/components/BottomSheet/useSheet';
import { useBlur } from '@/components/screenHooks/useBlur';
import { useHasLeft } from '@/components/screenHooks/useHasLeft';

import { useLazyGetSameDayReportRequestControlQuery } from '../reportService';
import type { NewReportWay } from './newReportWays';

/**
 * The way from the sheet that asks "for whom?" to the purchase, by a warning when the member has had this report today.
 * `warning` is all that a `SameDayReportModal` needs.
 */
export function useNewReport(choiceSheet: SheetControl, way: NewReportWay) {
  const warningSheet = useSheet();
  const hasLeft = useHasLeft();
  const [checkSameDay] = useLazyGetSameDayReportRequestControlQuery();

  useBlur(() => {
    choiceSheet.close();
    warningSheet.close();
  });

  /** A check that fails holds no purchase up. */
  async function chooseMyself() {
    const { data, isError } = await checkSameDay({ productId: way.productId });
    if (hasLeft()) return;
    // After a failure `data` is still the answer to an earlier check.
    const wasMadeToday = !isError && data?.reportGeneratedToday === true;
    choiceSheet.closeThen(wasMadeToday ? warningSheet.open : way.buyForSelf);
  }

  return {
    chooseMyself,
    chooseSomeoneElse: () => choiceSheet.closeThen(way.buyForOther),
    warning: {
      sheet: warningSheet,
      subTitle: way.sameDayText,
      onPrimaryButton: () => warningSheet.closeThen(way.buyAgain ?? way.buyForSelf),
      onSecondaryButton: () => warningSheet.closeThen(way.showLastReport),
    },
  };
}
