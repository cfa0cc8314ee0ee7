import { buffer } from 'node:stream/consumers';

import type PdfDocument from 'pdfkit';

import { COLORS, FONTS, HEADING, LABEL, LEFT, PAGE, RIGHT } from './pdfLook';
import { PdfWriter } from './PdfWriter';

interface Frame {
  title: string;
  /** One short line at the foot of every page. */
  footnote?: string;
}

/** The band with the logo is tall on the first page and slim on the others. */
const BAND = { first: 120, other: 64 };
const UNDER_BAND = 27;
const FOOT = 770;

/** On first use, since most runs make no document; and by Node itself, since Jest would choose the browser's build. */
const loadPdfKit = (): typeof PdfDocument => process.getBuiltinModule('module').createRequire(__filename)('pdfkit');

function drawBand(pdf: PdfWriter, title: string, height: number) {
  const { doc } = pdf;
  const look = { ...HEADING, color: COLORS.white };
  doc.save().rect(0, 0, PAGE.width, height).clip();
  doc.rect(0, 0, PAGE.width, height).fill(COLORS.navy);
  for (const radius of [28, 56, 84, 112]) doc.circle(PAGE.width, 0, radius).lineWidth(0.8).stroke('#1F3C86');
  doc.translate(0, (height - BAND.first) / 2);
  doc.path('M50 52C53 65 57 72 62 72C67.5 72 70.5 64 72.5 55').lineWidth(5.5).lineCap('round').stroke(COLORS.white);
  doc.circle(74.8, 47, 3.3).fill(COLORS.orange);
  pdf.textAt('veltora', 84, 69, { ...look, size: 24 });
  pdf.textAt(title, RIGHT, 67, { ...look, align: 'right' });
  doc.restore();
}

/** Drawn last, when the number of pages is known. */
function drawFrames(pdf: PdfWriter, { title, footnote }: Frame) {
  const { count } = pdf.doc.bufferedPageRange();
  for (let page = 0; page < count; page++) {
    pdf.doc.switchToPage(page);
    drawBand(pdf, title, page ? BAND.other : BAND.first);
    pdf.rule(FOOT);
    if (footnote) pdf.textAt(footnote, LEFT, FOOT + 20, LABEL);
    pdf.textAt('Örnek veridir.', RIGHT, FOOT + 20, { ...LABEL, align: 'right' });
    if (count > 1) pdf.textAt(`Sayfa ${page + 1} / ${count}`, RIGHT, FOOT + 36, { ...LABEL, align: 'right' });
  }
}

/** A document on Veltora's paper, in Base64 as replies carry it. */
export async function writePdf(frame: Frame, write: (pdf: PdfWriter) => void): Promise<string> {
  const PdfKit = loadPdfKit();
  const doc = new PdfKit({
    size: [PAGE.width, PAGE.height],
    margins: { top: BAND.other + UNDER_BAND, bottom: PAGE.height - FOOT + 16, left: LEFT, right: LEFT },
    bufferPages: true,
    lang: 'tr',
    info: { Title: frame.title, Author: 'Veltora' },
  });
  for (const [name, file] of Object.entries(FONTS)) doc.registerFont(name, file);
  doc.y = BAND.first + UNDER_BAND;

  const pdf = new PdfWriter(doc);
  write(pdf);
  drawFrames(pdf, frame);
  doc.end();
  return (await buffer(doc)).toString('base64');
}
