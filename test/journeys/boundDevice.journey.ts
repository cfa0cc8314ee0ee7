import type { Page } from '@playwright/test';

import { Endpoints } from '@/services/endpoints';
import { refused } from '@backend/envelope';
import { runCommand } from '@backend/terminal';
import { pushTransaction } from '@backend/world/bindings';
import { aCompanyMember, aMember } from '@backend/world/members';

import { expect, test } from './journey';
import { loginField, logIn } from './logIn';
import { openApp } from './openApp';

test.use({ world: { members: [aMember(), aCompanyMember()], sealActive: true } });

/** Long enough for the browser to ask the server again, on a busy machine too. */
const NEXT_LOOK = { timeout: 15_000 };

const sheetOf = (page: Page) => page.getByRole('dialog', { name: 'Mobil Bildirim Onayı' });

/** Everything that the page shows or stores, and whether the key of the binding could be taken away. */
const traces = (page: Page) =>
  page.evaluate(async () => {
    const resultOf = <Result>(request: IDBRequest<Result>) =>
      new Promise<Result>(resolve => (request.onsuccess = () => resolve(request.result)));
    const database = await resultOf(indexedDB.open('seal-vault'));
    const entries = await resultOf<{ key: CryptoKey; ciphertext: ArrayBuffer }[]>(
      database.transaction('vault').objectStore('vault').getAll(),
    );
    return {
      keys: entries.map(({ key }) => ({ extractable: key.extractable })),
      text: JSON.stringify([
        document.body.innerHTML,
        location.href,
        Object.entries(localStorage),
        Object.entries(sessionStorage),
        entries.map(entry => [entry, new TextDecoder().decode(entry.ciphertext)]),
      ]),
    };
  });

/** Whether the browser's memory still holds the field that has the focus now, and what was typed into it. */
async function watchField(page: Page) {
  const watched = await page.evaluateHandle(() => new WeakRef(document.activeElement!));
  return async () => {
    await page.requestGC();
    return watched.evaluate(field => field.deref() !== undefined);
  };
}

test('a bound device opens with six digits, and keeps no secret in the clear', async ({ page, backend }) => {
  const member = backend.world.members[1]!;
  const logged: string[] = [];
  page.on('console', message => logged.push(message.text()));
  await logIn(page, backend, member);

  await openApp(page);
  await expect(page.getByText('Deniz Yılmaz')).toBeVisible();
  await expect(loginField(page, 'tckn')).toBeHidden();
  await loginField(page, 'password').fill('246813');
  await page.getByText('Tekrar Dene', { exact: true }).click();
  await expect(page.getByRole('dialog')).toBeHidden();
  const isFieldKept = await watchField(page);
  await loginField(page, 'password').fill(member.password);
  await expect(loginField(page, 'password')).toBeHidden();
  await expect.poll(isFieldKept).toBe(false);

  expect(backend.world.otps).toHaveLength(1);
  const { keys, text } = await traces(page);
  const { sessions, activations } = backend.world;
  const secrets = [member.tckn, member.company!.vkn, member.password, ...sessions.keys(), ...activations.keys()];
  expect(secrets.filter(secret => (text + logged.join()).includes(secret))).toEqual([]);
  expect(keys).toEqual([{ extractable: false }]);
});

test('"forget me" and a removal on the server both bring the full form back', async ({ page, backend }) => {
  await logIn(page, backend);
  await openApp(page);
  const { DeleteAllDevices } = Endpoints.SecureSdkAuth;
  backend.answer(DeleteAllDevices, refused('E100', 'Cihaz silinemedi.'));
  await page.getByTestId('login_btn_tab_tabButton_commercial').click();
  await page.getByText('Devam Et', { exact: true }).click();
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(page.getByText('Cihaz silinemedi.')).toBeVisible();

  backend.restore(DeleteAllDevices);
  await page.getByText('Yardım Merkezi').click();
  await page.getByText('Beni Unut').click();
  await page.getByText('Devam Et', { exact: true }).click();
  await expect(loginField(page, 'tckn')).toBeEditable();
  expect(backend.world.bindings).toEqual([]);
  expect((await traces(page)).keys).toEqual([]);

  await logIn(page, backend);
  runCommand(backend.world, 'unbind 100001');
  await openApp(page, '/login');
  await expect(loginField(page, 'tckn')).toBeVisible();
});

test('a pushed transaction is approved, refused and runs out over an open sheet', async ({ page, backend }) => {
  const { world } = backend;
  const sheet = sheetOf(page);
  await logIn(page, backend);

  runCommand(world, 'push');
  await expect(sheet).toContainText(`"${world.transactions[0]!.referenceCode}"`, NEXT_LOOK);
  // It comes back with the application, as long as it has time left.
  await openApp(page);
  await sheet.getByText('Onayla', { exact: true }).click();
  await expect(sheet).toBeHidden();

  await page.getByText('Yardım Merkezi').click();
  runCommand(world, 'push');
  await expect(sheet).toBeFocused(NEXT_LOOK);
  await page.keyboard.press('Escape');
  await page.goBack();
  await sheet.getByText('İptal').click();
  await expect(sheet).toBeHidden();

  pushTransaction(world, world.members[0]!, { seconds: 7 });
  await expect(sheet).toBeVisible(NEXT_LOOK);
  await expect(sheet).toBeHidden(NEXT_LOOK);

  expect(world.transactions.map(it => it.answer)).toEqual(['approved', 'refused', undefined]);
  await page.getByText('Beni Unut').click();
  await expect(page.getByText('Bilgileriniz Silinecek', { exact: true })).toBeVisible();
});

test('an expired password leads to its renewal, on a bound device and on a new one', async ({ page, backend }) => {
  const member = backend.world.members[0]!;
  await logIn(page, backend);
  member.passwordExpired = true;

  await openApp(page);
  await loginField(page, 'password').fill(member.password);
  await expect(page).toHaveURL(/reset-password-period/);

  runCommand(backend.world, 'unbind');
  await logIn(page, backend);
  await expect(page).toHaveURL(/reset-password-period/);
});
