import { digitsOf } from '@/services/format/digits';

const NATIONAL_LENGTH = 10;

/** The ten digits of a typed or stored number, without the country code. */
export const normalizePhone = (phone: string) => digitsOf(phone).replace(/^90/, '').slice(-NATIONAL_LENGTH);

/** A number of another length is shown as it came. */
export function maskPhone(phone: string) {
  const national = normalizePhone(phone);
  return national.length === NATIONAL_LENGTH ? `(${national.slice(0, 3)}) *** ** ${national.slice(-2)}` : phone;
}
