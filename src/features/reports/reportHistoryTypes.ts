/*
 * Describes the requests and replies of two paged lists of past reports. The lists count their
 * pages from different numbers and write the dates of a request in different orders, so values
 * made for one do not fit the other. Rows and totals are optional in both replies, and a reader
 * has to cope without them.
 */
import type { ApiResponseEnvelope } from '@/services/api/envelope';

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
  /**
   * May be null but not left out, unlike the optional filters above it.
   */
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
  /**
   * Its type admits null alone, so a caller cannot narrow this list by reference number.
   */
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
