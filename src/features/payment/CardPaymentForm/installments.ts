import { formatExactLiras } from '@/services/format';

import type { InstallmentOption } from '../paymentTypes';

export interface Installment {
  /** The number of payments, as it is sent. */
  count: string;
  formattedLabel: string;
}

/** "300,00 TL" for a single payment, "3 x 100,00 TL" for three. */
export const formatPayments = (count: number, amount: number) =>
  count > 1 ? `${count} x ${formatExactLiras(amount / count)}` : formatExactLiras(amount);

/** Puts a price on each choice. */
export const formatInstallmentOptions = (options: InstallmentOption[], amount: number): Installment[] =>
  options.flatMap(({ taksitSayisi }) => {
    const count = parseInt(String(taksitSayisi), 10);
    if (Number.isNaN(count)) return [];
    return { count: String(taksitSayisi), formattedLabel: formatPayments(count, amount) };
  });
