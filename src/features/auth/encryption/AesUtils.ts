import { cbc } from '@noble/ciphers/aes.js';
import { pbkdf2 } from '@noble/hashes/pbkdf2.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { hexToBytes, utf8ToBytes } from '@noble/hashes/utils.js';

export const bytesToBase64 = (bytes: Uint8Array) => btoa(Array.from(bytes, it => String.fromCharCode(it)).join(''));

/**
 * The form agreed with the server, and the only place to change when it differs: PBKDF2 with HMAC-SHA-256, AES in
 * CBC mode with PKCS #7 padding, the ciphertext in Base64. Plain JavaScript, since a page served over http has no
 * `crypto.subtle`.
 */
export class AesUtils {
  private readonly derivation: { dkLen: number; c: number };

  constructor(keySizeInBits: number, iterationCount: number) {
    this.derivation = { dkLen: keySizeInBits / 8, c: iterationCount };
  }

  encrypt(saltHex: string, ivHex: string, passPhrase: string, plainText: string): string {
    return bytesToBase64(this.cipher(saltHex, ivHex, passPhrase).encrypt(utf8ToBytes(plainText)));
  }

  decrypt(saltHex: string, ivHex: string, passPhrase: string, ciphertext: string): string {
    const bytes = Uint8Array.from(atob(ciphertext), it => it.charCodeAt(0));
    return new TextDecoder().decode(this.cipher(saltHex, ivHex, passPhrase).decrypt(bytes));
  }

  btoa(text: string): string {
    return bytesToBase64(utf8ToBytes(text));
  }

  private cipher(saltHex: string, ivHex: string, passPhrase: string) {
    return cbc(pbkdf2(sha256, utf8ToBytes(passPhrase), hexToBytes(saltHex), this.derivation), hexToBytes(ivHex));
  }
}
