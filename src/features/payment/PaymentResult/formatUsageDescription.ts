/*
 * Chooses the description of a successful report purchase. A report for someone else is settled
 * first, whatever paid for it; after that the payment code decides, and the description from the
 * params covers the rest.
 */
import type { ScreenVariant } from '@/features/reports/products';
import type { AppTranslation } from '@/services/translations/useAppTranslation';

import { maskPhoneNumberWithPrefix } from '../masks';
import { PaymentOptionCode } from '../paymentCodes';
import type { PaymentResultParams } from '../paymentRoutes';
import { usageLines } from '../result/usageLines';

type Texts = Pick<AppTranslation, 't' | 'c'>;

/**
 * The Record type makes the compiler ask for a key when a variant is added.
 */
const REPORT_NAME_KEYS: Record<ScreenVariant, string> = {
  veltoraCreditScore: 'common.creditscore',
  riskReport: 'common.yourriskreport',
  checkReport: 'common.checkreport',
  qrReport: 'common.creditscore',
};

/**
 * A reference number selects the text with consent. The replacements are functions because a plain
 * string has its dollar patterns expanded: a name containing '$&' would bring the placeholder
 * back. Only the first occurrence of each placeholder is filled.
 */
function consentText({ referenceNo, maskedName, maskedPhone, screenVariant }: PaymentResultParams, { t, c }: Texts) {
  const textOf = (key: string) => c(key).desc ?? '';
  return referenceNo
    ? textOf('financialreports.successwithconsent')
        .replace('{{namesurname}}', () => maskedName ?? '')
        .replace('{{screenVariant}}', () => t(REPORT_NAME_KEYS[screenVariant]))
    : textOf('financialreports.successwithoutconsent').replace('{{gsmnumber}}', () =>
        maskPhoneNumberWithPrefix(maskedPhone),
      );
}

/** What a successful purchase has left of the balance or the package, or how a report for someone else stands. */
export function formatUsageDescription(result: PaymentResultParams, texts: Texts) {
  const { paidBy, description } = result;
  const balance = result.userBalance?.balanceFormatted;

  // A balance payment without a balance text falls through to the given description, whereas a
  // card payment is left with none.
  if (result.isThirdPartyPurchase) return consentText(result, texts);
  if (paidBy === PaymentOptionCode.BALANCE && balance) return `Kalan Veltora Bakiyesi:\n ${balance}`;
  if (paidBy === PaymentOptionCode.CREDIT_CARD) return '';
  if (paidBy === PaymentOptionCode.PACKAGE) return usageLines(result.remainingUsage?.paketKullanimList) || description;
  return description;
}
