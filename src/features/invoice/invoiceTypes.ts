/*
 * Shapes of the invoice requests and replies, with the server's own field names, and of the
 * address that the forms work with.
 */
import type { ApiResponseEnvelope } from '@/services/api/envelope';

/** Arrives as a number or as text. */
type Code = string | number;

export interface InvoicePreferencesResponse extends ApiResponseEnvelope {
  adresBean?: { adres?: string; ilKodu?: Code; ilceKodu?: Code };
}

export interface SaveInvoicePreferencesRequest {
  eposta: string;
  ilKodu: string;
  ilceKodu: string;
  adres: string;
}

/**
 * `value` is the code here, whereas in `Place` it is the name.
 */
export interface PlaceRow {
  value: Code;
  label: string;
}

export interface PlacesResponse extends ApiResponseEnvelope {
  cityList?: PlaceRow[];
  districtList?: PlaceRow[];
}

/** `city` and `district` are codes. */
export interface InvoiceAddress {
  address: string;
  city: string;
  district: string;
}
