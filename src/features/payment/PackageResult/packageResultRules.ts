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

/**
 * A fresh purchase, with the catalogue to go back to. Not with a group's page: it shows the group that was looked at last,
 * whichever that is.
 */
export const retryRoutes = ({ paketGosterimYeri }: SaleablePackage): Destination[] => [
  { name: ScreenNames.Packages },
  ...(paketGosterimYeri === 'Y' ? [] : [{ name: ScreenNames.IndividualPackageDetail } as const]),
  { name: ScreenNames.PackagePurchase },
];
