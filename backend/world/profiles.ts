import type { CommunicationPrefs, DemographicRecord } from '@/features/profile/profileTypes';

import { addMemberPart, addWorldPart } from './parts';

declare module './members' {
  interface Member {
    isEmailVerified: boolean;
    /** Ends the link that verifies the address which was saved last. */
    emailCode?: string;
    demographics: DemographicRecord;
    consents: CommunicationPrefs;
  }
}

declare module './world' {
  interface World {
    /** What guests and members have written to the operator. */
    letters: { tckn: string; text: string; at: Date }[];
  }
}

addMemberPart(({ kind }) => ({
  isEmailVerified: kind !== 'applicant',
  demographics: kind === 'person' ? { egitimDurumu: '4', meslekDetay: '4', calismaSekli: '6', aylikGelir: '5' } : {},
  consents: { sms: kind !== 'applicant', ePosta: kind !== 'applicant', telefon: false },
}));

addWorldPart(() => ({ letters: [] }));
