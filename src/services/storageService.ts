import { log } from '@/platform/log/log';
import { openStore } from '@/platform/storage/storage';
import type { KeyValueStore } from '@/platform/storage/storageTypes';

/** Every key of the main store. */
export const STORAGE_KEYS = {
  CONTENT: 'content',
  CONTENT_VERSION: 'content_version',
  LANGUAGE: 'appLanguage',
  SESSION_ACTIVE: 'session_active',
  LAST_ACTIVITY_AT: 'lastActivityAt',
  BACKGROUNDED_AT: 'backgroundedAt',
  MINOR_UPDATE_REMINDER: 'minorUpdateHatirlatmaGoster',
  OTP_DIES_AT: 'otpDiesAt',
  AUTHORIZATION_PUSH_DIES_AT: 'authorizationPushDiesAt',
} as const;

type Item = string | number | boolean;

/** Never throws: what a full or broken store does not take is held in memory, so that the run goes on with it. */
export function createStorageService(store: KeyValueStore) {
  /** `undefined` stands for an item that could not be removed. */
  const unsaved = new Map<string, Item | undefined>();

  function attempt<Result>(what: string, step: () => Result) {
    try {
      return step();
    } catch (error) {
      log.error(`The storage failed to ${what}:`, error);
      return undefined;
    }
  }

  function write(key: string, item: Item | undefined) {
    unsaved.set(key, item);
    attempt(`write ${key}`, () => {
      if (item === undefined) store.remove(key);
      else store.set(key, item);
      unsaved.delete(key);
    });
  }

  function read(key: string, get: () => Item | undefined) {
    return unsaved.has(key) ? unsaved.get(key) : attempt(`read ${key}`, get);
  }

  /** Storing nothing removes the item. */
  function setItem(key: string, value: Item | object | null | undefined) {
    if (value == null) write(key, undefined);
    else write(key, typeof value === 'object' ? JSON.stringify(value) : value);
  }

  function getStringItem(key: string) {
    const item = read(key, () => store.getString(key));
    return typeof item === 'string' ? item : undefined;
  }

  function getBooleanItem(key: string) {
    const item = read(key, () => store.getBoolean(key));
    return typeof item === 'boolean' ? item : undefined;
  }

  function getObjectItem<Value>(key: string): Value | undefined {
    const text = getStringItem(key);
    return text ? attempt(`parse ${key}`, () => JSON.parse(text) ?? undefined) : undefined;
  }

  function clearAllStorageExcept(keptKeys: readonly string[]) {
    const keys = [...(attempt('list its keys', () => store.getAllKeys()) ?? []), ...unsaved.keys()];
    for (const key of keys) if (!keptKeys.includes(key)) write(key, undefined);
  }

  return {
    setItem,
    getStringItem,
    getBooleanItem,
    getObjectItem,
    setVersionedItem(key: string, version: number, value: string | object) {
      setItem(key, value);
      // Else the next run would take the old value for the new version.
      if (unsaved.has(key)) unsaved.set(`${key}_version`, String(version));
      else write(`${key}_version`, String(version));
    },
    getVersionObject: <Value>(key: string, version: number) =>
      getStringItem(`${key}_version`) === String(version) ? getObjectItem<Value>(key) : undefined,
    removeItem: (key: string) => write(key, undefined),
    clearAll: () => clearAllStorageExcept([]),
    clearAllStorageExcept,
  };
}

/** Emptied, but for a few keys, at the end of every session. */
export const storageService = createStorageService(openStore('main-storage'));
export const onboardingStorageService = createStorageService(openStore('onboarding-storage'));
/** Holds the role-page mapping. */
export const defaultStorageService = createStorageService(openStore());
