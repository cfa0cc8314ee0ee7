import { isRecord } from '../isRecord';
import { contentLanguage } from '../translations/i18n';
import { ERROR_CODES } from './errorCodes';
import { isGiven } from './isGiven';

/** What any reply may carry beside its own fields. */
export interface ApiResponseEnvelope {
  status?: string;
  errorCode?: string;
  hataKodu?: string;
  hataMesaji?: string;
  hataMesajiEng?: string;
  errorMessage?: string;
}

/** How each field of the envelope says yes. */
const YES = { hataKodu: ERROR_CODES.SUCCESS, errorCode: ERROR_CODES.SUCCESS, status: '200' } as const;

export type SuccessField = keyof typeof YES;

/** For a code that comes without its reply. An empty one says nothing. */
export const isFailureCode = (code: unknown) => Boolean(code) && code !== ERROR_CODES.SUCCESS;

/** Whether the server answered, and said no. Such a reply reaches its caller as `data`, like a good one. */
export function isRefusal(reply: unknown): boolean {
  if (!isRecord(reply)) return false;
  const { status, errorCode, hataKodu } = reply;
  return (isGiven(status) && status !== YES.status) || isFailureCode(errorCode) || isFailureCode(hataKodu);
}

/** Whether the server answered, and said yes. An empty body says nothing; one that names its fields does. */
export const isAccepted = (reply: unknown) => isRecord(reply) && Object.keys(reply).length > 0 && !isRefusal(reply);

/**
 * Stricter than `isAccepted`: the reply names its success in the field that its operation uses, and no other field
 * contradicts it. `isSuccess(reply)` asks `hataKodu`; the others are `isSuccess(reply, 'errorCode')` and `'status'`.
 */
export function isSuccess<Reply extends ApiResponseEnvelope, Field extends SuccessField = 'hataKodu'>(
  reply: Reply | null | undefined,
  field?: Field,
): reply is Reply & Pick<typeof YES, Field> {
  const named = field ?? 'hataKodu';
  return reply?.[named] === YES[named] && !isRefusal(reply);
}

/** The code that says no, in whichever field it stands. */
export const failureCodeOf = ({ errorCode, hataKodu }: ApiResponseEnvelope) =>
  [hataKodu, errorCode].find(isFailureCode);

/** A refusal's code, and its message in the member's language. */
export function readRefusal(reply: ApiResponseEnvelope) {
  const message =
    contentLanguage() === 'tr'
      ? reply.hataMesaji || reply.errorMessage || 'Bilinmeyen hata'
      : reply.hataMesajiEng || reply.hataMesaji || reply.errorMessage || 'Unknown error';
  return { message, code: failureCodeOf(reply) };
}
