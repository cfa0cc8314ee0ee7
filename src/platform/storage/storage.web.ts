import type { KeyValueStore } from './storageTypes';

/** A browser that blocks site data still runs the application; it only forgets everything with the page. */
function findItems(): Record<string, string | undefined> {
  try {
    return window.localStorage ?? {};
  } catch {
    return {};
  }
}

export function openStore(id = 'mmkv.default'): KeyValueStore {
  const items = findItems();
  const prefix = `${id}\\`;
  const getString = (key: string) => items[prefix + key];
  return {
    set(key, value) {
      items[prefix + key] = String(value);
    },
    getString,
    getBoolean: key => (getString(key) === undefined ? undefined : getString(key) === 'true'),
    remove(key) {
      delete items[prefix + key];
    },
    getAllKeys: () =>
      Object.keys(items)
        .filter(key => key.startsWith(prefix))
        .map(key => key.slice(prefix.length)),
  };
}
