/*
 * Serves the calls of a device that signs what it sends. openParcels checks each parcel, finds the
 * binding of the key that signed it, and hands both to the handler given to declare. A device gets
 * bound through activate; login notes a flow, which renew needs when the PIN has expired; the
 * other calls act for the member of the binding. Bindings, flows, activations and transactions
 * live in the shared world, while the used nonces and the server's key belong to one run of
 * openParcels.
 */
import { randomBytes, randomUUID } from 'node:crypto';

import { serverKeyOf, signerOf, unseal } from '@/platform/sealMfa/cryptography';
import {
  KEY_BYTES,
  pathOf,
  SEALED_CALLS,
  SERVER_KEY_PATH,
  type CallName,
  type Calls,
  type LoggedIn,
  type Parcel,
  type Refusal,
} from '@/platform/sealMfa/protocol';
import { EXCHANGE_OVER_CODE } from '@/platform/sealMfa/sealTypes';

import type { Api } from '../api';
import { waitingTransactions, type Binding } from '../world/bindings';
import { checkCredentials, recordLogin } from '../world/credentials';
import type { Member } from '../world/members';
import { digestOf, hasPassword, isOldPassword, setPassword } from '../world/passwords';

interface DeviceCall<Name extends CallName> {
  request: Calls[Name]['request'];
  /** The key that signed the call, and its binding while there is one. */
  deviceKey: string | undefined;
  binding: Binding | undefined;
}

/**
 * A refusal made here is an ordinary reply with an outcome, unlike the 400 for a parcel that could
 * not be read.
 */
const refusal = (code: string): Refusal => ({ outcome: 'refused', code });
const EXCHANGE_OVER = refusal(EXCHANGE_OVER_CODE);
const SAME_PIN = refusal('E095');
const WEAK_PIN = refusal('MFA002');

function loggedIn(flowId: string, member: Member): LoggedIn {
  const told = recordLogin(member);
  const fields = {
    errorCode: told.errorCode,
    durum: told.status,
    uyeId: told.sealMemberId,
    adSoyad: told.nameSurname,
    rolId: told.rolId,
    guvenlikSorusuId: told.securityQuestionId,
    guvenlikSorusuSec: told.securityQuestionId === 0,
    gsmGuncellemeGerekli: told.gsmGuncellemeGerekli,
    minorUpdateHatirlatmaGoster: told.minorUpdateHatirlatmaGoster,
    hataliGirisGoster: told.hataliGirisGoster,
    sonHataliLoginTarihi: told.lastLoginErrorTime,
    sonHataliGirisKanal: told.sonHataliGirisKanal,
  };
  // The extras are text throughout: true becomes 'true', and a missing value becomes 'undefined'
  // instead of being left out.
  const extras = Object.fromEntries(Object.entries(fields).map(([name, value]) => [name, String(value)]));
  return { outcome: 'loggedIn', flowId, extras };
}

/** Takes the PIN as the member's password, or says why not. */
function takeNewPin(member: Member, newPin: string): Refusal | undefined {
  // Exactly six digits, checked before the digest is made. Every refusal returns before the member
  // is changed.
  if (!/^\d{6}$/.test(newPin)) return WEAK_PIN;
  if (isOldPassword(member, digestOf(newPin))) return SAME_PIN;
  setPassword(member, digestOf(newPin));
  member.password = newPin;
  return undefined;
}

/** Gives the way to declare a call; a forged, unreadable or repeated parcel gets 400 and reaches none. */
function openParcels(api: Api) {
  // Drawn anew each time, so content sealed for the key of an earlier start cannot be opened after
  // a restart.
  const serverSecret = new Uint8Array(randomBytes(KEY_BYTES));
  const usedNonces = new Set<string>();
  api.open(SERVER_KEY_PATH, () => ({ serverKey: serverKeyOf(serverSecret) }));

  function read<Name extends CallName>(name: Name, parcel: Parcel): DeviceCall<Name> | undefined {
    const { content, nonce } = parcel;
    // The type is checked first because a Set compares arrays by identity: a repeated nonce inside
    // an array would look unused.
    if (typeof nonce !== 'string' || usedNonces.has(nonce)) return undefined;
    try {
      const deviceKey = signerOf(name, parcel);
      // Name, nonce and signing key all go into opening the seal, which ties sealed content to the
      // parcel it was made for.
      const label = { name, nonce, deviceKey };
      const request = JSON.parse(SEALED_CALLS.includes(name) ? unseal(content, label, serverSecret) : content);
      // Noted only after the parcel has been opened and parsed. If it were noted earlier, a
      // garbled parcel could use up the nonce of a genuine one.
      usedNonces.add(nonce);
      return { request, deviceKey, binding: api.world.bindings.find(it => it.deviceKey === deviceKey) };
    } catch {
      return undefined;
    }
  }

  // The call's name fixes the types of both request and reply, so each handler below is checked
  // against its own entry in Calls.
  return <Name extends CallName>(name: Name, answer: (call: DeviceCall<Name>) => Calls[Name]['reply']) =>
    api.open<Parcel, unknown>(pathOf(name), ({ body, reply }) => {
      const call = read(name, body);
      return call ? answer(call) : reply.code(400).send({});
    });
}

/** The server of `src/platform/sealMfa`. */
export function multiFactorRoutes(api: Api) {
  const { world } = api;
  const declare = openParcels(api);

  // A device whose binding was removed, or is somebody else's, counts as unknown: a one-time password follows.
  declare('login', ({ request: { userId, pin, extras }, binding: signer }) => {
    const typed = extras as { tckn?: string; vkn?: string };
    const identity = { tckn: userId ?? typed.tckn, vkn: typed.vkn };
    const check = checkCredentials(world, identity, member => hasPassword(member, digestOf(pin)));
    if (check.refusal) return refusal(check.refusal.errorCode);

    // A signature counts only when its binding belongs to the member whose PIN was given.
    // Otherwise the login goes on without a binding.
    const binding = signer?.member === check.member ? signer : undefined;
    const flowId = randomUUID();
    // The flow remembers the binding so that renew can tell whether the same device is continuing.
    world.loginFlows.set(flowId, { member: check.member, binding });
    // With an expired password, recordLogin is not reached yet; that happens in renew, after the
    // new PIN is taken.
    return binding && check.member.passwordExpired ? { outcome: 'expired', flowId } : loggedIn(flowId, check.member);
  });

  declare('renew', ({ request: { flowId, newPin }, binding }) => {
    // The flow must have been started under this very binding. An unknown flowId yields undefined,
    // which differs from any binding, and so ends here too.
    if (!binding?.member.passwordExpired || world.loginFlows.get(flowId)?.binding !== binding) return EXCHANGE_OVER;
    // takeNewPin returns undefined on success, and only then does the right side run and record
    // the login.
    return takeNewPin(binding.member, newPin) ?? loggedIn(flowId, binding.member);
  });

  declare('activate', ({ request: { activationToken, pushToken, newPin }, deviceKey }) => {
    const activation = world.activations.get(activationToken);
    if (!deviceKey || !activation || activation.isDone || activation.expiresAt <= Date.now()) return EXCHANGE_OVER;
    const { member, device, pinRequestType, expiresAt } = activation;
    if (pinRequestType) {
      // A first call without a PIN leaves the activation open and tells how many milliseconds are
      // left. The device then calls again with newPin, in a parcel with a fresh nonce.
      if (newPin === undefined) return { outcome: 'pinNeeded', pinRequestType, remainingTime: expiresAt - Date.now() };
      const refused = takeNewPin(member, newPin);
      if (refused) return refused;
    }
    // Set only after the PIN has been taken, so a refused one can be followed by another try until
    // the activation expires. From here on the token is spent.
    activation.isDone = true;
    world.bindings.push({ member, deviceKey, device, pushToken, boundAt: new Date() });
    return { outcome: 'bound', ownerId: String(member.memberNo) };
  });

  declare('owner', ({ binding }) => {
    // An unbound device gets a null owner as a normal reply, not a refusal.
    if (!binding) return { ownerId: null };
    binding.checkedAt = Date.now();
    return { ownerId: String(binding.member.memberNo) };
  });

  // Without a binding the token is dropped, yet the reply is the same.
  declare('push-token', ({ request, binding }) => {
    if (binding) binding.pushToken = request.token;
    return {};
  });

  declare('transactions', ({ binding }) => ({
    transactions: waitingTransactions(world, binding?.member).map(({ id, referenceCode, message, expiresAt }) => ({
      transactionId: id,
      remainingTime: expiresAt - Date.now(),
      alertMessage: 'Onayınızı bekleyen bir işlem var.',
      transactionDetail: JSON.stringify({ referenceCode, message }),
    })),
  }));

  declare('answer', ({ request: { transactionId, approved }, binding }) => {
    // The search covers only what waits for the signer's member, so the id of another member's
    // transaction is answered with taken: false.
    const transaction = waitingTransactions(world, binding?.member).find(it => it.id === transactionId);
    if (!transaction) return { taken: false };
    transaction.answer = approved ? 'approved' : 'refused';
    world.announce(`Transaction ${transaction.referenceCode} was ${transaction.answer}.`);
    return { taken: true };
  });
}
