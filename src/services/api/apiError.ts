import { isRecord } from '../isRecord';
import type { ApiResponseEnvelope } from './envelope';
import { ERROR_CODES } from './errorCodes';

export const GENERIC_ERROR_TEXT = 'Beklenmeyen bir hata oluştu.  Lütfen daha sonra tekrar deneyiniz.';

export interface ApiError {
  /** The HTTP status; else no reply came, none came in time, or its body is not JSON. */
  status: number | 'FETCH_ERROR' | 'TIMEOUT_ERROR' | 'PARSING_ERROR' | 'CUSTOM_ERROR';
  data?: unknown;
  /** The HTTP status of a reply whose body is not JSON. */
  originalStatus?: number;
  error?: string;
}

interface ErrorBody extends ApiResponseEnvelope {
  hataBaslik?: string;
  hataLink?: string;
  message?: unknown;
}

/** For what `unwrap()` threw, or a result's `error`. */
export const isApiError = (failure: unknown): failure is ApiError => isRecord(failure) && 'status' in failure;

/** The body of a failed reply; empty when there was none. */
export const errorBodyOf = (failure: unknown): ErrorBody =>
  isApiError(failure) && isRecord(failure.data) ? failure.data : {};

/** A gateway may answer with a page instead of JSON: its status counts too. */
export const hasHttpStatus = (failure: unknown, status: number) =>
  isApiError(failure) && (failure.originalStatus ?? failure.status) === status;

/** Whether the member's role or status does not allow the operation. The request layer shows no message for it. */
export const isDenied = (failure: unknown) => hasHttpStatus(failure, ERROR_CODES.UNAUTHORIZED_USER_STATUS);
