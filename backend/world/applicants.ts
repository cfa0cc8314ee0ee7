import { aMember, type Member } from './members';

/** A person whom the bureau knows and who is no member yet. `phone` is the number that the banks know. */
export function anApplicant(fields: Partial<Member> = {}): Member {
  return aMember(
    {
      memberNo: 0,
      tckn: '20000000282',
      password: '',
      securityQuestion: undefined,
      firstName: 'Ece',
      lastName: 'Kaya',
      birthDate: '21/06/1994',
      phone: '5004445566',
      email: '',
      balance: 0,
      lacksEmptyLists: true,
      story: 'No member yet: she can sign up, and has three free days then. With another phone, her card is asked for.',
      ...fields,
    },
    { kind: 'applicant' },
  );
}
