import { bytesToHex } from '@noble/hashes/utils.js';

import { config } from '@/config';
import { randomBytes } from '@/platform/secureRandom/secureRandom';

import { KEY_BYTES, pathOf, SEALED_CALLS, SERVER_KEY_PATH, type CallName, type Calls } from './protocol';

const GIVE_UP_AFTER_MS = 15_000;

/** The curves are the layer's heaviest part, and a device without an owner starts without them. */
const loadCryptography = () => import('./cryptography');

let isPrepared = false;

/** Does ahead of time what would hold up the first call. A failure is met again by that call. */
export async function prepare() {
  if (isPrepared) return;
  isPrepared = true;
  (await loadCryptography().catch(() => undefined))?.warmUp();
}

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

const fetchServerKey = async () => (await post<{ serverKey: string }>(SERVER_KEY_PATH, {})).serverKey;

let activationKey: Promise<string | undefined> | undefined;

/** Lets the server's key travel while the application is still asking for the activation code. */
export function expectActivation() {
  activationKey = fetchServerKey().catch(() => undefined);
}

async function serverKeyFor(name: CallName) {
  const ahead = name === 'activate' ? activationKey : undefined;
  activationKey = undefined;
  return (await ahead) ?? fetchServerKey();
}

/** Goes past the request layer on purpose: these calls are no activity of the member and raise no overlay. */
export async function askServer<Name extends CallName>(
  name: Name,
  request: Calls[Name]['request'],
  deviceSecret: string | undefined,
): Promise<Calls[Name]['reply']> {
  const { deviceKeyOf, seal, sign } = await loadCryptography();
  const parcel = { content: JSON.stringify(request), nonce: bytesToHex(randomBytes(16)) };
  if (SEALED_CALLS.includes(name)) {
    const serverKey = await serverKeyFor(name);
    const label = { name, nonce: parcel.nonce, deviceKey: deviceSecret && deviceKeyOf(deviceSecret) };
    parcel.content = seal(parcel.content, label, serverKey, randomBytes(KEY_BYTES));
  }
  return post(pathOf(name), deviceSecret ? sign(name, parcel, deviceSecret) : parcel);
}
