import type { Page } from '@playwright/test';

import { Endpoints } from '@/services/endpoints';
import { WRONG_PASSWORDS_FOR } from '@backend/world/credentials';
import { aCompanyMember, aMember } from '@backend/world/members';

import { expect, test } from './journey';
import { logIn, logInAndSettle, loginField, typeCredentials, typeOtp } from './logIn';
import { followLink, openApp, splashGone } from './openApp';

const tab = (page: Page, name: string) => page.getByTestId(`PreAuth_bottomNav_${name}`);
const expectTab = (page: Page, name: string) => expect(tab(page, name)).toHaveAttribute('aria-selected', 'true');

test('the address follows the screens, and Back, Forward and reload follow the address', async ({ page }) => {
  await openApp(page);
  await tab(page, 'operations').click();
  await tab(page, 'campaigns').click();
  await expect(page).toHaveURL('/campaigns');

  await page.goBack();
  await expectTab(page, 'homePage');
  await page.goForward();
  await expectTab(page, 'campaigns');

  await page.reload();
  await splashGone(page);
  await expectTab(page, 'campaigns');
  await page.goBack();
  await expectTab(page, 'homePage');
  await expect(page).toHaveURL('/dashboard');
});

for (const refusal of ['throws at', 'ignores'])
  test(`the history catches up later when the browser ${refusal} further steps`, async ({ page }) => {
    await openApp(page);
    await page.evaluate(isThrown => {
      history.pushState = () => {
        if (isThrown) throw new DOMException('Too many steps', 'SecurityError');
      };
    }, refusal === 'throws at');
    await tab(page, 'operations').click();
    await expectTab(page, 'operations');
    await expect(page).toHaveURL('/dashboard');

    // Uncovers the browser's own.
    await page.evaluate(() => Reflect.deleteProperty(history, 'pushState'));
    await expect(page).toHaveURL('/operations');
    await page.goBack();
    await expectTab(page, 'homePage');
  });

test('a link opens its page, leaves no parameter behind, and has the dashboard behind it', async ({ page }) => {
  await openApp(page, '/ers/mobil/campaign-detail?campaignId=yaz&tckn=10000000146');
  await expect(page.getByTestId('campaign_detail_btn_back')).toBeVisible();
  await expect(page).toHaveURL('/campaign-detail/yaz');
  expect(await page.evaluate(() => JSON.stringify([history.state, document.title]))).not.toContain('10000000146');

  await page.goBack();
  await expectTab(page, 'homePage');
});

test('a screen whose file did not arrive can be tried again', async ({ page, context }) => {
  await openApp(page);
  await context.setOffline(true);
  await followLink(page, '/rent-calculator');
  await expect(page.getByText('Sayfa yüklenemedi')).toBeVisible();

  await context.setOffline(false);
  await page.getByTestId('rent_increase_calculator_btn_retry').click();
  await expect(page.getByText('Sayfa yüklenemedi')).toBeHidden();
  await expect(page.getByText('Hesapla', { exact: true })).toBeVisible();
});

test('a link waits for the login, and after the session the history does not return to its page', async ({
  page,
  backend,
}) => {
  await page.clock.install();
  await openApp(page, `${backend.address}//credit-score`);
  await expect(page).toHaveURL('/login');
  await typeCredentials(page, backend.world.members[0]!);
  await typeOtp(page, backend);
  const score = page.getByTestId('credit_score_detail_btn_back');
  await expect(score).toBeVisible();
  await expect(page).toHaveURL('/credit-score');

  await page.clock.fastForward('01:00:00');
  await expectTab(page, 'homePage');
  await expect(page).toHaveURL('/');

  await page.goForward();
  await expect(page).toHaveURL('/');
  await expectTab(page, 'homePage');
  await expect(score).toHaveCount(0);
});

test.describe('under the puzzle', () => {
  const member = aMember({ wrongPasswords: WRONG_PASSWORDS_FOR.puzzle });
  test.use({ world: { members: [member], sealActive: false } });

  test('the login stays in sight, but out of the keyboard’s reach', async ({ page }) => {
    await openApp(page, '/login');
    await typeCredentials(page, member);
    await expect(page.getByTestId('login_puzzle_captcha_slider_button')).toBeVisible();
    await expect(loginField(page, 'tckn')).toBeVisible();

    await loginField(page, 'tckn').focus();
    await expect(loginField(page, 'tckn')).not.toBeFocused();
  });
});

test.describe('a company’s user', () => {
  test.use({ world: { members: [aCompanyMember({ roleId: 6 })] } });

  test('is told when the role may not open a page', async ({ page, backend }) => {
    await logIn(page, backend);
    await followLink(page, '/package-purchase?screenVariant=x');
    await expect(page.getByText('Bu sayfaya erişim yetkiniz bulunmamaktadır.')).toBeVisible();

    await page.getByRole('button').filter({ hasText: 'Tamam' }).click();
    await page.getByTestId('Auth_bottomNav_profile').click();
    await expect(page).toHaveURL('/profile');
  });

  test('closes a sheet over the first page by Back, without leaving the application', async ({ page, backend }) => {
    await logIn(page, backend);
    await followLink(page, '/package-purchase');
    await expect(page.getByRole('dialog')).toBeVisible();
    // The entry that Back takes is the sheet's own, so it lies in this page.
    await expect.poll(() => page.evaluate(() => history.state)).toEqual({ depth: 1 });

    await page.goBack();
    await expect(page.getByRole('dialog')).toBeHidden();
    await expect(page).toHaveURL('/dashboard');
    await expect(page.getByTestId('Auth_bottomNav_homePage')).toBeVisible();
  });
});

test('the bottom tabs answer Enter and Space', async ({ page }) => {
  await openApp(page);
  await tab(page, 'operations').press('Enter');
  await expectTab(page, 'operations');
  await tab(page, 'campaigns').press('Space');
  await expectTab(page, 'campaigns');
});

test('a link closes the sheet that would cover its page', async ({ page }) => {
  await openApp(page, '/login');
  await page.getByText('Yardım Merkezi').click();
  await expect(page.getByRole('dialog')).toBeVisible();

  await followLink(page, '/campaigns');
  await expectTab(page, 'campaigns');
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('a click that has begun is not lost to a request that starts meanwhile', async ({ page, backend }) => {
  await logInAndSettle(page, backend);
  const profile = page.getByRole('tab', { name: 'Profil' });
  await profile.hover();
  backend.hang(Endpoints.Report.SearchReport);

  await page.mouse.down();
  await page.getByRole('tab', { name: 'İşlemler' }).dispatchEvent('click');
  await expect(page.getByRole('progressbar', { name: 'Yükleniyor' })).toBeVisible();
  await page.mouse.up();

  await expect(profile).toHaveAttribute('aria-selected', 'true');
});
