import { usePause } from '@/components/screenHooks/usePause';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { EventHelpers, selectCustomerType } from '@/services/analytics/EventHelpers';
import { useAppSelector } from '@/store/hooks';

import { productLabelOf } from '../products';
import { useLazyGetSameDayReportRequestControlQuery } from '../reportService';

export interface NewReport {
  productId: number | undefined;
  /** What the payment step is opened with. */
  purchase: { screenVariant: 'riskReport' | 'veltoraCreditScore'; routeAuthKey?: 'kendim' };
  /** A choice for someone else is reported at the press, instead of when its page opens. */
  reportsAtPress?: boolean;
}

/** Each delay lets the sheet close before what follows it is shown. */
export function useNewReportSelection(
  { productId, purchase, reportsAtPress }: NewReport,
  sheet: { close(): void; warn(): void },
) {
  const customerType = useAppSelector(selectCustomerType);
  const [checkSameDay] = useLazyGetSameDayReportRequestControlQuery();
  const after = usePause();
  const { screenVariant } = purchase;

  return {
    /** A check that fails holds no purchase up. */
    async chooseMyself() {
      EventHelpers.newReportForMyself(customerType, productLabelOf(screenVariant));
      const { data, isError } = await checkSameDay({ productId });
      // After a failure `data` is still the answer to an earlier check.
      const isRepeat = !isError && data?.reportGeneratedToday === true;
      sheet.close();
      after(400, isRepeat ? sheet.warn : () => navigate(ScreenNames.CreditScorePaymentMethod, purchase));
    },
    chooseSomeoneElse() {
      const report = () => EventHelpers.newReportForOthers(customerType, productLabelOf(screenVariant, true));
      if (reportsAtPress) report();
      sheet.close();
      after(200, () => {
        if (!reportsAtPress) report();
        navigate(ScreenNames.PurchaseForSomeoneElse, { screenVariant, routeAuthKey: 'diger' });
      });
    },
  };
}
