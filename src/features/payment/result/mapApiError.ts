/*
 * Chooses the title and description for a failed payment. The error code is looked up in a table
 * for the kind of goods sold, and an entry gives either both texts or just a title, to which the
 * server's message is added.
 */
import { isRecord } from '@/services/isRecord';

import { PAYMENT_ERROR_CODES as CODES } from '../paymentCodes';
import type { GoodsKind } from '../paymentTypes';

export interface FailureTexts {
  title: string;
  description: string;
}

/** An entry without a description shows the server's own text. */
type Entry = [code: unknown, texts: Omit<FailureTexts, 'description'> & Partial<FailureTexts>];

const FAILED = 'İşlem Başarısız';
const NOT_PAID = 'Ödeme Gerçekleştirilemedi';

/** The heading of a failure that has none of its own. */
export const USUAL_TITLE: Record<GoodsKind, string> = { report: 'İşleminiz Başarısız', package: FAILED };

const FIXED_TEXTS: Entry[] = [
  [
    CODES.BANK_ERROR,
    {
      title: NOT_PAID,
      description:
        'Lütfen kart bilgilerinizi kontrol ediniz. Hata almaya devam ederseniz, farklı bir kart veya ödeme yöntemi ile tekrar deneyiniz.',
    },
  ],
  [
    CODES.PAYMENT_GENERIC,
    { title: FAILED, description: 'Ödeme işlemi gerçekleştirilemedi. Lütfen daha sonra tekrar deneyiniz.' },
  ],
  [
    CODES.BILL_ADDRESS_INFO_ERROR,
    {
      title: FAILED,
      description:
        'Sistemde kayıtlı adresiniz olmadığı için işleme devam edilememektedir. Lütfen Profil - Ayarlar Fatura Ayarları ekranından adresinizi ekleyiniz.',
    },
  ],
];

/**
 * Entries without a description, which is what makes mapApiError fall back to the server's
 * message.
 */
const serverTexts = (title: string, ...codes: string[]) => codes.map((code): Entry => [code, { title }]);

/**
 * In a Map a later entry replaces an earlier one with the same code, so the order of these spreads
 * matters.
 */
const ERROR_MESSAGES = {
  package: new Map([...FIXED_TEXTS, ...serverTexts(USUAL_TITLE.package, 'F100', 'K100', 'E402')]),
  report: new Map([
    ...FIXED_TEXTS,
    ...serverTexts(USUAL_TITLE.report, 'F100', 'K100', 'E402', 'V005', 'E452'),
    ...serverTexts(FAILED, CODES.PAYMENT_ERROR_ACTION_CONTACT_INFO_ERROR),
    ...serverTexts(NOT_PAID, CODES.SABAS_AND_BLACKLIST_ERROR),
  ]),
};

/**
 * Has a description of its own, so an unlisted code never shows the server's text.
 */
const ANY_OTHER = { title: FAILED, description: 'Ödeme işlemi gerçekleştirilemedi.' };

/** What the member reads about a failed payment. Takes a reply, or a failed request's error. */
export function mapApiError(failure: unknown, kind: GoodsKind): FailureTexts {
  // A failed request's error holds the reply under data, while a reply holds the fields itself.
  // Anything that is not a record counts as empty and ends at ANY_OTHER.
  const outer = isRecord(failure) ? failure : {};
  const inner = isRecord(outer.data) ? outer.data : {};
  const serverText = inner.errorMessage || outer.errorMessage;
  // The inner code goes first, and || also passes over an empty one. For a report, { data: {
  // errorCode: 'E452', errorMessage: 'X' } } gives USUAL_TITLE.report with the description 'X'.
  const { title, description } =
    ERROR_MESSAGES[kind].get(inner.errorCode || outer.errorCode || outer.code) ?? ANY_OTHER;
  return { title, description: description ?? (typeof serverText === 'string' ? serverText : '') };
}
