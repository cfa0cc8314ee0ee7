import { readFile } from 'node:fs/promises';

import type { Page } from '@playwright/test';

import { Endpoints } from '@/services/endpoints';
import { aMember } from '@backend/world/members';

import { expect, test } from './journey';
import { logIn } from './logIn';
import { openApp } from './openApp';

test.use({ world: { members: [aMember()] } });

const openProfile = (page: Page) => page.getByRole('tab').last().click();

test('a member sets a photo and consents, and takes the membership agreement', async ({ page, backend }) => {
  const [member] = backend.world.members;
  await logIn(page, backend);
  await openProfile(page);

  const avatar = page.getByTestId('profile_btn_profilePhoto');
  await avatar.click();
  const chooser = page.waitForEvent('filechooser');
  await page.getByText('Galeriden Seç').click();
  await (await chooser).setFiles('src/assets/icons/icon.png');
  await expect(avatar.locator('img')).toHaveJSProperty('naturalHeight', 400);
  expect(member?.photo).toMatch(/^\/9j\//);
  await avatar.click();
  await page.getByText('Fotoğrafı Kaldır').click();
  await expect(avatar.locator('img')).toBeHidden();

  await page.getByTestId('settings_card_settings').click();
  await page.getByTestId('contact_permissions_card_contact-permissions').click();
  await page.getByRole('switch', { name: 'SMS' }).press('Space');
  await page.getByText('Kaydet', { exact: true }).click();
  await expect(page.getByText('İşleminiz Tamamlandı')).toBeVisible();
  expect(member?.consents).toEqual({ sms: false, ePosta: true, telefon: false });
  await page.getByTestId('contact_permissions_btn_back').click();
  await page.getByTestId('settings_btn_back').click();

  await page.getByText('Belgeler & Sözleşmeler').click();
  await page.getByText('Üyelik Sözleşmesi').click();
  await page.getByText('05.02.2021 10:24').click();
  const downloaded = page.waitForEvent('download');
  await page.getByTestId('AgreementPdf_share_button').click();
  expect(await readFile(await (await downloaded).path(), 'latin1')).toMatch(/^%PDF-/);
});

test('Back waits until a consent is saved, and the member is told', async ({ page, backend }) => {
  await logIn(page, backend);
  await openProfile(page);
  await page.getByTestId('settings_card_settings').click();
  await page.getByTestId('contact_permissions_card_contact-permissions').click();
  await page.getByRole('switch', { name: 'SMS' }).press('Space');
  const answer = backend.hang(Endpoints.Account.CommunicationPrefs);
  await page.getByText('Kaydet', { exact: true }).click();
  await expect(page.getByTestId('loading-overlay')).toBeVisible();
  for (let count = 0; count < 2; count++) {
    await page.goBack();
    await page.waitForURL('**/contact-permissions');
  }
  answer();

  await expect(page.getByText('İşleminiz Tamamlandı')).toBeVisible();
  await expect(page.getByRole('switch', { name: 'SMS' })).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('switch', { name: 'SMS' })).toBeHidden();
});

test('a guest looks for an answer, and then writes to us', async ({ page, backend }) => {
  await page.setViewportSize({ width: 360, height: 480 });
  await openApp(page, '/help');
  await page.getByText('Sıkça Sorulan Sorular').click();
  await page.getByPlaceholder('Ara').pressSequentially('sifremi unuttum');
  await expect(page.getByTestId(/_card_questionItem_/)).toHaveCount(1);
  await page.getByTestId(/_card_questionItem_/).press('Enter');
  await expect(page.getByTestId(/_card_answerItem_/)).toContainText('güvenlik sorunuzla');
  await page.goBack();

  await page.getByText('Bize Yazın').click();
  await page.getByLabel('Ad Soyad').fill('Ece Kaya');
  await page.getByLabel('T.C. Kimlik Numarası').fill('20000000282');
  await page.getByLabel('E-posta').fill('ece@example.com');
  await page.getByLabel('Açıklama').pressSequentially('Merhaba: bir #sorum var.');
  const send = page.getByRole('button', { name: 'Gönder', exact: true });
  backend.drop(Endpoints.Contact.SendMail);
  await send.click();
  await expect(page.getByText(/sonucu alınamadı/)).toBeInViewport({ ratio: 1 });

  backend.restore(Endpoints.Contact.SendMail);
  await send.click();
  await expect(page.getByText('Teşekkürler!')).toBeVisible();
  expect(backend.world.letters).toMatchObject([{ tckn: '20000000282', text: 'Merhaba bir sorum var.' }]);
});
