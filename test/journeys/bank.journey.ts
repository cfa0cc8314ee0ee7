import type { Page } from '@playwright/test';

import { THREE_D_SECURE_PATHS } from '@/features/payment/paymentCodes';
import { Endpoints } from '@/services/endpoints';
import { accepted } from '@backend/envelope';
import { hiddenForm } from '@backend/pages/page';
import type { Backend } from '@backend/startBackend';
import { TEST_CARDS } from '@backend/world/cards';

import { expect, test } from './journey';
import { setVisibility } from './openApp';
import {
  bankFrame,
  BOUGHT,
  confirmCard,
  openPaymentStep,
  purchases,
  resultMessage,
  typeBankCode,
} from './purchaseSteps';

const MINUTE_MS = 60_000;

const logouts = (backend: Backend) => backend.requests(Endpoints.Auth.Logout);
const approve = (page: Page, backend: Backend) => typeBankCode(page, () => backend.world.cardPayments[0]!.code);

async function goToBank(page: Page, backend: Backend) {
  await openPaymentStep(page, backend);
  await confirmCard(page, TEST_CARDS.ordinary);
  await expect(bankFrame(page).getByText('Vazgeç')).toBeVisible();
}

test.slow();

test('a web branch on another origin completes the purchase, and the page keeps no card', async ({ page, backend }) => {
  const webBranch = backend.address.replace('127.0.0.1', 'localhost');
  // The address is built into the site.
  await page.route('**/*.js', async route => {
    const script = await (await route.fetch()).text();
    const body = script.replace(/(WEB_BRANCH_URL"?: ?)""/, `$1"${webBranch}"`);
    await route.fulfill({ contentType: 'text/javascript', body });
  });
  await goToBank(page, backend);
  expect(backend.world.cardPayments[0]?.successUrl).toBe(webBranch + THREE_D_SECURE_PATHS.success);
  const kept = await page.evaluate(() => JSON.stringify([document.body.outerHTML, localStorage, history.state]));
  expect(kept).not.toMatch(/1111 ?2222/);

  await approve(page, backend);
  await expect(resultMessage(page)).toHaveText(BOUGHT);
  expect(purchases(backend)).toHaveLength(1);
});

test("the bank's page takes the focus, but never our application's place, and only the web branch's word counts", async ({
  page,
  backend,
}) => {
  const successUrl = backend.address + THREE_D_SECURE_PATHS.success;
  const claim = JSON.stringify([{ action: successUrl, inputs: [{ name: 'PaRes', value: 'forged' }] }]);
  backend.answer(Endpoints.Payment.ThreeDForm, {
    ...accepted,
    formContent: `<script>parent.document.title = 'taken'</script>${hiddenForm('https://bank.example/3d', { submit: '1', action: 'pay' })}`,
  });
  await page.route('https://bank.example/3d', route =>
    route.fulfill({
      contentType: 'text/html',
      body: `<script>parent.postMessage('${claim}', '*')</script><a href="/other" target="_top">Another bank</a>`,
    }),
  );
  await openPaymentStep(page, backend);
  await confirmCard(page, TEST_CARDS.ordinary);
  const link = bankFrame(page).getByText('Another bank');
  await expect(link).toBeVisible();
  await expect(page).toHaveTitle('3D Secure | Veltora');
  await page.keyboard.press('Tab');
  await expect(link).toBeFocused();
  await link.click();
  await page.evaluate(message => postMessage(message, '*'), claim);

  await page.getByRole('button', { name: 'İşlemler' }).click();
  await expect(page).toHaveURL('/operations');
  await expect(page).not.toHaveTitle('taken');
  expect(purchases(backend)).toEqual([]);
});

for (const [kind, fields, shown] of [
  [
    'whose fields are hidden by their style is posted',
    '<textarea name="PaReq" style="display: none">1</textarea><input type="button" value="Devam" onclick="go()">',
    'Bank got PaReq=1',
  ],
  ['that asks something waits for the member', '<input name="code"><button>Gönder</button>', 'Gönder'],
] as const) {
  test(`a bank's form ${kind}`, async ({ page, backend }) => {
    const formContent = `<form method="post" action="https://bank.example/3d">${fields}</form>`;
    backend.answer(Endpoints.Payment.ThreeDForm, { ...accepted, formContent });
    await page.route('https://bank.example/3d', route =>
      route.fulfill({ contentType: 'text/html', body: `Bank got ${route.request().postData()}` }),
    );
    await openPaymentStep(page, backend);
    await confirmCard(page, TEST_CARDS.ordinary);
    await expect(page.getByTitle('3D Secure')).toBeVisible();
    await expect(page.getByText('yönlendiriliyorsunuz')).toBeHidden();
    await expect(bankFrame(page).getByText(shown)).toBeVisible();
  });
}

test.describe('the session', () => {
  test.beforeEach(async ({ page, backend }) => {
    await page.clock.install();
    await goToBank(page, backend);
  });

  test('outlasts both limits, and a purchase that begins in the tenth minute', async ({ page, backend }) => {
    await setVisibility(page, 'hidden');
    await page.clock.fastForward(3 * MINUTE_MS);
    await setVisibility(page, 'visible');
    await page.clock.fastForward(6 * MINUTE_MS);

    const answer = backend.hang(Endpoints.Report.Requests);
    await approve(page, backend);
    await expect.poll(() => purchases(backend)).toHaveLength(1);
    await page.clock.fastForward(1.5 * MINUTE_MS);
    answer();
    await expect(resultMessage(page)).toHaveText(BOUGHT);
    expect(logouts(backend)).toEqual([]);

    await page.clock.fastForward(6 * MINUTE_MS);
    await expect.poll(() => logouts(backend)).toHaveLength(1);
  });

  test('ends when the page has been left open for ten minutes', async ({ page, backend }) => {
    await page.clock.fastForward(11 * MINUTE_MS);
    await expect.poll(() => logouts(backend)).toHaveLength(1);
    await expect(page.getByTitle('3D Secure')).toBeHidden();
    expect(purchases(backend)).toEqual([]);
  });
});
