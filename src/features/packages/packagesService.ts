/*
 * Adds the package requests to the shared API service, so they use its cache and its store. The
 * catalogue and the member's own packages are also copied into the packages section as their
 * replies come. Both carry the `Packages` tag, so invalidating it makes the two stale together;
 * the lists of packages on sale have no tag and live in the query cache alone.
 */
import { apiService } from '@/services/api/apiService';
import { post, storeReply } from '@/services/api/operations';
import { Endpoints } from '@/services/endpoints';

import { setMyPackagesInfo, setPackageInfoResult } from './packagesSection';
import type * as Wire from './packageTypes';

const { Packages, Payment } = Endpoints;

/** What every purchase asks (options, balance, card checks, bank forms, agreements) stands in `paymentService`. */
export const packagesService = apiService.injectEndpoints({
  // Two of the queries post to `SaleablePackages`. As separate endpoints they have separate cache
  // entries, so the priority list never replaces the full one.
  endpoints: build => ({
    getPackageInfo: build.query<Wire.CatalogueResponse, void>({
      query: post(Packages.GetPackageInfo),
      providesTags: ['Packages'],
      onQueryStarted: storeReply(setPackageInfoResult),
    }),
    getSaleablePackages: build.query<Wire.CatalogueResponse, void>({ query: post(Packages.SaleablePackages) }),
    getPriorityPackagesNonLogin: build.query<Wire.CatalogueResponse, void>({
      query: post(Packages.SaleablePackages, { oncelikliPaketleriGetir: true }),
    }),
    getMyPackages: build.query<Wire.MyPackagesResponse, void>({
      query: post(Payment.MyPackages),
      providesTags: ['Packages'],
      onQueryStarted: storeReply(setMyPackagesInfo),
    }),

    /** A mutation, so that every press asks anew. */
    krsQueryInfo: build.mutation<Wire.KrsQueryResponse, { packageCode: string }>({ query: post(Payment.KrsQuery) }),
  }),
});
