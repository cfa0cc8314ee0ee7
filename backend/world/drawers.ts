import dayjs, { type Dayjs } from 'dayjs';

import { aLeaf, CHEQUES, DRAWERS, type ChequeLeaf, type Drawer } from './chequeLeaves';

export interface DrawnCheque extends Pick<ChequeLeaf, 'bank' | 'branch' | 'orderNo'> {
  amount: number;
  dueOn: Dayjs;
  /** A cheque that is not yet due is `postDated`. */
  outcome: 'paid' | 'paidLater' | 'unpaid' | 'postDated';
}

/** What the banks and the courts know of a drawer. */
interface DrawerStory {
  /** Of the last six months, the present one last. */
  indexes: number[];
  usualAmount: number;
  /** The days between two cheques. */
  rhythm: number;
  /** Counted back from the last presented cheque, which is 1. */
  paidLater?: number[];
  unpaid?: number[];
  /** A month, counted from the present one, for which unusually many cheques were written. */
  rush?: number;
  bannedDaysAgo?: number;
  /** A ban was lifted, and the courts' records do not tell of which. */
  hasLiftedBan?: boolean;
  isBankrupt?: boolean;
  /** The leaves that a court has stopped. */
  stopped?: ChequeLeaf[];
}

const GOOD: DrawerStory = { indexes: Array<number>(6).fill(1000), usualAmount: 64_000, rhythm: 16 };
const LATE: DrawerStory = {
  indexes: [655, 690, 712, 741, 766, 780],
  usualAmount: 120_000,
  rhythm: 21,
  paidLater: [14, 31],
};
const BAD: DrawerStory = {
  indexes: [720, 684, 470, 395, 310, 240],
  usualAmount: 210_000,
  rhythm: 12,
  paidLater: [19],
  unpaid: [2, 5, 10],
  rush: 2,
  bannedDaysAgo: 48,
  isBankrupt: true,
  stopped: [CHEQUES.otherCompany],
};

/** By identity or tax number. Nothing is known of anybody else. */
const STORIES: Record<string, DrawerStory | undefined> = {
  [DRAWERS.company.id]: GOOD,
  [DRAWERS.otherCompany.id]: BAD,
  [DRAWERS.person.id]: { ...LATE, usualAmount: 28_000, rhythm: 45, paidLater: [6, 11], hasLiftedBan: true },
  [DRAWERS.demoPerson.id]: { ...GOOD, usualAmount: 9000, rhythm: 110 },
  [DRAWERS.demoCompany.id]: LATE,
  // The member company that shares its reports at once.
  '9876543210': { ...BAD, usualAmount: 85_000, stopped: [aLeaf(DRAWERS.otherCompany, 7)] },
};

const DAYS_KNOWN = { past: 1400, ahead: 420 };
const CHEQUES_IN_A_RUSH = 6;

function chequesOf(story: DrawerStory, drawer: Drawer, today: Dayjs): DrawnCheque[] {
  const { usualAmount, rhythm, paidLater = [], unpaid = [], rush } = story;
  const aCheque = (number: number, dueOn: Dayjs, outcome: DrawnCheque['outcome']) => ({
    ...aLeaf(drawer, 1000 + number),
    amount: Math.round((usualAmount * (35 + ((number * 37) % 130))) / 5000) * 50,
    dueOn,
    outcome,
  });
  const numbers = (count: number) => Array.from({ length: Math.floor(count) }, (_, index) => index + 1);
  const outcomeOf = (number: number) =>
    unpaid.includes(number) ? 'unpaid' : paidLater.includes(number) ? 'paidLater' : 'paid';

  return [
    ...numbers(DAYS_KNOWN.past / rhythm).map(n =>
      aCheque(n, today.subtract(n * rhythm - (n % 5), 'day'), outcomeOf(n)),
    ),
    // They thin out with the distance.
    ...numbers(Math.sqrt((4 * DAYS_KNOWN.ahead) / rhythm)).map(n =>
      aCheque(200 + n, today.add(Math.ceil((n * n * rhythm) / 4), 'day'), 'postDated'),
    ),
    ...numbers(rush ? CHEQUES_IN_A_RUSH : 0).map(n =>
      aCheque(300 + n, today.add(rush ?? 0, 'month').date(4 * n), 'postDated'),
    ),
  ].sort((a, b) => a.dueOn.diff(b.dueOn));
}

export type DrawerRecord = DrawerStory & { cheques: DrawnCheque[]; today: Dayjs };

/** As it stood on a day; the oldest cheque first. Nothing for somebody of whom no bank has reported a cheque. */
export function recordOf(drawer: Drawer, day = new Date()): DrawerRecord | undefined {
  const story = STORIES[drawer.id];
  const today = dayjs(day);
  return story && { ...story, today, cheques: chequesOf(story, drawer, today) };
}

const WORDS = { E: 'Var', H: 'Yok', X: 'Bilgi Var' };

/** What the courts have decided about a leaf and its drawer, as the cheque control and the report both tell it. */
export function legalStatusOf({ drawer, orderNo }: ChequeLeaf, day = new Date()) {
  const { bannedDaysAgo, hasLiftedBan, isBankrupt, stopped = [] } = STORIES[drawer.id] ?? ({} as Partial<DrawerStory>);
  const daysAgo = (days: number) => dayjs(day).subtract(days, 'day');
  const ban = bannedDaysAgo ? 'E' : hasLiftedBan ? 'X' : 'H';
  const bankruptcy = isBankrupt ? 'E' : 'H';
  const injunction = stopped.some(leaf => leaf.orderNo === orderNo) ? 'E' : 'H';
  const decisions = [
    { status: '1', statusDescription: 'Yasak Konuldu', decisionDate: daysAgo(480).toISOString() },
    { status: '1', statusDescription: 'Yasak Konuldu', decisionDate: daysAgo(255).toISOString() },
    { status: '2', statusDescription: 'Yasak Kaldırıldı', decisionDate: daysAgo(190).toISOString() },
  ];

  return {
    banOfCheckStatus: ban,
    banOfCheckDescription: WORDS[ban],
    checkBanDate: bannedDaysAgo ? daysAgo(bannedDaysAgo).format('DD.MM.YYYY') : undefined,
    bankruptcyDecision: bankruptcy,
    bankruptcyDecisionDescription: WORDS[bankruptcy],
    injunctionStatus: injunction,
    injunctionDescription: WORDS[injunction],
    uyapDecisionList: hasLiftedBan ? decisions : [],
  };
}
