/*
 * Turns a product into the labelled rows of its summary. FIELDS says how a row is identified,
 * labelled and read, and ORDERS which rows a kind can have and in what order. The function walks
 * the kind's order, drops the rows that do not apply and builds the rest. A name in ORDERS must
 * have its entry in FIELDS, which the types enforce.
 */
import { ElementIDs } from '@/components/elementIds/elementIds';
import type { Translate } from '@/services/translations/i18n';

import type { DetailRow } from '../parts/DetailRows';
import { ProductStatus, type Product, type ProductKind } from '../products';

/**
 * The id is the stem of the row's two identifiers, and the label goes through t. Two fields can
 * share a label and read different places: a card's overdue debt comes from the product itself,
 * that of a loan or an overdraft from its detail.
 */
type Field = [id: string, label: string, valueOf: (product: Product) => string | undefined];

// prettier-ignore
const FIELDS = {
  responsibility: ['detailSummaryResponsibility', 'financialcompass.responsibilitystatus', ({ detail }) => detail.responsibility],
  productStatus: ['detailSummaryProduct', 'financialcompass.productstatus', ({ status }) => status],
  creditStatus: ['detailSummaryCreditStatus', 'financialcompass.loanstatus', ({ status }) => status],
  creditType: ['detailCreditType', 'financialcompass.loantype', ({ detail }) => detail.loanType],
  overdue: ['detailSummaryOverdueDebt', 'financialcompass.overduedebt', ({ overdueDebt }) => overdueDebt],
  inDelay: ['detailDebtInDelay', 'financialcompass.overduedebt', ({ detail }) => detail.debtInDelay],
  followUp: ['detailSummaryLegalFollowUp', 'financialcompass.outstandingbalance', ({ detail }) => detail.followUpBalance],
  followUpDate: ['detailSummaryLegalFollowUpDate', 'financialcompass.legalpursuitdate', ({ detail }) => detail.followUpDate],
  opened: ['detailSummaryOpeningDate', 'financialcompass.opendate', ({ detail }) => detail.openedOn],
  closed: ['detailSummaryClosingDate', 'financialcompass.closeddate', ({ detail }) => detail.closedOn],
  updated: ['detailSummaryBankReportingPeriod', 'financialcompass.notificationperiod', ({ detail }) => detail.reportingPeriod],
  reference: ['referanceNo', 'Kayıt Referans No', ({ detail }) => detail.reference],
} satisfies Record<string, Field>;

// prettier-ignore
const ORDERS: Record<ProductKind, (keyof typeof FIELDS)[]> = {
  card: ['responsibility', 'productStatus', 'overdue', 'followUp', 'followUpDate', 'opened', 'closed', 'updated', 'reference'],
  loan: ['creditStatus', 'creditType', 'responsibility', 'inDelay', 'followUp', 'followUpDate', 'opened', 'updated', 'closed', 'reference'],
  overdraft: ['creditStatus', 'responsibility', 'inDelay', 'followUp', 'followUpDate', 'opened', 'updated', 'closed', 'reference'],
};

interface SummaryContext {
  /** The screen part of the rows' identifiers. */
  screen: string;
  t: Translate;
}

/** The bureau's record of a product, row by row. */
export function getDetailSummaryFields(
  kind: ProductKind,
  product: Product,
  { screen, t }: SummaryContext,
): DetailRow[] {
  // A loan is closed by its status, the other kinds by their flag. For an open card outside a risk
  // report the closing date and the reference both fall away, which leaves 7 of its 9 rows.
  const isClosed = kind === 'loan' ? product.status === ProductStatus.CLOSED : product.isClosed;

  return (
    ORDERS[kind]
      // Only a risk report's records have a reference to show.
      .filter(name => (name !== 'closed' || isClosed) && (name !== 'reference' || product.isFromRiskReport))
      .map(name => {
        const [id, label, valueOf] = FIELDS[name];
        // A value that was not reported stays undefined and still keeps its row.
        return {
          label: t(label),
          value: valueOf(product),
          titleId: ElementIDs.text(screen, `${id}Title`),
          valueId: ElementIDs.text(screen, `${id}Value`),
        };
      })
  );
}
