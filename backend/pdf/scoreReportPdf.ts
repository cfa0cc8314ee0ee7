import { transformTrendDataToChart, type ScoreChartPoint } from '@/features/creditScore/scoreTrend';
import {
  calculatePercentage,
  getScoreText,
  getScoreTitle,
  MAX_CREDIT_POINT,
  SCORE_ZONES,
} from '@/features/creditScore/scoreZones';
import type { ReportDetail } from '@/features/reports/reportTypes';
import { common } from '@/services/content/builtIn/common';

import { PAGE, PdfPage, widthOf, type TextLook } from './PdfPage';
import { TrueTypeFont } from './TrueTypeFont';

const FONTS = `${__dirname}/../../node_modules/@expo-google-fonts`;
const body = new TrueTypeFont('DMSans', `${FONTS}/dm-sans/400Regular/DMSans_400Regular.ttf`);
const display = new TrueTypeFont('SpaceGrotesk', `${FONTS}/space-grotesk/600SemiBold/SpaceGrotesk_600SemiBold.ttf`);

const [NAVY, BLUE, ORANGE, PALE, RULE, WHITE] = ['#072358', '#272CB4', '#FF6809', '#F6F8FB', '#DADFEA', '#FFFFFF'];
const LEFT = 48;
const WIDTH = PAGE.width - 2 * LEFT;
const RIGHT = LEFT + WIDTH;

const label: TextLook = { font: body, size: 9, color: '#666B78' };
const plain: TextLook = { font: body, size: 11, color: '#191B1F' };
const heading: TextLook = { font: display, size: 14, color: NAVY };

const textOf = (key: string) => common.find(item => item[0] === key)?.[1] ?? key;

function drawHead(page: PdfPage) {
  page.rectangle(0, 0, PAGE.width, 120, { fill: NAVY });
  for (const radius of [28, 56, 84, 112]) page.circle(PAGE.width, 0, radius, { stroke: '#1F3C86', width: 0.8 });
  page.draw('50 52 m 53 65 57 72 62 72 c 67.5 72 70.5 64 72.5 55 c', { stroke: WHITE, width: 5.5 });
  page.circle(74.8, 47, 3.3, { fill: ORANGE });
  page.text('veltora', 84, 69, { font: display, size: 24, color: WHITE });
  page.text('Kredi Notu Raporu', RIGHT, 67, { font: display, size: 14, color: WHITE, align: 'right' });
}

function drawOwner(page: PdfPage, { reportOwner, tcknVkn, referenceNo, reportDate }: ReportDetail) {
  const fields = {
    'Rapor Sahibi': reportOwner,
    'Kimlik No': tcknVkn,
    'Referans No': referenceNo,
    'Rapor Tarihi': reportDate,
  };
  Object.entries(fields).forEach(([name, value = '-'], index) => {
    const x = LEFT + (index % 2) * (WIDTH / 2 + 40);
    const y = 156 + Math.floor(index / 2) * 42;
    page.text(name, x, y, label);
    page.text(value, x, y + 16, plain);
  });
}

function drawScore(page: PdfPage, score: number) {
  const left = LEFT + 24;
  const figure: TextLook = { font: display, size: 52, color: NAVY };
  page.text(textOf(getScoreTitle(score)), left, 278, { ...heading, color: BLUE });
  page.text(String(score), left, 332, figure);
  page.text(` / ${MAX_CREDIT_POINT}`, left + widthOf(String(score), figure), 332, { ...label, size: 16 });
  page.text(textOf(getScoreText(score)), left, 356, { ...plain, size: 10 });

  const zoneWidth = (WIDTH - 48) / SCORE_ZONES.length;
  SCORE_ZONES.forEach(({ key, color, min, max }, index) => {
    const x = left + index * zoneWidth;
    page.rectangle(x, 384, zoneWidth - 3, 8, { fill: color }, 4);
    page.text(textOf(key), x, 412, { ...plain, size: 8 });
    page.text(`${min} - ${max}`, x, 424, { ...label, size: 8 });
  });
  const marker = left + ((WIDTH - 51) * calculatePercentage(score, SCORE_ZONES)) / 100;
  page.circle(marker, 388, 9, { fill: NAVY });
  page.circle(marker, 388, 5, { fill: WHITE });
}

function drawTrend(page: PdfPage, trend: ScoreChartPoint[]) {
  const [top, floor] = [545, 690];
  const scores = trend.map(({ score }) => score);
  const lowest = Math.min(...scores) - 100;
  const span = Math.max(...scores) - lowest;
  const points = trend.map((point, index) => ({
    ...point,
    x: LEFT + ((index + 0.5) * WIDTH) / trend.length,
    y: floor - ((point.score - lowest) / span) * (floor - top),
  }));
  const inset = WIDTH / trend.length / 2;

  page.text('Kredi Notu Geçmişi', LEFT, 494, heading);
  page.polyline([{ x: LEFT + inset, y: floor }, ...points, { x: RIGHT - inset, y: floor }], { fill: '#EEEFFA' });
  page.rectangle(LEFT, floor, WIDTH, 0.7, { fill: RULE });
  page.polyline(points, { stroke: BLUE, width: 2 });
  for (const point of points) {
    const { x, y, score, ay, yil } = point;
    page.circle(x, y, 6, { fill: WHITE });
    page.circle(x, y, 4, { fill: point === points.at(-1) ? ORANGE : BLUE });
    page.text(String(score), x, y - 14, { ...heading, size: 11, align: 'center' });
    page.text(`${ay} ${yil}`, x, floor + 18, { ...label, align: 'center' });
  }
}

/** The report as the document that a member shares, in Base64. */
export function scoreReportPdf(report: ReportDetail): string {
  const page = new PdfPage();
  const area = report.creditReportBean?.creditPointAreaBean;
  const trend = transformTrendDataToChart(area?.trendDataList);

  drawHead(page);
  drawOwner(page, report);
  page.rectangle(LEFT, 244, WIDTH, 204, { fill: PALE }, 12);
  if (report.exclusionCode) page.text(report.exclusionCodeExplanation ?? '', LEFT + 24, 350, plain);
  else drawScore(page, Number(area?.creditPoint) || 0);
  if (trend.length > 1) drawTrend(page, trend);

  page.rectangle(LEFT, 770, WIDTH, 0.7, { fill: RULE });
  page.text(
    'Bu rapor, finans kuruluşlarının rapor tarihine kadar bildirdiği verilerle hazırlanmıştır.',
    LEFT,
    790,
    label,
  );
  page.text('Örnek veridir.', RIGHT, 790, { ...label, align: 'right' });
  return page.toBuffer().toString('base64');
}
