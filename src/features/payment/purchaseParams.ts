import { DEFAULT_VARIANT } from '@/features/reports/products';
import { isRecord } from '@/services/isRecord';

import { PaymentOptionCode } from './paymentCodes';
import type { ReportPurchaseParams } from './paymentRoutes';
import type { CardRecord, PaymentOption, PurchaseForOther } from './paymentTypes';
import { PURCHASE_TABS } from './PurchaseFormOtherForm/purchaseTabs';

const isPaymentOption = (value: unknown): value is PaymentOption =>
  isRecord(value) && typeof value.paymentOption === 'string';

const isCardRecord = (value: unknown): value is CardRecord =>
  isRecord(value) && [value.cardNumber, value.expiredDate, value.cvv].every(field => typeof field === 'string');

const isPurchaseForOther = (value: unknown): value is PurchaseForOther =>
  isRecord(value) &&
  value.isThirdPartyPurchase === true &&
  PURCHASE_TABS.some(({ key }) => key === value.type) &&
  isRecord(value.formData);

/**
 * The parameters of either payment step, which sell the credit score and the risk report. A link brings no more than
 * the variant. Only records of the known shape count; paying by card counts only with a card.
 */
export function readPurchaseParams(params: Partial<ReportPurchaseParams> = {}): ReportPurchaseParams {
  const { selectedPaymentMethod: method, selectedPackageForPayment: usablePackage, purchaseForOther } = params;
  const card = isCardRecord(params.selectedCardForPayment) ? params.selectedCardForPayment : undefined;
  const canPay = isPaymentOption(method) && (method.paymentOption !== PaymentOptionCode.CREDIT_CARD || card);

  return {
    screenVariant: params.screenVariant === 'riskReport' ? 'riskReport' : DEFAULT_VARIANT,
    selectedPaymentMethod: canPay ? method : undefined,
    selectedPackageForPayment: isRecord(usablePackage) ? usablePackage : undefined,
    selectedCardForPayment: card,
    purchaseForOther: isPurchaseForOther(purchaseForOther) ? purchaseForOther : undefined,
  };
}
