import type { Page } from '@playwright/test';

import { Endpoints } from '@/services/endpoints';
import type { Backend } from '@backend/startBackend';
import { anApplicant } from '@backend/world/applicants';
import { CHEQUES, qrContentOf } from '@backend/world/chequeLeaves';

import { barriersOf } from './barriers';
import { register } from './chequeSteps';
import { holdUp, slowCamera, withFakeCamera } from './fakeCamera';
import { expect, test } from './journey';
import { logIn, typeCredentials, typeOtp } from './logIn';
import { field, inFront, press, readClarification, shown, type, typeCardDigits } from './memberSteps';
import { followLink, openApp } from './openApp';

test.use({ ...withFakeCamera, world: { applicants: [anApplicant({ formerProducts: [] })] } });

// The limit of .env.example.
const IDLE_LIMIT_MS = 300_000;
const VISITOR = 'CheckRegistrationNonLoginSteps';

async function cancel(page: Page) {
  await expect(shown(page, 'Lütfen iptal etmek istediğiniz çek bilgilerini kontrol edin.')).toBeVisible();
  await press(page, 'Devam Et');
  await page.getByRole('button', { name: 'Çek Kaydını İptal Et' }).click();
  await expect(shown(page, 'Çek Kaydı İptal Edildi')).toBeVisible();
}

test('a member scans a cheque, registers it, updates it and cancels it', async ({ page, backend }) => {
  const elsewhere: string[] = [];
  page.on('request', request => {
    if (request.url().startsWith('http') && !request.url().startsWith(backend.address)) elsewhere.push(request.url());
  });
  holdUp(qrContentOf(CHEQUES.company));
  await logIn(page, backend);
  await followLink(page, '/check-registration-system');
  await press(page, 'Yeni Çek Kaydı Yap');
  await register(page, { editedByTckn: '70000000096', editedByBirthday: '05111979' });
  await page.goBack();
  await page.goBack();
  await press(page, 'Kaydettiğim Çekler');

  await press(page, '1.250 TRY');
  await press(page, 'Çeki Güncelle');
  await expect(field(page, 'amount')).toHaveValue('1.250,00');
  await field(page, 'amount').fill('1300,5');
  await press(page, 'Devam Et');
  await expect(shown(page, 'Burak Tan')).toBeVisible();
  await press(page, 'Çeki Güncelle');
  await expect(shown(page, 'Çek Başarıyla Güncellendi')).toBeVisible();
  await press(page, 'Kaydettiğim Çekler');

  await press(page, '1.300,5 TRY');
  await press(page, 'Çek Kayıt Geçmişi');
  await expect(shown(page, 'Çek Tutarı Güncellendi')).toBeVisible();
  await page.goBack();
  await press(page, 'İptal Et');
  await cancel(page);
  await press(page, 'Kaydettiğim Çekler');
  await expect(shown(page, '42.750,5 TRY')).toBeVisible();
  await expect(shown(page, '1.300,5 TRY')).toBeHidden();
  expect(elsewhere).toEqual([]);
});

test('an amount of sixteen digits is shown whole, in the list, its total and the detail', async ({ page, backend }) => {
  const registration = backend.world.chequeRegistrations.find(({ terms }) => terms.amount === '42750.50')!;
  registration.terms.amount = '8888888888888888.88';
  const amounts = inFront(page.getByText(/^8\.888\.888\.88[\d.]+,88 (TRY|TL)$/));
  const cuts = () => amounts.evaluateAll(texts => texts.map(text => text.scrollWidth > text.clientWidth));

  await logIn(page, backend);
  await followLink(page, '/check-registration-system');
  await expect.poll(cuts).toEqual([false, false]);
  await amounts.last().click();
  await expect.poll(cuts).toEqual([false]);
});

async function proveByCard(page: Page, backend: Backend) {
  await openApp(page, '/operations');
  await press(page, 'Çek Kayıt Sistemi');
  await type(page, { tcIdentityNumber: '20000000282', birthDate: '21061994', phoneNumber: '009998877' });
  await type(page, { email: 'ece@example.com' });
  expect(await barriersOf(page)).toEqual([]);
  await readClarification(page);
  await press(page, 'Devam Et');
  await press(page, 'Hiç kredili ürün kullanmadım.');
  await press(page, 'Devam Et');
  await typeCardDigits(page);
  await press(page, 'Devam Et');
  await press(page, 'Şifre Gönder');
  await typeOtp(page, backend, VISITOR);
  await expect(shown(page, 'Çek Kaydı İptali')).toBeVisible();
}

test('a visitor proves who they are, registers and cancels, and leaves nothing behind', async ({ page, backend }) => {
  holdUp(qrContentOf(CHEQUES.person));
  await proveByCard(page, backend);
  await register(page, {});
  await press(page, 'Ana Sayfa');
  await press(page, 'Çek Kaydı İptali');
  await cancel(page);
  await press(page, 'Kaydettiğim Çekler');
  await press(page, 'Giriş Yap');
  await typeCredentials(page, backend.world.members[0]!);
  await typeOtp(page, backend);
  await expect(shown(page, '42.750,5 TRY')).toBeVisible();
  expect(backend.requests(Endpoints.Auth.Login)[0]?.headers.authorization).toBeUndefined();
  expect(await page.evaluate(() => JSON.stringify([localStorage, sessionStorage]))).not.toMatch('20000000282');
});

test('a visitor who walks away from the scanner is forgotten, and the camera goes off', async ({ page, backend }) => {
  holdUp();
  await page.clock.install();
  await proveByCard(page, backend);
  const camera = await slowCamera(page);
  await press(page, 'Yeni Çek Kaydı');
  await expect.poll(camera.starting).toBe(1);

  await page.clock.fastForward(IDLE_LIMIT_MS * 0.7);
  await page.locator('body').dispatchEvent('pointerdown');
  await page.clock.fastForward(IDLE_LIMIT_MS * 0.7);
  await expect(shown(page, 'Karekodu Okutun')).toBeVisible();
  await page.clock.fastForward(IDLE_LIMIT_MS * 0.4);
  await expect(shown(page, 'Karekodu Okutun')).toBeHidden();
  expect(backend.requests(Endpoints.Auth.Logout)).toHaveLength(1);
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toMatch(/session_active|otpDiesAt/);

  expect(await camera.finishStarting()).toEqual(['ended']);
});
