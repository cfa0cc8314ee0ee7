import { logIn } from './logIn';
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

test('without a network the member is told, and sees the first page all the same', async ({ phone }) => {
  phone.skipFirstRun();
  phone.start({ isOnline: false });
  await phone.see('Bağlantı Problemi');
  await phone.press('Tamam');
  await phone.see('Üye Ol');
  expect(phone.find('Bağlantı Problemi')).toBeUndefined();
});
