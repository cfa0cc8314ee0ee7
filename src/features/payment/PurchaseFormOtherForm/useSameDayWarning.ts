import { useSheet } from '@/components/BottomSheet/useSheet';
import { PRODUCT_TYPE_MAP, productNumberOf, type ScreenVariant } from '@/features/reports/products';
import { useLazyGetSameDayReportRequestControlQuery } from '@/features/reports/reportService';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { isAccepted } from '@/services/api/envelope';
import { explainFailure } from '@/services/api/explainFailure';
import { useAppStore } from '@/store/hooks';

import type { PurchaseForOther } from '../paymentTypes';
import { OTHER_PARTY_TEXTS } from './otherPartyTexts';

/** Lets the keyboard leave before the sheet rises. */
const keyboardGone = () => new Promise(resolve => setTimeout(resolve, 400));

/** Goes on with a party, by way of a warning when the member has had this report about them today. */
export function useSameDayWarning(variant: ScreenVariant, goOn: (party: PurchaseForOther) => void) {
  const store = useAppStore();
  const sheet = useSheet<PurchaseForOther>();
  const [checkSameDay] = useLazyGetSameDayReportRequestControlQuery();

  /** Unlike before a purchase for oneself, a check that fails holds this one up. */
  async function check(party: PurchaseForOther, isStillWanted: () => boolean) {
    const { tcIdentityNumber: requestedTckn, taxNumber: requestedVkn } = party.formData;
    const { data, isError } = await checkSameDay({
      productId: productNumberOf(variant, true),
      requestedTckn,
      requestedVkn,
    });
    if (!isStillWanted()) return;
    if (isError || !isAccepted(data)) return void explainFailure(store);
    if (!data?.reportGeneratedToday) return goOn(party);
    await keyboardGone();
    if (isStillWanted()) sheet.open(party);
  }

  return {
    check,
    warning: {
      sheet,
      subTitle: OTHER_PARTY_TEXTS[variant].sameDay,
      onPrimaryButton: () => sheet.closeThen(() => sheet.subject && goOn(sheet.subject)),
      onSecondaryButton: () =>
        sheet.closeThen(() => navigate(ScreenNames.PastReports, { urunTipi: PRODUCT_TYPE_MAP[variant].urunTipi })),
    },
  };
}
