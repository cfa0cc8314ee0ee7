import { isRecord } from '@/services/isRecord';

import { PAYMENT_ERROR_CODES as CODES } from '../paymentCodes';

/** An entry without a description shows the server's own text. */
interface PaymentErrorText {
  title?: string;
  description?: string;
}

const FAILED = 'İşlem Başarısız';
const NOT_PAID = 'Ödeme Gerçekleştirilemedi';

const SERVER_ERROR_CODES = ['F100', 'K100', 'E402', 'V005', 'E452'];

const ERROR_MESSAGES = new Map<unknown, PaymentErrorText>([
  ...SERVER_ERROR_CODES.map(code => [code, {}] as const),
  [CODES.PAYMENT_ERROR_ACTION_CONTACT_INFO_ERROR, { title: FAILED }],
  [CODES.SABAS_AND_BLACKLIST_ERROR, { title: NOT_PAID }],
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
]);

const ANY_OTHER: PaymentErrorText = { title: FAILED, description: 'Ödeme işlemi gerçekleştirilemedi.' };

/** What the member reads about a failed payment. Takes a reply, a call's result, or whatever was thrown. */
export function mapApiError(failure: unknown): { title?: string; description: string } {
  const outer = isRecord(failure) ? failure : {};
  const inner = isRecord(outer.data) ? outer.data : {};
  const serverText = inner.errorMessage || outer.errorMessage;
  const { title, description } = ERROR_MESSAGES.get(inner.errorCode || outer.errorCode || outer.code) ?? ANY_OTHER;
  return { title, description: description ?? (typeof serverText === 'string' ? serverText : '') };
}
