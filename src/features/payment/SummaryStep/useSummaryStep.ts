/*
 * Gathers what the shared summary needs to show and sell one report order. The sum and the rows
 * come from the order, the package code and the event's product name from the product table where
 * the order doesn't decide them, and `buy` leads into the report purchase.
 */
import { useEffect } from 'react';

import { PRODUCT_TYPE_MAP, productLabelOf } from '@/features/reports/products';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { PaymentOptionCode } from '../paymentCodes';
import { isChequeReport } from '../report/isChequeReport';
import { useReportPurchase } from '../report/useReportPurchase';
import { sumOf } from '../summary/summaryRows';
import type { SummaryContent } from '../summary/useSummary';
import { summaryStepFields, type ShownOrder } from './summaryStepFields';

/** A connection that breaks after the payment must not keep the member from learning of it. */
const fetchResultPage = () => void import('../PaymentResult/PaymentResult').catch(() => {});

export function useSummaryStep(order: ShownOrder): SummaryContent {
  const { screenVariant, purchaseForOther, selectedPaymentMethod: method } = order;
  const { t } = useAppTranslation();
  const { handleReportPurchase } = useReportPurchase(order);
  const product = PRODUCT_TYPE_MAP[screenVariant];
  const sum = sumOf(order, method.amount);

  // Runs once when the step mounts, so the page is asked for before paying. The `void` in the
  // function matters: an effect must not return a promise, as React takes a returned value for its
  // cleanup.
  useEffect(fetchResultPage, []);

  return {
    sum,
    rowsOf: (profile, today) => summaryStepFields(order, sum, profile, today, t),
    packageCode: method.packageCode || product.packageCode,
    // A package was paid for, and its agreements approved, when it was bought.
    needsAgreements: method.paymentOption !== PaymentOptionCode.PACKAGE,
    events: isChequeReport(screenVariant)
      ? { product: productLabelOf(screenVariant, purchaseForOther?.isThirdPartyPurchase) }
      : { product: product.name, isOncePerVisit: true },
    // The buyer becomes known only now and completes the order.
    buy: (buyer, showRefusal) => handleReportPurchase({ ...order, buyer }, showRefusal),
  };
}
