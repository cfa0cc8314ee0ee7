/*
 * Adds the invoice requests to the shared API service, and holds the readers that turn their
 * replies into the shapes the forms use. Cities and districts come from the same metadata address
 * and differ in the key asked for.
 */
import type { SelectOption } from '@/components/Form/SelectOption';
import { apiService } from '@/services/api/apiService';
import type { ApiResponseEnvelope } from '@/services/api/envelope';
import { post, put } from '@/services/api/operations';
import { listOf, required, textOf } from '@/services/api/replyFields';
import { Endpoints } from '@/services/endpoints';

import type * as Wire from './invoiceTypes';

const { Account, Metadata } = Endpoints;

export const invoiceService = apiService.injectEndpoints({
  endpoints: build => ({
    getInvoicePreferences: build.mutation<Wire.InvoicePreferencesResponse, void>({ query: post(Account.UserInvoice) }),
    saveInvoicePreferences: build.mutation<ApiResponseEnvelope, Wire.SaveInvoicePreferencesRequest>({
      query: put(Account.UserInvoice),
    }),
    getCityList: build.query<Wire.PlacesResponse, void>({
      query: post(Metadata.All, { neededMetadataList: [{ key: 'CITY' }] }),
    }),
    getDistrictList: build.query<Wire.PlacesResponse, { cityCode: string }>({
      // Here the body depends on the argument, so it is given to the function that `post` returns;
      // the city request has a fixed body instead.
      query: ({ cityCode }) => post(Metadata.All)({ neededMetadataList: [{ key: 'DISTRICT', param: cityCode }] }),
    }),
  }),
});

/** What the member has not given is "". */
export const readInvoiceAddress = ({ adresBean }: Wire.InvoicePreferencesResponse): Wire.InvoiceAddress => ({
  address: textOf(adresBean?.adres),
  city: textOf(adresBean?.ilKodu),
  district: textOf(adresBean?.ilceKodu),
});

/** A city or a district: `key` is its code, `value` its name. */
export interface Place extends SelectOption {
  key: string;
}

/**
 * The names shift: the server's `value` is the code and becomes `key`, its `label` becomes
 * `value`. So { value: '34', label: 'İstanbul' } gives { key: '34', value: 'İstanbul' }.
 */
const placesOf = (rows?: Wire.PlaceRow[]): Place[] =>
  listOf(required(rows)).map(({ value, label }) => ({ key: textOf(value), value: textOf(label) }));

export const readCities = (reply: Wire.PlacesResponse) => placesOf(reply.cityList);
export const readDistricts = (reply: Wire.PlacesResponse) => placesOf(reply.districtList);
