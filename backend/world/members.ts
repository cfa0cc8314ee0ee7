import { buildMemberParts, type Owner } from './parts';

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
  /** Is sent no list that would be empty. The others are sent each. */
  lacksEmptyLists?: boolean;
  /** What `npm start` says of them. */
  story?: string;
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

/** Requests write the day as DDMMYYYY. */
export const isBornOn = ({ birthDate }: Pick<Member, 'birthDate'>, day?: string) =>
  birthDate.replaceAll('/', '') === day;

export const bankPhoneOf = ({ bankPhone, phone }: Member) => bankPhone ?? phone;

export const maskTckn = (tckn: string) => `${tckn.slice(0, 3)}******${tckn.slice(-2)}`;

export const maskPhone = (phone: string) => `(${phone.slice(0, 3)}) *** ** ${phone.slice(-2)}`;
