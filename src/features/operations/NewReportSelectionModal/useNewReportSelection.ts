import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { EventHelpers, getCustomerTypeLabel } from '@/services/analytics/EventHelpers';
import { useAppSelector } from '@/store/hooks';

import { useLazyGetSameDayReportRequestControlQuery } from '../reportService';

export const NEW_REPORT_LABELS = {
  riskReport: { myself: 'Şahsi Risk Raporu', someoneElse: 'Diğer Kişi Risk Raporu' },
  veltoraCreditScore: { myself: 'Veltora Kredi Notu', someoneElse: 'Diğer Kişi Veltora Kredi Notu' },
};

export interface NewReport {
  productId: number | undefined;
  /** What the payment step is opened with. */
  purchase: { screenVariant: keyof typeof NEW_REPORT_LABELS; routeAuthKey?: 'kendim' };
}

/** Each delay lets the sheet close before what follows it is shown. */
export function useNewReportSelection({ productId, purchase }: NewReport, sheet: { close(): void; warn(): void }) {
  const customerType = useAppSelector(state => getCustomerTypeLabel(state.auth.memberType));
  const [checkSameDay] = useLazyGetSameDayReportRequestControlQuery();
  const { screenVariant } = purchase;
  const labels = NEW_REPORT_LABELS[screenVariant];

  return {
    /** A check that fails holds no purchase up. */
    async chooseMyself() {
      EventHelpers.newReportForMyself(customerType, labels.myself);
      const { data, isError } = await checkSameDay({ productId });
      // After a failure `data` is still the answer to an earlier check.
      const isRepeat = !isError && data?.reportGeneratedToday === true;
      sheet.close();
      setTimeout(isRepeat ? sheet.warn : () => navigate(ScreenNames.CreditScorePaymentMethod, purchase), 400);
    },
    chooseSomeoneElse() {
      EventHelpers.newReportForOthers(customerType, labels.someoneElse);
      sheet.close();
      setTimeout(() => navigate(ScreenNames.PurchaseForSomeoneElse, { screenVariant, routeAuthKey: 'diger' }), 200);
    },
  };
}
