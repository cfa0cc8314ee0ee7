import { STORAGE_KEYS, storageService } from '../storageService';
import { isContent, type CmsContent } from './cmsContent';

let builtIn: CmsContent | undefined;
/** The stored content, parsed once. It is large, and screens look texts up while they draw. */
let stored: { content: CmsContent | undefined } | undefined;

export function getStoredContent() {
  if (!stored) {
    const content = storageService.getObjectItem<CmsContent>(STORAGE_KEYS.CONTENT);
    stored = { content: isContent(content) ? content : undefined };
  }
  return stored.content;
}

/** Makes every lookup read anew what storage holds. */
export function clearFlatMapCache() {
  stored = undefined;
}

export function provideBuiltInContent(content: CmsContent) {
  builtIn = content;
}

/** Only a start without stored content fetches the built-in copy. */
export async function loadBuiltInContent() {
  builtIn ??= (await import('./builtIn')).CMS_CONTENT_FALLBACK;
  return builtIn;
}

const NO_CONTENT: CmsContent = {};

/** What the lookups read. The start-up sees to it that one of the two copies is there before a screen is drawn. */
export const getCurrentContent = () => getStoredContent() ?? builtIn ?? NO_CONTENT;
