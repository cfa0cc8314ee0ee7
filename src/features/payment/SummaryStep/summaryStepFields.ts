/*
 * Turns an order into the rows of the purchase summary. It first settles whom the report is about,
 * bringing a cheque's drawer, another party and the member into one `Party` shape, and then lists
 * that party, the product, the payment method, the sum and the date. Numbers are masked on the
 * way, so the rows built here do not show them whole.
 */
import type { FormFieldDescriptor } from '@/components/Form/FormFieldDescriptor';
import type { UserProfileResponse } from '@/features/auth/authTypes';
import { parseQrContent } from '@/features/reports/parseQrContent';
import { PRODUCT_TYPE_MAP } from '@/features/reports/products';
import type { Translate } from '@/services/translations/i18n';

import { formatMaskedPhoneNumber, maskPhoneNumberWithPrefix, maskTaxNumber, maskTCKN } from '../masks';
import { PaymentOptionCode } from '../paymentCodes';
import type { ReportOrder } from '../paymentRoutes';
import type { PurchasedCheque, PurchaseForOther } from '../paymentTypes';
import { isChequeReport } from '../report/isChequeReport';
import { box, memberAsParty, partyRows, paymentText, row, sumRows, type Party, type Sum } from '../summary/summaryRows';

/**
 * The buyer is left out because the summary is shown before there is one; `useSummaryStep` adds it
 * when buying.
 */
export type ShownOrder = Omit<ReportOrder, 'buyer'>;

/**
 * A person's number and phone are what the member typed, whereas a company's phone comes from the
 * check's reply, since the form asks only for its tax number. Without a reply the name, and for a
 * company the phone, is missing.
 */
function otherParty({ type, formData, checkMemberResult: owner }: PurchaseForOther): Party {
  return type === 'personal'
    ? {
        isCompany: false,
        name: owner?.adSoyad,
        number: maskTCKN(formData.tcIdentityNumber),
        phone: maskPhoneNumberWithPrefix(formData.phoneNumber),
      }
    : {
        isCompany: true,
        name: owner?.firmaUnvan,
        number: maskTaxNumber(formData.taxNumber),
        phone: formatMaskedPhoneNumber(owner?.cellPhone),
      };
}

/**
 * A missing cheque falls back to an empty object and an empty text, so reading it does not throw
 * here. The parsed number decides whether the drawer is a person or a company, and with that which
 * mask applies.
 */
function drawerOf({ checkNo, checkOwnerMasked }: PurchasedCheque = {}): Party {
  const { tcknVkn, isTckn } = parseQrContent(checkNo ?? '');
  return { isCompany: !isTckn, name: checkOwnerMasked, number: isTckn ? maskTCKN(tcknVkn) : maskTaxNumber(tcknVkn) };
}

/** Whom the report is about. */
function partyOf({ screenVariant, kkckCheckInfo, purchaseForOther }: ShownOrder, profile?: UserProfileResponse): Party {
  // The order of these cases matters: a QR report is always about the cheque's drawer, even if
  // another party is present. With neither of them, the member is the subject.
  if (screenVariant === 'qrReport') return drawerOf(kkckCheckInfo);
  if (purchaseForOther) return otherParty(purchaseForOther);
  return { ...memberAsParty(profile), phone: profile?.contactInformation?.maskedCellPhone };
}

/** The rows' names end their element identifiers. */
const ROW_NAMES = {
  cheque: { product: 'packageType', payment: 'paymentOption', date: 'transactionDate' },
  other: { product: 'packageDisplayName', payment: 'paymentOptionDesc', date: 'islemTarihi' },
};

export function summaryStepFields(
  order: ShownOrder,
  sum: Sum | undefined,
  profile: UserProfileResponse | undefined,
  today: string,
  t: Translate,
): FormFieldDescriptor[] {
  const isFromPackage = order.selectedPaymentMethod.paymentOption === PaymentOptionCode.PACKAGE;
  const isCheque = isChequeReport(order.screenVariant);
  const names = ROW_NAMES[isCheque ? 'cheque' : 'other'];
  const party = partyOf(order, profile);

  // Cheque reports get no phone row and use their own row names. A risk report, for example, has
  // the phone row and names its product row 'packageDisplayName', where a cheque report uses
  // 'packageType'. Only payment from a package passes 1 to the payment row.
  return [
    ...partyRows('nameSurname', party),
    ...(isCheque ? [] : [row('phoneNumber', 'Telefon Numarası', party.phone)]),
    row(names.product, 'Rapor Türü', PRODUCT_TYPE_MAP[order.screenVariant].name),
    box(names.payment, 'Ödeme Yöntemi', paymentText(order, t), isFromPackage ? 1 : undefined),
    ...sumRows(sum),
    row(names.date, 'İşlem Tarihi', today),
  ];
}
