import { exceptionsForDemoMembers } from './exceptions';
import { buildMemberParts, type Owner } from './parts';
import { aReport } from './reports';

/** One membership: a person, or a person acting for a company. What they own is added by `addMemberPart`. */
export interface Member {
  memberNo: number;
  tckn: string;
  /** Present for a company's member. */
  company?: { vkn: string; name: string };
  password: string;
  /** Holds over `password`: of a new one the server is told the digest alone. */
  newPasswordDigest?: string;
  passwordExpired: boolean;
  /** In a row; enough of them bring a captcha, then the lock. */
  wrongPasswords: number;
  /** Told to the member at the next login. */
  lastFailedLogin?: Date;
  securityQuestion?: { id: number; answer: string };
  /** The role in a company; 0 for a person, whom no deny list restricts. */
  roleId: number;
  firstName: string;
  lastName: string;
  /** DD/MM/YYYY */
  birthDate: string;
  /** Ten digits, beginning with 5. */
  phone: string;
  /** The number that the banks know, where it is another. */
  bankPhone?: string;
  /** An outdated number must be updated before a login; an unreachable one gets no SMS. */
  phoneState: 'working' | 'outdated' | 'unreachable';
  email: string;
  /** A JPEG in Base64. */
  photo?: string;
  /** A changed membership agreement waits for approval. */
  agreementDue?: boolean;
  /** The login asks to remind of a newer version. */
  minorUpdateDue?: boolean;
  /** The dashboard tells that the free period begins, or is over. */
  trialNotice?: 'start' | 'end';
  /** In lira. */
  balance: number;
}

export function aMember(fields: Partial<Member> = {}, owner: Owner = { kind: 'person' }): Member {
  return {
    ...buildMemberParts(owner),
    memberNo: 100_001,
    tckn: '10000000146',
    password: '135790',
    passwordExpired: false,
    wrongPasswords: 0,
    securityQuestion: { id: 5, answer: 'Pamuk' },
    roleId: 0,
    firstName: 'Deniz',
    lastName: 'Yılmaz',
    birthDate: '14/03/1988',
    phone: '5001112233',
    phoneState: 'working',
    email: 'deniz.yilmaz@example.com',
    balance: 250,
    ...fields,
  };
}

export function aCompanyMember(fields: Partial<Member> = {}, owner: Owner = { kind: 'company' }): Member {
  return aMember(
    {
      memberNo: 200_001,
      company: { vkn: '1234567890', name: 'Yılmaz Tekstil Sanayi ve Ticaret A.Ş.' },
      roleId: 5,
      balance: 1500,
      ...fields,
    },
    owner,
  );
}

export const fullName = ({ firstName, lastName }: Member) => `${firstName} ${lastName}`;

/** A company's tax number, or a person's identity number. */
export const identityOf = ({ company, tckn }: Member) => company?.vkn ?? tckn;

export const nameOf = (member: Member) => member.company?.name ?? fullName(member);

export const bankPhoneOf = ({ bankPhone, phone }: Member) => bankPhone ?? phone;

export const maskPhone = (phone: string) => `(${phone.slice(0, 3)}) *** ** ${phone.slice(-2)}`;

export const demoMembers = () => [
  aMember({}, { kind: 'person', isDemo: true }),
  aCompanyMember({}, { kind: 'company', isDemo: true }),
  aMember({
    memberNo: 100_002,
    tckn: '30000000014',
    firstName: 'Mert',
    lastName: 'Aydın',
    phone: '5002223344',
    email: 'mert.aydin@example.com',
    passwordExpired: true,
    securityQuestion: undefined,
  }),
  aMember({
    memberNo: 100_003,
    tckn: '40000000082',
    firstName: 'Selin',
    lastName: 'Koç',
    phone: '5003334455',
    email: 'selin.koc@example.com',
    phoneState: 'outdated',
    bankPhone: '5007778899',
    reports: [aReport({ requestId: 48_102_455, scores: [1688, 1704, 1731, 1725, 1752, 1760] })],
    exceptions: exceptionsForDemoMembers(),
  }),
  aCompanyMember({
    memberNo: 200_002,
    tckn: '60000000028',
    company: { vkn: '9876543210', name: 'Ege Zeytin Gıda Ticaret Ltd. Şti.' },
    firstName: 'Kerem',
    lastName: 'Erdem',
    phone: '5005556677',
    email: 'kerem.erdem@example.com',
    finances: {
      commercial: {
        cash: { limit: 2_750_000, debt: 2_214_630.8, overdue: 48_920 },
        nonCash: { limit: 900_000, debt: 315_000 },
      },
    },
    exceptions: exceptionsForDemoMembers(),
  }),
  aMember({
    memberNo: 100_004,
    tckn: '90000000032',
    firstName: 'Elif',
    lastName: 'Demir',
    birthDate: '05/03/1990',
    phone: '5006667788',
    email: 'elif.demir@example.com',
  }),
];
