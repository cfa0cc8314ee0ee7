/*
 * Checks the rules that turn the banks' replies into the sentences, figures and lists on the
 * compass pages. Many cases start from a raw reply with the server's field names and pass it
 * through a reader of compassReplies before the rule under test, so they break when either of the
 * two changes. The cases on payment counts, month filters and unanswered alerts build the already
 * read shape by hand. Expected values are largely the finished Turkish texts, so new wording in
 * the translations breaks them too.
 */
import type { Read } from '@/components/screenHooks/useRead';
import { t } from '@/services/translations/i18n';
import { aReadyRead } from '@test/aReadyRead';

import { readCards, readLoans, readProduct, readSpendingAlert } from './compassReplies';
import type { CompassProduct, CompassProductDetail } from './compassTypes';
import { closedOverdueAmount, spendingWarning } from './FinancialCompass/productSectionModel';
import { productNote } from './parts/ProductCard/productNote';
import { emptyFilterText, filterMonths, generateStatusOptions } from './PaymentPerformance/paymentFilters';
import { getDetailSummaryFields } from './ProductDetail/detailSummaryFields';
import {
  followUpOrOverdueDebtText,
  getCurrentMonthIndex,
  getInfoCards,
  getPaymentPerformanceDetails,
} from './ProductDetail/productDetailModel';
import type { PaymentPerformance, ProductKind, SpendingAlert } from './products';

const FOLLOWED_UP = { odemePerformansBilgi: { kanuniTakipAdet: 2 } };
const IN_FOLLOW_UP = 'Takipte bir borç kaydınız bulunuyor';

// A reported zero earns the "no debt" sentence, while an absent amount or "-" earns none. A
// negative total wins over legal follow-up on a card but not on a loan: both rows hold -150,00 TL
// and two follow-ups, and only the card speaks of overpayment. A closed card stays silent about
// past follow-ups and overdue debt, yet still warns while its own status is "Kanuni Takipte".
it.each<[ProductKind, CompassProduct, string, boolean]>([
  ['card', { vadesiGecmisBorc: '0,00 TL' }, 'Ödenmemiş kredi kartı borcunuz bulunmuyor👏', false],
  ['card', {}, '', false],
  ['loan', { vadesiGecmisBorc: '-' }, '', false],
  ['overdraft', { vadesiGecmisBorc: '0,50 TL' }, '0,50 TL vadesi geçmiş borcunuz mevcut', true],
  ['card', { toplamBorc: '-150,00 TL', detayBilgi: FOLLOWED_UP }, 'financialcompass.overpayingcreditcard', true],
  ['loan', { toplamBorc: '-150,00 TL', detayBilgi: FOLLOWED_UP }, IN_FOLLOW_UP, true],
  ['card', { vadesiGecmisBorc: '0 TL', detayBilgi: { urunDurumu: 'Kanuni Takipte' } }, IN_FOLLOW_UP, true],
  ['card', { vadesiGecmisBorc: '0 TL', detayBilgi: { takibeAlinanBakiye: '21.340,50 TL' } }, IN_FOLLOW_UP, true],
  [
    'card',
    { kapaliMi: true, vadesiGecmisBorc: '5 TL', detayBilgi: { urunDurumu: 'Kapalı', ...FOLLOWED_UP } },
    '',
    false,
  ],
  ['card', { kapaliMi: true, detayBilgi: { urunDurumu: 'Kanuni Takipte' } }, IN_FOLLOW_UP, true],
])('the note on a %s with %j', (kind, product, text, isWarning) => {
  // The expected text goes through `t` as well, so a row may hold a translation key or a finished
  // sentence; this rests on `t` giving back unchanged a text that is no key.
  expect(productNote(kind, readProduct(product), t)).toEqual({ text: t(text), isWarning });
});

// The banner needs both a closed card and an overdue sum above zero. The amount loses its decimals
// and currency: "2.500,00 TL" becomes "2.500".
it.each([
  [true, '2.500,00 TL', '2.500'],
  [true, '0 TL', undefined],
  [true, undefined, undefined],
  [false, '2.500,00 TL', undefined],
])('the banner with a closed card: %s, and %s overdue', (kapaliMi, kapaliToplamVadesiGecmisBorc, amount) => {
  expect(closedOverdueAmount(readCards({ bankaKartList: [{ kapaliMi }], kapaliToplamVadesiGecmisBorc }))).toBe(amount);
});

// The debt is a Turkish amount and the rule's value a plain number: 12.500,00 over 10000 gives
// %125. A debt equal to the limit is not over it and gets no sentence. Type 1 with the same value
// counts as no limit at all, so there is no comparison and the member is asked to set one.
it.each([
  [3, '12.500,00 TL', true, /oranı %125$/],
  [3, '10.000,00 TL', false, /^$/],
  [1, '12.500,00 TL', undefined, /limitinizi belirleyin/],
])('holds a rule of type %i at 10.000 against a debt of %s', (uyariTurId, debt, isOverLimit, sentence) => {
  const alert = readSpendingAlert({ uyariTanimDetaylari: { BORC: { uyariTurId, kriterDegeri: '10000' } } });
  const { comparison, subTitle } = spendingWarning(debt, aReadyRead(alert), t);
  expect(comparison?.isOverLimit).toBe(isOverLimit);
  expect(subTitle).toMatch(sentence);
});

// A refused or denied read is worded like a member without a limit; only a failed one says that
// the rules can't be shown.
it.each<[Read<SpendingAlert>['kind'], RegExp]>([
  ['refused', /limitinizi belirleyin/],
  ['denied', /limitinizi belirleyin/],
  ['failed', /görüntülenemiyor/],
])('answers alert rules that are %s', (kind, sentence) => {
  const alert = { kind, message: '', reload() {} } as Read<SpendingAlert>;
  expect(spendingWarning('9 TL', alert, t).subTitle).toMatch(sentence);
});

// A follow-up date turns the same 9 TL from overdue into followed-up debt, but "-" is no date and
// a balance of 0 TL no follow-up. The debt in delay is named before the follow-up balance, so 9 TL
// wins over 500 TL, and the balance steps in when the former is "-". A debt of zero gives no
// warning even with a date. About somebody else the sentence drops the "your" ending.
it.each<[ProductKind, CompassProductDetail, boolean, string]>([
  [
    'card',
    { gecikmedekiBorc: '9 TL', takibeAlinanBakiye: '0 TL', kanuniTakipTarihi: '-' },
    false,
    '9 TL tutarında vadesi geçmiş kart borcunuz bulunmaktadır.',
  ],
  [
    'card',
    { gecikmedekiBorc: '9 TL', kanuniTakipTarihi: '01.02.2026' },
    false,
    '9 TL tutarında takibe alınmış borcunuz bulunmaktadır.',
  ],
  [
    'loan',
    { gecikmedekiBorc: '9 TL', takibeAlinanBakiye: '500 TL' },
    true,
    '9 TL tutarında takibe alınmış borç bulunmaktadır.',
  ],
  [
    'loan',
    { gecikmedekiBorc: '-', takibeAlinanBakiye: '500 TL' },
    false,
    '500 TL tutarında takibe alınmış borcunuz bulunmaktadır.',
  ],
  ['overdraft', { gecikmedekiBorc: '9 TL' }, false, '9 TL tutarında vadesi geçmiş ek hesap borcunuz bulunmaktadır.'],
  ['overdraft', { gecikmedekiBorc: '0 TL', kanuniTakipTarihi: '01.02.2026' }, false, ''],
])('warns on a %s with %j, about somebody else: %s', (kind, detayBilgi, isThirdPerson, warning) => {
  expect(followUpOrOverdueDebtText(kind, readProduct({ detayBilgi }), isThirdPerson, t)).toBe(warning);
});

// The closed card hides its reported 1 TL of available limit. An instalment count of 0 becomes
// "-", whereas an amount of "0 TL" stays. The closing date is shown as the text that came, even
// "son".
it.each<[ProductKind, CompassProduct, string[]]>([
  ['card', { kapaliMi: true, toplamLimit: '5 TL', detayBilgi: { kullanilabilirLimit: '1 TL' } }, ['-', '5 TL', '-']],
  ['loan', { krediTutari: '', detayBilgi: { taksitSayisi: 0, taksitTutari: '0 TL' } }, ['-', '0 TL', '-', '-']],
  ['overdraft', { kapaliMi: true, toplamBorc: '', detayBilgi: { kapanisTarihi: 'son' } }, ['-', '-', '-', 'son']],
])('the figures of a %s with %j', (kind, product, values) => {
  expect(getInfoCards(kind, readProduct(product), t).map(card => card.subTitle)).toEqual(values);
});

// Zero means different things: no delayed or followed-up payments is good news with its own
// sentence, but zero payments on time reads like a count that never came.
it.each<[Partial<PaymentPerformance>, boolean, string[]]>([
  [
    { onTime: 14, delayed: 0, followUp: 2 },
    false,
    ['14 ödeme', 'Gecikmeli ödeme bulunmuyor', '2 ödeme takibe alınmış'],
  ],
  [
    { onTime: 0, delayed: 3, followUp: 0 },
    true,
    ['Veri alınamadı', '3 gecikmeli ödeme', 'Takibe alınmış borç bulunmuyor'],
  ],
  [{}, false, ['Veri alınamadı', 'Veri alınamadı', 'Veri alınamadı']],
])('words the counts %j', (counts, isThirdPerson, sentences) => {
  const figures = getPaymentPerformanceDetails({ months: [], ...counts }, isThirdPerson, t);
  expect(figures.map(figure => figure.subTitle)).toEqual(sentences);
});

// Only the last three rows are compared. A loan under legal follow-up ends with its follow-up date
// and no closing date, although it is flagged as closed; a record from a risk report ends with the
// reference number.
it.each<[ProductKind, string, boolean, string[]]>([
  ['card', 'Kapalı', false, ['Açılış Tarihi', 'Kapanış Tarihi', 'Son Güncelleme Tarihi']],
  ['loan', 'Kapalı', true, ['Son Güncelleme Tarihi', 'Kapanış Tarihi', 'Kayıt Referans No']],
  ['loan', 'Kanuni Takipte', false, ['Kanuni Takip Tarihi', 'Açılış Tarihi', 'Son Güncelleme Tarihi']],
])('ends the record of a closed %s that is %s', (kind, krediDurumu, isFromRiskReport, labels) => {
  // The reply is read as a loan even in the card row; the kind matters only to the summary below.
  const [product] = readLoans({
    krediList: [{ kapaliMi: true, detayBilgi: { krediDurumu } }],
    riskRaporuHamData: isFromRiskReport,
  }).products!;
  const rows = getDetailSummaryFields(kind, product!, { screen: 'Test', t });
  expect(rows.slice(-3).map(row => row.label)).toEqual(labels);
});

// Months of a `Date` count from 0, so 10 is November. The reader turns the list oldest first and
// keeps the nameless point: nameless 0, October 1, November 2. November 2027 has no point of its
// own year and gets 2, the newest.
it.each([
  [new Date(2026, 10, 30), 2],
  [new Date(2026, 9, 1), 1],
  [new Date(2027, 10, 1), 2],
])('finds %s in a trend that comes newest first and in capitals', (today, index) => {
  const limitBorcTrendList = ['KASIM', 'EKİM', undefined].map(ay => ({ ay, yil: '2026' }));
  expect(getCurrentMonthIndex(readProduct({ detayBilgi: { limitBorcTrendList } }).trend, today)).toBe(index);
});

// The newest month is itself part of the period: 3 months from April 2020 reach back to February
// and leave out January, and 12 from May 2024 reach back to June 2023. Days are taken as written,
// without applying the offset. The last row's first date is still 28 February in UTC but counts as
// 1 March, and its 31 December stays in December, just outside the period.
it.each([
  ['from the newest month, wherever it stands', ['2020-01-01', '2020-04-01', '2020-02-01'], '3', [1, 2]],
  ['past an unreadable first date', ['yok', '2026-03-01', '2026-02-01', ''], '1', [1]],
  ["to the month's end", ['2024-05-31', '2023-06-30', '2023-05-31'], '12', [0, 1]],
  ['in calendar days', ['2026-03-01T00:30:00+03:00', '2026-01-01', '2025-12-31T23:30:00-05:00'], '3', [0, 1]],
])('counts the period back %s', (_, dates, period, kept) => {
  // The label carries the position in the input, so the result tells which months were kept.
  const months = dates.map((date, index) => ({ date, label: String(index), status: 'B' }));
  expect(filterMonths(months, period, 'ALL').map(month => Number(month.label))).toEqual(kept);
});

// A count of zero is still shown as "(0)"; only the absent follow-up count leaves its label bare.
it('gives no number to months that were not counted', () => {
  const options = generateStatusOptions({ onTime: 5, delayed: 0, unknown: 1, months: [] }, t);
  expect(options.map(({ value }) => value)).toEqual([
    ' Tümü',
    'Zamanında Yapılan Ödeme (5)',
    'Gecikmeli Ödeme (0)',
    'Kanuni Takip',
    'Veri Bulunmuyor (1)',
  ]);
});

// "No debt under follow-up" is said only when the count is a known zero. With two such months
// outside the chosen period, or without counts, the text speaks of the period alone.
it.each([
  ['none at all', { followUp: 0 }, 'K', 'Takibe alınmış borcunuz bulunmuyor'],
  ['some in earlier months', { followUp: 2 }, 'K', 'Seçilen döneme ait veri bulunmuyor'],
  ['no counts', {}, 'G', 'Seçilen döneme ait veri bulunmuyor'],
])('words an empty list of months with %s', (_, counts, status, sentence) => {
  expect(emptyFilterText({ months: [], ...counts }, status, false, t)).toBe(sentence);
});
