import { isSuccess, type ApiResponseEnvelope, type SuccessField } from './envelope';

// For readers. A reply's type only says what the server should send: each of these throws on anything else, so that
// the read fails where a view would have. The messages hold no value, which may be personal.

/** What the reply is useless without. */
export function required<Field>(field: Field | null | undefined): Field {
  if (field === undefined || field === null) throw new TypeError('A required field is absent');
  return field;
}

/** A text or a number, as a text; "" when absent. */
export function textOf(field: string | number | null | undefined): string {
  if (field === undefined || field === null) return '';
  if (typeof field !== 'string' && typeof field !== 'number') throw new TypeError(`A text is a ${typeof field}`);
  return String(field);
}

/** A list; empty when absent. Where "no list" must not read as "none", `listOf(required(…))`. */
export function listOf<Row>(field: Row[] | null | undefined): Row[] {
  if (field === undefined || field === null) return [];
  if (!Array.isArray(field)) throw new TypeError(`A list is a ${typeof field}`);
  return field;
}

/** For an operation whose reply counts only when it names its success, and in this field. */
export function requireSuccess(reply: ApiResponseEnvelope, field: SuccessField) {
  if (!isSuccess(reply, field)) throw new TypeError(`No success is named in ${field}`);
}
