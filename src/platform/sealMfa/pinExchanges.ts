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

interface Callbacks {
  pinRequest?: (request: PinRequest) => void;
  pinExpired?: (request: PinRequest) => void;
  loginResult?: (result: LoginResult) => void;
  activateResult?: (result: ActivateResult) => void;
}

/** One login or activation. A login's callbacks hold the password, so nothing but their exchange keeps them. */
interface Exchange {
  callbacks: Callbacks;
  /** Present while it waits for a PIN. */
  waitingStep?: PinStep;
}

let policies: PinPolicy[] = [];
/** For the next exchange. A later callback takes the place of the earlier one. */
let registered: Callbacks = {};
let current: Exchange | undefined;

/** Forgets the running exchange and every callback. A reply that is still on its way is told to nobody. */
export function endExchange() {
  if (current) current.callbacks = {};
  current = undefined;
  registered = {};
}

function beginExchange(pinRequest?: Callbacks['pinRequest']) {
  const exchange: Exchange = { callbacks: { ...registered, pinRequest } };
  endExchange();
  current = exchange;
  return exchange;
}

/** An exchange that has had its verdict and waits for no further PIN is over. */
function releaseIfOver(exchange: Exchange) {
  if (current === exchange && !exchange.waitingStep) current = undefined;
}

export function setPinPolicies(pinPolicies: PinPolicy[]) {
  policies = pinPolicies;
}

export function registerPinExpireCallback(callback: (request: PinRequest) => void) {
  registered.pinExpired = callback;
}

export function registerLoginResultCallback(callback: (result: LoginResult) => void) {
  registered.loginResult = callback;
}

export function registerActivateResultCallback(callback: (result: ActivateResult) => void) {
  registered.activateResult = callback;
}

/** Waits for a new PIN, and goes on waiting after a refused one. */
function awaitNewPin(exchange: Exchange, submit: (pin: NewPin) => Promise<Verdict>) {
  const step: PinStep = async ({ newPin: digits = [], expirationDuration: months }) => {
    const newPin = digits.join('');
    const isAllowed = policies.every(policy => meetsPolicy(newPin, policy));
    const verdict = isAllowed ? await submit({ newPin, months }).catch(() => UNREACHABLE) : WEAK_PIN;
    if (verdict.outcome === 'refused') exchange.waitingStep ??= step;
    return verdict;
  };
  exchange.waitingStep = step;
}

const loginVerdict = (exchange: Exchange, reply: Refusal | LoggedIn) =>
  reply.outcome === 'refused'
    ? reply
    : accepted(() =>
        exchange.callbacks.loginResult?.({ success: true, flowId: reply.flowId, responseExtras: reply.extras }),
      );

/** With a `userId` the device does not prove itself, so the login counts as one from an unknown device. */
export async function login({ userId }: { userId?: string }, onPinRequest: (request: PinRequest) => void) {
  const exchange = beginExchange();
  exchange.waitingStep = async ({ currentPin, requestExtras }) => {
    const deviceSecret = userId ? undefined : (await readBinding())?.deviceSecret;
    const reply = await askServer('login', { userId, pin: currentPin.join(''), extras: requestExtras }, deviceSecret);
    if (reply.outcome !== 'expired') return loginVerdict(exchange, reply);
    awaitNewPin(exchange, async pin =>
      loginVerdict(exchange, await askServer('renew', { ...pin, flowId: reply.flowId }, deviceSecret)),
    );
    return accepted(() => exchange.callbacks.pinExpired?.({ pinRequestType: 'PIN_EXPIRED' }));
  };
  onPinRequest({ pinRequestType: 'PIN_VERIFY' });
}

/** Returns when the activation has ended or waits for its PIN. */
export async function activate(
  request: { activationToken: string; pushToken?: string },
  onPinRequest: (request: PinRequest) => void,
) {
  const exchange = beginExchange(onPinRequest);
  const deviceSecret = bytesToHex(randomBytes(KEY_BYTES));

  async function submit(pin?: NewPin): Promise<Verdict> {
    const reply = await askServer('activate', { ...request, ...pin }, deviceSecret);
    if (reply.outcome === 'refused') return reply;
    if (reply.outcome === 'pinNeeded') {
      const { pinRequestType, remainingTime } = reply;
      const ask = pinRequestType === 'PIN_EXPIRED' ? 'pinExpired' : 'pinRequest';
      awaitNewPin(exchange, submit);
      return accepted(() => exchange.callbacks[ask]?.({ pinRequestType, remainingTime }));
    }
    await saveBinding({ ownerId: reply.ownerId, deviceSecret, pushToken: request.pushToken, strings: {} });
    return accepted(() => exchange.callbacks.activateResult?.({ success: true, deviceOwnerId: reply.ownerId }));
  }

  const verdict = await submit().catch(() => UNREACHABLE);
  releaseIfOver(exchange);
  if (verdict.outcome === 'accepted') verdict.proceed();
  else
    exchange.callbacks.activateResult?.({
      success: false,
      error: { code: verdict.code, message: 'Activation refused' },
    });
}

/** Returns at once; the answer follows. */
export async function onPinAcquired(userPin: UserPin, onAnswer: (answer: PinAnswer) => void) {
  const exchange = current;
  const step = exchange?.waitingStep;
  if (exchange) exchange.waitingStep = undefined;
  const judged = step ? step(userPin).catch(() => UNREACHABLE) : Promise.resolve(NOTHING_ASKED);
  void judged.then(verdict => {
    if (exchange && step) releaseIfOver(exchange);
    if (verdict.outcome === 'refused') {
      onAnswer({ pinStatus: 'INVALID', responseExtras: { errorCode: verdict.code } });
      return;
    }
    onAnswer({ pinStatus: 'VALID', responseExtras: { errorCode: 'E000' } });
    verdict.proceed();
  });
}
