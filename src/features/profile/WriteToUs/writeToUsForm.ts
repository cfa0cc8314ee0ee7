/*
 * Holds the fields, limits and rules of the contact form. A guest fills in four values and is
 * checked by guestSchema; a member writes just the message and is checked by messageSchema, on
 * which the guest's schema is built. DescriptionBox applies the same limit and pattern during
 * typing, so the box and the schema agree.
 */
import type { FormFieldDescriptor } from '@/components/Form/FormFieldDescriptor';
import { validateTCKN } from '@/features/auth/forms/validateTCKN';
import { yup } from '@/services/validators';

export interface Writer {
  nameSurname: string;
  tckn: string;
  eposta: string;
}

export type WriteToUsValues = Writer & { description: string };

/**
 * Inclusive: 300 characters pass the schema, 301 do not.
 */
export const MAX_DESCRIPTION_LENGTH = 300;

/** What a message may consist of; the empty text too. */
export const PLAIN_TEXT = /^[A-Za-z0-9ğüşıöçĞÜŞİÖÇ .,!?@'()\n\r]*$/;

const EMPTY = 'common.emptyfield.error';
const INVALID_TCKN = 'common.invalidtckn.error';

/**
 * The maxLength numbers, 100 and 11, stand in guestSchema too, so change both together.
 */
const GUEST_FIELDS: FormFieldDescriptor[] = [
  { name: 'nameSurname', label: 'common.namesurname', maxLength: 100, autoCapitalize: 'words' },
  { name: 'tckn', label: 'common.userid', keyboardType: 'numeric', format: 'formatTcknAndPassword', maxLength: 11 },
  { name: 'eposta', label: 'common.email' },
];

export const writeToUsFields = (isAuthenticated: boolean) => (isAuthenticated ? [] : GUEST_FIELDS);

const messageSchema = yup.object({
  description: yup
    .string()
    .required(EMPTY)
    .max(MAX_DESCRIPTION_LENGTH, 'helpcontactus.descriptionmaxcount')
    .matches(PLAIN_TEXT, 'Lütfen sadece temel metin karakterleri kullanın. Özel karakterlere izin verilmemektedir.'),
});

/**
 * The order of the rules matters for the message. An empty number fails length before required and
 * is called invalid, while an empty name passes the pattern, whose * allows no characters, and is
 * called empty. emailControl is not part of yup itself, so yup must come from
 * '@/services/validators'.
 */
const guestSchema = messageSchema.shape({
  nameSurname: yup
    .string()
    .max(100, 'Ad Soyad en fazla 100 karakter olmalıdır')
    .matches(/^[A-Za-zğüşıöçĞÜŞİÖÇ ]*$/, 'Lütfen sadece harf ve boşluk karakterleri kullanın.')
    .required(EMPTY),
  tckn: yup.string().length(11, INVALID_TCKN).test('valid-tckn', INVALID_TCKN, validateTCKN).required(EMPTY),
  eposta: yup.string().required(EMPTY).emailControl('common.incorrectvalue.error'),
});

/** Who a member is comes from our own records, and no field could show what is wrong with it. */
export const writeToUsSchema = (isAuthenticated: boolean) => (isAuthenticated ? messageSchema : guestSchema);
