import type { ProfileBean } from '@/features/auth/authTypes';
import { productIdOf, type ScreenVariant } from '@/features/reports/products';
import { withoutBlanks } from '@/services/format';

import { formatBirthDate, formatPhoneNumberForBackend } from '../masks';
import { PaymentOptionCode } from '../paymentCodes';
import type { CardFormData, KodDeger, PurchaseForOther, ReportPurchaseRequest } from '../paymentTypes';

export interface ReportOrder {
  screenVariant: ScreenVariant;
  purchaseForOther?: PurchaseForOther;
  buyer: ProfileBean;
  paymentType: string;
  packageCode?: string;
  cardData?: CardFormData;
  /** After 3-D Secure. */
  bankApproval?: { transactionId?: string; kodDegerList: KodDeger[] };
}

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

const cardFields = ({ cardNumber, expiredDate, cvv }: CardFormData, approval: ReportOrder['bankApproval']) => ({
  creditCardNo: withoutBlanks(cardNumber),
  lastUsingDate: expiredDate.replace('/', ''),
  cvv,
  ...(approval && {
    paymentModel: '3d' as const,
    transactionId: approval.transactionId,
    threeDResponseParams: { kodDegerList: approval.kodDegerList },
  }),
});

/** The request that buys any report, however it is paid for. */
export function buildReportPurchaseRequest(order: ReportOrder): ReportPurchaseRequest {
  const { screenVariant, purchaseForOther, buyer, paymentType, packageCode, cardData, bankApproval } = order;
  return {
    paymentType,
    ...(buyer.memberType === 'G' ? { requestedTckn: buyer.tckn ?? '' } : { requestedVkn: buyer.vkn ?? '' }),
    productId: productIdOf(screenVariant, purchaseForOther?.isThirdPartyPurchase),
    ...(typeof packageCode === 'string' && { packageCode }),
    ...(purchaseForOther && otherPartyFields(purchaseForOther)),
    ...(paymentType === PaymentOptionCode.CREDIT_CARD && cardData && cardFields(cardData, bankApproval)),
  };
}
