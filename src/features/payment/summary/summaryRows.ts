import type { FormFieldDescriptor, InputField } from '@/components/Form/FormFieldDescriptor';
import type { UserProfileResponse } from '@/features/auth/authTypes';
import { formatExactLiras } from '@/services/format';
import type { Translate } from '@/services/translations/i18n';

import { formatPayments } from '../CardPaymentForm/installments';
import { maskCardNumber } from '../masks';
import { PaymentOptionCode } from '../paymentCodes';
import type { PaymentSelection } from '../paymentTypes';
import { installmentCount, payingCard } from '../sale/cardFields';

/** Whom a summary names. */
export interface Party {
  isCompany: boolean;
  name?: string;
  /** An identity number, or a company's tax number. */
  number?: string;
  phone?: string;
}

export function memberAsParty({ profileBean: member }: UserProfileResponse = {}): Party {
  const isCompany = member?.memberType === 'T';
  return {
    isCompany,
    name: isCompany ? member.orgName : member?.nameSurname,
    number: isCompany ? member.vkn : member?.tckn,
  };
}

export function paymentText(selection: PaymentSelection, t: Translate) {
  const { paymentOption, paymentOptionDesc } = selection.selectedPaymentMethod;
  switch (paymentOption) {
    case PaymentOptionCode.BALANCE:
      return t('common.payfromyourbalance');
    case PaymentOptionCode.CREDIT_CARD:
      return `${t('package.paywithbankandcreditcard')}\n${maskCardNumber(selection.selectedCardForPayment?.cardNumber)}`;
    case PaymentOptionCode.PACKAGE:
      return selection.selectedPackageForPayment?.productName;
    case PaymentOptionCode.BKM:
      return t('package.paywithbkmexpress');
    default:
      return paymentOptionDesc;
  }
}

/** A short value, on one line. */
export const row = (name: string, label: string, value = ''): InputField => ({
  name,
  label,
  value,
  editable: false,
  readOnly: true,
});

/** A value that may take several lines. */
export const box = (name: string, label: string, value = '', numberOfLines?: number): FormFieldDescriptor => ({
  name,
  type: 'readOnly',
  label,
  value,
  numberOfLines,
});

/** What a purchase costs, as it is written. */
export interface Sum {
  /** Absent while the price is not known. */
  total?: string;
  installments?: string;
}

/** Nothing for what a package pays. */
export function sumOf(selection: PaymentSelection, amount: unknown): Sum | undefined {
  if (selection.selectedPaymentMethod.paymentOption === PaymentOptionCode.PACKAGE) return undefined;
  if (typeof amount !== 'number') return {};
  const card = payingCard(selection);
  const count = card ? installmentCount(card) : 0;
  return { total: formatExactLiras(amount), installments: count > 1 ? formatPayments(count, amount) : undefined };
}

export const sumRows = (sum?: Sum) => [
  ...(sum ? [row('amount', 'İşlem Tutarı', sum.total)] : []),
  ...(sum?.installments ? [row('installment', 'Taksit', sum.installments)] : []),
];

export const partyRows = (nameField: string, { isCompany, name, number }: Party) => [
  box(nameField, isCompany ? 'Firma Adı' : 'Adı Soyadı', name),
  row('tckn', isCompany ? 'Vergi Kimlik Numarası' : 'TC Kimlik Numarası', number),
];
