import { lastOtp } from '@backend/world/otps';

import { logIn, reachSmsStep } from './logIn';
import type { Phone } from './Phone';
import { expect, test } from './phoneTest';

test('a new member is led from the installation to the dashboard', async ({ phone }) => {
  phone.start();
  await phone.press('İzin Ver');
  await phone.press('Devam Et');
  await phone.press('Devam Et');
  await phone.press('Keşfetmeye Başla!');
  await phone.see('Üye Ol');
});

test('a member logs in by SMS code, and later on the same phone by the password alone', async ({ phone }) => {
  await logIn(phone);
  await phone.see('Son Hareketler');

  phone.start({ link: 'login' });
  await phone.see('Merhaba,');
  await phone.type(/_input_password$/, phone.backend.world.members[0]!.password);
  await phone.see('Son Hareketler');
});

/** Gives each digit to the field that has the focus by then, as a keyboard does. */
async function typeByKeys(phone: Phone, digits: string, focusedTag: () => number | undefined) {
  for (const digit of digits) {
    const field = phone.native.views('TextInput').find(({ tag }) => tag === focusedTag());
    if (!field) throw new Error('No field has the focus');
    field.handle.typed = (field.handle.typed ?? 0) + 1;
    const text = `${field.props.text ?? ''}${digit}`;
    phone.native.sendTouch(field, 'topChange', { text, eventCount: field.handle.typed });
    await phone.settle();
  }
}

test('a refused SMS code is typed anew, whatever digits it shares with the right one', async ({ phone }) => {
  await reachSmsStep(phone);
  let focused: number | undefined;
  phone.native.listenToCommands(({ tag }, command) => {
    if (command === 'focus') focused = tag;
    if (command === 'blur' && focused === tag) focused = undefined;
  });
  const code = lastOtp(phone.backend.world);
  await phone.type(/otp_number_0$/, code.slice(0, 5) + ((Number(code[5]) + 1) % 10));
  await phone.see(/SMS kodu hatalı/);
  await phone.settle();
  await typeByKeys(phone, code, () => focused);
  await phone.press('Devam Et');
  await phone.see('Son Hareketler');
});

test('without a network the member is told, and sees the first page all the same', async ({ phone }) => {
  phone.skipFirstRun();
  phone.start({ isOnline: false });
  await phone.see('Bağlantı Problemi');
  await phone.press('Tamam');
  await phone.see('Üye Ol');
  expect(phone.find('Bağlantı Problemi')).toBeUndefined();
});
