/*
 * Turns a member's fit report into a PDF with three parts: the report's particulars, a table of
 * the open credit products and a table with advice on each of them. The products are looked up for
 * the report's creation time rather than for today. Both tables read the same filtered list, so
 * their rows match one to one.
 */
import { dayjs } from '@/services/calendar';

import { lira, percentOf, type BankProduct } from '../world/finances';
import type { FitReport } from '../world/fitReports';
import { nameOf, type Member } from '../world/members';
import { financesOn, isLoan } from '../world/productHistory';
import { REPORT_FOOTNOTE } from './scoreReportPdf';
import { writePdf } from './writePdf';

const COMFORTABLE_PERCENT = 25;

/**
 * The first rule that matches wins, so an overdue amount outranks everything else and a loan never
 * reaches the percentage test. For a limit of 40,000 lira the last line names 10,000 as the target
 * debt.
 */
function adviceOn(product: BankProduct) {
  if (product.overdue) return `Vadesi geçen ${lira(product.overdue)} borcunuzu ödeyin.`;
  if (isLoan(product)) return 'Taksitlerinizi gününde ödemeyi sürdürün.';
  if (percentOf(product) <= COMFORTABLE_PERCENT) return 'Limit kullanımınız dengeli; bu düzeyi koruyun.';
  return `Borcunuzu ${lira((product.limit * COMFORTABLE_PERCENT) / 100)} seviyesine düşürün.`;
}

/** A piece of advice for each of the member's open products, in Base64. */
export function fitReportPdf(member: Member, { referenceNo, createdAt }: FitReport) {
  const { cards = [], loans = [], overdrafts = [] } = financesOn(member.finances, createdAt);
  // Loans pass through unchanged, so the kind printed for them is their own field, while cards and
  // overdrafts get a fixed one here.
  const products = [
    ...cards.map(card => ({ ...card, kind: 'Kredi Kartı' })),
    ...loans,
    ...overdrafts.map(account => ({ ...account, kind: 'KMH' })),
  ].filter(({ isClosed }) => !isClosed);

  return writePdf({ title: 'Not Asistanı Raporu', footnote: REPORT_FOOTNOTE }, pdf => {
    pdf.fields({
      'Rapor Sahibi': nameOf(member),
      'Referans No': referenceNo,
      'Rapor Tarihi': dayjs(createdAt).format('DD.MM.YYYY'),
    });
    pdf.heading('Kredili Ürünleriniz');
    pdf.table(
      [{ title: 'Kurum' }, { title: 'Ürün' }, { title: 'Limit', align: 'right' }, { title: 'Borç', align: 'right' }],
      products.map(({ bank, kind, limit, debt }) => [bank.name, kind, lira(limit), lira(debt)]),
    );
    pdf.heading('Size Özel Öneriler');
    pdf.table(
      [
        { title: 'Ürün', weight: 2 },
        { title: 'Öneri', weight: 3 },
      ],
      products.map(product => [`${product.bank.name}, ${product.kind}`, adviceOn(product)]),
    );
  });
}
