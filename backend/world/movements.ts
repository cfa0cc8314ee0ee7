/*
 * Builds bank movements dated relative to today and hands them to each new member through
 * addMemberPart, with an empty list for applicants.
 */
import dayjs from 'dayjs';

import { addMemberPart } from './parts';

/** Something that a bank has reported about a member. */
export interface Movement {
  type: string;
  text: string;
  at: Date;
}

/**
 * Called with 3 on 20 May, it gives 17 May at 10:15 local time.
 */
export const aMovement = (daysAgo: number, type: string, text: string): Movement => ({
  type,
  text,
  at: dayjs().subtract(daysAgo, 'day').hour(10).minute(15).toDate(),
});

/**
 * The ages must rise down the list, because nothing here sorts it and `movements` promises newest
 * first.
 */
const sampleMovements = () => [
  aMovement(3, 'KREDI_KARTI_BORC', 'Kredi kartı toplam borcunuz güncellendi.'),
  aMovement(24, 'EK_HESAP_ACILIS', 'Adınıza yeni bir ek hesap açıldı.'),
  aMovement(26, 'EK_HESAP_BASVURU', 'Adınıza ek hesap başvurusu yapıldı.'),
  aMovement(140, 'TAKSITLI_KREDI_KAPANIS', 'Taksitli krediniz kapandı.'),
];

declare module './members' {
  interface Member {
    /** Newest first. */
    movements: Movement[];
  }
}

addMemberPart(({ kind }) => ({ movements: kind === 'applicant' ? [] : sampleMovements() }));
