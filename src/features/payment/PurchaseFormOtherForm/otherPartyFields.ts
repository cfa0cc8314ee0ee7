/*
 * Describes the party form as data: its blank values, the fields of each tab and the validation
 * that belongs to them. One set of values serves both tabs, while fields and schema are chosen by
 * party type, so the two must be switched together. The schema is built anew from the member's own
 * number and the translated messages.
 */
import type { FormFieldDescriptor } from '@/components/Form/FormFieldDescriptor';
import { validateTCKN } from '@/features/auth/forms/validateTCKN';
import type { Translate } from '@/services/translations/i18n';
import { IsOldEnough, yup } from '@/services/validators';

import type { PurchaseForOther } from '../paymentTypes';

export type PartyType = PurchaseForOther['type'];
/**
 * `Required` makes the form hold all the fields whichever tab is open, so each needs a blank value
 * below.
 */
export type OtherPartyValues = Required<PurchaseForOther['formData']>;

export const DEFAULT_FORM_VALUES: OtherPartyValues = {
  tcIdentityNumber: '',
  birthDate: '',
  phoneNumber: '',
  taxNumber: '',
};

export const TAX_NUMBER_LENGTH = 10;
const WHOLE_PHONE_LENGTH = 19;

export const OTHER_PARTY_FIELDS: Record<PartyType, FormFieldDescriptor[]> = {
  personal: [
    {
      name: 'tcIdentityNumber',
      label: 'common.userid',
      format: 'formatTcknAndPassword',
      maxLength: 11,
      keyboardType: 'number-pad',
    },
    { name: 'birthDate', label: 'common.birthday', type: 'date', isBirthDate: true },
    { name: 'phoneNumber', label: 'common.cellphone', type: 'phoneNumber', keyboardType: 'phone-pad' },
  ],
  corporate: [
    {
      name: 'taxNumber',
      label: 'Vergi Kimlik Numarası',
      format: 'onlyNumber',
      maxLength: TAX_NUMBER_LENGTH,
      keyboardType: 'number-pad',
    },
  ],
};

type Rule = [passes: (text: string) => unknown, message: string];

/** A field shows the message of the first rule that it breaks. */
const inOrder = (...rules: Rule[]) =>
  yup.string().test((text, { createError }) => {
    // `find` stops at the first rule that fails, so later rules can rely on earlier ones: the text
    // '123' breaks the length rule of an identity number and never reaches `validateTCKN`. A
    // missing value is tested as empty text.
    const broken = rules.find(([passes]) => !passes(text ?? ''));
    return !broken || createError({ message: broken[1] });
  });

/** `own.number` is the one that the member may not enter; a company's member has none. */
export function otherPartySchema(type: PartyType, own: { number?: string; message: string }, t: Translate) {
  const filled: Rule = [Boolean, t('common.emptyfield.error')];
  // Only the open tab's fields are in the schema; otherwise the hidden tab's blank fields would
  // block the form. Here '' gets the empty field message and '12345' the one for an invalid
  // number.
  if (type === 'corporate') {
    return yup.object({
      taxNumber: inOrder(filled, [text => text.length === TAX_NUMBER_LENGTH, t('common.invalidvkn.error')]),
    });
  }

  // The comparison with the own number comes last, so it judges only a valid number. When
  // `own.number` is undefined no text equals it and the rule always passes.
  return yup.object({
    tcIdentityNumber: inOrder(
      [text => text.length === 11, t('common.tckncharactercontrol')],
      [validateTCKN, t('common.invalidtckn.error')],
      [text => text !== own.number, own.message],
    ),
    birthDate: inOrder(
      filled,
      [text => /^\d\d\.\d\d\.\d{4}$/.test(text), t('common.invalidvalue.error')],
      [text => IsOldEnough(text), t('financialreports.agecontrolmessage')],
    ),
    phoneNumber: inOrder(filled, [
      // The empty mask is as long as a whole number.
      text => text.length >= WHOLE_PHONE_LENGTH && !text.includes('_'),
      t('common.gsmnocharacterkontrol'),
    ]),
  });
}
