import { vault } from '@/platform/sealMfa/vault';

import { askServer } from './askServer';
import { UNNUMBERED_OWNER } from './protocol';

/** What this device keeps of its owner. Never the PIN: only the server checks that. */
export interface Binding {
  ownerId: string;
  /** The key with which the device proves itself, made at activation. */
  deviceSecret: string;
  pushToken?: string;
  strings: Record<string, string>;
}

type Change = (current: Binding | undefined) => Binding | undefined;

let lastChange: Promise<unknown> = Promise.resolve();
let waiting: { changes: Change[]; stored: Promise<void> } | undefined;

async function load() {
  const text = await vault.read();
  if (!text) return undefined;
  try {
    return JSON.parse(text) as Binding;
  } catch {
    // As good as none: the member binds the device again.
    return undefined;
  }
}

export const readBinding = () => lastChange.then(load);

async function store(changes: Change[]) {
  const current = await readBinding().finally(() => (waiting = undefined));
  const binding = changes.reduce((changed, next) => next(changed), current);
  if (binding !== current) await (binding ? vault.write(JSON.stringify(binding)) : vault.clear());
}

/** Changes run one after another, and those that come together share one write, as the owner's strings do. */
function change(next: Change): Promise<void> {
  if (!waiting) {
    const changes: Change[] = [];
    waiting = { changes, stored: store(changes) };
    lastChange = waiting.stored.catch(() => {});
  }
  waiting.changes.push(next);
  return waiting.stored;
}

export const saveBinding = (binding: Binding) => change(() => binding);

/** Does nothing when another binding has taken this one's place meanwhile. */
const changeBinding = ({ deviceSecret }: Binding, next: (current: Binding) => Binding | undefined) =>
  change(current => (current?.deviceSecret === deviceSecret ? next(current) : current));

export async function requireBinding(): Promise<Binding> {
  const binding = await readBinding();
  if (!binding) throw new Error('No owner is bound to this device.');
  return binding;
}

async function bindingOf(ownerId: string) {
  const binding = await requireBinding();
  if (ownerId !== binding.ownerId && ownerId !== UNNUMBERED_OWNER) throw new Error('This owner is not bound here.');
  return binding;
}

/** The server's word on the owner: null when the binding was removed there. A new member's number is taken over. */
async function askForOwner(binding: Binding) {
  const { ownerId } = await askServer('owner', {}, binding.deviceSecret);
  if (ownerId && ownerId !== binding.ownerId) await changeBinding(binding, current => ({ ...current, ownerId }));
  return ownerId;
}

export async function getDefaultDeviceOwner(): Promise<{ ownerId: string } | undefined> {
  const binding = await readBinding();
  if (!binding) return undefined;
  const numbered = binding.ownerId === UNNUMBERED_OWNER ? await askForOwner(binding).catch(() => null) : null;
  return { ownerId: numbered ?? binding.ownerId };
}

export async function sanityCheck(_request: object): Promise<{ success: boolean; deletedOwners: string[] }> {
  const binding = await readBinding();
  if (!binding) return { success: true, deletedOwners: [] };
  const ownerId = await askForOwner(binding).catch(() => undefined);
  if (ownerId !== null) return { success: ownerId !== undefined, deletedOwners: [] };
  await changeBinding(binding, () => undefined);
  return { success: true, deletedOwners: [binding.ownerId] };
}

export async function deviceOwnerGetString(ownerId: string, key: string): Promise<string | undefined> {
  return (await bindingOf(ownerId)).strings[key];
}

export async function deviceOwnerPutString(ownerId: string, key: string, text: string): Promise<void> {
  await changeBinding(await bindingOf(ownerId), it => ({ ...it, strings: { ...it.strings, [key]: text } }));
}

export async function updatePushToken(token: string, provider: 'FCM'): Promise<void> {
  const binding = await requireBinding();
  if (token === '' || token === binding.pushToken) return;
  await askServer('push-token', { token, provider }, binding.deviceSecret);
  await changeBinding(binding, current => ({ ...current, pushToken: token }));
}
