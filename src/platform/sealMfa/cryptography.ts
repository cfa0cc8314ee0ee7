import { xchacha20poly1305 } from '@noble/ciphers/chacha.js';
import { ed25519, x25519 } from '@noble/curves/ed25519.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, concatBytes, hexToBytes, utf8ToBytes } from '@noble/hashes/utils.js';

import { KEY_BYTES, type CallName, type Parcel } from './protocol';

// How parcels are sealed and signed. The local back end reads this file too, so it imports no facility.

/** Builds the curve's table ahead of its first use, and a smaller one than the library would: a visit signs little. */
export const warmUp = () => void ed25519.Point.BASE.precompute(4, false);

/** A seal opens only in the parcel that it was made for: not under a fresh nonce, nor under another device's key. */
interface SealLabel {
  name: CallName;
  nonce: string;
  deviceKey: string | undefined;
}

// Each seal has a key of its own, so one fixed cipher nonce is safe.
const cipherBetween = (secretKey: Uint8Array, publicKey: Uint8Array, { name, nonce, deviceKey }: SealLabel) =>
  xchacha20poly1305(
    sha256(x25519.getSharedSecret(secretKey, publicKey)),
    new Uint8Array(24),
    utf8ToBytes([name, nonce, deviceKey].join('\n')),
  );

export const serverKeyOf = (serverSecret: Uint8Array) => bytesToHex(x25519.getPublicKey(serverSecret));

export const deviceKeyOf = (deviceSecret: string) => bytesToHex(ed25519.getPublicKey(hexToBytes(deviceSecret)));

export function seal(text: string, label: SealLabel, serverKey: string, oneTimeSecret: Uint8Array): string {
  const sealed = cipherBetween(oneTimeSecret, hexToBytes(serverKey), label).encrypt(utf8ToBytes(text));
  return bytesToHex(concatBytes(x25519.getPublicKey(oneTimeSecret), sealed));
}

export function unseal(content: string, label: SealLabel, serverSecret: Uint8Array): string {
  const bytes = hexToBytes(content);
  const cipher = cipherBetween(serverSecret, bytes.subarray(0, KEY_BYTES), label);
  return new TextDecoder().decode(cipher.decrypt(bytes.subarray(KEY_BYTES)));
}

const signedBytes = (name: CallName, { nonce, content }: Parcel) => utf8ToBytes([name, nonce, content].join('\n'));

export function sign(name: CallName, parcel: Parcel, deviceSecret: string): Parcel {
  const signature = bytesToHex(ed25519.sign(signedBytes(name, parcel), hexToBytes(deviceSecret)));
  return { ...parcel, proof: { deviceKey: deviceKeyOf(deviceSecret), signature } };
}

/** The key of the device that signed the parcel; nothing when it is unsigned. Throws when the signature is false. */
export function signerOf(name: CallName, parcel: Parcel): string | undefined {
  if (!parcel.proof) return undefined;
  const { deviceKey, signature } = parcel.proof;
  if (ed25519.verify(hexToBytes(signature), signedBytes(name, parcel), hexToBytes(deviceKey))) return deviceKey;
  throw new Error('The signature does not belong to the parcel.');
}
