import type { ApiResponseEnvelope } from '@/services/api/envelope';

/** "T" for individual members, "Y" for commercial ones. */
export type PackageAudience = 'T' | 'Y';

export const ADVISOR_PRODUCT_ID = 13;

export interface PackageProduct {
  urunId: number;
  urunGosterimAdi: string;
  aciklama?: string;
  /** Comes free with the package. */
  ucretsiz?: boolean;
  /** How many, or how long. A dash where the server has not said. */
  urunAdetSure: number | '-';
  /** "ADET" for a number of uses, "SURE" for a length of time. */
  urunTipi: string;
  /** The unit of a length of time: "GUNLUK" or "AYLIK". */
  urunSurePeriyod?: string;
}

/** A package of the catalogue. Prices are in lira. */
export interface SaleablePackage {
  id: number;
  paketKodu: string;
  paketAdi: string;
  paketFiyati: number;
  paketGrubu?: string;
  paketGosterimYeri: PackageAudience;
  /** Guests are offered the commercial packages of the kinds "2" and "3" only. */
  musteriTuru?: string;
  /** A dash where the server has not said. */
  paketSuresi: number | '-';
  /** The unit of `paketSuresi`: "AYLIK" or "YILLIK". */
  paketSurePeriyod: string;
  /** The purchase must ask for the date of the first report. */
  ilkRaporUretimiZorunlu?: boolean;
  populerGosterim?: boolean;
  indirimliGosterim?: boolean;
  indirimTutari?: number;
  avantajliGosterim?: boolean;
  /** In percent. */
  indirimOrani?: number;
  /** What the contents would cost without a package. */
  paketsizKullanimFiyati?: number;
  birimFiyati?: number;
  urunList?: PackageProduct[];
}

export interface CatalogueResponse extends ApiResponseEnvelope {
  paketListesi?: SaleablePackage[];
}

export interface MyPackageProduct {
  productId: number;
  productName: string;
  /** The uses left, as the package cards read them. */
  usableCount?: number;
  /** The uses left, as the report pages read them. */
  remainingCount?: number;
  /** The uses bought; 0 for a service, which is not counted. */
  totalCount?: number;
}

/** A package that the member owns. Its dates are "DD/MM/YYYY HH:mm:ss": read them with `readPackageStart` and `readPackageEnd`. */
export interface MyPackage {
  id: number;
  packageCode: string;
  packageName: string;
  packageSaleId: number;
  userType: PackageAudience;
  /** "3" for a mixed-limit package. */
  packageType?: string;
  startDate: string;
  endDate: string;
  regularReportExists?: boolean;
  products?: MyPackageProduct[];
}

export interface MyPackagesResponse extends ApiResponseEnvelope {
  packages?: MyPackage[];
}

export interface KrsQueryResponse extends ApiResponseEnvelope {
  consultingExists?: boolean;
}

export interface PackagePurchaseRequest {
  paketKodu: string;
  /** The code of the payment option. */
  odemeSekli: string;
  adres: string;
  il: string;
  ilce: string;
  postaKodu: string;
  kvkkFollowerExplicitConsentTextClicked: boolean;
  tarihZorunlu?: boolean;
  /** DDMMYYYY */
  ilkRaporUretimTarihi?: string;
  kartNo?: string;
  /** MMYY */
  sonKullanimTarihi?: string;
  cvv?: string;
  /** 0 for a single payment. */
  taksitSayisi?: number;
  odemeModel?: '3d';
  transactionId?: string;
  threeDResponseParams?: { kodDegerList: { kod: string; deger: string }[] };
  siparisNo?: string;
}

export interface PackagePurchaseResponse extends ApiResponseEnvelope {
  paketSatisId?: number;
}
