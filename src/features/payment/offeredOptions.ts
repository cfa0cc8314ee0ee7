import { formatPrice } from '@/services/format';

import { PaymentOptionCode } from './paymentCodes';
import type { PaymentOption, PaymentOptionsResponse, UsablePackage } from './paymentTypes';

const { BALANCE, CREDIT_CARD, PACKAGE } = PaymentOptionCode;

export const findPaymentMethod = (list: PaymentOption[] | undefined, code: string | undefined) =>
  list?.find(option => option.paymentOption === code);

export const hasUsesLeft = ({ remainingUsageCount }: UsablePackage) => remainingUsageCount !== 0;

/** The server's options that this member is shown, in the server's order. */
export function offeredOptions(reply: PaymentOptionsResponse | undefined, balance: number, packages: UsablePackage[]) {
  const list = reply?.paymentOptionsList ?? [];
  // The recommended option names the price; the balance option's own amount does not count.
  const price = Number(findPaymentMethod(list, reply?.recommendedPaymentOption)?.amount);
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
  return paymentOption !== CREDIT_CARD || Number(amount) !== 0;
}

export const priceOf = (option?: PaymentOption) =>
  typeof option?.amount === 'number' ? formatPrice(option.amount) : undefined;

/** Beside a package, which costs a use, every option shows its own price; otherwise the one price is in the footer. */
export const hasPackageOption = (options: PaymentOption[]) => findPaymentMethod(options, PACKAGE) !== undefined;
