/*
 * Hands out hybrid objects by name, among them the factory of the key-value stores. A store keeps
 * no values of its own but works on the host's memory, so they outlive the application, and
 * opening the same `id` twice gives two views of the same values.
 */
import { host } from './host';

/** A key-value store, which a test may fill before the application starts. */
function openStore({ id }: { id: string }) {
  const { stores } = host.memory;
  const values = stores.get(id) ?? new Map<string, unknown>();
  stores.set(id, values);
  // A value of another type reads as undefined instead of being converted, so `getString` does not
  // see a stored number.
  const readAs = (type: string) => (key: string) => (typeof values.get(key) === type ? values.get(key) : undefined);
  return {
    id,
    set: (key: string, value: unknown) => void values.set(key, value),
    getString: readAs('string'),
    getNumber: readAs('number'),
    getBoolean: readAs('boolean'),
    contains: (key: string) => values.has(key),
    remove: (key: string) => values.delete(key),
    getAllKeys: () => [...values.keys()],
    clearAll: () => values.clear(),
    trim() {},
    checkContentChanged() {},
  };
}

const hybrids: Record<string, object> = {
  MMKVFactory: { defaultMMKVInstanceId: 'mmkv.default', initializeMMKV() {}, createMMKV: openStore },
  MMKVPlatformContext: { getBaseDirectory: () => '/data/mmkv', getAppGroupDirectory: () => undefined },
};

export const nitro = {
  hasHybridObject: (name: string) => name in hybrids,
  createHybridObject(name: string) {
    if (!(name in hybrids)) throw new Error(`No hybrid object "${name}"`);
    return hybrids[name];
  },
};
