import dayjs from 'dayjs';

import { PaymentOptionCode } from '@/features/payment/paymentCodes';

import { CATALOGUE } from './catalogue';
import { CHEQUES, qrContentOf } from './chequeLeaves';
import { aFitReport } from './fitReports';
import { aCompanyMember, aMember, type Member } from './members';
import type { Movement } from './movements';
import { SINGLE_REPORTS } from './prices';
import type { Purchase } from './purchases';
import { aReport, CREDIT_SCORE, RISK_REPORT, type Report } from './reports';

const { BALANCE, CREDIT_CARD, PACKAGE } = PaymentOptionCode;

const DAYS = 540;
/** What is said about the member in the last weeks stays as it is. */
const QUIET_DAYS = 60;
const OTHERS = { score: 11, risk: 4, cheque: 8, qrCheque: 21 };

const MOVEMENTS: [type: string, text: string][] = [
  ['KREDI_KARTI_BORC', 'Kredi kartı toplam borcunuz güncellendi.'],
  ['TAKSITLI_KREDI_BORC', 'Taksitli kredinizin kalan borcu güncellendi.'],
  ['EK_HESAP_BORC', 'Ek hesap borcunuz güncellendi.'],
  ['KREDI_KARTI_LIMIT', 'Kredi kartı limitiniz değişti.'],
  ['KONUT_KREDI_BORC', 'Konut kredinizin kalan borcu güncellendi.'],
  ['EK_KART_KAPANIS', 'Ek kartınız kapandı.'],
  ['EK_KART_ACILIS', 'Adınıza yeni bir ek kart açıldı.'],
  ['EK_KART_BASVURU', 'Adınıza ek kart başvurusu yapıldı.'],
  ['KREDI_KARTI_GECIKME', 'Kredi kartı ödemeniz gecikti.'],
];

const inTurn = <Item>(items: readonly Item[], index: number) => items[index % items.length] as Item;

/** Moments in office hours, spread evenly from `fromDaysAgo` back, the newest first. */
function spread<Row>(count: number, fromDaysAgo: number, rowAt: (at: Date, index: number) => Row): Row[] {
  const today = dayjs().startOf('day');
  return Array.from({ length: count }, (_, index) => {
    const day = today.subtract(fromDaysAgo + Math.floor((index * (DAYS - fromDaysAgo)) / count), 'day');
    return rowAt(day.add(9 * 3600 + ((index * 7919) % (9 * 3600)), 'second').toDate(), index);
  });
}

function pastReports(member: Member, count: number): Report[] {
  const people = [
    aMember({ tckn: '50000000050', firstName: 'Kerem', lastName: 'Aksoy' }),
    aMember({ tckn: '60000000028', firstName: 'Nazlı', lastName: 'Güneş' }),
    aMember({ tckn: '40000000082', firstName: 'Selin', lastName: 'Koç' }),
  ];
  const parties = [
    ...people,
    aCompanyMember({ company: { vkn: '7771112220', name: 'Akasya Ambalaj Sanayi Ltd. Şti.' } }),
    aCompanyMember({ company: { vkn: '5554443330', name: 'Çınaraltı Yapı Malzemeleri A.Ş.' } }),
  ];
  const cheques = Object.values(CHEQUES).filter(leaf => !leaf.isRefused);
  const series = (productId: number, size: number, from: number, subjectOf?: (index: number) => Partial<Report>) =>
    spread(size, from, (createdAt, index) =>
      aReport({ productId, createdAt, requestId: 20_000_000 + productId * 100_000 - index, ...subjectOf?.(index) }),
    );

  return [
    ...(member.company ? [] : [CREDIT_SCORE, RISK_REPORT].flatMap(productId => series(productId, 16, QUIET_DAYS))),
    ...series(OTHERS.score, count, 2, index => ({ about: inTurn(people, index) })),
    ...series(OTHERS.risk, count, 1, index => ({ about: inTurn(parties, index) })),
    ...series(OTHERS.cheque, count, 3, index => ({ about: inTurn(parties, index + 2) })),
    ...series(OTHERS.qrCheque, count, 1, index => ({ qrContent: qrContentOf(inTurn(cheques, index)) })),
  ];
}

function purchaseOf({ productId, createdAt: at }: Report, index: number): Purchase[] {
  const sold = SINGLE_REPORTS[productId];
  const paymentType = inTurn([CREDIT_CARD, PACKAGE, BALANCE, CREDIT_CARD, PACKAGE], index);
  if (!sold) return [];
  return [
    {
      at,
      productId,
      paymentType,
      name: sold.name,
      packageCode: sold.packageCode,
      amount: paymentType === PACKAGE ? 0 : sold.price,
    },
  ];
}

function packagePurchases(member: Member): Purchase[] {
  const offers = CATALOGUE.filter(({ paketGosterimYeri }) => paketGosterimYeri === (member.company ? 'Y' : 'T'));
  return spread(offers.length, QUIET_DAYS, (at, index) => {
    const { paketAdi: name, paketKodu: packageCode, paketFiyati: amount } = inTurn(offers, index);
    return { at, name, packageCode, amount, paymentType: CREDIT_CARD };
  });
}

const oldestFirst = <Row>(rows: Row[], timeOf: (row: Row) => Date) => rows.toSorted((a, b) => +timeOf(a) - +timeOf(b));

/**
 * Gives a member a year and a half of records, `count` of each kind, so that the lists have something to filter and to
 * page. The member's own latest reports stay the latest.
 */
export function withLongHistory(member: Member, count = 240): Member {
  const reports = oldestFirst([...member.reports, ...pastReports(member, count)], ({ createdAt }) => createdAt);
  const purchases = [...member.purchases, ...reports.flatMap(purchaseOf), ...packagePurchases(member)];
  const movements = spread(count, 5, (at, index): Movement => {
    const [type, text] = inTurn(MOVEMENTS, index);
    return { type, text, at };
  });

  return {
    ...member,
    reports,
    fitReports: member.company ? [] : [...spread(14, 20, at => aFitReport(at)).toReversed(), ...member.fitReports],
    purchases: oldestFirst(purchases, ({ at }) => at),
    movements: oldestFirst([...member.movements, ...movements], ({ at }) => at).toReversed(),
  };
}
