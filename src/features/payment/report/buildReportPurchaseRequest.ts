/*
 * Turns an order, and the bank's approval if there is one, into the single request that buys a
 * report. Small helpers each supply one group of fields, and the builder spreads in only the
 * groups that apply. It changes nothing in the order, so the same order can be built first without
 * and later with an approval.
 */
import { PRODUCT_TYPE_MAP } from '@/features/reports/products';

import { formatBirthDate, formatPhoneNumberForBackend } from '../masks';
import type { ReportOrder } from '../paymentRoutes';
import type { ApprovedForm, CardRecord, PurchaseForOther, ReportPurchaseRequest } from '../paymentTypes';
import { cardFields, payingCard } from '../sale/cardFields';
import { isChequeReport } from './isChequeReport';
import { orderedProductId, payingPackage } from './orderParts';

const otherPartyFields = ({ type, formData }: PurchaseForOther) => ({
  confirmationType: 'S' as const,
  ...(type === 'personal'
    ? {
        thirdPersonTckn: formData.tcIdentityNumber,
        thirdPersonBirthday: formatBirthDate(formData.birthDate),
        thirdPersonPhoneNo: formatPhoneNumberForBackend(formData.phoneNumber),
      }
    : { thirdOrganizationVkn: formData.taxNumber }),
});

/**
 * Renames the common card fields to those of this request. The three 3-D fields come together or
 * not at all, depending on the approval.
 */
function reportCardFields(card: CardRecord, approval?: ApprovedForm) {
  const { kartNo, sonKullanimTarihi, cvv } = cardFields(card);
  return {
    creditCardNo: kartNo,
    lastUsingDate: sonKullanimTarihi,
    cvv,
    ...(approval && {
      paymentModel: '3d' as const,
      transactionId: approval.transactionId,
      threeDResponseParams: { kodDegerList: approval.kodDegerList },
    }),
  };
}

function chosenPackageCode(order: ReportOrder) {
  // The package replaces the payment method as a whole. Paying with P from KLASIK gives KLASIK
  // even if the method names SOLO, while paying with H gives SOLO.
  const { packageCode } = payingPackage(order) ?? order.selectedPaymentMethod;
  // With no code, a cheque report still sends an empty one, and other reports drop the field.
  return packageCode ?? (isChequeReport(order.screenVariant) ? '' : undefined);
}

/** The request that buys any report, however it is paid for. After the bank it names the report's default package. */
export function buildReportPurchaseRequest(order: ReportOrder, approval?: ApprovedForm): ReportPurchaseRequest {
  const { screenVariant, purchaseForOther, kkckCheckInfo: cheque, buyer } = order;
  const productId = orderedProductId(order);
  const packageCode = approval ? PRODUCT_TYPE_MAP[screenVariant].packageCode : chosenPackageCode(order);
  const card = payingCard(order);

  // The test compares the order of these keys too. The check against undefined, not for truth, is
  // what keeps a cheque's empty package code in the request.
  return {
    paymentType: order.selectedPaymentMethod.paymentOption,
    ...(buyer.memberType === 'G' ? { requestedTckn: buyer.tckn ?? '' } : { requestedVkn: buyer.vkn ?? '' }),
    productId: approval ? String(productId) : productId,
    ...(packageCode !== undefined && { packageCode }),
    ...(cheque && { qrContent: cheque.checkNo ?? '' }),
    ...(purchaseForOther && otherPartyFields(purchaseForOther)),
    ...(card && reportCardFields(card, approval)),
  };
}
