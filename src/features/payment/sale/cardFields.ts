import { withoutBlanks } from '@/services/format';

import { PaymentOptionCode } from '../paymentCodes';
import type { CardRecord, GoodsKind, PaymentSelection } from '../paymentTypes';

/** A card counts only where the member has chosen to pay by it. */
export const payingCard = ({ selectedPaymentMethod, selectedCardForPayment }: PaymentSelection) =>
  selectedPaymentMethod.paymentOption === PaymentOptionCode.CREDIT_CARD ? selectedCardForPayment : undefined;

/** 0 when the card was offered none. */
export const installmentCount = ({ installment }: CardRecord) => Number(installment) || 0;

/** A report's sale has no field for instalments: only the bank's form can carry their count. */
export const needsThreeD = (card: CardRecord, kind: GoodsKind) =>
  card.use3DSecure || (kind === 'report' && installmentCount(card) > 1);

export const cardFields = ({ cardNumber, expiredDate, cvv }: CardRecord) => ({
  kartNo: withoutBlanks(cardNumber),
  sonKullanimTarihi: expiredDate.replace('/', ''),
  cvv,
});
