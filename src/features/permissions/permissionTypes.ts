import type { ApiResponseEnvelope } from '@/services/api/envelope';

import type { PermissionType } from './permissionCodes';

export interface PermissionListRequest {
  reportType: PermissionType;
}

/** An exception that the member gave. */
export interface UserPermission {
  prefProfileId?: number;
  name?: string;
  maskedName?: string;
  /** DDMMYYYY, like the end. */
  consentStartDate?: string;
  consentEndDate?: string;
}

export interface UserPermissionsResponse extends ApiResponseEnvelope {
  /** One for the whole list, like `consentType`. */
  permissionId?: number | string;
  consentType?: string;
  permissionProfileBeanList?: UserPermission[];
  permissionCheckBeanList?: { prefCheckId: number }[];
}

/** An exception that somebody gave to the member. */
export interface UserPermissionToMe {
  name?: string;
  surname?: string;
  /** A company's. */
  title?: string;
  tckn?: string;
  vkn?: string;
  startDate?: string;
  endDate?: string;
}

export interface PermissionsToMeResponse extends ApiResponseEnvelope {
  permissionToMeList?: UserPermissionToMe[];
}

export interface RemovePermissionRequest extends PermissionListRequest {
  permissionId: number | string | null;
  prefProfileId: string | null;
  consentType: string | null;
}

export interface Consents {
  explicitConsentDataAccess: boolean;
  explicitConsentDataProcess: boolean;
  lightingTextClicked: boolean;
}

export interface CreateUserPermissionRequest extends PermissionListRequest, Consents {
  permissionProfileBean: {
    tcknVkn: string;
    /** "1" for a person, "2" for a company. */
    idType: '1' | '2';
    /** DDMMYYYY; empty for a company. */
    birthday: string;
    consentValidityYear: PermissionTime['value'];
    /** The masked name that the identity check gave. */
    name: string;
  };
  consentType: '1';
}

export type TcknVknRequest = { tckn: string; birthday: string } | { vkn: string };

export interface TcknVknResponse extends ApiResponseEnvelope {
  maskedNameSurname?: string;
}

export interface PermissionTime {
  value: number | string;
  text?: string;
}

export interface PermissionTimeListResponse extends ApiResponseEnvelope {
  permissionTimeList?: PermissionTime[];
}

export interface AgreementTemplateResponse extends ApiResponseEnvelope {
  /** HTML. */
  agreementContent?: string;
}

/** Somebody's wish to see a report. One that waits for the member has the encrypted pair, the member's own the plain. */
export interface PermissionRequest {
  sifreliTalepIdStr?: string;
  sifreliTokenStr?: string;
  talepIdStr?: string;
  tokenStr?: string;
  talepEdenUnvan?: string;
  talepEdilenUnvan?: string;
  /** "G" for a person, "T" for a company. */
  talepEdenKisiTipi?: string;
  talepEdilenKisiTipi?: string;
  raporTuruAciklama?: string;
  talepBaslangicZamani?: string;
  /** "2 saat 15 dakika" */
  talepOnayIcinKalanSure?: string;
}

export interface ApprovalsResponse extends ApiResponseEnvelope {
  onayBekleyenTalepListesi?: PermissionRequest[];
}

export interface MyRequestsResponse extends ApiResponseEnvelope {
  onayaGonderdigimTaleplerimList?: PermissionRequest[];
}

/** The encrypted pair. */
export interface RequestKey {
  requestId: string;
  token: string;
}

export interface PermissionRequestDetail extends PermissionTimeListResponse {
  requestingMaskedTitle?: string;
  requestingTitle?: string;
  requestedTitle?: string;
  requestStartTime?: string;
  requestedType?: string;
  /** "G" or "T". */
  requestingType?: string;
  /** The duration that was asked for; 0 for one time. */
  permissionTime?: number;
}

export interface PermissionReplyRequest extends RequestKey, Consents {
  approve: boolean;
  permissionTime: number;
}

export interface PermissionReplyResponse extends ApiResponseEnvelope {
  /** The result in words. */
  subErrorCode?: string;
}

export interface CancelRequest {
  talepIdStr: string;
  tokenStr: string;
}

export interface CancelResponse extends ApiResponseEnvelope {
  /** The result in words. */
  hataEkAciklama?: string;
}
