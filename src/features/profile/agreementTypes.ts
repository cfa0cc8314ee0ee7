import type { ApiResponseEnvelope } from '@/services/api/envelope';

/** The two lists, by their keys in `DOCUMENTS_AGREEMENT_MAPPING`. */
export const AGREEMENT_LIST_SCREEN_TYPE = {
  membershipAgreement: 'Üyelik Sözleşmesi',
  salesAgreement: 'Satış Sözleşmeleri',
} as const;

export type AgreementKind = (typeof AGREEMENT_LIST_SCREEN_TYPE)[keyof typeof AGREEMENT_LIST_SCREEN_TYPE];

export const AGREEMENT_DAY_PATTERN = 'DDMMYYYY';

export interface AgreementListRequest {
  agreementType: string;
  /** From 1. */
  pageNumber: number;
  startDate: string | null;
  endDate: string | null;
  /** Absent until the member has chosen an order. */
  ascending?: boolean;
  lastMovementCount: '10' | null;
}

export interface UserAgreement {
  agreementId: number;
  packageId: number;
  agreementName?: string;
  /** Day, month and year between slashes, and the time. */
  agreementDate?: string;
}

export interface AgreementListResponse extends ApiResponseEnvelope {
  userAgreementList?: UserAgreement[];
}

/** An entry's numbers, as texts. */
export interface AgreementDetailRequest {
  agreementId: string;
  packageId: string;
}

export interface AgreementDetailResponse extends ApiResponseEnvelope {
  /** A PDF in Base64. */
  agreementDetail?: string;
  agreementDate?: string;
}
