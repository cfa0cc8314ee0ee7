/*
 * Draws the credit score report: the owner's particulars, a card with the score on a zone scale,
 * and a line chart of past scores. The owner and score writers are exported because the risk
 * report opens with the same parts. Blocks drawn at fixed offsets first reserve their height from
 * the PdfWriter and then place everything relative to the top they get back.
 */
import { transformTrendDataToChart, type ScoreChartPoint } from '@/features/creditScore/scoreTrend';
import { calculatePercentage, getScoreText, getScoreTitle } from '@/features/creditScore/scoreZones';
import type { ReportDetail } from '@/features/reports/reportTypes';
import { MAX_CREDIT_POINT, SCORE_ZONES } from '@/features/reports/scoreScale';
import { common } from '@/services/content/builtIn/common';

import { COLORS, HEADING, LABEL, LEFT, PLAIN, RIGHT, WIDTH } from './pdfLook';
import type { PdfWriter } from './PdfWriter';
import { writePdf } from './writePdf';

export const REPORT_FOOTNOTE =
  'Bu rapor, finans kuruluşlarının rapor tarihine kadar bildirdiği verilerle hazırlanmıştır.';

/**
 * Looks a key up in the built-in texts; an unknown key is printed as it is.
 */
const textOf = (key: string) => common.find(item => item[0] === key)?.[1] ?? key;

function drawScore(pdf: PdfWriter, top: number, score: number) {
  const left = LEFT + 24;
  pdf.textAt(textOf(getScoreTitle(score)), left, top + 34, { ...HEADING, color: COLORS.blue });
  // The width of the drawn score is kept so that the maximum can follow it directly, whether the
  // score has one digit or four.
  const figureWidth = pdf.textAt(String(score), left, top + 88, { ...HEADING, size: 52 });
  pdf.textAt(` / ${MAX_CREDIT_POINT}`, left + figureWidth, top + 88, { ...LABEL, size: 16 });
  pdf.textAt(textOf(getScoreText(score)), left, top + 112, { ...PLAIN, size: 10 });

  const zoneWidth = (WIDTH - 48) / SCORE_ZONES.length;
  SCORE_ZONES.forEach(({ key, color, min, max }, index) => {
    const x = left + index * zoneWidth;
    pdf.doc.roundedRect(x, top + 140, zoneWidth - 3, 8, 4).fill(color);
    pdf.textAt(textOf(key), x, top + 168, { ...PLAIN, size: 8 });
    pdf.textAt(`${min} - ${max}`, x, top + 180, { ...LABEL, size: 8 });
  });
  // The last bar ends 3 points before its zone does, hence 51 and not 48: at 100 percent the
  // marker sits exactly on the end of that bar.
  const marker = left + ((WIDTH - 51) * calculatePercentage(score, SCORE_ZONES)) / 100;
  pdf.doc.circle(marker, top + 144, 9).fill(COLORS.navy);
  pdf.doc.circle(marker, top + 144, 5).fill(COLORS.white);
}

function drawScoreCard(pdf: PdfWriter, report: ReportDetail) {
  // The 241 points cover 13 above the card, its height of 204 and 24 below it.
  const top = pdf.reserve(241) + 13;
  pdf.doc.roundedRect(LEFT, top, WIDTH, 204, 12).fill(COLORS.pale);
  // An exclusion code replaces the score and the scale by its explanation. Without a code, a
  // missing or non-numeric score is drawn as 0.
  if (report.exclusionCode) pdf.textAt(report.exclusionCodeExplanation ?? '', LEFT + 24, top + 106, PLAIN);
  else drawScore(pdf, top, Number(report.creditReportBean?.creditPointAreaBean?.creditPoint) || 0);
}

function drawTrend(pdf: PdfWriter, trend: ScoreChartPoint[]) {
  const { doc } = pdf;
  pdf.heading('Kredi Notu Geçmişi');
  const top = pdf.reserve(216) + 39;
  const floor = top + 145;
  const scores = trend.map(({ score }) => score);
  // Starting 100 below the lowest score keeps the span at 100 or more, so equal scores cause no
  // division by zero. For scores of 1200 and 1300 the span is 200: the higher one lands at the top
  // and the lower one halfway down.
  const lowest = Math.min(...scores) - 100;
  const span = Math.max(...scores) - lowest;
  const points = trend.map((point, index) => ({
    ...point,
    x: LEFT + ((index + 0.5) * WIDTH) / trend.length,
    y: floor - ((point.score - lowest) / span) * (floor - top),
  }));
  // Half a column, which is where the first and last points lie, so the filled area drops straight
  // down from both ends of the line.
  const inset = WIDTH / trend.length / 2;
  const line = points.map(({ x, y }) => `${x} ${y}`).join(' L');

  // The area goes first, because later shapes cover earlier ones: the line lies over it and the
  // dots over the line.
  doc.path(`M${LEFT + inset} ${floor} L${line} L${RIGHT - inset} ${floor}`).fill('#EEEFFA');
  pdf.rule(floor);
  doc.path(`M${line}`).lineWidth(2).stroke(COLORS.blue);
  for (const point of points) {
    const { x, y, score, ay, yil } = point;
    doc.circle(x, y, 6).fill(COLORS.white);
    doc.circle(x, y, 4).fill(point === points.at(-1) ? COLORS.orange : COLORS.blue);
    pdf.textAt(String(score), x, y - 14, { ...HEADING, size: 11, align: 'center' });
    pdf.textAt(`${ay} ${yil}`, x, floor + 18, { ...LABEL, align: 'center' });
  }
}

export function writeOwner(pdf: PdfWriter, report: ReportDetail) {
  pdf.fields({
    'Rapor Sahibi': report.reportOwner,
    'Kimlik No': report.tcknVkn,
    'Referans No': report.referenceNo,
    'Rapor Tarihi': report.reportDate,
  });
}

export function writeScore(pdf: PdfWriter, report: ReportDetail) {
  const trend = transformTrendDataToChart(report.creditReportBean?.creditPointAreaBean?.trendDataList);
  drawScoreCard(pdf, report);
  // A line needs two points, so a shorter history gets no chart.
  if (trend.length > 1) drawTrend(pdf, trend);
}

/** The report as the document that a member shares, in Base64. */
export const scoreReportPdf = (report: ReportDetail) =>
  writePdf({ title: 'Kredi Notu Raporu', footnote: REPORT_FOOTNOTE }, pdf => {
    writeOwner(pdf, report);
    writeScore(pdf, report);
  });
