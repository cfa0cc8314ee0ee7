import { listOf, textOf } from '@/services/api/replyFields';

import type { CatalogueResponse, MyPackage, MyPackagesResponse, SaleablePackage } from './packageTypes';

export const readMyPackages = (reply: MyPackagesResponse): MyPackage[] =>
  listOf(reply.packages).map(owned => ({
    ...owned,
    packageName: textOf(owned.packageName),
    startDate: textOf(owned.startDate),
    endDate: textOf(owned.endDate),
    products: listOf(owned.products).map(product => ({ ...product, productName: textOf(product.productName) })),
  }));

/** The packages keep the server's fields: a purchase sends them back. */
export const readCatalogue = (reply: CatalogueResponse): SaleablePackage[] =>
  listOf(reply.paketListesi).map(offer => ({
    ...offer,
    paketAdi: textOf(offer.paketAdi),
    urunList: listOf(offer.urunList),
  }));
