import type { ApiResponseEnvelope } from '@/services/api/envelope';

/** A package that holds this product gives the alert service. */
export const ALERT_SERVICE_PRODUCT_ID = 15;

/** The alert type (`uyariTurId`) of each comparison of a threshold. */
export const THRESHOLD_TYPES = {
  BORC: { under: 1, equal: 2, over: 3 },
  LIMIT: { under: 4, equal: 5, over: 6 },
  KREDI: { under: 7, equal: 8, over: 9 },
} as const;

/** The alert type of each notice: a late payment, a product opened, an application made. */
export const NOTICE_TYPES = { GECIKME: 10, YENI_URUN_ACILISI: 11, BASVURU: 12 } as const;

export type ThresholdKey = keyof typeof THRESHOLD_TYPES;
export type NoticeKey = keyof typeof NOTICE_TYPES;

export interface AlertDefinitionDetail {
  /** 0 for a rule that is being added. */
  uyariDetayId?: number;
  durum?: string;
  girisTarihi?: string;
  /** Whole lira or a score, in digits. A notice has none. */
  kriterDegeri?: string;
  uyariTurId?: number;
}

/** A rule that is not set has no key. */
export type AlertRules = Partial<Record<ThresholdKey | NoticeKey, AlertDefinitionDetail>>;

/** A save sends the first three back as they came. */
export interface AlertSet {
  uyariId?: number | string;
  email1Status?: unknown;
  smsStatus?: unknown;
  uyariTanimDetaylari?: AlertRules;
}

export interface AlertConfiguration extends AlertSet, ApiResponseEnvelope {}

export interface AlertResult {
  uyariTurId?: number;
  /** ISO 8601 */
  uretimTarihi?: string;
  /** What a notice says. */
  uyariSonuc?: string;
  /** What a threshold found. `oran` is a signed change in percent. */
  uyariSorguSonucTemp?: { kriterDegeri?: number | string; hesaplananDeger?: number | string; oran?: number | string };
}

export type AlertResultsRequest = Pick<AlertSet, 'uyariId'>;

export interface AlertResultsResponse extends ApiResponseEnvelope {
  uyariSonucList?: AlertResult[];
}
