/*
 * Turns a product group and the spending alert into the words and figures that the section shows,
 * apart from any rendering. The functions are pure: they take the translator as an argument where
 * they need it and hold no state. Amounts arrive as text, so they are parsed with `readAmount`
 * before a comparison and formatted again for display. Absence has a meaning in the results: no
 * overdue amount hides the banner, and no comparison hides the figures.
 */
import type { Read } from '@/components/screenHooks/useRead';
import { formatNumberWithThousandSeparator, LIRA_SUFFIX } from '@/services/format';
import type { Translate } from '@/services/translations/i18n';

import { AVAILABLE_LIMIT, type InfoCardEntry } from '../parts/InfoCards';
import { readAmount } from '../productAmounts';
import type { ProductGroup, ProductKind, SpendingAlert } from '../products';

/** Keys, and fixed texts, which the lookup gives back unchanged. `other` words a report about somebody else. */
export const SECTION_TEXTS = {
  card: {
    closedRow: { elementKey: 'closedCreditCard', title: 'financialcompass.closedcreditcards' },
    own: {
      none: 'financialcompass.nocreditcard.explanation',
      closedOverdue: 'financialcompass.closedcardoverduedebt.explanation',
    },
    other: {
      none: 'Herhangi bir bankaya ait kredi kartı bulunmamaktadır.',
      closedOverdue: 'Kapalı kredi kartına/kartlarına ait vadesi geçmiş {{amount}} TL tutarında borç bulunmaktadır.',
    },
  },
  loan: {
    closedRow: { elementKey: 'closedCredit', title: 'financialcompass.closedloanaccounts' },
    own: {
      none: 'financialcompass.hasnoloandebt.explanation',
      closedOverdue: 'financialcompass.closedloanoverduedebt.explanation',
    },
    other: {
      none: 'Herhangi bir kredi hesabı bulunmamaktadır.',
      closedOverdue: 'Kapalı kredi kredi/kredilere ait vadesi geçmiş {{amount}} TL tutarında borç bulunmaktadır.',
    },
  },
  overdraft: {
    closedRow: { elementKey: 'closedOverdraftAccount', title: 'financialcompass.closeadditionalaccounts' },
    own: {
      none: 'financialcompass.hasnoadditionalaccount.title',
      closedOverdue: 'financialcompass.closedaddaccountoverduedebt.explanation',
    },
    other: {
      none: 'Herhangi bir bankaya ait ek hesap bulunmamaktadır.',
      closedOverdue: 'Kapalı ek hesabına/hesaplarına ait vadesi geçmiş {{amount}} TL tutarında borç bulunmaktadır.',
    },
  },
};

/**
 * Loans get two tiles, principal and instalments. Cards and overdrafts share the other four, which
 * are about a limit and how much of it is used.
 */
export function summaryTiles(kind: ProductKind, group: ProductGroup, t: Translate): InfoCardEntry[] {
  // An empty value shows as '-', so a tile never stands without a figure.
  const tile = (key: string, title: string, value: string) => ({ key, title: t(title), subTitle: value || '-' });
  if (kind === 'loan') {
    return [
      tile('toplamBorc', 'financialcompass.outstandingprincipal', group.debt),
      tile('krediTaksitlerToplami', 'financialcompass.totalloaninstallments', group.instalments),
    ];
  }
  return [
    tile('toplamBorc', 'common.totaldebt', group.debt),
    tile('toplamLimit', 'common.totallimit', group.limit),
    tile('borcLimitOrani', 'financialcompass.debtlimitratio', group.ratio),
    tile(AVAILABLE_LIMIT, 'homepage.financialcompass.availablelimit.title', group.availableLimit),
  ];
}

/** What is overdue on the closed products, written for the banner; nothing when no banner is due. */
export function closedOverdueAmount({ products = [], closedOverdueDebt }: ProductGroup) {
  // Parsed first so that an overdue debt of zero counts as nothing and raises no banner.
  const amount = readAmount(closedOverdueDebt);
  // Both conditions must hold: an amount other than zero and at least one closed product in the
  // list. The result is the bare number, because the section's texts supply the currency
  // themselves.
  return amount && products.some(product => product.isClosed) ? formatNumberWithThousandSeparator(amount) : undefined;
}

export interface SpendingWarning {
  /** Absent while no limit is set, or known. */
  comparison?: { limit: string; debt: string; isOverLimit: boolean };
  /**
   * Empty when there is nothing to say: while loading, or when the debt is within the limit.
   */
  subTitle: string;
}

/** The card debt against the limit at which the member wants to be warned. */
export function spendingWarning(debt: string, alert: Read<SpendingAlert>, t: Translate): SpendingWarning {
  // Loading and failure are settled before the limit is looked at; otherwise a missing value would
  // be announced as a warning that was never defined.
  if (alert.kind === 'loading') return { subTitle: '' };
  if (alert.kind === 'failed') return { subTitle: t('read.failed') };
  // The server refuses the rules of a member who has none.
  const limit = alert.value?.limit;
  // Covers a refused read and a limit of 0 alike. It also keeps zero out of the division below.
  if (!limit) return { subTitle: t('financialcompass.nowarningdefinition') };

  // A debt that cannot be read counts as 0, so it never appears to exceed the limit.
  const spending = readAmount(debt) ?? 0;
  // Strictly greater: a debt equal to the limit is not over it.
  const isOverLimit = spending > limit;
  // The percentage is given only above the limit. A debt of 5000 against a limit of 4000 gives
  // 5000 * 100 / 4000, so the subtitle ends in %125; a debt of 3000 leaves it empty and shows the
  // figures alone.
  return {
    comparison: { limit: formatNumberWithThousandSeparator(limit) + LIRA_SUFFIX, debt: debt || '-', isOverLimit },
    subTitle: isOverLimit ? `${t('financialcompass.warningratioinfo')} %${Math.round((spending * 100) / limit)}` : '',
  };
}
