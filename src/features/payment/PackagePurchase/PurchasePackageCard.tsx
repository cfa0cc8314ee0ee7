import { getPriceText } from '@/features/packages/packageTexts';
import type { SaleablePackage } from '@/features/packages/packageTypes';
import { PackageCard } from '@/features/packages/parts/PackageCard/PackageCard';

export function PurchasePackageCard({ packageDetail: offer }: { packageDetail: SaleablePackage }) {
  return (
    <PackageCard
      disabled
      title={offer.paketAdi}
      price={getPriceText(offer.paketFiyati)}
      paketsizKullanimFiyati={getPriceText(offer.paketsizKullanimFiyati)}
      duration={`${offer.paketSuresi} ${offer.paketSurePeriyod}`}
      productList={offer.urunList}
      cheapestPackageProducts={offer.urunList}
      populerGosterim={offer.populerGosterim}
      indirimliGosterim={offer.indirimliGosterim}
      avantajliGosterim={offer.avantajliGosterim}
      indirimOrani={offer.indirimOrani?.toString()}
      indirimTutari={offer.indirimTutari?.toString()}
      paketGosterimYeri={offer.paketGosterimYeri}
    />
  );
}
