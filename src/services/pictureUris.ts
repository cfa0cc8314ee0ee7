import { config } from '@/config';

/** The content names its pictures by their path in the object storage. */
export const storageUri = (path: string) => config.OBJECT_STORAGE_API_BASE_URL + path;

/** Photos and captchas come inside a reply. */
export const jpegUri = (base64: string) => `data:image/jpeg;base64,${base64}`;
