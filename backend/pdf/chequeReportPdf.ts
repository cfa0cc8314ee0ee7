/*
 * Turns a cheque report into a PDF, in one layout for plain cheque reports and one for those made
 * from a cheque's QR code. Both read the report with the application's own readers, then share a
 * frame that writes the owner, the body, a notice when there is no data, and the legal warnings.
 * The helpers write one block each to the same writer, so the order of the calls is the order on
 * paper.
 */
import { CHECK_REPORT_DATA, getCheckIndexDescription } from '@/features/chequeReports/checkReportData';
import { readCheckReport, type ChequeTables } from '@/features/chequeReports/CheckReportDetail/readCheckReport';
import { SECTION_TEXTS } from '@/features/chequeReports/CheckReportDetail/sectionTexts';
import { readQrReport, type Drawer } from '@/features/chequeReports/QRCodeCheckReportDetail/readQrReport';
import { OUTCOMES, type SummaryPeriod, type Tally } from '@/features/chequeReports/summaryPeriods';
import type { ReportDetail } from '@/features/reports/reportTypes';
import { financialReports } from '@/services/content/builtIn/financialReports';

import { LEGAL_WARNINGS } from '../world/legalWarnings';
import { COLORS, HEADING, LABEL, LEFT, PLAIN, WIDTH } from './pdfLook';
import type { PdfWriter } from './PdfWriter';
import { REPORT_FOOTNOTE, writeOwner } from './scoreReportPdf';
import { writePdf } from './writePdf';

const entryOf = (key: string) => financialReports.find(item => item[0] === key);
/**
 * A key without an entry is printed as it is, which lets callers mix keys with ready Turkish
 * titles such as 'Banka'.
 */
const wordsOf = (key: string) => entryOf(key)?.[1] ?? key;
const right = (title: string, weight = 1) => ({ title, weight, align: 'right' as const });

/**
 * Draws the index card: the figure, its description and a coloured scale with a marker.
 */
function writeIndex(pdf: PdfWriter, index: string) {
  // Reserves the whole height first, so the card is not split between pages. Of the 190 points, 8
  // stay free above the card of 170 and 12 below it.
  const top = pdf.reserve(190) + 8;
  const left = LEFT + 24;
  const range = getCheckIndexDescription(index);
  const step = (WIDTH - 48) / CHECK_REPORT_DATA.cardExplanation.length;
  pdf.doc.roundedRect(LEFT, top, WIDTH, 170, 12).fill(COLORS.pale);
  pdf.textAt('Çek Endeksi', left, top + 30, { ...HEADING, color: COLORS.blue });
  // `textAt` tells the figure's width, so that the "/ 1.000" can start right where it ends.
  const figureWidth = pdf.textAt(index, left, top + 78, { ...HEADING, size: 44 });
  pdf.textAt(' / 1.000', left + figureWidth, top + 78, { ...LABEL, size: 16 });
  pdf.textAt(entryOf(range)?.[3]?.descTr ?? '', left, top + 100, { ...PLAIN, size: 10 });

  CHECK_REPORT_DATA.cardExplanation.forEach(({ key, backgroundColor }, position) => {
    const x = left + position * step;
    pdf.doc.roundedRect(x, top + 122, step - 3, 8, 4).fill(backgroundColor);
    pdf.textAt(wordsOf(key), x, top + 150, { ...LABEL, size: 8 });
    // Only the band that the index falls in gets the marker. It stands in the middle of the band,
    // whatever the exact index is.
    if (key !== range) return;
    pdf.doc.circle(x + step / 2, top + 126, 9).fill(COLORS.navy);
    pdf.doc.circle(x + step / 2, top + 126, 5).fill(COLORS.white);
  });
}

function writeRows(pdf: PdfWriter, title: string, rows: [label: string, value?: string][]) {
  pdf.heading(title);
  // The rows become an object keyed by their words, so labels must differ: of two equal ones only
  // the last value would be printed. A missing value shows as "-".
  pdf.rows(Object.fromEntries(rows.map(([label, value]) => [wordsOf(label), value])));
}

/**
 * The weights 4, 1 and 2 give the columns 4/7, 1/7 and 2/7 of the width. Titles may be keys or
 * ready words.
 */
function writeTallies(pdf: PdfWriter, heading: string, tallies: (Tally & { title: string })[]) {
  pdf.heading(heading);
  pdf.table(
    [{ title: 'Çekler', weight: 4 }, right('Adet'), right('Tutar', 2)],
    tallies.map(({ title, count, amount }) => [wordsOf(title), count, amount]),
  );
}

const writePeriod = (pdf: PdfWriter, period: SummaryPeriod) =>
  writeTallies(pdf, period.name, [
    { title: 'İbraz Edilen Çekler', ...period.presented },
    ...OUTCOMES.map(({ outcome, label }) => ({ title: label, ...period[outcome] })),
  ]);

/** Our own reports lack no table. */
type WholeTables = { [Name in keyof ChequeTables]-?: NonNullable<ChequeTables[Name]> };

/**
 * With no cheques the sentence stands alone, because a table without rows prints no titles either.
 */
function writeCautiousCheques(pdf: PdfWriter, tables: WholeTables, kind: 'backWritten' | 'precautionary') {
  pdf.heading(SECTION_TEXTS[kind].title);
  if (tables[kind].length === 0) pdf.paragraph(SECTION_TEXTS[kind].none);
  pdf.table(
    [
      { title: 'Banka', weight: 1.6 },
      { title: 'Sıra No' },
      { title: 'Tarih' },
      { title: 'Durum', weight: 1.3 },
      right('Tutar', 1.4),
    ],
    tables[kind].map(it => [it.bankName, it.serialNumber, it.presentationDate, it.statusDesc, it.amount]),
  );
}

/**
 * Writes the tables in a fixed order, with the general and the open cheques' facts joined in one
 * list. It reads each table without a check, so all of them must be there.
 */
function writeTables(pdf: PdfWriter, tables: WholeTables) {
  writeRows(
    pdf,
    'Genel Çek Bilgileri',
    [...tables.general, ...tables.open].map(({ label, value }) => [label, value]),
  );
  writeTallies(pdf, SECTION_TEXTS.presented.title, tables.presented);
  pdf.heading(SECTION_TEXTS.drawnAmounts.title);
  pdf.table(
    [{ title: 'Dönem' }, right('En Düşük'), right('En Yüksek'), right('Ortalama')],
    tables.drawnAmounts.map(({ term, lowest, highest, average }) => [term, lowest, highest, average]),
  );
  for (const period of tables.periods) writePeriod(pdf, period);
  writeTallies(pdf, SECTION_TEXTS.postDated.title, tables.postDated);
  pdf.heading(SECTION_TEXTS.banks.title);
  pdf.paragraph(tables.banks.join(', '));
  writeCautiousCheques(pdf, tables, 'backWritten');
  writeCautiousCheques(pdf, tables, 'precautionary');
}

function writeDrawer(pdf: PdfWriter, { index, controls, months = [[], []], presented, postDated }: Drawer) {
  writeIndex(pdf, index);
  writeRows(
    pdf,
    'Keşideci Bilgileri',
    controls.map(({ title, value }) => [title, value]),
  );
  pdf.heading('Aylık Keşide Edilen Çek Adedi');
  // Each half of the months is a table of its own with a single row: the months are the column
  // titles, the counts stand under them.
  for (const half of months) {
    pdf.table(
      half.map(({ ay, yil }) => right(`${ay} ${yil}`)),
      [half.map(({ score }) => score)],
    );
  }
  for (const period of presented.periods ?? []) writePeriod(pdf, period);
  writeTallies(
    pdf,
    'İleri Vadeli Çekler',
    (postDated.cheques?.terms ?? []).map(it => ({ ...it, title: it.term })),
  );
}

/**
 * `writeBody` adds what is particular to a kind of report, between the owner and the closing
 * texts.
 */
const writeReport = (title: string, report: ReportDetail, legal: string[], writeBody: (pdf: PdfWriter) => void) =>
  writePdf({ title, footnote: REPORT_FOOTNOTE }, pdf => {
    writeOwner(pdf, report);
    writeBody(pdf);
    // The notice comes in addition to the body, not in its place.
    if (report.dataNotExists)
      pdf.paragraph('Rapor tarihi itibarıyla keşideciye ait bildirilmiş bir çek bulunmamaktadır.');
    pdf.heading('Yasal Uyarılar');
    for (const paragraph of legal) pdf.paragraph(paragraph);
  });

export const chequeReportPdf = (report: ReportDetail) =>
  writeReport('Çek Raporu', report, LEGAL_WARNINGS.chequeReport, pdf => {
    const { record } = readCheckReport(report);
    // A report without a record keeps just the owner and the closing texts; a record without
    // tables shows the index alone.
    if (record) writeIndex(pdf, record.index);
    if (record?.tables) writeTables(pdf, record.tables as WholeTables);
  });

export const qrChequeReportPdf = (report: ReportDetail) =>
  writeReport('Karekodlu Çek Raporu', report, LEGAL_WARNINGS.qrChequeReport, pdf => {
    const { status, cheque, drawer } = readQrReport(report);
    // When the status is missing, the ban, the bankruptcy and the injunction print as "-", and so
    // does an empty list of authorities.
    writeRows(pdf, 'Çek Bilgileri', [
      ['Banka', cheque.bankName],
      ['Çek Numarası', cheque.checkNumber],
      ['Çek Tutarı', cheque.checkAmount],
      ['Vade Tarihi', cheque.maturityDate],
      ['Şirket Yetkilileri', cheque.companyAuthorities.join(', ')],
      ['Çek Yasağı', status?.ban.value],
      ['İflas Kararı', status?.bankruptcy.value],
      ['Çeke Ait İhtiyati Tedbir Kararı', status?.injunction.value],
    ]);
    // Without a drawer the report ends its body with the cheque's own facts.
    if (drawer) writeDrawer(pdf, drawer);
  });
