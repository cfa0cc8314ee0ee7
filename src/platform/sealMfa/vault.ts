import { gcm } from '@noble/ciphers/aes.js';
import { bytesToHex, concatBytes, hexToBytes, utf8ToBytes } from '@noble/hashes/utils.js';
import { File, Paths } from 'expo-file-system';
import * as SecureStore from 'expo-secure-store';

import { randomBytes } from '@/platform/secureRandom/secureRandom';

const KEY_NAME = 'seal-vault-key';
const IV_BYTES = 12;
// Readable behind the lock screen, where a push may arrive, and never carried to another phone by a backup.
const KEY_OPTIONS = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

// The secure store takes small values only and the owner's photo is large: it holds the key of this file.
const file = new File(Paths.document, 'seal-vault');
let known: { text: string | undefined } | undefined;

async function decryptFile() {
  const key = file.exists && (await SecureStore.getItemAsync(KEY_NAME, KEY_OPTIONS));
  if (!key) return undefined;
  const bytes = await file.bytes();
  try {
    return new TextDecoder().decode(
      gcm(hexToBytes(key), bytes.subarray(0, IV_BYTES)).decrypt(bytes.subarray(IV_BYTES)),
    );
  } catch {
    // A file that does not match the key is as good as none: the member binds the phone again.
    return undefined;
  }
}

async function ensureKey() {
  const stored = await SecureStore.getItemAsync(KEY_NAME, KEY_OPTIONS);
  if (stored) return hexToBytes(stored);
  const key = randomBytes(32);
  await SecureStore.setItemAsync(KEY_NAME, bytesToHex(key), KEY_OPTIONS);
  return key;
}

/** One text, kept encrypted between starts. */
export const vault = {
  async read(): Promise<string | undefined> {
    known ??= { text: await decryptFile() };
    return known.text;
  },
  async write(text: string): Promise<void> {
    const iv = randomBytes(IV_BYTES);
    file.write(concatBytes(iv, gcm(await ensureKey(), iv).encrypt(utf8ToBytes(text))));
    known = { text };
  },
  async clear(): Promise<void> {
    if (file.exists) file.delete();
    known = { text: undefined };
    await SecureStore.deleteItemAsync(KEY_NAME, KEY_OPTIONS);
  },
};
