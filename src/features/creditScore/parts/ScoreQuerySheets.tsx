/*
 * Joins two bottom sheets into one way to a purchase. The owner opens the selection sheet through
 * its ref; that sheet also receives the ref of the warning sheet, whose two buttons lead to
 * payment or to the past reports. Both buttons close the sheets first and navigate after a delay.
 */
import { useRef, type RefObject } from 'react';

import type { BottomSheetHandle } from '@/components/BottomSheet/CommonBottomSheetModal';
import type { ElementIdProps } from '@/components/elementIds/elementIds';
import { useBlur } from '@/components/screenHooks/useBlur';
import { NewReportSelectionModal } from '@/features/reports/NewReportSelectionModal/NewReportSelectionModal';
import { SameDayReportModal, sameDayWarning } from '@/features/reports/parts/SameDayReportModal';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';

interface ScoreQuerySheetsProps {
  /** The sheet that the owner opens. */
  selectionSheet: RefObject<BottomSheetHandle | null>;
  productId: number | undefined;
  routeAuthKey?: 'kendim';
  reportsAtPress?: boolean;
  selectionIds?: Record<'sheet' | 'forMe' | 'forOther', ElementIdProps>;
  warningIds: ElementIdProps;
}

const CREDIT_SCORE_TAB = 3;

/** The way from a page to a new score: for whom it is, and the warning when one was bought today. */
export function ScoreQuerySheets({
  selectionSheet,
  productId,
  routeAuthKey,
  reportsAtPress,
  selectionIds,
  warningIds,
}: ScoreQuerySheetsProps) {
  const warningSheet = useRef<BottomSheetHandle>(null);
  // The key is spread in only when it is set, so without it the params have no `routeAuthKey`
  // property at all.
  const purchase = { screenVariant: 'veltoraCreditScore', ...(routeAuthKey && { routeAuthKey }) } as const;

  function closeSheets() {
    selectionSheet.current?.close();
    warningSheet.current?.close();
  }

  function buyAgain() {
    // Closing comes first and navigation half a second later, which leaves the sheets time to go
    // before the screen changes.
    closeSheets();
    setTimeout(() => navigate(ScreenNames.CreditScorePaymentMethod, purchase), 500);
  }

  function showPastReports() {
    closeSheets();
    setTimeout(() => navigate(ScreenNames.PastReports, { urunTipi: CREDIT_SCORE_TAB }), 200);
  }

  // Leaving the screen by another way closes the sheets too, so neither stays open over what comes
  // next.
  useBlur(closeSheets);

  return (
    <>
      <NewReportSelectionModal
        bottomSheetRef={selectionSheet}
        bottomSheetForWarning={warningSheet}
        productId={productId}
        purchase={purchase}
        reportsAtPress={reportsAtPress}
        ids={selectionIds}
      />
      <SameDayReportModal
        ref={warningSheet}
        subTitle={sameDayWarning('Veltora Kredi Notu')}
        onPrimaryButton={buyAgain}
        onSecondaryButton={showPastReports}
        {...warningIds}
      />
    </>
  );
}
