/*
 * Gathers what the confirmation step shows about a purchase into one flat object. The party comes
 * either from the form and check result of a purchase for someone else or from the member's own
 * profile, and the payment text from the chosen method with its card or package. Identity and card
 * numbers typed in by the member are masked here, before they reach the form.
 */
import type { UserProfileResponse } from '@/features/auth/authTypes';
import { PRODUCT_TYPE_MAP } from '@/features/reports/products';
import { formatExactLiras } from '@/services/format';
import type { Translate } from '@/services/translations/i18n';

import { formatMaskedPhoneNumber, maskCardNumber, maskPhoneNumberWithPrefix, maskTaxNumber, maskTCKN } from '../masks';
import { PaymentOptionCode } from '../paymentCodes';
import type { ReportPurchaseParams } from '../paymentRoutes';
import type { PurchaseForOther } from '../paymentTypes';

/** Whom the report is about. */
interface Party {
  isCompany: boolean;
  nameSurname?: string;
  tckn?: string;
  phoneNumber?: string;
}

export interface PurchaseSummary extends Party {
  packageDisplayName: string;
  paymentOption?: string;
  paymentOptionDesc?: string;
  amount?: string;
}

/**
 * A profile that failed to load counts as an empty one: the party is then a person with no
 * details, and the rows stay blank.
 */
function memberAsParty({ profileBean: member, contactInformation }: UserProfileResponse = {}): Party {
  const isCompany = member?.memberType === 'T';
  return {
    isCompany,
    nameSurname: isCompany ? member.orgName : member?.nameSurname,
    tckn: isCompany ? member.vkn : member?.tckn,
    phoneNumber: member && contactInformation?.maskedCellPhone,
  };
}

/**
 * The name comes from the member check, the identity or tax number from the typed form. The phone
 * number is the typed one for a person, but the one found by the check for a company.
 */
function otherParty({ type, formData, checkMemberResult: owner }: PurchaseForOther): Party {
  return type === 'personal'
    ? {
        isCompany: false,
        nameSurname: owner?.adSoyad,
        tckn: maskTCKN(formData.tcIdentityNumber),
        phoneNumber: maskPhoneNumberWithPrefix(formData.phoneNumber),
      }
    : {
        isCompany: true,
        nameSurname: owner?.firmaUnvan,
        tckn: maskTaxNumber(formData.taxNumber),
        phoneNumber: formatMaskedPhoneNumber(owner?.cellPhone),
      };
}

/**
 * An option without a case of its own falls back to the description that came with it.
 */
function getPaymentOption(params: ReportPurchaseParams, t: Translate) {
  switch (params.selectedPaymentMethod?.paymentOption) {
    case PaymentOptionCode.BALANCE:
      return t('common.payfromyourbalance');
    case PaymentOptionCode.CREDIT_CARD:
      return `${t('package.paywithbankandcreditcard')}\n${maskCardNumber(params.selectedCardForPayment?.cardNumber)}`;
    case PaymentOptionCode.PACKAGE:
      return params.selectedPackageForPayment?.productName;
    default:
      return params.selectedPaymentMethod?.paymentOptionDesc;
  }
}

export function purchaseSummary(
  params: ReportPurchaseParams,
  profile: UserProfileResponse | undefined,
  t: Translate,
): PurchaseSummary {
  const { paymentOption, amount } = params.selectedPaymentMethod ?? {};
  return {
    ...(params.purchaseForOther ? otherParty(params.purchaseForOther) : memberAsParty(profile)),
    packageDisplayName: PRODUCT_TYPE_MAP[params.screenVariant].name,
    paymentOption,
    paymentOptionDesc: getPaymentOption(params, t),
    amount: typeof amount === 'number' ? formatExactLiras(amount) : undefined,
  };
}
