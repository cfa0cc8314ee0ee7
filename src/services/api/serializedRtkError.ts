import { errorBodyOf } from './apiError';

/** The server's own words in the body of a failed request, or nothing: a status or an exception tells a member nothing. */
export function serializedRtkError(failure: unknown): string {
  const { errorMessage, hataMesaji } = errorBodyOf(failure);
  return textIn(errorMessage) || textIn(hataMesaji);
}

const textIn = (field: unknown) => (typeof field === 'string' ? field : '');
