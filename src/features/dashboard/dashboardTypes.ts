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

interface LastFinancialMovementBean {
  /** "5 Mart 2026 - 14:20" */
  transactionDate?: string;
  transaction?: string;
  transactionType?: string;
}

export interface LastTransactionResponse extends ApiResponseEnvelope {
  lastFinancialMovementBeans?: LastFinancialMovementBean[];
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
