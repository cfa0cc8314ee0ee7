import { isRecord } from '../isRecord';
import { errorBodyOf, isApiError } from './apiError';

/** One text for a failed request: the server's own, where it sent one. Empty when nothing failed. */
export function serializedRtkError(failure: unknown): string {
  if (!failure) return '';
  if (!isApiError(failure)) return (isRecord(failure) && textIn(failure.message)) || 'Bilinmeyen Hata!';
  const body = errorBodyOf(failure);
  if ('errorMessage' in body) return textIn(body.errorMessage);
  if ('hataMesaji' in body) return textIn(body.hataMesaji);
  return failure.error || `Hata: ${failure.status}`;
}

const textIn = (field: unknown) => (typeof field === 'string' ? field : '');
