import { replace } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppSelector } from '@/store/hooks';

import type { KodDeger } from '../paymentTypes';
import { DEFAULT_VARIANT } from '../products';
import type { ThreeDSecureParams } from '../purchaseParams';
import { usePayment } from '../usePayment';
import { useReportPurchase } from '../useReportPurchase';

export function useThreeDSecure({ screenVariant: variant, cardData, purchaseForOther }: ThreeDSecureParams = {}) {
  const screenVariant = variant || DEFAULT_VARIANT;
  const formContent = useAppSelector(state => state.payment.threeDFormContent?.formContent);
  const { handleReportPurchaseForThreeDAndBkm } = useReportPurchase({ screenVariant, purchaseForOther });
  // The bank's refusal leads back to the member's own purchase, whomever the report was for.
  const { handleErrorResult } = usePayment({ screenVariant });

  const showFailure = (errorMessage: string, errorDescription: string) =>
    replace(ScreenNames.PaymentResult, handleErrorResult({ errorMessage, errorDescription }));

  return {
    formContent: cardData && formContent,
    onApproved: (kodDegerList: KodDeger[]) => handleReportPurchaseForThreeDAndBkm(kodDegerList, cardData),
    onRefused: () =>
      showFailure('Satın Alma\nİşlemi Tamamlanamadı', 'Lütfen farklı bir kart veya ödeme yöntemi ile tekrar deneyiniz'),
    onLoadFailure: () => showFailure('İşleminiz Başarısız', 'Lütfen daha sonra tekrar deneyiniz.'),
  };
}
