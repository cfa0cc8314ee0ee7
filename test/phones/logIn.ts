import { lastOtp } from '@backend/world/otps';

import type { Phone } from './Phone';

/** Starts the application on the login page, and logs in by identity number, password and SMS code. */
export async function logIn(phone: Phone) {
  const { world } = phone.backend;
  const member = world.members[0]!;
  phone.skipFirstRun();
  phone.start({ link: 'login' });
  await phone.type(/_input_tckn$/, member.tckn);
  await phone.type(/_input_password$/, member.password);
  await phone.see(/otp_number_0$/);
  await phone.type(/otp_number_0$/, lastOtp(world));
  await phone.see('Son Hareketler');
}
