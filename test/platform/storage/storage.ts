import type { KeyValueStore } from '@/platform/storage/storageTypes';

const stores = new Map<string, Map<string, string | number | boolean>>();

export function openStore(id = 'mmkv.default'): KeyValueStore {
  const items = stores.get(id) ?? new Map<string, string | number | boolean>();
  stores.set(id, items);
  return {
    set: (key, value) => void items.set(key, value),
    getString(key) {
      const value = items.get(key);
      return typeof value === 'string' ? value : undefined;
    },
    getBoolean(key) {
      const value = items.get(key);
      return typeof value === 'boolean' ? value : undefined;
    },
    remove: key => void items.delete(key),
    getAllKeys: () => [...items.keys()],
  };
}

export function emptyStores() {
  for (const items of stores.values()) items.clear();
}
