import { bytesToHex } from '@noble/hashes/utils.js';

import { config } from '@/config';
import { randomBytes } from '@/platform/secureRandom/secureRandom';

import {
  deviceKeyOf,
  KEY_BYTES,
  pathOf,
  seal,
  SEALED_CALLS,
  SERVER_KEY_PATH,
  sign,
  type CallName,
  type Calls,
} from './protocol';

const GIVE_UP_AFTER_MS = 15_000;

async function post<Reply>(path: string, body: object): Promise<Reply> {
  if (!config.MFA_URL) throw new Error('The multi-factor layer has no server.');
  const abort = new AbortController();
  const timer = setTimeout(() => abort.abort(), GIVE_UP_AFTER_MS);
  try {
    const response = await fetch(config.MFA_URL.replace(/\/+$/, '') + path, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify(body),
      signal: abort.signal,
    });
    if (!response.ok) throw new Error(`The multi-factor server answered ${response.status}.`);
    return (await response.json()) as Reply;
  } finally {
    clearTimeout(timer);
  }
}

/** Goes past the request layer on purpose: these calls are no activity of the member and raise no overlay. */
export async function askServer<Name extends CallName>(
  name: Name,
  request: Calls[Name]['request'],
  deviceSecret: string | undefined,
): Promise<Calls[Name]['reply']> {
  const parcel = { content: JSON.stringify(request), nonce: bytesToHex(randomBytes(16)) };
  if (SEALED_CALLS.includes(name)) {
    const { serverKey } = await post<{ serverKey: string }>(SERVER_KEY_PATH, {});
    const label = { name, nonce: parcel.nonce, deviceKey: deviceSecret && deviceKeyOf(deviceSecret) };
    parcel.content = seal(parcel.content, label, serverKey, randomBytes(KEY_BYTES));
  }
  return post(pathOf(name), deviceSecret ? sign(name, parcel, deviceSecret) : parcel);
}
