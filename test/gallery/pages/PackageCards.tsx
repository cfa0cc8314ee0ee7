/*
 * Draws the package feature's cards in one scrolling page, filled from the backend's own
 * catalogue. `offer` picks an entry by its code, and `textsOf` turns its figures into the texts
 * that the cards take as props. Props written after the spread replace the catalogue's values.
 */
import { ScrollView, View } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';
import { getPeriyodText, getPriceText } from '@/features/packages/packageTexts';
import type { SaleablePackage } from '@/features/packages/packageTypes';
import { PackageCard } from '@/features/packages/parts/PackageCard/PackageCard';
import { PackageGroupCard } from '@/features/packages/parts/PackageGroupCard/PackageGroupCard';
import { PackageInfoCard } from '@/features/packages/parts/PackageInfoCard';
import { PackagesUnavailable } from '@/features/packages/parts/PackagesUnavailable';
import { ProductCard } from '@/features/packages/parts/ProductCard/ProductCard';
import { CATALOGUE } from '@backend/world/catalogue';

/**
 * The `!` only quiets the type checker: a code that the catalogue lacks gives undefined, and
 * `textsOf` then throws while the page is drawn.
 */
const offer = (code: string) => CATALOGUE.find(({ paketKodu }) => paketKodu === code)!;

/**
 * The spread comes first, so that the texts below replace raw figures of the same name, such as
 * `indirimOrani`. Put last, it would hand the cards the unformatted values again. Both product
 * lists are the same array.
 */
const textsOf = (sold: SaleablePackage) => ({
  ...sold,
  title: sold.paketAdi,
  price: getPriceText(sold.paketFiyati),
  paketsizKullanimFiyati: getPriceText(sold.paketsizKullanimFiyati),
  duration: `${sold.paketSuresi} ${getPeriyodText(sold.paketSurePeriyod)}`,
  indirimTutari: String(sold.indirimTutari),
  indirimOrani: String(sold.indirimOrani),
  productList: sold.urunList,
  cheapestPackageProducts: sold.urunList,
});

/**
 * KLASIK serves twice: as a whole card, and for its products, which are drawn singly further down.
 */
export default function PackageCards() {
  const backgroundColor = useTheme().theme.colors.background;

  return (
    <ScrollView style={{ backgroundColor }} contentContainerStyle={{ gap: 12, padding: 24 }}>
      {['KLASIK', 'PREMIUM', 'NOT_DANISMANI'].map(code => (
        <PackageCard key={code} {...textsOf(offer(code))} />
      ))}
      <PackageCard {...textsOf(offer('RISK_RAPOR_10'))} title="Notlu Risk Raporu Paketleri" packageCount={3} />
      <PackageGroupCard {...textsOf(offer('KAREKODLU_CEK_RAPOR_250'))} unitPrice="34 TL" isSelected />
      <View style={{ flexDirection: 'row', justifyContent: 'space-between' }}>
        <PackageInfoCard title="Paket Geçerlilik Süresi" subTitle="12  Ay" />
        <PackageInfoCard title="Paket Ücreti" subTitle="1.390 TL" avantajliGosterim indirimOrani="45" />
      </View>
      {offer('KLASIK').urunList?.map(({ urunId, urunGosterimAdi, aciklama, ucretsiz }) => (
        <ProductCard key={urunId} id={urunId} title={urunGosterimAdi} subtitle={aciklama} free={ucretsiz} />
      ))}
      <PackagesUnavailable subTitle="Şu anda abonelik paketlerine ulaşılamıyor." />
    </ScrollView>
  );
}
