const DATABASE = 'seal-vault';
const STORE = 'vault';
const ENTRY = 'binding';

interface Entry {
  /** The browser uses it for this site, and gives its bytes to nobody. */
  key: CryptoKey;
  iv: Uint8Array<ArrayBuffer>;
  ciphertext: ArrayBuffer;
}

/** Holds the text for this visit where nothing can be kept encrypted: on plain http, or without a database. */
let unstored: string | undefined;
let opening: Promise<IDBDatabase | undefined> | undefined;

function openDatabase() {
  opening ??= new Promise<IDBDatabase | undefined>((resolve, reject) => {
    if (!isSecureContext) return resolve(undefined);
    const request = indexedDB.open(DATABASE);
    request.onupgradeneeded = () => request.result.createObjectStore(STORE);
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  }).catch(() => undefined);
  return opening;
}

function transact<Result>(
  database: IDBDatabase,
  mode: IDBTransactionMode,
  act: (store: IDBObjectStore) => IDBRequest<Result>,
) {
  return new Promise<Result>((resolve, reject) => {
    const transaction = database.transaction(STORE, mode);
    const request = act(transaction.objectStore(STORE));
    transaction.oncomplete = () => resolve(request.result);
    transaction.onabort = () => reject(transaction.error);
  });
}

/** One text, kept encrypted between visits. It is read anew each time, since another tab may have changed it. */
export const vault = {
  async read(): Promise<string | undefined> {
    const database = await openDatabase();
    if (!database) return unstored;
    const entry = await transact<Entry | undefined>(database, 'readonly', store => store.get(ENTRY));
    if (!entry) return undefined;
    const { key, iv, ciphertext } = entry;
    // A damaged entry is as good as none: the member binds the browser again.
    const bytes = await crypto.subtle.decrypt({ name: 'AES-GCM', iv }, key, ciphertext).catch(() => undefined);
    return bytes && new TextDecoder().decode(bytes);
  },
  async write(text: string): Promise<void> {
    const database = await openDatabase();
    if (!database) {
      unstored = text;
      return;
    }
    const key = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt']);
    const iv = crypto.getRandomValues(new Uint8Array(12));
    const ciphertext = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, key, new TextEncoder().encode(text));
    await transact(database, 'readwrite', store => store.put({ key, iv, ciphertext } satisfies Entry, ENTRY));
  },
  async clear(): Promise<void> {
    unstored = undefined;
    const database = await openDatabase();
    if (database) await transact(database, 'readwrite', store => store.delete(ENTRY));
  },
};
