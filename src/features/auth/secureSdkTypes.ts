import type { PinRequestType } from '@/platform/sealMfa/sealTypes';
import type { ApiResponseEnvelope } from '@/services/api/envelope';

export interface ActivationTokenRequest {
  pinTalepTuru: PinRequestType | null;
  islemKodu?: string;
}

export interface ActivationTokenResponse extends ApiResponseEnvelope {
  aktivasyonKodu?: string;
}

export interface ActivationStatusRequest {
  aktivasyonKodu: string;
  islemKodu?: string;
}

export interface ActivationStatusResponse extends ApiResponseEnvelope {
  isimSoyisim?: string;
}

export interface DeleteAllDevicesRequest {
  uyeId: number;
}

export interface LoginStatusRequest {
  /** The `flowId` of the layer's login. */
  akisId: string;
  /** The device knows its owner. */
  kullaniciAktifMi: boolean;
}

export interface LoginStatusResponse extends ApiResponseEnvelope {
  /** "PIN_EXPIRED" for an expired password. */
  durum?: string;
  uyeId?: number | string;
}

export interface DeviceInfoRequest {
  basarisizLoginGecmisiGetirilsinMi: boolean;
  islemKodu: string;
}

export interface DeviceInfoResponse extends ApiResponseEnvelope {
  cihazlar?: {
    id: number;
    isim?: string;
    model?: string;
    versiyon?: string;
    /** ISO 8601, like `loginTarihi`. */
    olusturulmaTarihi?: string;
    birincilCihazMi?: boolean;
  }[];
  basarisizLoginGecmisi?: { loginTarihi?: string }[];
}
