import type { SaleablePackage } from '@/features/packages/packageTypes';
import type { Destination } from '@/navigation/routeParams';
import { ScreenNames } from '@/navigation/screenNames';

function discountLabel({ indirimOrani = 0, indirimliGosterim, avantajliGosterim }: SaleablePackage) {
  if (!(indirimOrani > 0)) return null;
  if (indirimliGosterim) return 'İndirimli Paket';
  return avantajliGosterim ? 'Avantajlı Paket' : null;
}

/** What the purchase event tells of a package: its name, price, duration and discount. */
export const purchaseAttributes = (offer: SaleablePackage) =>
  [
    offer.paketAdi || 'Paket',
    String(offer.paketFiyati ?? 0),
    Number(offer.paketSuresi) ? `${offer.paketSuresi} ${offer.paketSurePeriyod ?? ''}` : null,
    discountLabel(offer),
  ] as const;

function detailRoutes({ paketGosterimYeri, paketGrubu }: SaleablePackage): Destination[] {
  if (paketGosterimYeri === 'Y') return [{ name: ScreenNames.CommercialPackageDetail }];
  const detail: Destination = { name: ScreenNames.IndividualPackageDetail };
  return paketGrubu ? [detail, { name: ScreenNames.IndividualPackageGroupDetail }] : [detail];
}

/** A fresh purchase, with the catalogue's pages to go back to. */
export const retryRoutes = (offer: SaleablePackage): Destination[] => [
  { name: ScreenNames.Packages },
  ...detailRoutes(offer),
  { name: ScreenNames.PackagePurchase },
];
