import type { Page } from '@playwright/test';

import { CHEQUES, qrContentOf } from '@backend/world/chequeLeaves';

import { payFromBalance } from './chequeSteps';
import { holdUp, withFakeCamera } from './fakeCamera';
import { expect, test } from './journey';
import { logIn } from './logIn';
import { press, shown } from './memberSteps';
import { followLink } from './openApp';
import { resultMessage } from './purchaseSteps';

test.use(withFakeCamera);
test.slow();

async function openProduct(page: Page, name: string) {
  await followLink(page, '/operations');
  await press(page, 'Ticari Çözümler');
  await press(page, name);
}

async function sharedFile(page: Page) {
  const download = page.waitForEvent('download');
  await page.getByTestId(/_share_button$/).click();
  return (await download).suggestedFilename();
}

test('a member reads the rules, scans a cheque, and learns that its drawer is banned', async ({ page, backend }) => {
  holdUp(qrContentOf(CHEQUES.otherCompany));
  await logIn(page, backend);
  await openProduct(page, 'Karekodlu Çek Raporu');
  await press(page, 'Hangi Çekler Kabul Edilmemeli?');
  await press(page, 'Sonraki');
  await expect(shown(page, /Farklılık Varsa/)).toBeInViewport({ ratio: 1 });
  await shown(page, /Farklılık Varsa/).hover();
  await page.mouse.wheel(400, 0);
  await press(page, 'Kapat');

  await press(page, 'Rapor Al');
  await expect(shown(page, CHEQUES.otherCompany.drawer.name)).toBeVisible();
  await press(page, 'Devam Et');
  await payFromBalance(page);
  await press(page, 'Raporu Görüntüle');

  await expect(page.getByTestId(/_text_value_totalCheckCount$/)).toHaveText('Var');
  await page.getByTestId(/_btn_expandDetails$/).click();
  await shown(page, 'Tümünü Gör').scrollIntoViewIfNeeded();
  await expect(shown(page, 'Tümünü Gör')).toBeInViewport({ ratio: 1 });
  expect(await sharedFile(page)).toBe('Karekodlu Çek Raporu.pdf');
  await press(page, 'İleri Vadeli Çek Detayları');
  await expect(shown(page, '12 Aydan Uzun')).toBeVisible();
});

test('a member who is refused for want of balance buys the own cheque report later', async ({ page, backend }) => {
  const member = backend.world.members[0]!;
  await logIn(page, backend);
  await openProduct(page, 'Çek Raporu');
  await press(page, 'Çek Raporu Al');
  await press(page, 'Kendi Adıma');
  await expect(page.getByRole('radio', { name: /Bakiyenden Öde/ })).toBeVisible();
  member.balance = 0;
  await payFromBalance(page);
  await expect(resultMessage(page)).toBeVisible();

  member.balance = 500;
  await press(page, 'Tekrar Dene');
  await payFromBalance(page);
  await press(page, 'Raporu Görüntüle');
  await expect(shown(page, 'Keşidecinin tüm çekleri zamanında ödenmiş.')).toBeVisible();
  expect(await sharedFile(page)).toBe('Veltora Çek Raporu.pdf');
  await press(page, 'Son 12 Ay');
  await expect(shown(page, 'Ödeme Adet Yüzdesi')).toBeVisible();
});
