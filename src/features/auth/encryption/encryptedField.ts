import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';

import { AesUtils, bytesToBase64 } from './AesUtils';

/** Base64 of `iv::salt::ciphertext`. */
export type EncryptedField = string;

const SEPARATOR = '::';
const createAes = () => new AesUtils(128, 1000);

export function packField(
  plainText: string,
  passPhrase: string,
  randomBytes: (length: number) => Uint8Array,
): EncryptedField {
  const iv = bytesToHex(randomBytes(16));
  const salt = bytesToHex(randomBytes(16));
  const aes = createAes();
  return aes.btoa([iv, salt, aes.encrypt(salt, iv, passPhrase, plainText)].join(SEPARATOR));
}

/** The server's half. Throws when the field is malformed or was made with another pass phrase. */
export function unpackField(field: EncryptedField, passPhrase: string): string {
  const [iv = '', salt = '', ciphertext = ''] = atob(field).split(SEPARATOR);
  return createAes().decrypt(salt, iv, passPhrase, ciphertext);
}

/** What the server knows of a password: its SHA-256 digest in Base64. */
export const encryptValueForSha256 = (text: string) => bytesToBase64(sha256(utf8ToBytes(text)));
