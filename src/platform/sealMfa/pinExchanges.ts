import { bytesToHex } from '@noble/hashes/utils.js';

import { randomBytes } from '@/platform/secureRandom/secureRandom';

import { askServer } from './askServer';
import { readBinding, saveBinding } from './binding';
import { meetsPolicy } from './pinPolicy';
import { KEY_BYTES, type LoggedIn, type NewPin, type Refusal } from './protocol';
import {
  EXCHANGE_OVER_CODE,
  type ActivateResult,
  type LoginResult,
  type PinAnswer,
  type PinPolicy,
  type PinRequest,
  type UserPin,
} from './sealTypes';

// The layer's own refusals. Like the server's codes, each is the key of its message.
const UNREACHABLE: Refusal = { outcome: 'refused', code: 'MFA001' };
const WEAK_PIN: Refusal = { outcome: 'refused', code: 'MFA002' };
const NOTHING_ASKED: Refusal = { outcome: 'refused', code: EXCHANGE_OVER_CODE };

/** What a PIN led to: a refusal, or the exchange's next move, made once the PIN has been answered. */
type Verdict = Refusal | { outcome: 'accepted'; proceed: () => void };
type PinStep = (userPin: UserPin) => Promise<Verdict>;

const accepted = (proceed: () => void): Verdict => ({ outcome: 'accepted', proceed });

/** A later callback takes the place of the earlier one. */
const callbacks: {
  pinExpired?: (request: PinRequest) => void;
  loginResult?: (result: LoginResult) => void;
  activateResult?: (result: ActivateResult) => void;
} = {};

let policies: PinPolicy[] = [];
/** The one exchange that waits for a PIN. */
let waitingStep: PinStep | undefined;

export function setPinPolicies(pinPolicies: PinPolicy[]) {
  policies = pinPolicies;
}

export function registerPinExpireCallback(callback: (request: PinRequest) => void) {
  callbacks.pinExpired = callback;
}

export function registerLoginResultCallback(callback: (result: LoginResult) => void) {
  callbacks.loginResult = callback;
}

export function registerActivateResultCallback(callback: (result: ActivateResult) => void) {
  callbacks.activateResult = callback;
}

/** Waits for a new PIN, and goes on waiting after a refused one. */
function awaitNewPin(submit: (pin: NewPin) => Promise<Verdict>) {
  const step: PinStep = async ({ newPin: digits = [], expirationDuration: months }) => {
    const newPin = digits.join('');
    const isAllowed = policies.every(policy => meetsPolicy(newPin, policy));
    const verdict = isAllowed ? await submit({ newPin, months }).catch(() => UNREACHABLE) : WEAK_PIN;
    if (verdict.outcome === 'refused') waitingStep ??= step;
    return verdict;
  };
  waitingStep = step;
}

const loginVerdict = (reply: Refusal | LoggedIn) =>
  reply.outcome === 'refused'
    ? reply
    : accepted(() => callbacks.loginResult?.({ success: true, flowId: reply.flowId, responseExtras: reply.extras }));

/** With a `userId` the device does not prove itself, so the login counts as one from an unknown device. */
export async function login({ userId }: { userId?: string }, onPinRequest: (request: PinRequest) => void) {
  waitingStep = async ({ currentPin, requestExtras }) => {
    const deviceSecret = userId ? undefined : (await readBinding())?.deviceSecret;
    const reply = await askServer('login', { userId, pin: currentPin.join(''), extras: requestExtras }, deviceSecret);
    if (reply.outcome !== 'expired') return loginVerdict(reply);
    awaitNewPin(async pin => loginVerdict(await askServer('renew', { ...pin, flowId: reply.flowId }, deviceSecret)));
    return accepted(() => callbacks.pinExpired?.({ pinRequestType: 'PIN_EXPIRED' }));
  };
  onPinRequest({ pinRequestType: 'PIN_VERIFY' });
}

/** Returns when the activation has ended or waits for its PIN. */
export async function activate(
  request: { activationToken: string; pushToken?: string },
  onPinRequest: (request: PinRequest) => void,
) {
  waitingStep = undefined;
  const deviceSecret = bytesToHex(randomBytes(KEY_BYTES));

  async function submit(pin?: NewPin): Promise<Verdict> {
    const reply = await askServer('activate', { ...request, ...pin }, deviceSecret);
    if (reply.outcome === 'refused') return reply;
    if (reply.outcome === 'pinNeeded') {
      const { pinRequestType, remainingTime } = reply;
      const ask = pinRequestType === 'PIN_EXPIRED' ? callbacks.pinExpired : onPinRequest;
      awaitNewPin(submit);
      return accepted(() => ask?.({ pinRequestType, remainingTime }));
    }
    await saveBinding({ ownerId: reply.ownerId, deviceSecret, pushToken: request.pushToken, strings: {} });
    return accepted(() => callbacks.activateResult?.({ success: true, deviceOwnerId: reply.ownerId }));
  }

  const verdict = await submit().catch(() => UNREACHABLE);
  if (verdict.outcome === 'accepted') verdict.proceed();
  else callbacks.activateResult?.({ success: false, error: { code: verdict.code, message: 'Activation refused' } });
}

/** Returns at once; the answer follows. */
export async function onPinAcquired(userPin: UserPin, onAnswer: (answer: PinAnswer) => void) {
  const step = waitingStep;
  waitingStep = undefined;
  const judged = step ? step(userPin).catch(() => UNREACHABLE) : Promise.resolve(NOTHING_ASKED);
  void judged.then(verdict => {
    if (verdict.outcome === 'refused') {
      onAnswer({ pinStatus: 'INVALID', responseExtras: { errorCode: verdict.code } });
      return;
    }
    onAnswer({ pinStatus: 'VALID', responseExtras: { errorCode: 'E000' } });
    verdict.proceed();
  });
}
