import { BANKS } from './finances';

/** Who has written a cheque. */
export interface Drawer {
  /** An identity number, or a company's tax number. */
  id: string;
  name: string;
  /** Present for a company. */
  company?: { mersisNo: string; signatory: { tckn: string; name: string; birthDate: string } };
}

export interface ChequeLeaf {
  drawer: Drawer;
  bank: { code: string; name: string };
  branch: { no: string; name: string };
  accountNo: string;
  serialNo: string;
  orderNo: string;
  /** Its bank does not vouch for it: no scan of it succeeds. */
  isRefused?: boolean;
}

const companyWith = (id: string, name: string, tckn: string, signatory: string, birthDate: string): Drawer => ({
  id,
  name,
  company: { mersisNo: `0${id}00015`, signatory: { tckn, name: signatory, birthDate } },
});

export const DRAWERS = {
  person: { id: '50000000050', name: 'Kerem Aksoy' },
  otherPerson: { id: '60000000028', name: 'Nazlı Güneş' },
  company: companyWith('7771112220', 'Akasya Ambalaj Sanayi Ltd. Şti.', '70000000096', 'Burak Tan', '05/11/1979'),
  otherCompany: companyWith('5554443330', 'Çınaraltı Yapı Malzemeleri A.Ş.', '80000000064', 'Ayla Er', '17/02/1984'),
  demoPerson: { id: '10000000146', name: 'Deniz Yılmaz' },
  demoCompany: companyWith(
    '1234567890',
    'Yılmaz Tekstil Sanayi ve Ticaret A.Ş.',
    '10000000146',
    'Deniz Yılmaz',
    '14/03/1988',
  ),
} satisfies Record<string, Drawer>;

const BRANCHES = ['Kadıköy', 'Çankaya', 'Karşıyaka', 'Nilüfer'];
const CHEQUE_BANKS = BANKS.filter(({ name }) => !name.endsWith('Finansman'));

/** Everything about a leaf follows from its drawer and its number. */
export function aLeaf(drawer: Drawer, number: number): ChequeLeaf {
  const turn = number % BRANCHES.length;
  return {
    drawer,
    bank: CHEQUE_BANKS[number % CHEQUE_BANKS.length] ?? { code: '', name: '' },
    branch: { no: `0012${turn}`, name: `${BRANCHES[turn]} Şubesi` },
    accountNo: `44${drawer.id.slice(-5)}${turn}`,
    serialNo: 'AB',
    orderNo: String(4_100_000 + number),
  };
}

/** The leaves that the page of QR codes begins with. */
export const CHEQUES = {
  person: aLeaf(DRAWERS.person, 101),
  company: aLeaf(DRAWERS.company, 102),
  otherPerson: aLeaf(DRAWERS.otherPerson, 103),
  otherCompany: aLeaf(DRAWERS.otherCompany, 104),
  /** By the demo person and by the demo company. */
  registered: aLeaf(DRAWERS.person, 105),
  refused: { ...aLeaf(DRAWERS.otherPerson, 106), isRefused: true },
  /** Its drawer has not consented to reports. */
  withoutConsent: aLeaf(DRAWERS.company, 107),
} satisfies Record<string, ChequeLeaf>;

/** The text of a leaf's QR code. */
export const qrContentOf = ({ drawer, bank, branch, accountNo, orderNo }: ChequeLeaf) =>
  [
    'ZRV',
    '01',
    orderNo.padStart(10, '0'),
    bank.code.padStart(4, '0'),
    branch.no,
    accountNo.padStart(16, '0'),
    drawer.id.padStart(11, '0'),
    `7F3K9Q2XA${orderNo}`,
  ].join(' ');
