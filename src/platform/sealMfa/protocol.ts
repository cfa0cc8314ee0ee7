import { xchacha20poly1305 } from '@noble/ciphers/chacha.js';
import { ed25519, x25519 } from '@noble/curves/ed25519.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, concatBytes, hexToBytes, utf8ToBytes } from '@noble/hashes/utils.js';

import type { PendingTransaction, PinRequestType, ResponseExtras } from './sealTypes';

// What passes between the layer and its server. The local back end reads this file too, so it imports no facility.

/** The owner id of a binding made at sign-up, until the server has given the member a number. */
export const UNNUMBERED_OWNER = '0';

export interface NewPin {
  newPin: string;
  /** Until it must be renewed. */
  months?: number;
}

export interface Refusal {
  outcome: 'refused';
  code: string;
}

export interface LoggedIn {
  outcome: 'loggedIn';
  flowId: string;
  extras: ResponseExtras;
}

export interface WaitingTransaction extends PendingTransaction {
  alertMessage: string;
  transactionDetail: string;
}

export interface Calls {
  login: {
    request: { userId?: string; pin: string; extras: Record<string, unknown> };
    reply: Refusal | LoggedIn | { outcome: 'expired'; flowId: string };
  };
  renew: { request: NewPin & { flowId: string }; reply: Refusal | LoggedIn };
  activate: {
    request: Partial<NewPin> & { activationToken: string; pushToken?: string };
    reply:
      | Refusal
      | { outcome: 'pinNeeded'; pinRequestType: PinRequestType; remainingTime: number }
      | { outcome: 'bound'; ownerId: string };
  };
  /** Null when the server has removed the binding. */
  owner: { request: object; reply: { ownerId: string | null } };
  'push-token': { request: { token: string; provider: string }; reply: object };
  /** The newest first. */
  transactions: { request: object; reply: { transactions: WaitingTransaction[] } };
  answer: { request: { transactionId: string; approved: boolean }; reply: { taken: boolean } };
}

export type CallName = keyof Calls;

export const SERVER_KEY_PATH = '/mfa/key';
export const pathOf = (name: CallName) => `/mfa/${name}`;

/** Calls that may carry a PIN, an identity number or an activation code: only the server can read them. */
export const SEALED_CALLS: readonly CallName[] = ['login', 'renew', 'activate'];

/** The body of every call. Keys and bytes are hexadecimal. */
export interface Parcel {
  /** The request as JSON, or sealed. */
  content: string;
  /** Never repeated, so that an overheard call cannot be sent again. */
  nonce: string;
  /** Absent while the device has no key of its own. */
  proof?: { deviceKey: string; signature: string };
}

export const KEY_BYTES = 32;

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
