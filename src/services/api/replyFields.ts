import { isSuccess, type ApiResponseEnvelope, type SuccessField } from './envelope';
import { isGiven } from './isGiven';

// For readers. A reply's type only says what the server should send: each of these throws on anything else, so that
// the read fails where a view would have. The messages hold no value, which may be personal.

type Absent = null | undefined;

/** What the reply is useless without. */
export function required<Field>(field: Field | Absent): Exclude<Field, Absent | ''> {
  if (!isGiven(field)) throw new TypeError('A required field is absent');
  return field as Exclude<Field, Absent | ''>;
}

/** A text or a number, as a text; "" when absent. */
export function textOf(field: string | number | Absent): string {
  if (!isGiven(field)) return '';
  if (typeof field !== 'string' && typeof field !== 'number') throw new TypeError(`A text is a ${typeof field}`);
  return String(field);
}

/** A number, also from a text in digits. Anything else is no number, and never 0. */
export function numberOf(field: string | number | Absent): number | undefined {
  const text = textOf(field).trim();
  const number = Number(text);
  return text && Number.isFinite(number) ? number : undefined;
}

/** A yes or a no. What is absent is neither, and must not be saved back as a no. */
export function flagOf(field: boolean | Absent): boolean {
  if (typeof field !== 'boolean') throw new TypeError(`A flag is a ${typeof field}`);
  return field;
}

/**
 * A list. The server leaves out one that is empty, as everything that a new member does not have yet. What nobody can
 * lack, such as the cities, says so: `listOf(required(reply.cityList))`.
 */
export function listOf<Row>(field: Row[] | Absent): Row[] {
  if (!isGiven(field)) return [];
  if (!Array.isArray(field)) throw new TypeError(`A list is a ${typeof field}`);
  return field;
}

/** A page of a list. Its end comes without rows, but a first page does not where the count says that there are some. */
export function pageOf<Row>(field: Row[] | Absent, count: number | string | Absent, held: unknown[]): Row[] {
  if (held.length === 0 && Number(count) > 0) required(field);
  return listOf(field);
}

/** For an operation whose reply counts only when it names its success, and in this field. */
export function requireSuccess(reply: ApiResponseEnvelope, field: SuccessField) {
  if (!isSuccess(reply, field)) throw new TypeError(`No success is named in ${field}`);
}
