import { openStore, type KeyValueStore } from '@/platform/storage';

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

type StoredValue = string | number | boolean | object | null | undefined;

function createStorageService(store: KeyValueStore) {
  function getObjectItem<Value>(key: string): Value | undefined {
    const text = store.getString(key);
    if (!text) return undefined;
    try {
      return JSON.parse(text) ?? undefined;
    } catch {
      return undefined;
    }
  }

  function clearAllExcept(keptKeys: readonly string[]) {
    for (const key of store.getAllKeys()) if (!keptKeys.includes(key)) store.remove(key);
  }

  return {
    /** Storing nothing removes the item. Throws when the device has no room. */
    setItem(key: string, value: StoredValue) {
      if (value == null) store.remove(key);
      else store.set(key, typeof value === 'object' ? JSON.stringify(value) : value);
    },
    getStringItem: (key: string) => store.getString(key),
    getBooleanItem: (key: string) => store.getBoolean(key),
    getObjectItem,
    /** The version goes last: a value that found no room is never taken for the new version. */
    setVersionedItem(key: string, version: number, value: string | object) {
      store.set(key, typeof value === 'string' ? value : JSON.stringify(value));
      store.set(`${key}_version`, String(version));
    },
    getVersionObject: <Value>(key: string, version: number) =>
      store.getString(`${key}_version`) === String(version) ? getObjectItem<Value>(key) : undefined,
    removeItem(key: string) {
      store.remove(key);
    },
    clearAll: () => clearAllExcept([]),
    clearAllExcept,
  };
}

/** Emptied, but for a few keys, at the end of every session. */
export const storageService = createStorageService(openStore('main-storage'));
export const onboardingStorageService = createStorageService(openStore('onboarding-storage'));
/** Holds the role-page mapping. */
export const defaultStorageService = createStorageService(openStore());
