/*
 * Chooses the sentence on a product's card and whether a warning mark goes with it. Closed and
 * open products follow separate rules, and in both the first rule that fits decides the text.
 */
import type { Translate } from '@/services/translations/i18n';

import { isInFollowUp, isOverDueDebt, readAmount } from '../../productAmounts';
import { ProductStatus, type Product, type ProductKind } from '../../products';

/** The line at the foot of a product's card. */
export interface ProductNote {
  text: string;
  isWarning: boolean;
}

const FOLLOW_UP = 'financialcompass.trackingrecord.explanation';

const NO_DEBT: Record<ProductKind, string> = {
  card: 'financialcompass.nooutstandingcarddebt.explanation',
  loan: 'financialcompass.nounpaidloaninstallment',
  overdraft: 'financialcompass.noadditionalaccountdebts',
};

export function productNote(kind: ProductKind, product: Product, t: Translate): ProductNote {
  return product.isClosed ? closedNote(product, t) : openNote(kind, product, t);
}

function openNote(kind: ProductKind, product: Product, t: Translate): ProductNote {
  const { debt, overdueDebt } = product;
  const hasLegalFollowUp = isInFollowUp(product);
  const isOverdue = isOverDueDebt(overdueDebt);
  // The warning does not depend on the sentence chosen: an overpaid card that is also in follow-up
  // speaks of the overpayment and still carries the mark.
  const saying = (text: string) => ({ text, isWarning: isOverdue || hasLegalFollowUp });

  // Comes before the other rules, so a card whose debt reads as -50 is called overpaid whatever
  // else holds. An unreadable debt counts as 0 here and passes on.
  if (kind === 'card' && (readAmount(debt) ?? 0) < 0) return saying(t('financialcompass.overpayingcreditcard'));
  if (hasLegalFollowUp) return saying(t(FOLLOW_UP));
  if (isOverdue) return saying(`${overdueDebt} ${t('financialcompass.overduepayment.explanation')}`);
  // Only an amount that reads as 0 may say that nothing is owed. For "-" or an absent amount
  // readAmount gives undefined, and the text stays empty.
  return saying(readAmount(overdueDebt) === 0 ? t(NO_DEBT[kind]) : '');
}

/**
 * Follow-up is judged by the status alone here. With the status CLOSED an overdue amount raises no
 * warning; with another status it does, but without a text.
 */
function closedNote({ status, overdueDebt }: Product, t: Translate): ProductNote {
  if (status === ProductStatus.FOLLOW_UP) return { text: t(FOLLOW_UP), isWarning: true };
  return { text: '', isWarning: status !== ProductStatus.CLOSED && isOverDueDebt(overdueDebt) };
}
