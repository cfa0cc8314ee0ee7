import type { SaleablePackage } from '@/features/packages/packageTypes';
import { formatPrice } from '@/services/format';

import { PaymentOptionCode } from './paymentCodes';
import type { GoodsKind, PaymentOption, PaymentOptionsResponse, UsablePackage } from './paymentTypes';

const { BALANCE, CREDIT_CARD, PACKAGE } = PaymentOptionCode;

/** What is being paid for. */
export type Goods = { kind: 'report'; productId: string } | { kind: 'package'; offer: SaleablePackage };

const findPaymentMethod = (list: PaymentOption[] | undefined, code: string | undefined) =>
  list?.find(option => option.paymentOption === code);

export const hasUsesLeft = ({ remainingUsageCount }: UsablePackage) => remainingUsageCount !== 0;

/** The server's options that this member is shown, in the server's order. */
export function offeredOptions(
  reply: PaymentOptionsResponse | undefined,
  balance: number,
  packages: UsablePackage[],
  packagePrice?: number,
) {
  const list = reply?.paymentOptionsList ?? [];
  // The recommended option names a report's price; the balance option's own amount does not count.
  const price = packagePrice ?? Number(findPaymentMethod(list, reply?.recommendedPaymentOption)?.amount);
  const isOffered: Partial<Record<string, boolean>> = {
    [PACKAGE]: packages.length > 0,
    [BALANCE]: balance >= price,
    [CREDIT_CARD]: true,
  };
  return list.filter(option => isOffered[option.paymentOption]);
}

/** An offered option that cannot pay is shown all the same, switched off. */
export function canPay({ paymentOption, amount }: PaymentOption, packages: UsablePackage[]) {
  if (paymentOption === PACKAGE) return packages.some(hasUsesLeft);
  // Without a price the bank would be asked for nothing.
  return paymentOption !== CREDIT_CARD || Number(amount) > 0;
}

/** What the member has picked; until then the favoured option, or the first. */
export const selectedOf = (usable: PaymentOption[], picked?: string, favoured?: string): PaymentOption | undefined =>
  findPaymentMethod(usable, picked) ?? findPaymentMethod(usable, favoured) ?? usable[0];

/** What the server is asked about a card. */
export interface CardTerms {
  kind: GoodsKind;
  amount: number;
  packageCode: string;
}

/** A package brings its own price and code, whatever its option says. */
export const cardTermsOf = (goods: Goods, option: PaymentOption): CardTerms =>
  goods.kind === 'package'
    ? { kind: 'package', amount: Number(goods.offer.paketFiyati ?? 0), packageCode: String(goods.offer.paketKodu) }
    : { kind: 'report', amount: option.amount ?? 0, packageCode: option.packageCode ?? '' };

/** A package is paid for already, and costs one of its uses. */
export function priceOf(option?: PaymentOption) {
  if (option?.paymentOption === PACKAGE) return '1 Adet';
  return typeof option?.amount === 'number' ? formatPrice(option.amount) : undefined;
}

/** Beside a package every option shows its own price; otherwise all have the one that is in the footer. */
export const hasPackageOption = (options: PaymentOption[]) => findPaymentMethod(options, PACKAGE) !== undefined;
