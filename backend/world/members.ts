/** One membership: a person, or a person acting for a company. Each feature adds what a member owns of it. */
export interface Member {
  memberNo: number;
  tckn: string;
  /** Present for a company's member. */
  company?: { vkn: string; name: string };
  password: string;
  firstName: string;
  lastName: string;
  /** DD/MM/YYYY */
  birthDate: string;
  /** Ten digits, beginning with 5. */
  phone: string;
  email: string;
  /** In lira. */
  balance: number;
}

export function aMember(fields: Partial<Member> = {}): Member {
  return {
    memberNo: 100_001,
    tckn: '10000000146',
    password: '135790',
    firstName: 'Deniz',
    lastName: 'Yılmaz',
    birthDate: '14/03/1988',
    phone: '5001112233',
    email: 'deniz.yilmaz@example.com',
    balance: 250,
    ...fields,
  };
}

export function aCompanyMember(fields: Partial<Member> = {}): Member {
  return aMember({
    memberNo: 200_001,
    company: { vkn: '1234567890', name: 'Yılmaz Tekstil Sanayi ve Ticaret A.Ş.' },
    balance: 1500,
    ...fields,
  });
}

export const demoMembers = () => [aMember(), aCompanyMember()];
