import type { ApiResponseEnvelope } from '@/services/api/envelope';

export const EEmailActive = { PASSIVE: '0', ACTIVE: '1', BLOCKED: '2' } as const;

/** Whether the service asks for the new address, or the member gives it unasked. */
export const ESaveMailReasonCode = {
  ZORUNLU_EPOSTA: 'ZORUNLU_EPOSTA_GUNCELLEME',
  MUSTERI_GUNCELLEME: 'MUSTERI_GUNCELLEME',
} as const;

export interface SaveEmailRequest {
  email: string;
  reasonCode: (typeof ESaveMailReasonCode)[keyof typeof ESaveMailReasonCode];
}

export interface ActivateUserResponse extends ApiResponseEnvelope {
  /** An `EEmailActive`. */
  active?: string;
}

/** Each is the last part of a key in one of the content's lists. */
export interface DemographicRecord {
  egitimDurumu?: string;
  /** The working status, whatever its name says. */
  meslekDetay?: string;
  /** The occupation, whatever its name says. */
  calismaSekli?: string;
  aylikGelir?: string;
}

export type DemographicResponse = DemographicRecord & ApiResponseEnvelope;

/** The channels through which the member accepts advertising. */
export interface CommunicationPrefs {
  sms: boolean;
  ePosta: boolean;
  telefon: boolean;
}

export type CommunicationPrefsResponse = Partial<CommunicationPrefs> & ApiResponseEnvelope;

export interface ContactMailRequest {
  adSoyad: string;
  tckn: string;
  icerik: string;
  eposta: string;
  ekranGoruntusu?: string;
  uygulamaVersiyon: string;
  cihazId: string;
  cihazModel: string;
  cihazOs: string;
  cihazOsVersion: string;
}

export const WRITE_TO_US_ERROR_CODES = { limit: 429 } as const;
