/*
 * Reads and replaces the member's invoice address. Both calls share one path and are told apart by
 * the method, 'PUT' being the one that saves.
 */
import type { InvoicePreferencesResponse, SaveInvoicePreferencesRequest } from '@/features/invoice/invoiceTypes';
import type { ApiResponseEnvelope } from '@/services/api/envelope';
import { Endpoints } from '@/services/endpoints';

import type { Api } from '../api';
import { accepted, refused } from '../envelope';
import { checkedAddress } from '../world/invoiceAddress';

const { UserInvoice } = Endpoints.Account;

export function invoiceRoutes(api: Api) {
  api.member<object, InvoicePreferencesResponse>(UserInvoice, ({ member }) => ({
    ...accepted,
    adresBean: member.invoiceAddress,
  }));

  api.member<SaveInvoicePreferencesRequest, ApiResponseEnvelope>(
    UserInvoice,
    ({ body, member }) => {
      // The address is stored only as checkedAddress returns it. When nothing comes back, the
      // refusal leaves the former address in place.
      const address = checkedAddress(body.adres, body.ilKodu, body.ilceKodu);
      if (!address) return refused('V214', 'Adres bilgileri geçersiz.', 'The address is not valid.');
      member.invoiceAddress = address;
      return accepted;
    },
    'PUT',
  );
}
