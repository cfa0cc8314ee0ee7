import { withoutBlanks } from '@/services/format';
import { yup } from '@/services/validators';

import { CARD_NUMBER_LENGTH } from '../masks';

const EXPIRY = /^(0[1-9]|1[0-2])\/(\d\d)$/;

/** A card is good until its month has ended. A text that is no expiry date is another rule's matter. */
function hasExpired(expiry: string, today: Date) {
  const [, month, year] = EXPIRY.exec(expiry) ?? [];
  return Number(year) * 12 + Number(month) < (today.getFullYear() % 100) * 12 + today.getMonth() + 1;
}

// An empty field breaks this rule alone, so that each field has one message at a time.
const filled = () => yup.string().required('Bu alan boş bırakılamaz');

export const cardPaymentSchema = yup.object({
  cardNumber: filled().test(
    'is-16-digits',
    'Kart numarası 16 haneli olmalıdır',
    number => !number || withoutBlanks(number).length === CARD_NUMBER_LENGTH,
  ),
  nameOnCard: filled(),
  expiredDate: filled()
    .matches(EXPIRY, { message: 'Geçerli bir SKT girin (MM/YY)', excludeEmptyString: true })
    .test('not-in-past', 'Tarih geçmiş olamaz', expiry => !hasExpired(expiry, new Date())),
  cvv: filled().matches(/^\d{3}$/, { message: 'CVV 3 haneli olmalıdır', excludeEmptyString: true }),
  use3DSecure: yup.boolean(),
});
