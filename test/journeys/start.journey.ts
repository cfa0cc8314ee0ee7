/*
 * Follows the start of the application in a browser: first and later starts, new texts, a server
 * that fails, hangs or cannot be reached, and a refused version. Most tests prepare the back end
 * or the page before opening it, because the first requests already have to meet the fault. Tests
 * about a change during use make it after the page has opened. The last two look at the cover of a
 * hidden page and at the headers of the site.
 */
import type { Page } from '@playwright/test';

import { CMS_CONTENT_FALLBACK } from '@/services/content/builtIn';

import { expect, test } from './journey';
import { openApp, setVisibility, skipFirstRun, splashGone } from './openApp';

const UPDATE_REQUIRED = { hataKodu: 'M990' };

const tabs = (page: Page) => page.getByTestId(/_bottomNav_profile$/);

test('the first start leads through the notification page and the slides, the next straight to the tabs', async ({
  page,
}) => {
  await page.goto('/');
  await expect(page.getByTestId('splash')).toBeVisible();
  await page.getByTestId('notification_request_btn_allowButton').click();

  await page.getByTestId('onboarding_btn_continueButton').click();
  // The ratio of 1 asks for the whole text in view, so a slide that is still moving does not pass.
  await expect(page.getByText('Kredi notunuzu öğrenin')).toBeInViewport({ ratio: 1 });
  // The drag goes 100 pixels to the right in four moves of 25, so the slides get a gradual
  // movement and not one jump.
  await page.mouse.move(60, 300);
  await page.mouse.down();
  await page.mouse.move(160, 300, { steps: 4 });
  await page.mouse.up();
  await expect(page.getByText('Finansal Hayatınız Burada!')).toBeInViewport({ ratio: 1 });
  await page.getByText('Atla').click();
  await expect(page.getByText('Atla')).toBeHidden();
  await page.getByText('Keşfetmeye Başla!').click();
  await expect(tabs(page)).toBeVisible();

  const files: string[] = [];
  // Listening begins after the first start, so only the requests of the reload are gathered.
  page.on('request', request => files.push(request.url()));
  await page.reload();
  await splashGone(page);
  await expect(tabs(page)).toBeVisible();
  // The end mark after cms lets /cache/cms-version through: asking for the version is allowed,
  // fetching the texts again is not.
  expect(files.filter(file => /\/cache\/cms$|builtIn|Onboarding/.test(file))).toEqual([]);
});

test('new texts are taken at the next start', async ({ page, backend }) => {
  await openApp(page);
  await expect(page.getByText('Yeni Giriş')).toBeHidden();
  // Changed while the page is open, so that the reload alone can bring the new text.
  backend.world.content = { ...CMS_CONTENT_FALLBACK, latest: { item: { 'common.login.button': 'Yeni Giriş' } } };
  await page.reload();
  await expect(page.getByText('Yeni Giriş')).toBeVisible();
});

test('a server that is down leaves the built-in texts', async ({ page, backend }) => {
  backend.fail('*', 503);
  await openApp(page);
  await expect(page.getByText('Giriş Yap').first()).toBeVisible();
});

test('a server that never answers does not hold the splash', async ({ page, backend }) => {
  backend.hang('*');
  // The clock has to be in place before the page loads, or the page's timers would run on real
  // time.
  await page.clock.install();
  await skipFirstRun(page);
  await page.goto('/');
  for (const path of ['/metadata/all', '/cache/cms-version']) {
    // The clock may jump only once the request has arrived; an earlier jump would pass before its
    // time limit had begun. The second request is awaited after the first has been given up.
    await expect.poll(() => backend.requests(path)).toHaveLength(1);
    await page.clock.fastForward(15_000);
  }
  await expect(page.getByTestId('splash')).toBeHidden({ timeout: 5000 });
  await expect(tabs(page)).toBeVisible();
});

test('an offline start says so and goes on', async ({ page, backend }) => {
  backend.drop('*');
  // Runs ahead of the page's own scripts, so the application finds itself offline from its first
  // look.
  await page.addInitScript(() => Object.defineProperty(navigator, 'onLine', { value: false }));
  await openApp(page);
  await expect(page.getByText('Bağlantı Problemi')).toBeVisible();
  await page.getByText('Tamam').click();
  await expect(tabs(page)).toBeVisible();
  expect(backend.requests('/metadata/all')).toEqual([]);
});

test('an application that does not arrive can be fetched again', async ({ page }) => {
  await skipFirstRun(page);
  // Only the first request is broken off, so the one that the button causes gets through.
  await page.route('**/App-*.js', route => route.abort(), { times: 1 });
  await page.goto('/');
  await page.getByRole('button', { name: 'Tekrar Dene' }).click();
  await splashGone(page);
  await expect(tabs(page)).toBeVisible();
});

test('a version refused at the start shows the update page, whose button opens the store', async ({
  page,
  backend,
}) => {
  // The refusal carries a link here, which the button opens in a new page; the next test sends
  // none, and there the button reloads.
  backend.fail('*', 400, { ...UPDATE_REQUIRED, hataLink: `${backend.address}/store` });
  await openApp(page);
  // The wait starts before the click, since a page that opened sooner would be missed.
  const store = page.context().waitForEvent('page');
  await page.getByText('Güncelle', { exact: true }).click();
  await expect(await store).toHaveURL(/\/store$/);
});

test('a version refused during use gives way to the update page, whose button loads the page anew', async ({
  page,
  backend,
}) => {
  // The first run is not skipped, because the button of the notification page is what meets the
  // refusal.
  await page.goto('/');
  await splashGone(page);
  backend.fail('*', 400, UPDATE_REQUIRED);
  await page.getByText('İzin Ver', { exact: true }).click();
  await expect(page.getByText('Daha Güçlü, Daha İyi!')).toBeVisible();
  await expect(page.getByText('Devam Et')).toBeHidden();

  const isLoaded = page.waitForEvent('load');
  await page.getByText('Güncelle', { exact: true }).click();
  await isLoaded;
});

test('the page is covered while it is hidden, but not when it merely loses the focus', async ({ page }) => {
  const cover = page.getByTestId('banking-security-blackout');
  await openApp(page);
  await page.evaluate(() => window.dispatchEvent(new Event('blur')));
  await expect(cover).toBeHidden();
  await setVisibility(page, 'hidden');
  await expect(cover).toBeInViewport({ ratio: 1 });
  await setVisibility(page, 'visible');
  await expect(cover).toBeHidden();
});

test('the site forbids framing and sniffing, and lets only its hashed files be kept', async ({ request }) => {
  const page = await request.get('/login', { headers: { Accept: 'text/html' } });
  // The script's address is read from the page, as its hashed name can differ from build to build.
  const script = await request.get(/src="([^"]+\.js)"/.exec(await page.text())![1]!);

  expect(page.headers()).toMatchObject({
    'content-security-policy': "frame-ancestors 'self'",
    'x-content-type-options': 'nosniff',
    'cache-control': 'no-cache',
  });
  expect(script.headers()['cache-control']).toContain('immutable');
});
