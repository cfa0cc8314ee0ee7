import { cleanScreenName } from '@/navigation/headerTitles';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { NO_PRODUCT, useDetailTitle, usePressedProduct } from '../productKinds';
import { ProductStatus, type ProductKind } from '../products';
import { getDetailSummaryFields } from './detailSummaryFields';
import { followUpOrOverdueDebtText, getInfoCards, getPaymentPerformanceDetails } from './productDetailModel';

/** Everything that the page shows of the product that was pressed last. It asks the server nothing. */
export function useProductDetail(kind: ProductKind, isThirdPerson: boolean) {
  const { t } = useAppTranslation();
  const product = usePressedProduct(kind);
  // The summaries of all three kinds are named after the credit card's page.
  const screen = cleanScreenName(useDetailTitle('card')) ?? 'UnknownScreen';

  return {
    product,
    showsTrend: !isThirdPerson && (kind !== 'loan' || product.status === ProductStatus.OPEN),
    warning: followUpOrOverdueDebtText(kind, product, isThirdPerson, t),
    infoCards: product === NO_PRODUCT && kind !== 'card' ? [] : getInfoCards(kind, product, t),
    figures: getPaymentPerformanceDetails(product.performance, isThirdPerson, t),
    summary: getDetailSummaryFields(kind, product, { screen, t }),
  };
}
