import { lastOtp } from '@backend/world/otps';

import type { Phone } from './Phone';

/** Starts the application on the login page, and gives identity number and password. */
export async function reachSmsStep(phone: Phone) {
  const member = phone.backend.world.members[0]!;
  phone.skipFirstRun();
  phone.start({ link: 'login' });
  await phone.type(/_input_tckn$/, member.tckn);
  await phone.type(/_input_password$/, member.password);
  await phone.see(/otp_number_0$/);
}

export async function logIn(phone: Phone) {
  await reachSmsStep(phone);
  await phone.type(/otp_number_0$/, lastOtp(phone.backend.world));
  await phone.see('Son Hareketler');
}
