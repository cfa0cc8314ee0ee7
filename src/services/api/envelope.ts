import { isRecord } from '../isRecord';
import { contentLanguage } from '../translations/i18n';

/** What any reply may carry beside its own fields. */
export interface ApiResponseEnvelope {
  status?: string;
  errorCode?: string;
  hataKodu?: string;
  hataMesaji?: string;
  hataMesajiEng?: string;
  errorMessage?: string;
}

const SUCCESS = 'E000';

const isFailureCode = (code: unknown) => Boolean(code) && code !== SUCCESS;

/** Whether the server answered, and said no. Such a reply reaches its caller as `data`, like a good one. */
export function isRefusal(reply: unknown): boolean {
  if (!isRecord(reply)) return false;
  const { status, errorCode, hataKodu } = reply;
  return (status !== undefined && status !== '200') || isFailureCode(errorCode) || isFailureCode(hataKodu);
}

/** Whether the server answered, and said yes. An empty body says nothing. */
export const isAccepted = (reply: unknown) => isRecord(reply) && Object.keys(reply).length > 0 && !isRefusal(reply);

/** Stricter than `isAccepted`: the reply names its success, and no other field contradicts it. */
export const isSuccess = (reply: ApiResponseEnvelope | undefined) => reply?.hataKodu === SUCCESS && !isRefusal(reply);

/** A refusal's code, and its message in the member's language. */
export function readRefusal(reply: ApiResponseEnvelope) {
  const message =
    contentLanguage() === 'tr'
      ? (reply.hataMesaji ?? reply.errorMessage ?? 'Bilinmeyen hata')
      : (reply.hataMesajiEng ?? reply.hataMesaji ?? reply.errorMessage ?? 'Unknown error');
  return { message, code: reply.errorCode ?? reply.hataKodu };
}
