import { digitsOf } from './digits';

/** Lays out the ten digits of a national number, unchecked. */
export const formatPhoneNumber = (national: string) =>
  `+90 (${national.slice(0, 3)}) ${national.slice(3, 6)} ${national.slice(6, 8)} ${national.slice(8, 10)}`;

export function formatTurkishPhoneNumber(text: string): string {
  const national = digitsOf(text).replace(/^90/, '');
  return national.length === 10 ? formatPhoneNumber(national) : `+90 ${national}`;
}

/** "+90 (500) 111 22 33" travels as "5001112233". */
export const phoneFormatterForRequests = (masked?: string | null) => digitsOf(masked?.slice(3) ?? '');
