/*
 * Writes a risk report as a PDF: the owner, the score for individuals, the headline figures, the
 * product and limit tables, the loans under follow-up and the legal warnings, in that order. The
 * headline figures come from the same functions as the app's report feature, while the product
 * tables are built from the subject's finances at the report's creation time. A product family,
 * limit list or follow-up section without data is left out together with its heading.
 */
import { RiskReportDetailControls } from '@/features/reports/commercial/riskReportDetailControls';
import type { ReportDetail } from '@/features/reports/reportTypes';
import type { LimitRiskEntry } from '@/features/reports/riskReportTypes';
import { nonPerformingLoanFigures } from '@/features/riskReports/NonPerformingLoansDetail/nonPerformingLoanFigures';
import { personalControls } from '@/features/riskReports/RiskReportDetail/personalControls';
import { formatExactLiras } from '@/services/format';

import type { Finances } from '../world/finances';
import { LEGAL_WARNINGS } from '../world/legalWarnings';
import type { Member } from '../world/members';
import { financesOn } from '../world/productHistory';
import type { Report } from '../world/reports';
import { anonymousName, bankCodesOf } from '../world/riskReport';
import type { PdfWriter } from './PdfWriter';
import { REPORT_FOOTNOTE, writeOwner, writeScore } from './scoreReportPdf';
import { writePdf } from './writePdf';

/**
 * The first column holds names and gets extra width; the others are aligned right so that the
 * amounts line up.
 */
const columnsOf = (first: string, ...figures: string[]) => [
  { title: first, weight: 1.3 },
  ...figures.map(title => ({ title, align: 'right' as const })),
];

/**
 * Titles become object keys, so they must differ within one call: of two equal titles only the
 * last value would be printed.
 */
function writeFigures(pdf: PdfWriter, heading: string, tiles: { title: string; value: string | number }[]) {
  pdf.heading(heading);
  pdf.rows(Object.fromEntries(tiles.map(({ title, value }) => [title, value])));
}

function writeProducts(pdf: PdfWriter, finances: Finances, isMasked = false) {
  // Taken once from the whole finances and not per table, so a bank has the same index, and with
  // it the same masked name, in each table.
  const bankCodes = bankCodesOf(finances);
  const families = {
    'Kredi Kartları': finances.cards,
    Krediler: finances.loans,
    'Ek Hesaplar (KMH)': finances.overdrafts,
  };

  for (const [heading, products] of Object.entries(families)) {
    if (!products?.length) continue;
    pdf.heading(heading);
    pdf.table(
      columnsOf('Kurum', 'Durum', 'Limit', 'Borç', 'Gecikmedeki Borç'),
      products.map(({ bank, isClosed, limit, debt, overdue = 0 }) => [
        isMasked ? anonymousName(bankCodes.indexOf(bank.code)) : bank.name,
        isClosed ? 'Kapalı' : 'Açık',
        ...[limit, debt, overdue].map(amount => formatExactLiras(amount)),
      ]),
    );
  }
}

/**
 * Prints the same rows four times, each time with another pair of columns. A row without a bank
 * name falls back to its organization title.
 */
function writeLimits(pdf: PdfWriter, rows: LimitRiskEntry[]) {
  const tables = {
    'Toplam Limit ve Borç': ['totalLimit', 'totalRisk'],
    'Nakdi Limitler': ['cashLimit', 'cashRisk'],
    'Gayrinakdi Limitler': ['nonCashLimit', 'nonCashRisk'],
    'Grup Limit ve Borç': ['groupLimit', 'groupRisk'],
  } as const;

  for (const [heading, [limit, debt]] of Object.entries(tables)) {
    pdf.heading(heading);
    pdf.table(
      columnsOf('Kurum', 'Limit', 'Borç'),
      rows.map(row => [row.bankName ?? `${row.organizationTitle} Kurumu`, row[limit], row[debt]]),
    );
  }
}

/** The figures of the report's page, and the accounts behind them. */
export function riskReportPdf(report: ReportDetail, subject: Member, { createdAt }: Report) {
  const { riskReportBean: bean, nonPerformingCommLoans: loans, individual } = report;

  return writePdf({ title: individual ? 'Risk Raporu' : 'Ticari Risk Raporu', footnote: REPORT_FOOTNOTE }, pdf => {
    writeOwner(pdf, report);
    if (individual) writeScore(pdf, report);
    // The two control functions take the same arguments, so the kind of report only decides which
    // of them runs.
    writeFigures(pdf, 'Finansal Kontrol', (individual ? personalControls : RiskReportDetailControls)(bean, loans));
    writeProducts(pdf, financesOn(subject.finances, createdAt), report.masked);
    if (bean?.limitRiskList) writeLimits(pdf, bean.limitRiskList);
    // The follow-up date decides whether this section appears; a loans object without one prints
    // nothing.
    if (loans?.creditBalanceDateOfFollowUp)
      writeFigures(pdf, 'Takibe Alınmış Ticari Krediler', nonPerformingLoanFigures(loans));
    pdf.heading('Yasal Uyarılar');
    for (const paragraph of LEGAL_WARNINGS.riskReport) pdf.paragraph(paragraph);
  });
}
