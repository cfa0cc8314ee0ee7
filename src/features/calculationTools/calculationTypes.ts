import type { ApiResponseEnvelope } from '@/services/api/envelope';

import type { CALCULATOR_TYPES } from './calculatorTypes';

type Kinds = typeof CALCULATOR_TYPES;

export interface RentFigures {
  kiraArtisTipiHesaplamaKodu: string;
  ayHesaplamaKodu: string;
  mevcutKiraTutari: number;
  /** In percent; only with the type "OZEL_ORAN". */
  ozelOran?: number;
}

export interface LoanFigures {
  aylikFaizOrani: number;
  vadeSayisi: number;
  krediTutari: number;
  /** Absent for a home loan, which is free of the taxes on interest. */
  ekVergilerHesaplansin?: true;
}

export interface OverdraftFigures {
  kmhTutari: number;
  kullanilanToplamGunSayisi: number;
}

export interface CardFigures {
  toplamLimit: number;
  donemBorcu: number;
}

export type CalculationRequest =
  | { islemTipi: Kinds['RENT_INCREASE']; deger: RentFigures }
  | { islemTipi: Kinds['CREDIT_CALCULATE']; deger: LoanFigures }
  | { islemTipi: Kinds['KMH']; deger: OverdraftFigures }
  | { islemTipi: Kinds['CREDIT_CARD_MIN_PAYMENT']; deger: CardFigures };

export type ResultField =
  | 'yeniKiraTutari'
  | 'kiraArtisOrani'
  | 'kiraArtisTutari'
  | 'krediTutari'
  | 'vadeSayisi'
  | 'aylikTaksit'
  | 'toplamOdeme'
  | 'krediTahsisUcreti'
  | 'odenecekFaiz'
  | 'odenecekVergi'
  | 'odeme'
  | 'odenecekGecikmeFaizi'
  | 'asgariOdemeTutari';

/** The figures arrive ready to be shown. */
export interface CalculationResponse extends ApiResponseEnvelope, Partial<Record<ResultField, string | number>> {
  /** What to do about a refusal. */
  hataEkAciklama?: string;
  /** The free share of a card's limit, in percent. */
  kullanilabilirLimit?: string | number;
}

export interface CalculationItemsRequest {
  hesaplamaTipi: string;
}

export interface OptionGroup {
  anahtar?: string;
  degerListesi?: { hesaplamaKodu: string; hesaplamaAdi: string; hesaplamaAdiDeger?: string }[];
}

export interface LimitItem {
  minDeger?: number | null;
  maxDeger?: number | null;
  /** The first and the last loan amount for which a term's limits hold. */
  baslangicKosulu?: number | null;
  bitisKosulu?: number | null;
}

interface LimitGroup {
  anahtar?: string;
  degerListesi?: { hesaplamaAnahtar?: string; items?: LimitItem[] }[];
}

/** A calculator's select lists and limits. */
export interface CalculationItemsResponse extends ApiResponseEnvelope {
  bilesenListesi?: OptionGroup[];
  kosulListesi?: LimitGroup[];
}
