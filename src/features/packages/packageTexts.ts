import { isGiven } from '@/services/api/isGiven';
import { convertToLocale, formatPrice, withoutBlanks } from '@/services/format';

import type { SaleablePackage } from './packageTypes';

export const MY_PACKAGES_FAILED = 'Paketler alınırken bir hata oluştu.';

const DURATION_UNITS: Partial<Record<string, string>> = { GUNLUK: 'Gün', AYLIK: 'Ay' };
const PERIODS: Partial<Record<string, string>> = { AYLIK: 'Aylık', YILLIK: 'Yıllık' };

// prettier-ignore
const TURKISH_CHAR_MAP = {
  ğ: 'g', Ğ: 'G', ü: 'u', Ü: 'U', ş: 's', Ş: 'S', ı: 'i', İ: 'I', ö: 'o', Ö: 'O', ç: 'c', Ç: 'C',
};

/** The word after a product's amount. */
export function getUrunTipiText(urunTipi: string, urunSurePeriyod = ''): string {
  if (urunTipi === 'ADET') return 'Adet';
  return urunTipi === 'SURE' ? (DURATION_UNITS[urunSurePeriyod] ?? '') : '';
}

/** The word after a package's length; an unknown code is shown as it came. */
export const getPeriyodText = (paketSurePeriyod?: string) =>
  paketSurePeriyod && (PERIODS[paketSurePeriyod] ?? paketSurePeriyod);

/** "12 Aylık" */
export const getDurationText = ({ paketSuresi, paketSurePeriyod }: SaleablePackage) =>
  `${paketSuresi} ${getPeriyodText(paketSurePeriyod) ?? ''}`;

/** The package's badges, as the cards take them. One that tells of a discount needs its figure. */
export const promotionOf = (offer: SaleablePackage) => ({
  populerGosterim: offer.populerGosterim,
  indirimliGosterim: offer.indirimliGosterim && isGiven(offer.indirimTutari),
  avantajliGosterim: offer.avantajliGosterim && isGiven(offer.indirimOrani),
  indirimOrani: offer.indirimOrani?.toString(),
  indirimTutari: offer.indirimTutari?.toString(),
});

/** 1250.5 is "1.250,5 TL"; no price is no text. */
export const getPriceText = (price?: number | null) => (price == null ? '' : formatPrice(price));

/** A title as a part of an element identifier. */
export const normalizeTitle = (title: string) =>
  convertToLocale({ text: withoutBlanks(title), localeMap: TURKISH_CHAR_MAP });
