import { parseFormattedNumber } from '@/services/format';

import { ProductStatus, type Product } from './products';

/** A number, or nothing: "", "-" and an absent amount say neither that there is a debt nor that there is none. */
export const readAmount = (text: string | undefined) =>
  text && /\d/.test(text) ? parseFormattedNumber(text) : undefined;

export const isOverDueDebt = (text: string | undefined) => Boolean(readAmount(text));

/** Any of the three says it: a bank may leave out the others. */
export const isInFollowUp = ({ status, performance, detail }: Product) =>
  status === ProductStatus.FOLLOW_UP || Boolean(performance.followUp) || isOverDueDebt(detail.followUpBalance);
