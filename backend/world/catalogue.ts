/*
 * Builds the list of packages on sale, in two halves. The packages for individuals are written out
 * by hand, while those for companies are computed by crossing each commercial group with each
 * bundle size. Both halves describe their contents through the same small helpers, which look up a
 * product's wording by its code, so a name is changed in one place. Everything is worked out once,
 * when the module loads, and the resulting arrays are shared by whoever imports them.
 */
import type { PackageProduct, SaleablePackage } from '@/features/packages/packageTypes';

const RISK_REPORT = ['Notlu Risk Raporu', 'Tüm bankalardaki limit, borç ve ödeme geçmişi tek raporda'] as const;
const CREDIT_SCORE = ['Veltora Kredi Notu', 'Bankaların gördüğü not ve aylık değişimi'] as const;

/** The name and the explanation of each product, by its code. */
const PRODUCTS = {
  3: RISK_REPORT,
  4: RISK_REPORT,
  8: ['Çek Raporu', 'Keşidecinin son on yıldaki çek geçmişi'],
  9: CREDIT_SCORE,
  11: CREDIT_SCORE,
  13: ['Not Danışmanı', 'Notunuzu yükseltmek için uzmanlarımızla birebir görüşme'],
  15: ['Uyarı Hizmeti', 'Kredili ürünlerinizdeki her değişiklikte bildirim'],
  21: ['Karekodlu Çek Raporu', 'Çekin geçerliliği ve keşidecinin ödeme performansı'],
  48: ['Not Asistanı', 'Raporunuza göre hazırlanan kişisel öneriler'],
} as const;

/**
 * The key type limits the codes to those in the product table, so a package with a code that has
 * no wording does not compile.
 */
function uses(count: number, urunId: keyof typeof PRODUCTS): PackageProduct {
  const [urunGosterimAdi, aciklama] = PRODUCTS[urunId];
  return { urunId, urunGosterimAdi, aciklama, urunAdetSure: count, urunTipi: 'ADET', ucretsiz: false };
}

/**
 * Returns a copy, so the product passed in keeps its own flag.
 */
const free = (product: PackageProduct) => ({ ...product, ucretsiz: true });
/**
 * Here the count means months instead of pieces: the spread comes first, and the later fields
 * replace its type and add the period.
 */
const alerts = (months: number) => ({ ...uses(months, 15), urunTipi: 'SURE', urunSurePeriyod: 'AYLIK' });

/**
 * Defaults to be spread first in a package, so that a field written after them wins: the Mini
 * package turns the 12 months into 6 this way.
 */
const FOR_A_YEAR = { paketSuresi: 12, paketSurePeriyod: 'AYLIK', ilkRaporUretimiZorunlu: false };
const INDIVIDUAL = { ...FOR_A_YEAR, paketGosterimYeri: 'T', musteriTuru: '1' } as const;

/**
 * The order matters, because the priority list takes the first four entries. The discount figures
 * are typed in, not computed, and have to be changed together: 1390 instead of 2530 is the 45
 * percent that the Premium package states.
 */
const INDIVIDUAL_PACKAGES: SaleablePackage[] = [
  {
    ...INDIVIDUAL,
    id: 458544,
    paketKodu: 'MINI',
    paketAdi: 'Mini Paket',
    paketFiyati: 289,
    paketSuresi: 6,
    urunList: [uses(2, 3), uses(2, 9)],
  },
  {
    ...INDIVIDUAL,
    id: 458300,
    paketKodu: 'KLASIK',
    paketAdi: 'Klasik Paket',
    paketFiyati: 749,
    populerGosterim: true,
    urunList: [uses(6, 3), uses(6, 9), free(alerts(3))],
  },
  {
    ...INDIVIDUAL,
    id: 458299,
    paketKodu: 'PREMIUM',
    paketAdi: 'Premium Paket',
    paketFiyati: 1390,
    avantajliGosterim: true,
    indirimOrani: 45,
    paketsizKullanimFiyati: 2530,
    urunList: [uses(12, 3), uses(12, 9), uses(2, 48), free(alerts(12))],
  },
  {
    ...INDIVIDUAL,
    id: 458345,
    paketKodu: 'DUZENLI_RISK_4',
    paketAdi: '3 Ayda Bir Düzenli Risk Raporu',
    paketGrubu: 'DUZENLI_RISK_RAPOR',
    paketFiyati: 420,
    ilkRaporUretimiZorunlu: true,
    urunList: [uses(4, 3)],
  },
  {
    ...INDIVIDUAL,
    id: 458346,
    paketKodu: 'DUZENLI_RISK_2',
    paketAdi: '6 Ayda Bir Düzenli Risk Raporu',
    paketGrubu: 'DUZENLI_RISK_RAPOR',
    paketFiyati: 230,
    ilkRaporUretimiZorunlu: true,
    urunList: [uses(2, 3)],
  },
  {
    ...INDIVIDUAL,
    id: 458403,
    paketKodu: 'NOT_DANISMANI',
    paketAdi: 'Not Danışmanı',
    paketFiyati: 599,
    paketSuresi: 3,
    indirimliGosterim: true,
    indirimTutari: 50,
    urunList: [uses(2, 13), free(uses(1, 9))],
  },
];

/** Companies buy reports about others by the dozen: the more, the cheaper each. */
const BUNDLES = [
  { count: 10, share: 1 },
  { count: 50, share: 0.85 },
  { count: 250, share: 0.7 },
];

/**
 * The constant assertion keeps the codes as literals, which the lookups in the product table need
 * to compile.
 */
const COMMERCIAL_GROUPS = [
  { paketGrubu: 'RISK_RAPOR', urunId: 4, unitPrice: 125 },
  { paketGrubu: 'KAREKODLU_CEK_RAPOR', urunId: 21, unitPrice: 48 },
  { paketGrubu: 'CEK_RAPOR', urunId: 8, unitPrice: 92 },
  { paketGrubu: 'KREDI_NOTU_DIGER_KISI', urunId: 11, unitPrice: 60 },
] as const;

const COMMERCIAL_PACKAGES = COMMERCIAL_GROUPS.flatMap(({ paketGrubu, urunId, unitPrice }) =>
  BUNDLES.map(({ count, share }): SaleablePackage => {
    // Rounded to whole lira before it is multiplied, so the package price is an exact multiple of
    // the unit price shown. For 50 reports at 48, 48 * 0.85 = 40.8 becomes 41, and the package
    // costs 2050 rather than 2040.
    const birimFiyati = Math.round(unitPrice * share);
    // The id combines product and count: product 21 with 250 pieces gives 521250. It stays unique
    // while counts are below 1000 and no two groups share a product.
    return {
      ...FOR_A_YEAR,
      id: 500_000 + urunId * 1000 + count,
      paketKodu: `${paketGrubu}_${count}`,
      paketAdi: `${count} Adet ${PRODUCTS[urunId][0]}`,
      paketGrubu,
      paketGosterimYeri: 'Y',
      musteriTuru: '2',
      paketFiyati: birimFiyati * count,
      birimFiyati,
      urunList: [uses(count, urunId), { ...free(uses(1, 3)), urunGosterimAdi: 'Şahsi Risk Raporu' }],
    };
  }),
);

export const CATALOGUE = [...INDIVIDUAL_PACKAGES, ...COMMERCIAL_PACKAGES];

/** What the dashboard offers first. */
export const PRIORITY_PACKAGES = INDIVIDUAL_PACKAGES.slice(0, 4);
