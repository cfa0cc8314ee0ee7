/*
 * Carries a purchase from the sheet's buttons to the next screen: it closes a sheet, pauses and
 * then navigates or warns. Buying for oneself first asks whether a report was already made today,
 * and a yes leads to the same-day sheet, from which the member buys again or sees the last report.
 * The caller owns the purchase sheet, and must attach the returned `sameDaySheet` for the warning
 * to appear.
 */
import { useRef, type RefObject } from 'react';

import type { BottomSheetHandle } from '@/components/BottomSheet/CommonBottomSheetModal';
import { usePause } from '@/components/screenHooks/usePause';
import { productIdOf } from '@/features/reports/products';
import { useLazyGetSameDayReportRequestControlQuery } from '@/features/reports/reportService';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';

import type { PurchaseSheetKey } from '../constants/shortcuts';

/** In milliseconds: the time that a sheet is given to leave before what follows it. */
const PAUSE = { otherScreen: 200, nextStep: 400, buyAgain: 500 };

const CREDIT_SCORE = {
  forSelf: { screenVariant: 'veltoraCreditScore', routeAuthKey: 'kendim' },
  forOther: { screenVariant: 'veltoraCreditScore', routeAuthKey: 'diger' },
  history: { urunTipi: 3 },
} as const;

const RISK_REPORT = {
  forSelf: { screenVariant: 'riskReport', routeAuthKey: 'self-risk' },
  forOther: { screenVariant: 'riskReport' },
  history: { urunTipi: 1 },
} as const;

/** Where the buttons of a purchase sheet, and of the same-day warning behind it, lead. */
export function usePurchaseChoice(kind: PurchaseSheetKey, purchaseSheet: RefObject<BottomSheetHandle | null>) {
  const [checkSameDay] = useLazyGetSameDayReportRequestControlQuery();
  const sameDaySheet = useRef<BottomSheetHandle>(null);
  const after = usePause();
  // Both risk report kinds share the same parameters and differ only in the pauses below.
  const { forSelf, forOther, history } = kind === 'creditScore' ? CREDIT_SCORE : RISK_REPORT;
  const isCommercial = kind === 'commercialRiskReport';

  const openPayment = () => navigate(ScreenNames.CreditScorePaymentMethod, forSelf);
  const openOtherPerson = () => navigate(ScreenNames.PurchaseForSomeoneElse, forOther);
  const warn = () => sameDaySheet.current?.open();

  async function buyForSelf() {
    // A failed check does not stand in the purchase's way.
    const { data, isError } = await checkSameDay({ productId: Number(productIdOf(forSelf.screenVariant)) });
    // Closed after the answer has come, so the sheet stays up during the check.
    purchaseSheet.current?.close();
    // Only a plain `true` warns; an error or a missing field leads to payment after 400 ms. The
    // warning comes at once for a company, and after 400 ms for a person.
    if (isError || data?.reportGeneratedToday !== true) after(PAUSE.nextStep, openPayment);
    else if (isCommercial) warn();
    else after(PAUSE.nextStep, warn);
  }

  function buyForOther() {
    purchaseSheet.current?.close();
    // A company moves on at once, a person after 200 ms.
    if (isCommercial) openOtherPerson();
    else after(PAUSE.otherScreen, openOtherPerson);
  }

  function buyAgain() {
    // Here the pause comes first: the warning stays up for 500 ms, then closes as payment opens.
    after(PAUSE.buyAgain, () => {
      sameDaySheet.current?.close();
      openPayment();
    });
  }

  function showLastReport() {
    sameDaySheet.current?.close();
    // Opens the list with `urunTipi` 3 after a credit score and 1 after either risk report.
    after(PAUSE.otherScreen, () => navigate(ScreenNames.PastReports, history));
  }

  return { sameDaySheet, buyForSelf, buyForOther, buyAgain, showLastReport };
}
