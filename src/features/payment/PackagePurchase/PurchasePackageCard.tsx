/*
 * Shows the offer that is being bought as a disabled package card, with its prices as text and its
 * duration joined from two fields, so that 12 and 'Ay' give '12 Ay'.
 */
import { getPriceText, promotionOf } from '@/features/packages/packageTexts';
import type { SaleablePackage } from '@/features/packages/packageTypes';
import { PackageCard } from '@/features/packages/parts/PackageCard/PackageCard';

export function PurchasePackageCard({ packageDetail: offer }: { packageDetail: SaleablePackage }) {
  // The offer stands alone here, so its own products are also passed as those of the cheapest
  // package.
  return (
    <PackageCard
      disabled
      title={offer.paketAdi}
      price={getPriceText(offer.paketFiyati)}
      paketsizKullanimFiyati={getPriceText(offer.paketsizKullanimFiyati)}
      duration={`${offer.paketSuresi} ${offer.paketSurePeriyod}`}
      productList={offer.urunList}
      cheapestPackageProducts={offer.urunList}
      {...promotionOf(offer)}
      paketGosterimYeri={offer.paketGosterimYeri}
    />
  );
}
