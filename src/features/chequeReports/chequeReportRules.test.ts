import { verticalRange, COUNTS } from '@/components/LineChart/chartGeometry';
import type { CheckReportBean, QrCheckReportBean } from '@/features/reports/chequeReportTypes';
import type { ReportDetail } from '@/features/reports/reportTypes';

import { getCheckIndexDescription } from './checkReportData';
import { readCheckReport } from './CheckReportDetail/readCheckReport';
import { hasNoCheque, markedMonthsOf, readMonthlySeries, sampleMonthlySeries } from './monthlySeries';
import { readChequeControl } from './purchase/readChequeControl';
import { readQrReport } from './QRCodeCheckReportDetail/readQrReport';
import { getMonthNameFromTerm } from './reportTerms';

const qrReport = (qrCheckReportBean: QrCheckReportBean, head?: ReportDetail) =>
  readQrReport({ ...head, qrCheckReportBean });

it.each<readonly [string, string | undefined]>([
  ['0', 'zero'],
  ['1', 'firstrange'],
  ['500', 'firstrange'],
  ['501', 'secondrange'],
  ['999', 'secondrange'],
  ['1000', 'thirdrange'],
  ...['500.5', '1001', '-1', 'yok', '', ' '].map(index => [index, undefined] as const),
])('puts the index %p into the range %p', (index, range) => {
  expect(getCheckIndexDescription(index)).toBe(range ? `financialreports.checkindex${range}.title` : '');
});

describe("a drawer's months", () => {
  const filler = Array.from({ length: 9 }, () => ({ term: 'Ara 24', total: 1 }));

  it('are read from the first twelve terms, however they are written', () => {
    const [past, next] = readMonthlySeries([
      { term: 'Ekm 51', total: '3 adet', warning: 'Y' },
      { term: 'Ağu 50', total: 'yok', warning: 'y' },
      { term: 'Eki 05', total: 2, warning: 'Y' },
      {},
      ...filler,
    ])!;

    expect(past.slice(0, 4)).toEqual([
      { ay: 'Ekim', yil: 51, yilFull: 1951, score: 3, warning: true },
      { ay: 'Ağustos', yil: 50, yilFull: 2050, score: 0, warning: false, isUncounted: true },
      { ay: 'Eki', yil: 5, yilFull: 2005, score: 2, warning: true },
      { ay: '', score: 0, warning: false, isUncounted: true },
    ]);
    expect(next).toHaveLength(6);
    expect(markedMonthsOf(past)).toBe('Ekim 1951, Eki 2005');
  });

  it.each([[undefined], [[...filler, {}, {}]]])('are not made up where the list is missing or short', list => {
    expect(readMonthlySeries(list)).toBeUndefined();
  });

  it.each([
    ['0', true],
    [undefined, false],
  ])('with one count of %p among zeros are said to be without a cheque: %p', (total, isSaid) => {
    const [past] = readMonthlySeries([{ total }, ...Array.from({ length: 11 }, () => ({ total: 0 }))])!;
    expect(hasNoCheque(past)).toBe(isSaid);
  });

  it('follow each other in the sample on the last day of a month', () => {
    const [past, next] = sampleMonthlySeries(new Date(2026, 11, 31));
    expect(past.map(({ ay }) => ay).join(' ')).toBe('Temmuz Ağustos Eylül Ekim Kasım Aralık');
    expect([past, next].map(markedMonthsOf)).toEqual(['Ağustos 2026', 'Şubat 2027']);
  });

  it.each([
    [[1, 2, 0, 0, 0, 0], -9.2, 11.2],
    [[100, 120, 140, 160, 180, 200], -20, 320],
  ])('%j are drawn between %d and %d', (counts, minY, maxY) => {
    expect(verticalRange(counts, COUNTS)).toEqual({ minY: expect.closeTo(minY), maxY: expect.closeTo(maxY) });
  });
});

it.each([
  ['1', 'Şubat 2027'],
  ['3', 'Şubat - Nisan 2027'],
  ['12', 'Şubat 2027 - Ocak 2028'],
])('names the term %p on the last day of January %p', (term, name) => {
  expect(getMonthNameFromTerm(term, new Date(2027, 0, 31))).toBe(name);
});

describe('a status letter', () => {
  it.each([
    ['E', 'Var', 'banDate', 'Sözü', 'Var'],
    ['H', 'Yok', undefined, 'Sözü', 'Yok'],
    ['X', 'Bilgi Var', 'decisions', 'Sözü', 'Veri Alınamadı'],
    ['B', 'Veri Alınamadı', undefined, 'Sözü', 'Veri Alınamadı'],
    ['constructor', 'Veri Alınamadı', undefined, 'Veri Alınamadı', 'Veri Alınamadı'],
    [undefined, 'Veri Alınamadı', undefined, 'Veri Alınamadı', 'Veri Alınamadı'],
  ])('%p reads %p in the report', (letter, ...expected) => {
    const letters = { banOfCheckStatus: letter, bankruptcyDecision: letter, injunctionStatus: letter };
    const { status } = qrReport({ qrGeneralCheckInfo: { ...letters, bankruptcyDecisionDescription: 'Sözü' } });
    expect([status?.ban.value, status?.ban.opens, status?.bankruptcy.value, status?.injunction.value]).toEqual(
      expected,
    );
  });

  it.each([
    ['E', true, 'error', 'banDate'],
    ['E', false, 'error', undefined],
    ['X', true, 'blazeOrange', 'decisions'],
    ['X', false, 'textFieldBaseColor', undefined],
    ['H', true, 'malachite', undefined],
    [undefined, true, 'textFieldBaseColor', undefined],
  ])('%p with the new warnings %p is %s before the purchase', (letter, showNewLegalWarning, color, opens) => {
    const control = { banOfCheckStatus: letter, banOfCheckDescription: 'Sözü', injunctionStatus: 'X' };
    const { ban, injunction } = readChequeControl({ ...control, showNewLegalWarning }).status;
    expect([ban.value, ban.color, ban.opens, injunction.iconName]).toEqual(['Sözü', color, opens, 'questionCircle']);
  });
});

it.each([
  ['H', true, 'Bilgi', ['alert: Sonuç / Bilgi']],
  ['H', true, '', ['alert: Sonuç']],
  ['H', false, '', []],
  ['B', true, '', ['reminder: Sonuç', 'reminder: Veri yok']],
  ['B', false, '', ['reminder: Sonuç']],
  ['E', true, '', ['reminder: Veri yok']],
  ['E', false, '', []],
  ['X', true, '', []],
  ['X', false, '', ['alert: Sonuç']],
])('tells the outcome %p, with no data %p, by its own notices', (letter, dataNotExists, info, expected) => {
  const { notices, status, drawer } = qrReport(
    { checkRequestResult: letter, checkRequestResultDesc: 'Sonuç', checkRequestResultInfo: info },
    { dataNotExists, dataExistenceMessage: 'Veri yok' },
  );
  expect(notices.map(({ kind, title, text }) => `${kind}: ${title ? `${title} / ` : ''}${text}`)).toEqual(expected);
  expect([Boolean(status), Boolean(drawer)]).toEqual([letter !== 'H', !dataNotExists]);
});

it.each<[QrCheckReportBean, string, string]>([
  [{}, '-', '0'],
  [{ checkInfoSummary: [{ submitTotal: '4' }, { periodName: 'Son 10 Yıl', submitTotal: '9' }] }, '9', '0'],
  [{ checkInfoSummary: [{ submitTotal: 0 }, { submitTotal: '9' }], postDatedCheckInfo: {} }, '0', '0'],
  [{ postDatedCheckInfo: { postDatedCheckList: [{ numberOf: '2' }, { numberOf: 3 }] } }, '-', '5'],
  [{ postDatedCheckInfo: { postDatedCheckList: [{ numberOf: '2' }, {}] } }, '-', '2'],
  [{ postDatedCheckInfo: { postDatedCheckList: [{}, { numberOf: 'üç' }] } }, '-', '-'],
])('counts the cheques of %j as %s presented and %s post-dated', (body, presented, postDated) => {
  const { drawer } = qrReport(body);
  expect([drawer?.presented.total, drawer?.postDated.total]).toEqual([presented, postDated]);
});

it.each<[string, CheckReportBean, number | undefined]>([
  ['absent', { generalCheckInfo: {} }, undefined],
  ['empty', { backWrittenCheckList: [] }, 0],
  ['empty under a count of 0', { backWrittenCheckList: [], generalCheckInfo: { nofbackWrittenUnpaid: '0' } }, 0],
  [
    'empty under a count of 2',
    { backWrittenCheckList: [], generalCheckInfo: { nofbackWrittenUnpaid: '2' } },
    undefined,
  ],
])('takes a table that is %s for what it is', (_, checkReportBean, length) => {
  const { tables } = readCheckReport({ checkReportBean }).record ?? {};
  expect(tables?.backWritten?.length).toBe(length);
  expect(tables?.open.map(({ value }) => value)).toEqual(['-', '-']);
});

it("keeps the last six points of an index's history", () => {
  const trendDataList = [7, 8, 9, 10, 11, 12, 13].map(month => ({ month: String(month), year: '2005', score: month }));
  const { trend = [] } = readCheckReport({ checkReportBean: { trendDataList } }).record ?? {};
  expect([trend.length, trend[0], trend[5]?.ay]).toEqual([6, { ay: 'Ağustos', yil: 5, score: 8 }, '']);
});

it('draws an index of 0, but no month without an index', () => {
  const trendDataList = [{ score: '900' }, { score: '' }, {}, { score: 0 }];
  const { trend = [] } = readCheckReport({ checkReportBean: { trendDataList } }).record ?? {};
  expect(trend.map(({ score }) => score)).toEqual([900, 0]);
});

it.each([[undefined], [{}], [{ backWrittenCheckList: null }], ['yok']])('makes no tables of the body %j', body => {
  expect(() => readCheckReport({ checkReportBean: body } as ReportDetail)).toThrow(TypeError);
});
