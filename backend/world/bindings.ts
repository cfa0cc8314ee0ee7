import { randomUUID } from 'node:crypto';

import type { PinRequestType } from '@/platform/sealMfa/sealTypes';

import { fullName, type Member } from './members';
import { addWorldPart } from './parts';
import { sixDigitCode } from './sixDigitCode';
import type { World } from './world';

/** What the application says of its device with every request. */
export interface DeviceData {
  udUUID?: string;
  udModel?: string;
  udOS?: string;
  udOSVersion?: string;
}

/** A member who is still signing up has the `memberNo` 0; the device learns the real number when it next asks. */
export interface Binding {
  member: Member;
  deviceKey: string;
  device: DeviceData;
  boundAt: Date;
  pushToken?: string;
  /** When the device last asked whether it is still bound, as it does just before "forget me". */
  checkedAt?: number;
}

export interface Activation {
  member: Member;
  device: DeviceData;
  /** Set when the member must choose a PIN first. */
  pinRequestType: PinRequestType | null;
  expiresAt: number;
  isDone: boolean;
}

/** A right PIN, not yet exchanged for a session. */
export interface LoginFlow {
  member: Member;
  /** Absent for a login from an unknown device. */
  binding?: Binding;
}

export interface Transaction {
  id: string;
  member: Member;
  referenceCode: string;
  message: string;
  expiresAt: number;
  answer?: 'approved' | 'refused';
}

declare module './world' {
  interface World {
    bindings: Binding[];
    /** By activation code. */
    activations: Map<string, Activation>;
    /** By flow id. */
    loginFlows: Map<string, LoginFlow>;
    transactions: Transaction[];
  }
}

addWorldPart(() => ({
  bindings: [],
  activations: new Map(),
  loginFlows: new Map(),
  transactions: [],
}));

export const bindingsOf = (world: World, member: Member) => world.bindings.filter(it => it.member === member);

export function removeBindings(world: World, member: Member) {
  world.bindings = world.bindings.filter(it => it.member !== member);
}

/** Asks the member's bound device for an approval. `{code}` in the message stands for the reference code. */
export function pushTransaction(
  world: World,
  member: Member,
  { message = 'İnternet şubesinde başlattığınız {code} referans kodlu işlemi onaylıyor musunuz?', seconds = 60 } = {},
): Transaction {
  const referenceCode = sixDigitCode();
  const transaction = {
    id: randomUUID(),
    member,
    referenceCode,
    message: message.replaceAll('{code}', referenceCode),
    expiresAt: Date.now() + seconds * 1000,
  };
  world.transactions.push(transaction);
  world.announce(`Transaction ${referenceCode} waits ${seconds} seconds for ${fullName(member)}.`);
  return transaction;
}

/** The newest first. */
export const waitingTransactions = (world: World, member: Member | undefined) =>
  world.transactions.filter(it => it.member === member && !it.answer && it.expiresAt > Date.now()).reverse();
