import * as Crypto from 'expo-crypto';

// The cryptographic libraries look for the source where a browser has it.
if (!globalThis.crypto?.getRandomValues) {
  Object.assign(globalThis, { crypto: { getRandomValues: Crypto.getRandomValues } });
}

export const randomBytes = (length: number): Uint8Array => Crypto.getRandomValues(new Uint8Array(length));

export const randomUUID = (): string => Crypto.randomUUID();
