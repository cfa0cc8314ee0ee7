import type { ApiResponseEnvelope } from '@/services/api/envelope';

/** How the server writes a purchase's moment, and the bounds of a search. */
export const PURCHASE_MOMENT = 'YYYY-MM-DD HH:mm:ss';
/** The server's own, which no request names. */
export const PURCHASES_ON_A_PAGE = 50;

export interface FinancialMovementsRequest {
  order: string;
  baslangicTarihi: string | null;
  bitisTarihi: string | null;
  /** From 0. */
  sayfaNo: number;
  minTutar: number | null;
  maxTutar: number | null;
  raporTuru: string | null;
  paketTuru: string | null;
  sonHareketleriGetir: true | null;
}

interface FinancialMovement {
  islemiBitisTarihi?: string;
  paketGosterimAdi?: string;
  kanal?: string;
  /** In lira; 0 is free. */
  toplamTutar?: number;
  odemeSekli?: string;
}

export interface FinancialMovementsResponse extends ApiResponseEnvelope {
  finansalHareketList?: FinancialMovement[];
}
