/*
 * Builds the members that one can log in as, and the partners that a long history's reports are
 * about. Each member is a set of fields laid over the defaults of `aMember` or `aCompanyMember`,
 * and `demoMembers` adds the purchases at the end. Report and movement dates count back from the
 * present day, so the stories do not age. Some identity numbers are repeated in `exceptions.ts`
 * and `drawers.ts` and must change together.
 */
import { DRAWERS, type Drawer } from './chequeLeaves';
import { exceptionsForDemoMembers } from './exceptions';
import { KARAYEL, LODOS, MELTEM, MERIDYEN, POYRAZ, type Finances } from './finances';
import { aCompanyMember, aMember, type Member } from './members';
import { aMovement } from './movements';
import { anOwnedPackage } from './packages';
import { pastPurchasesOf } from './purchases';
import { aReport, CHEQUE_REPORT, daysAgo, RISK_REPORT } from './reports';

/**
 * Name, number, password and balance are the defaults of `aMember`. `isDemo` makes the member
 * parts add an overdue card, closed products and the exceptions for `selin` and `egeZeytin`.
 */
const deniz = () =>
  aMember(
    { story: 'Start here: score 1562, one late card, two packages, alerts, 18 months of records.' },
    { kind: 'person', isDemo: true },
  );

/**
 * Keeps the default `tckn`, the same as that of `deniz`, so a login tells the two apart by `vkn`.
 * For a company `isDemo` adds the exceptions but leaves the finances as they are.
 */
const yilmazTekstil = () =>
  aCompanyMember(
    {
      story: 'His company: limits at three banks, an old loan in follow-up, report packages, many cheques.',
      movements: [aMovement(4, 'TICARI_KREDI_BORC', 'Nakdi kredi borcunuz güncellendi.')],
    },
    { kind: 'company', isDemo: true },
  );

/**
 * `securityQuestion: undefined` has to be written out: left out, the default question of `aMember`
 * would stay. `recordLogin` then answers with the id 0. `finances` replaces the default as a
 * whole, so no card or loan of the default is mixed in.
 */
const mert = () =>
  aMember({
    story: 'In arrears, score 640. His password has expired, and he has no security question.',
    memberNo: 100_002,
    tckn: '30000000014',
    firstName: 'Mert',
    lastName: 'Aydın',
    phone: '5002223344',
    email: 'mert.aydin@example.com',
    passwordExpired: true,
    securityQuestion: undefined,
    balance: 0,
    finances: {
      cards: [
        { bank: KARAYEL, limit: 30_000, debt: 29_412.6, overdue: 5880, payments: 'GGBGBBG' },
        { bank: MERIDYEN, limit: 18_000, debt: 0, followUp: 21_340.5, isClosed: true },
      ],
      loans: [{ bank: MELTEM, kind: 'İhtiyaç Kredisi', limit: 90_000, debt: 71_905.2, instalment: 5120.4 }],
      overdrafts: [{ bank: KARAYEL, limit: 12_000, debt: 11_870 }],
    },
    reports: [
      aReport({
        requestId: 47_655_208,
        productId: RISK_REPORT,
        createdAt: daysAgo(21),
        scores: [905, 842, 790, 731, 668, 640],
      }),
    ],
    movements: [
      aMovement(6, 'KREDI_KARTI_GECIKME', 'Kredi kartı ödemeniz gecikti.'),
      aMovement(52, 'TAKSITLI_KREDI_BASVURU', 'Adınıza ihtiyaç kredisi başvurusu yapıldı.'),
      aMovement(240, 'KREDI_KARTI_TAKIP', 'Kredi kartı borcunuz kanuni takibe alındı.'),
    ],
  });

/**
 * Oldest first. Also the base for past reports about this member in `withLongHistory`: nine months
 * back, 1760 becomes 1760 - 9 * 13 = 1643.
 */
const SELINS_SCORES = [1688, 1704, 1731, 1725, 1752, 1760];

/**
 * The exceptions of the `isDemo` members name this `tckn`. `businessPartners` calls this too and
 * gets a separate object, with exception ids of its own.
 */
const selin = () =>
  aMember({
    story: 'A home loan, score 1760. Shares her reports with the first two. Her phone is outdated: 5007778899 now.',
    memberNo: 100_003,
    tckn: '40000000082',
    firstName: 'Selin',
    lastName: 'Koç',
    phone: '5003334455',
    email: 'selin.koc@example.com',
    phoneState: 'outdated',
    bankPhone: '5007778899',
    balance: 480,
    finances: {
      cards: [{ bank: MERIDYEN, limit: 150_000, debt: 11_264.9 }],
      loans: [{ bank: KARAYEL, kind: 'Konut Kredisi', limit: 1_800_000, debt: 1_236_410.75, instalment: 27_940 }],
    },
    unreportedScores: SELINS_SCORES,
    reports: [aReport({ requestId: 48_102_455, productId: RISK_REPORT, scores: SELINS_SCORES })],
    packages: [anOwnedPackage('PREMIUM', { boughtDaysAgo: 40, left: { 3: 11 } })],
    movements: [aMovement(11, 'KONUT_KREDI_BORC', 'Konut kredinizin kalan borcu güncellendi.')],
    exceptions: exceptionsForDemoMembers(),
  });

/**
 * The `vkn` is also a key in the drawers' stories and stands in the exceptions of the `isDemo`
 * members; a change here alone would cut both ties. Reports are listed oldest first.
 */
const egeZeytin = () =>
  aCompanyMember({
    story: 'A company with overdue loans and unpaid cheques. Shares its reports with the first two.',
    memberNo: 200_002,
    tckn: '12000000058',
    company: { vkn: '9876543210', name: 'Ege Zeytin Gıda Ticaret Ltd. Şti.' },
    firstName: 'Kerem',
    lastName: 'Erdem',
    birthDate: '09/10/1975',
    phone: '5005556677',
    email: 'kerem.erdem@example.com',
    balance: 320,
    lacksEmptyLists: true,
    invoiceAddress: { adres: 'Zeytinalanı Caddesi No: 48', ilKodu: 35, ilceKodu: 3506 },
    finances: {
      commercial: {
        cash: { limit: 2_750_000, debt: 2_214_630.8, overdue: 48_920 },
        nonCash: { limit: 900_000, debt: 315_000 },
        banks: [POYRAZ, MERIDYEN, LODOS],
      },
    },
    reports: [
      aReport({ requestId: 47_810_332, productId: RISK_REPORT, createdAt: daysAgo(34), scores: [] }),
      aReport({ requestId: 48_066_019, productId: CHEQUE_REPORT, createdAt: daysAgo(5), scores: [] }),
    ],
    movements: [aMovement(8, 'TICARI_KREDI_GECIKME', 'Ticari kredi ödemeniz gecikti.')],
    exceptions: exceptionsForDemoMembers(),
  });

/**
 * Sets no `exceptions`, and without `isDemo` the member part leaves that list empty, so no report
 * about this member is open to others from the start.
 */
const elif = () =>
  aMember({
    story: 'Small debts, score 1347. Shares with nobody: log in as her to approve a report about her.',
    memberNo: 100_004,
    tckn: '90000000032',
    firstName: 'Elif',
    lastName: 'Demir',
    birthDate: '05/03/1990',
    phone: '5006667788',
    email: 'elif.demir@example.com',
    balance: 140,
    lacksEmptyLists: true,
    finances: {
      cards: [
        { bank: LODOS, limit: 32_000, debt: 9475.3, payments: 'BBBBBBG' },
        { bank: MERIDYEN, limit: 12_500, debt: 1830.45 },
      ],
      overdrafts: [{ bank: LODOS, limit: 5000, debt: 0 }],
    },
    reports: [aReport({ requestId: 48_177_641, createdAt: daysAgo(18), scores: [1240, 1271, 1298, 1290, 1322, 1347] })],
    movements: [aMovement(15, 'KREDI_KARTI_LIMIT', 'Kredi kartı limitiniz değişti.')],
  });

/**
 * Purchases come last because `pastPurchasesOf` takes the finished member. The members are built
 * anew on each call, so a wrong password counted on one set does not show in the next.
 */
export const demoMembers = (): Member[] =>
  [deniz(), yilmazTekstil(), mert(), selin(), egeZeytin(), elif()].map(member => ({
    ...member,
    purchases: pastPurchasesOf(member),
  }));

/**
 * `memberNo` and the other fields not set here stay at their defaults, the `tckn` of a company's
 * partner included. Partners therefore share them, and it is `identityOf` that tells one from
 * another.
 */
function partner({ id, name, company }: Drawer, finances: Finances, unreportedScores: number[] = []) {
  // Only the first two words are kept: a third would be dropped, and a single word would put an
  // undefined `lastName` over the default.
  const [firstName, lastName] = (company?.signatory.name ?? name).split(' ');
  const fields = { firstName, lastName, finances, unreportedScores };
  return company ? aCompanyMember({ ...fields, company: { vkn: id, name } }) : aMember({ ...fields, tckn: id });
}

/** Whom the reports of a long history are about: the cheques' drawers, and one member. */
export const businessPartners = () => [
  partner(
    DRAWERS.person,
    { cards: [{ bank: POYRAZ, limit: 55_000, debt: 47_210.15, overdue: 3400 }] },
    [1012, 1048, 1030, 1075, 1102, 1096],
  ),
  partner(
    DRAWERS.otherPerson,
    { loans: [{ bank: LODOS, kind: 'Taşıt Kredisi', limit: 450_000, debt: 96_300, instalment: 16_050 }] },
    [1570, 1588, 1601, 1624, 1619, 1643],
  ),
  selin(),
  partner(DRAWERS.company, {
    commercial: { cash: { limit: 14_000_000, debt: 2_905_400 }, nonCash: { limit: 6_000_000, debt: 750_000 } },
  }),
  partner(DRAWERS.otherCompany, {
    commercial: {
      cash: { limit: 5_200_000, debt: 5_118_760.4, overdue: 912_300 },
      nonCash: { limit: 1_500_000, debt: 1_440_000 },
    },
  }),
];
