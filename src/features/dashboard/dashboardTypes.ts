import type { Numeric, ScoreRange } from '@/features/reports/reportTypes';
import type { ApiResponseEnvelope } from '@/services/api/envelope';

export interface DashboardCreditNoteResponse extends ApiResponseEnvelope {
  krediNotuGosterilecekMi?: boolean;
  uretimTarihi?: string;
  skor?: Numeric;
  altiAylikDegisimYuzdesi?: string;
  /** The filled share of the gauge, in percent. */
  mobilComponentBarYuzdesi?: Numeric;
  /** The zone, "1" to "5". */
  krediNotuBolgesi?: string;
  /** The member may open the report behind the score. */
  detayGosterim?: boolean;
  /** The five zones, the lowest first. */
  skorAralikBeanList?: ScoreRange[];
}

export interface DashboardWarningsResponse extends ApiResponseEnvelope {
  uyariVar?: boolean;
  guncelSonHareketVar?: boolean;
  uyariMetni?: string;
  /** "paketlerim" or "risk raporu". */
  yonlendirmeUrl?: string;
}

export interface DashboardComponentsResponse extends ApiResponseEnvelope {
  /** The routes that the server has chosen for this member, or "". */
  birinciSayfaAdi?: string;
  ikinciSayfaAdi?: string;
  /** The CMS keys of their titles. */
  birinciButonId?: string;
  ikinciButonId?: string;
  /** The member's latest report. */
  talepDetay?: { referansNo?: string; sahsiRapor?: boolean };
  ucretsizDashboardBaslangicGoster?: boolean;
  ucretsizDashboardBitisGoster?: boolean;
}

export interface LastTransactionRequest {
  /** A movement type, or null for all. */
  accountingType: string | null;
  movementCount: number | null;
  pageNumber: number;
  searchContext: string | null;
  /** DDMMYYYY */
  startDate: string;
  endDate: string;
}

export interface LastFinancialMovementBean {
  /** "5 Mart 2026 - 14:20" */
  transactionDate?: string;
  transaction?: string;
  transactionType?: string;
}

export interface LastTransactionResponse extends ApiResponseEnvelope {
  lastFinancialMovementBeans?: LastFinancialMovementBean[];
}

/** Without a report's reference, the member's own latest limits are meant. */
export interface CommercialLimitRiskRequest {
  raporReferansNo?: string;
}

/** Amounts are texts ready to be shown; ratios are percentages. */
export interface CommercialLimitRiskResponse extends ApiResponseEnvelope {
  toplamLimit?: string;
  toplamBorc?: string;
  toplamLimitBorcOrani?: string;
  progress?: Numeric;
  /** DD/MM/YYYY */
  guncellemeTarihi?: string;
  toplamNakdiLimit?: string;
  toplamNakdiBorc?: string;
  toplamNakdiLimitBorcOrani?: Numeric;
  toplamGayriNakdiLimit?: string;
  toplamGayriNakdiBorc?: string;
  toplamGayriNakdiLimitBorcOrani?: Numeric;
  gecikmedekiBorcToplami?: string;
  referansNo?: string;
  guncelRiskRaporTalepId?: Numeric;
  /** With these four, the member's own report behind the summary is found. */
  detayReferansNo?: string;
  detayTalepId?: string;
  kaynakTablo?: string;
  raporTarihi?: string;
}

export interface CashCheckSummaryResponse extends ApiResponseEnvelope {
  cekOzetiGosterilecekMi?: boolean;
  /** The cheque payment index. */
  endeks?: string;
  odenmemisCekAdet?: Numeric;
  raporTarihi?: string;
  referansNo?: string;
  /** The four ranges of the index; the last one ends the scale. */
  skorAralikBeanList?: ScoreRange[];
}

export interface ReportHistoryRequest {
  adet: number;
  /** From 1. */
  sayfaNo: number;
  /** "1" stands for risk reports. */
  urunTipi: string;
  gun?: number | null;
  ascending?: boolean;
  anahtarKelime?: string | null;
  /** DDMMYYYY */
  baslangicTarihi?: string | null;
  bitisTarihi?: string | null;
  talepDurumList?: string[];
  sonHareketAdeti: number | null;
}

export interface ReportHistoryItem {
  raporReferansNo?: string;
  /** DD.MM.YYYY HH:mm */
  talepTarihi?: string;
  talepEdilenUnvan?: string;
  ticariRapor?: boolean;
}

export interface ReportHistoryResponse extends ApiResponseEnvelope {
  /** The rows come under one of these two names. */
  list?: ReportHistoryItem[];
  gecmisRaporList?: ReportHistoryItem[];
  totalCount?: number;
}

export interface FinancialFitHistoryRequest {
  /** From 0. */
  sayfaNo: number;
  adet: number;
  /** YYYYMMDD */
  talepBaslangicTarihiBaslangic: string | null;
  talepBaslangicTarihiBitis: string | null;
  raporSahibiUnvan: string | null;
  talepEdenKimlikNo: string | null;
  ascending: boolean;
  raporReferansNo: null;
  talepDurum: string;
  sonHareketAdeti: number;
}

interface FinancialFitRequestRow {
  raporReferansNo?: string;
  raporSahibiUnvan?: string;
  talepEdenUnvan?: string;
  talepTarihi?: string;
  raporTarihi?: string;
  talepId?: number;
}

export interface FinancialFitHistoryResponse extends ApiResponseEnvelope {
  talepListe?: FinancialFitRequestRow[];
  totalCount?: number;
}
