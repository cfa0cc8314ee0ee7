/*
 * Decides which copy of the content to use and returns it with its version. The small version
 * request comes first, and the content is downloaded only when storage does not hold that version;
 * the download is then stored under its number.
 */
import { log } from '@/platform/log/log';
import type { AppDispatch } from '@/store/store';

import { STORAGE_KEYS, storageService } from '../storageService';
import type { CmsContent } from './cmsContent';
import { cmsService } from './cmsService';
import { getStoredContent, loadBuiltInContent } from './currentContent';

interface VersionedContent {
  /** 0 is the built-in copy. */
  version: number;
  data: CmsContent;
}

/**
 * `forceRefetch` passes over a reply that is already cached, and without a subscription the query
 * is not kept alive for this one read.
 */
const ONCE = { subscribe: false, forceRefetch: true };

const getStoredVersion = () => Number(storageService.getStringItem(STORAGE_KEYS.CONTENT_VERSION) || 0);

function getStored(version: number): VersionedContent | undefined {
  const isStored = storageService.getStringItem(STORAGE_KEYS.CONTENT_VERSION) === String(version);
  const data = isStored ? getStoredContent() : undefined;
  return data && { version, data };
}

async function getServerContent(dispatch: AppDispatch): Promise<VersionedContent | undefined> {
  const { data: version } = await dispatch(cmsService.endpoints.getCmsVersion.initiate(undefined, ONCE));
  // A failed request leaves `data` undefined and a reply without a number gives null; both end
  // here, while version 0 goes on.
  if (version == null) return undefined;

  const stored = getStored(version);
  if (stored) {
    log.debug(`Using cached data for version: ${version}`);
    return stored;
  }

  const { data } = await dispatch(cmsService.endpoints.getCmsData.initiate(undefined, ONCE));
  if (!data) return undefined;
  storageService.setVersionedItem(STORAGE_KEYS.CONTENT, version, data);
  log.debug(`Fetched fresh data for version: ${version}`);
  return { version, data };
}

async function getFallbackContent(): Promise<VersionedContent> {
  const version = getStoredVersion();
  // Only positive versions are looked up, as 0 means the built-in copy; a version text that is no
  // number gives NaN, which fails this test too.
  const stored = version > 0 ? getStored(version) : undefined;
  log.debug(stored ? `Using stored fallback for version: ${version}` : 'Using static fallback data');
  return stored ?? { version: 0, data: await loadBuiltInContent() };
}

export const contentService = {
  /** The server's current content, from storage where it is there; else whatever is stored; else the built-in copy. */
  async getContent(dispatch: AppDispatch) {
    const current = await getServerContent(dispatch).catch(error => log.error('Content service error:', error));
    return current ?? getFallbackContent();
  },
};
