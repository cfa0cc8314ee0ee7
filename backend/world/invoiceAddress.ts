import type { Member } from './members';
import { addMemberPart } from './parts';
import { districtsOf } from './places';

interface InvoiceAddress {
  adres: string;
  ilKodu: number;
  ilceKodu: number;
}

export const anInvoiceAddress = (): InvoiceAddress => ({ adres: 'Moda Caddesi No: 12/4', ilKodu: 34, ilceKodu: 3407 });

/** Nothing, unless there is a street and the district lies in the city. */
export function checkedAddress(adres = '', city = '', district = ''): Member['invoiceAddress'] {
  const isKnown = districtsOf(city).some(({ value }) => value === Number(district));
  return adres && isKnown ? { adres, ilKodu: Number(city), ilceKodu: Number(district) } : undefined;
}

declare module './members' {
  interface Member {
    invoiceAddress?: InvoiceAddress;
  }
}

// A person is asked for theirs with the first package.
addMemberPart(({ kind }) => (kind === 'company' ? { invoiceAddress: anInvoiceAddress() } : {}));
