/*
 * Turns a purchase summary into the descriptors of the confirmation form: locked rows telling who,
 * what, how and when, followed by the agreement boxes. Paying from a package drops both the amount
 * row and the boxes, in step with the validation schema, which is told by the same condition
 * whether agreements are needed.
 */
import type { FormFieldDescriptor, InputField } from '@/components/Form/FormFieldDescriptor';

import { agreementFields } from '../agreements';
import { PaymentOptionCode } from '../paymentCodes';
import type { PurchaseSummary } from './purchaseSummary';

/**
 * `look` is spread last, so it can override the locked defaults. A missing value becomes an empty
 * text, which keeps the row in place.
 */
const row = (name: string, label: string, value = '', look?: Partial<InputField>): InputField => ({
  name,
  label,
  value,
  editable: false,
  readOnly: true,
  ...look,
});

/** A package was paid for, and its agreements approved, when it was bought. */
export function creditScoreInformationFields(summary: PurchaseSummary, today: string): FormFieldDescriptor[] {
  const { isCompany, nameSurname, tckn, phoneNumber, packageDisplayName, paymentOptionDesc, amount } = summary;
  const isFromPackage = summary.paymentOption === PaymentOptionCode.PACKAGE;

  return [
    { name: 'nameSurname', type: 'readOnly', label: isCompany ? 'Firma Adı' : 'Adı Soyadı', value: nameSurname ?? '' },
    row('tckn', isCompany ? 'Vergi Kimlik Numarası' : 'TC Kimlik Numarası', tckn, {
      keyboardType: 'numeric',
      maxLength: 11,
    }),
    row('phoneNumber', 'Telefon Numarası', phoneNumber),
    row('packageDisplayName', 'Rapor Türü', packageDisplayName),
    {
      name: 'paymentOptionDesc',
      type: 'readOnly',
      label: 'Ödeme Yöntemi',
      value: paymentOptionDesc ?? '',
      numberOfLines: isFromPackage ? 1 : undefined,
    },
    ...(isFromPackage ? [] : [row('amount', 'İşlem Tutarı', amount)]),
    row('islemTarihi', 'İşlem Tarihi', today, { keyboardType: 'numeric' }),
    ...(isFromPackage ? [] : agreementFields),
  ];
}
