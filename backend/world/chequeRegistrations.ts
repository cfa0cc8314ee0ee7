import dayjs from 'dayjs';

import { refused } from '../envelope';
import { aLeaf, CHEQUES, DRAWERS, qrContentOf, type ChequeLeaf } from './chequeLeaves';
import { addWorldPart } from './parts';
import type { World } from './world';

/** Who holds a cheque: a person, or a company and the person who acts for it. */
export interface Holder {
  /** An identity number, or a company's tax number. */
  id: string;
  name: string;
  agent?: { tckn: string; name: string };
}

/** What the holder has entered. */
export interface ChequeTerms {
  /** "1234" or "1234.50": sixteen digits do not fit a number. */
  amount: string;
  currency: string;
  /** DD.MM.YYYY */
  dueDate: string;
  drawerTckn: string;
}

export interface ChequeRegistration {
  requestId: string;
  leaf: ChequeLeaf;
  holder: Holder;
  terms: ChequeTerms;
  registeredAt: Date;
  /** What the terms were before each update, and when that came; the oldest first. */
  updates: { before: ChequeTerms; at: Date }[];
}

/** By key, each with its rate in lira. */
export const CURRENCIES: Record<string, { code: string; name: string; rate: number } | undefined> = {
  50: { code: 'TRY', name: 'Türk Lirası', rate: 1 },
  51: { code: 'USD', name: 'ABD Doları', rate: 48 },
  52: { code: 'EUR', name: 'Euro', rate: 55 },
  53: { code: 'GBP', name: 'İngiliz Sterlini', rate: 63 },
};

const PERSON: Holder = { id: DRAWERS.demoPerson.id, name: DRAWERS.demoPerson.name };
const COMPANY: Holder = {
  id: DRAWERS.demoCompany.id,
  name: DRAWERS.demoCompany.name,
  agent: { tckn: PERSON.id, name: PERSON.name },
};

interface RegistrationFields extends Partial<ChequeTerms> {
  /** The demo person, unless another is named. */
  holder?: Holder;
  dueInDays?: number;
  hoursAgo?: number;
}

export function aRegistration(leaf: ChequeLeaf, fields: RegistrationFields = {}): ChequeRegistration {
  const { holder = PERSON, dueInDays = 90, hoursAgo = 0, ...terms } = fields;
  const { id, company } = leaf.drawer;
  return {
    requestId: `${leaf.orderNo}${holder.id.slice(-4)}`,
    leaf,
    holder,
    terms: {
      amount: '12500',
      currency: '50',
      dueDate: dayjs().add(dueInDays, 'day').format('DD.MM.YYYY'),
      drawerTckn: company?.signatory.tckn ?? id,
      ...terms,
    },
    registeredAt: dayjs().subtract(hoursAgo, 'hour').toDate(),
    updates: [],
  };
}

function sampleRegistrations() {
  const { person, otherPerson, company, otherCompany, demoPerson, demoCompany } = DRAWERS;
  const customers = [company, otherCompany, person, otherPerson];
  const supplier = { id: company.id, name: company.name, agent: company.company?.signatory };
  const takings = Array.from({ length: 12 }, (_, index) =>
    aRegistration(aLeaf(customers[index % customers.length] ?? person, 210 + index), {
      holder: COMPANY,
      amount: String(18_400 + index * 7350),
      dueInDays: 20 + index * 15,
      hoursAgo: 30 + index * 70,
    }),
  );
  return [
    aRegistration(CHEQUES.registered, { amount: '42750.50', dueInDays: 12, hoursAgo: 2 }),
    aRegistration(aLeaf(otherCompany, 202), { amount: '3200', currency: '52', dueInDays: 95, hoursAgo: 400 }),
    aRegistration(CHEQUES.registered, { holder: COMPANY, amount: '42750.50', dueInDays: 12, hoursAgo: 3 }),
    ...takings,
    aRegistration(aLeaf(demoPerson, 301), { holder: otherPerson, amount: '9000', dueInDays: 45, hoursAgo: 200 }),
    aRegistration(aLeaf(demoCompany, 302), { holder: supplier, amount: '265000', dueInDays: 30, hoursAgo: 120 }),
  ];
}

export const UNKNOWN_CODE = refused('E490', 'Okuttuğunuz karekod bir çeke ait değil.');
export const REFUSED_LEAF = refused(
  'V365',
  'Çek bilgileri bankası tarafından doğrulanamadı. Lütfen ilgili bankaya başvurun.',
);

/** The leaf that a scanned text belongs to. */
export const findLeaf = ({ chequeRegistrations }: World, qrContent: string | undefined): ChequeLeaf | undefined =>
  [...Object.values(CHEQUES), ...chequeRegistrations.map(({ leaf }) => leaf)].find(it => qrContentOf(it) === qrContent);

declare module './world' {
  interface WorldSettings {
    /** Not on a member: a visitor's are there when they join, and a drawer sees those of their cheques. */
    chequeRegistrations: ChequeRegistration[];
  }
}

addWorldPart(() => ({ chequeRegistrations: sampleRegistrations() }));
