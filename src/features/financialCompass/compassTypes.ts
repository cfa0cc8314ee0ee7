import type { ApiResponseEnvelope } from '@/services/api/envelope';

// Amounts ("12.345,67 TL"), ratios and dates arrive as texts that are ready to be shown.

/** Without a reference, the member's own products are meant. A risk report may be about somebody else. */
export interface CompassRequest {
  raporReferansNo?: string;
}

interface PaymentPerformanceEntry {
  /** ISO 8601 */
  tarih?: string;
  tarihAciklama?: string;
  /** On time, delayed, under legal follow-up, unknown. */
  durum?: 'B' | 'G' | 'K' | 'X';
}

/** The counts are months; an absent one means that no data was received. */
export interface PaymentPerformanceInfo {
  basariliOdemeAdet?: number;
  gecikmeOdemeAdet?: number;
  kanuniTakipAdet?: number;
  bilinmeyenOdemeAdet?: number;
  donem?: string;
  odemeDetayList?: PaymentPerformanceEntry[];
}

export interface LimitDebtTrendPoint {
  /** The month's Turkish name. */
  ay?: string;
  yil?: number | string;
  limit?: number;
  toplamBorc?: number;
  dovizCinsi?: string;
}

export interface CompassProductDetail {
  /** "Açık", "Kapalı" or "Kanuni Takipte"; a loan says it in `krediDurumu`. */
  urunDurumu?: string;
  sorumlulukDurumu?: string;
  takibeAlinanBakiye?: string;
  gecikmedekiBorc?: string;
  kanuniTakipTarihi?: string;
  acilisTarihi?: string;
  kapanisTarihi?: string;
  bankaBildirimDonemi?: string;
  referansNo?: string;
  odemePerformansBilgi?: PaymentPerformanceInfo;
  /** Newest first. */
  limitBorcTrendList?: LimitDebtTrendPoint[];

  // Loans
  krediDurumu?: string;
  krediTuru?: string;
  taksitTutari?: string;
  taksitSayisi?: number;
  kalanKrediTutari?: string;
  krediBorcOrani?: string;

  // Credit cards
  toplamBorc?: string;
  kullanilabilirLimit?: string;
  toplamTaksitliBakiye?: string;
}

/** A credit card, a loan or an overdraft account, as its bank reports it. */
export interface CompassProduct {
  kurumKodu?: string;
  kurumAdi?: string;
  /** Stands for the bank in a report about somebody else. */
  kurumRumuzu?: string;
  kapaliMi?: boolean;
  /** Negative on an overpaid card. */
  toplamBorc?: string;
  toplamLimit?: string;
  vadesiGecmisBorc?: string;
  sistemGuncellenmeTarihi?: string;
  progress?: number | string;
  borcLimitOrani?: string;
  krediTutari?: string;
  krediTuru?: string;
  referansNo?: string;
  detayBilgi?: CompassProductDetail;
}

interface ProductTotals extends ApiResponseEnvelope {
  toplamAdet?: number | string;
  toplamBorc?: string;
  progress?: number;
  toplamVadesiGecmisBorc?: string;
  kapaliToplamVadesiGecmisBorc?: string;
  /** Present when the answer was drawn from a risk report. */
  riskRaporuHamData?: unknown;
}

interface LimitTotals extends ProductTotals {
  toplamLimit?: string;
  borcLimitOrani?: string;
  kullanilabilirLimit?: string;
}

export interface CreditCardInfoResult extends LimitTotals {
  bankaKartList?: CompassProduct[];
}

export interface CreditInfoResult extends ProductTotals {
  krediList?: CompassProduct[];
  krediTaksitlerToplami?: string;
}

export interface OverdraftAccountInfoResult extends LimitTotals {
  ekHesapList?: CompassProduct[];
}
