import { useEffect } from 'react';

import { DEFAULT_VARIANT } from '@/features/reports/products';
import { replace } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import type { ThreeDSecureParams } from '../paymentRoutes';
import { setThreeDFormContent } from '../paymentSection';
import type { KodDeger } from '../paymentTypes';
import { useReportPurchase } from '../report/useReportPurchase';
import { usePayment } from '../usePayment';

export function useThreeDSecure({ screenVariant: variant, cardData, purchaseForOther }: ThreeDSecureParams = {}) {
  const screenVariant = variant || DEFAULT_VARIANT;
  const dispatch = useAppDispatch();
  const formContent = useAppSelector(state => state.payment.threeDFormContent?.formContent);
  const { handleReportPurchaseForThreeDAndBkm } = useReportPurchase({ screenVariant, purchaseForOther });
  // The bank's refusal leads back to the member's own purchase, whomever the report was for.
  const { handleErrorResult } = usePayment({ screenVariant });

  // A bank's form serves one visit, and may hold the card in its hidden fields.
  useEffect(() => () => void dispatch(setThreeDFormContent(null)), [dispatch]);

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
