import { listOf, numberOf, required, textOf } from '@/services/api/replyFields';

import type { CatalogueResponse, MyPackage, MyPackagesResponse, SaleablePackage } from './packageTypes';

/** Stands for a count or a length that the server has left out. */
export const NO_FIGURE = '-';

const isPriced = ({ paketFiyati }: SaleablePackage) => numberOf(paketFiyati) !== undefined;

export const readMyPackages = (reply: MyPackagesResponse): MyPackage[] =>
  listOf(reply.packages).map(owned => ({
    ...owned,
    packageName: textOf(owned.packageName),
    startDate: textOf(owned.startDate),
    endDate: textOf(owned.endDate),
    products: listOf(owned.products).map(product => ({ ...product, productName: textOf(product.productName) })),
  }));

/** The packages keep the server's fields: a purchase sends them back. One without a price cannot be sold. */
export const readCatalogue = (reply: CatalogueResponse): SaleablePackage[] =>
  listOf(required(reply.paketListesi))
    .filter(isPriced)
    .map(offer => ({
      ...offer,
      paketFiyati: required(numberOf(offer.paketFiyati)),
      paketAdi: textOf(offer.paketAdi),
      paketSuresi: offer.paketSuresi ?? NO_FIGURE,
      paketSurePeriyod: textOf(offer.paketSurePeriyod),
      urunList: listOf(offer.urunList).map(product => ({
        ...product,
        urunGosterimAdi: textOf(product.urunGosterimAdi),
        urunAdetSure: product.urunAdetSure ?? NO_FIGURE,
      })),
    }));
