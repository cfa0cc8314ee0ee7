import { config } from '@/config';

/** The content names its pictures by their path in the object storage. */
export const storageUri = (path: string) => config.OBJECT_STORAGE_API_BASE_URL + path;

/** Photos and captchas come inside a reply. */
export const jpegUri = (base64: string) => `data:image/jpeg;base64,${base64}`;

/** A bank without a code has no logo to ask for. */
export const bankLogoUri = (code: string | null | undefined) =>
  code ? `${config.BANK_LOGO_URL_PREFIX}${encodeURIComponent(code)}.png` : undefined;

/** Cheques and a company's limits name their banks by the EFT code, whose logo has one "0" in front. */
export const eftLogoUri = (code: string | null | undefined) => bankLogoUri(code && `0${code}`);
