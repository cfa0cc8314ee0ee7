/*
 * Sends one-time passwords as announced SMS texts and checks what is typed back. Sent codes pile
 * up in the world's `otps` list; sendOtp appends to it and spendOtp searches it from the end, so a
 * newer code replaces the session's older ones. Wrong tries are counted on the code but block by
 * phone, across sessions.
 */
import { accepted, refused } from '../envelope';
import { maskPhone } from './members';
import { addWorldPart } from './parts';
import { sixDigitCode } from './sixDigitCode';
import type { World } from './world';

export interface SentOtp {
  /** The token of the session that asked for it. */
  token: string;
  phone: string;
  code: string;
  diesAt: number;
  wrongTries: number;
  spent: boolean;
}

const VALIDITY_SECONDS = 180;
const MOST_WRONG_TRIES = 5;

const WRONG_CODE = refused(
  'E120',
  'Girdiğiniz SMS kodu hatalı. Lütfen kontrol ederek tekrar deneyin.',
  'The SMS code is wrong. Please check it and try again.',
);
const DEAD_CODE = refused(
  'E121',
  'SMS kodunun süresi doldu. Lütfen yeni bir kod isteyin.',
  'The SMS code has expired. Please ask for a new one.',
);
const RESTRICTED = refused(
  'E601',
  'Sistem tarafından ilgili işlem için kısıt uygulanmıştır.',
  'This operation has been restricted by the system.',
);

/**
 * One code with five wrong tries is enough to bar its phone, and a newer code does not lift that.
 */
const isRestricted = (world: World, phone: string) =>
  world.otps.some(otp => otp.phone === phone && otp.wrongTries >= MOST_WRONG_TRIES);

/** The code that a test reads off the member's phone. */
export function lastOtp(world: World): string {
  const otp = world.otps.at(-1);
  if (!otp) throw new Error('No one-time password has been sent.');
  return otp.code;
}

export function sendOtp(world: World, token: string, phone: string) {
  if (isRestricted(world, phone)) return RESTRICTED;
  const code = sixDigitCode();
  // Pushed before the reply is built, because otpId and otpSiraNo count this code too: the first
  // one ever sent gets 1 for both.
  world.otps.push({ token, phone, code, diesAt: Date.now() + VALIDITY_SECONDS * 1000, wrongTries: 0, spent: false });
  world.announce(`SMS to ${phone}: your one-time password is ${code}`);
  return {
    ...accepted,
    iletisimTelefonu: maskPhone(phone),
    otpId: world.otps.length,
    otpSiraNo: world.otps.filter(otp => otp.token === token).length,
    otpGecerlilikSuresi: VALIDITY_SECONDS,
  };
}

/** Spends the session's newest code when it was typed right, and otherwise gives the refusal. */
export function spendOtp(world: World, token: string, typed: string) {
  const otp = world.otps.findLast(sent => sent.token === token);
  if (otp && isRestricted(world, otp.phone)) return RESTRICTED;
  // A spent code gets the same answer as an expired one, and tries against either are not counted.
  if (!otp || otp.spent || otp.diesAt < Date.now()) return DEAD_CODE;
  if (otp.code !== typed) {
    otp.wrongTries += 1;
    // The fifth wrong try already answers RESTRICTED, as wrongTries has gone from 4 to 5 before
    // this check.
    return isRestricted(world, otp.phone) ? RESTRICTED : WRONG_CODE;
  }
  otp.spent = true;
  return undefined;
}

declare module './world' {
  interface World {
    /** Every one-time password that was sent, the newest last. */
    otps: SentOtp[];
  }
}

addWorldPart(() => ({ otps: [] }));
