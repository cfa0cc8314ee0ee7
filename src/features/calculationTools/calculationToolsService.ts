/*
 * Adds two endpoints to the shared API service, one that posts a calculation and one that fetches
 * a calculator's select lists and limits. The reader at the end rebuilds such a reply field by
 * field, passing its lists through listOf and its option texts through textOf. An option's code is
 * the one field that is also required.
 */
import { apiService } from '@/services/api/apiService';
import { isAccepted } from '@/services/api/envelope';
import { post } from '@/services/api/operations';
import { listOf, required, textOf } from '@/services/api/replyFields';
import { Endpoints } from '@/services/endpoints';

import type * as Wire from './calculationTypes';

const { CalculationTool } = Endpoints;

/**
 * A calculation is a mutation, so pressing the button twice with the same figures sends two
 * requests. The items are a query, whose reply stays for 300 seconds after its last user has gone.
 */
export const calculationToolsService = apiService.injectEndpoints({
  endpoints: build => ({
    calculate: build.mutation<Wire.CalculationResponse, Wire.CalculationRequest>({
      query: post(CalculationTool.Calculate),
    }),
    fetchItems: build.query<Wire.CalculationItemsResponse, Wire.CalculationItemsRequest>({
      query: post(CalculationTool.FetchItems),
      keepUnusedDataFor: 300,
      // A refusal is kept like any other reply, and must not stand in for the next request.
      forceRefetch: ({ endpointState }) => !isAccepted(endpointState?.data),
    }),
  }),
});

/** Each calculator is sent only the kinds of item that it uses. */
export const readCalculationItems = (reply: Wire.CalculationItemsResponse): Wire.CalculationItemsResponse => ({
  bilesenListesi: listOf(reply.bilesenListesi).map(({ anahtar, degerListesi }) => ({
    anahtar,
    degerListesi: listOf(degerListesi).map(option => ({
      hesaplamaKodu: textOf(required(option.hesaplamaKodu)),
      hesaplamaAdi: textOf(option.hesaplamaAdi),
      hesaplamaAdiDeger: textOf(option.hesaplamaAdiDeger),
    })),
  })),
  kosulListesi: listOf(reply.kosulListesi).map(({ anahtar, degerListesi }) => ({
    anahtar,
    degerListesi: listOf(degerListesi).map(entry => ({ ...entry, items: listOf(entry.items) })),
  })),
});
