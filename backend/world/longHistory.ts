/*
 * Fills a member's lists with made-up records that reach back 18 months. `spread` sets the
 * moments, `inTurn` picks what each row is about, and `pastReports` joins the series of reports.
 * `withLongHistory` merges these with the member's own records and returns a new member; the one
 * passed in keeps its lists.
 */
import dayjs from 'dayjs';

import { CHEQUES } from './chequeLeaves';
import { businessPartners } from './demoMembers';
import { aFitReport } from './fitReports';
import type { Member } from './members';
import type { Movement } from './movements';
import { pastPurchasesOf } from './purchases';
import { aReport, CREDIT_SCORE, newestReport, RISK_REPORT, type Report } from './reports';

const MONTHS = 18;
const DAYS = 30 * MONTHS;
const RISE_IN_A_MONTH = 13;
/** What is said about the member in the last weeks stays as it is. */
const QUIET_DAYS = 60;
const OTHERS = { score: 11, risk: 4, cheque: 8, qrCheque: 21 };

/**
 * Rows are dealt out newest first, so a later entry here lies further back in time: the
 * supplementary card is applied for, then opened, then closed. Keep that order when adding
 * entries.
 */
const MOVEMENTS: [type: string, text: string][] = [
  ['TAKSITLI_KREDI_BORC', 'Taksitli kredinizin kalan borcu güncellendi.'],
  ['EK_HESAP_BORC', 'Ek hesap borcunuz güncellendi.'],
  ['KREDI_KARTI_BORC', 'Kredi kartı toplam borcunuz güncellendi.'],
  ['KREDI_KARTI_LIMIT', 'Kredi kartı limitiniz değişti.'],
  ['EK_KART_KAPANIS', 'Ek kartınız kapandı.'],
  ['EK_KART_ACILIS', 'Adınıza yeni bir ek kart açıldı.'],
  ['EK_KART_BASVURU', 'Adınıza ek kart başvurusu yapıldı.'],
  ['KREDI_KARTI_GECIKME', 'Kredi kartı ödemeniz gecikti.'],
];

/**
 * Ordered like `MOVEMENTS`, from closing back to application. One type stands here twice, for cash
 * and non-cash debt.
 */
const COMPANY_MOVEMENTS: typeof MOVEMENTS = [
  ['TICARI_KREDI_BORC', 'Nakdi kredi borcunuz güncellendi.'],
  ['TICARI_KREDI_KAPANIS', 'Ticari krediniz kapandı.'],
  ['TICARI_KREDI_BORC', 'Gayri nakdi kredi borcunuz güncellendi.'],
  ['TICARI_KREDI_ACILIS', 'Firmanız adına yeni bir ticari kredi açıldı.'],
  ['TICARI_KREDI_BASVURU', 'Firmanız adına ticari kredi başvurusu yapıldı.'],
];

/**
 * Starts over at the end: index 8 of 8 items gives the first again. An empty list would give
 * undefined despite the cast.
 */
const inTurn = <Item>(items: readonly Item[], index: number) => items[index % items.length] as Item;

/** Moments in office hours, spread evenly from `fromDaysAgo` back, the newest first. */
function spread<Row>(count: number, fromDaysAgo: number, rowAt: (at: Date, index: number) => Row): Row[] {
  const today = dayjs().startOf('day');
  return Array.from({ length: count }, (_, index) => {
    // With 16 rows from day 60, the step is (540 - 60) / 16 = 30 days, so row 3 lies 150 days
    // back.
    const day = today.subtract(fromDaysAgo + Math.floor((index * (DAYS - fromDaysAgo)) / count), 'day');
    // Row 0 falls at 09:00:00 and row 1 at 11:11:59; the remainder keeps each one before 18:00.
    return rowAt(day.add(9 * 3600 + ((index * 7919) % (9 * 3600)), 'second').toDate(), index);
  });
}

/** A trend as it stood some months ago. */
const scoresBefore = (scores: number[], months: number) => ({
  scores: scores.map(score => score - RISE_IN_A_MONTH * months),
});

function pastReports(member: Member, count: number): Report[] {
  const parties = businessPartners();
  const people = parties.filter(({ company }) => !company);
  const cheques = Object.values(CHEQUES).filter(leaf => !leaf.isRefused);
  // Row 0 lies 60 days back, hence two months: a newest score of 1760 becomes 1734. The `+ 2`
  // holds only while `QUIET_DAYS` is 60 and the rows are 30 days apart.
  const ownScores = (index: number) => scoresBefore(newestReport(member)?.scores ?? [], index + 2);
  const scored = (about: Member, index: number) => ({
    about,
    ...scoresBefore(about.unreportedScores, Math.floor((MONTHS * index) / count)),
  });
  // Request ids fall with age and stay apart between products as long as a series has no more than
  // 100,000 rows.
  const series = (productId: number, size: number, from: number, subjectOf?: (index: number) => Partial<Report>) =>
    spread(size, from, (createdAt, index) =>
      aReport({ productId, createdAt, requestId: 20_000_000 + productId * 100_000 - index, ...subjectOf?.(index) }),
    );

  return [
    ...(member.company
      ? []
      : [CREDIT_SCORE, RISK_REPORT].flatMap(productId => series(productId, 16, QUIET_DAYS, ownScores))),
    ...series(OTHERS.score, count, 2, index => scored(inTurn(people, index), index)),
    ...series(OTHERS.risk, count, 1, index => scored(inTurn(parties, index), index)),
    ...series(OTHERS.cheque, count, 3, index => ({ about: inTurn(parties, index + 2) })),
    ...series(OTHERS.qrCheque, count, 1, index => ({ scanned: { leaf: inTurn(cheques, index) } })),
  ];
}

/**
 * Sorts a copy, so the list passed in keeps its order.
 */
const oldestFirst = <Row>(rows: Row[], timeOf: (row: Row) => Date) => rows.toSorted((a, b) => +timeOf(a) - +timeOf(b));

/**
 * Gives a member a year and a half of records, `count` of each kind, so that the lists have something to filter and to
 * page. The member's own latest reports stay the latest.
 */
export function withLongHistory(member: Member, count = 240): Member {
  const reports = oldestFirst([...member.reports, ...pastReports(member, count)], ({ createdAt }) => createdAt);
  const movements = spread(count, 5, (at, index): Movement => {
    const [type, text] = inTurn(member.company ? COMPANY_MOVEMENTS : MOVEMENTS, index);
    return { type, text, at };
  });

  // Purchases are worked out again from the merged reports. Movements are turned round to run
  // newest first, while reports and fit reports run oldest first.
  return {
    ...member,
    reports,
    fitReports: member.company ? [] : [...spread(14, 20, at => aFitReport(at)).toReversed(), ...member.fitReports],
    purchases: pastPurchasesOf({ ...member, reports }),
    movements: oldestFirst([...member.movements, ...movements], ({ at }) => at).toReversed(),
  };
}
