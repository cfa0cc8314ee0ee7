/*
 * Drives a browser through buying a credit score and checks the outcome on the page and, where it
 * matters, in the requests and records the backend keeps. The usual path is log in, payment step,
 * choice of payment, agreements, confirmation, result. The shared steps carry a test along that
 * path, while the test itself adds the disturbance: repeated keys, a withheld answer, a lost
 * connection, a refused card. Such disturbances have to be set up before the press they are meant
 * to hit. The `backend.world` object is live, so payments and reports created during a test can be
 * read from it afterwards.
 */
import { Endpoints } from '@/services/endpoints';
import { TEST_CARDS } from '@backend/world/cards';

import { expect, test } from './journey';
import { logIn } from './logIn';
import {
  approveAgreements,
  bankFrame,
  BOUGHT,
  confirmButton,
  confirmCard,
  openPaymentStep,
  payBy,
  purchases,
  resultDescription,
  resultMessage,
  typeBankCode,
} from './purchaseSteps';

const NOT_BOUGHT = 'Satın Alma İşlemi Tamamlanamadı';

// Called at file level, this triples the timeout of the tests below.
test.slow();

test('a member buys the score from the balance, reads it, and finds it on the dashboard', async ({ page, backend }) => {
  await logIn(page, backend);
  const score = page.getByTestId('dashboard_creditNoteStatus');
  await expect(score).toHaveText('1562');
  await page.getByText('Kredi Notu Sorgula').first().click();
  await page.getByText('Kendi Adıma').click();
  await payBy(page, /Bakiyenden Öde/);
  // A ratio of 1 demands that the whole checkbox is visible, and the assertion does not scroll to
  // it by itself.
  await expect(page.getByTestId(/_checkbox_serviceAgreement$/)).toBeInViewport({ ratio: 1 });
  // Pressed on purpose before the agreements are approved. The single purchase counted further
  // down proves that this press sent nothing.
  await confirmButton(page).click();
  await approveAgreements(page);

  // Keys pass the loading overlay.
  backend.delay(Endpoints.Report.Requests, 700);
  await confirmButton(page).focus();
  // Each press is held for 150 ms, so the five begin at about 0, 150, 300, 450 and 600 ms, while
  // the first request still waits for its delayed reply. Without a guard in the app, the count
  // below would exceed one.
  for (let count = 0; count < 5; count++) await page.keyboard.press('Enter', { delay: 150 });
  await expect(resultDescription(page)).toHaveText('Kalan Veltora Bakiyesi: 180,10 TL');
  expect(purchases(backend)).toHaveLength(1);

  await page.getByText('Notunu Görüntüle').click();
  await expect(page.getByText(backend.world.members[0]!.reports.at(-1)!.referenceNo)).toBeVisible();
  // Listening has to start before the press, or a quick download would be missed. The promise is
  // awaited only after the click.
  const download = page.waitForEvent('download');
  await page.getByTestId('CreditScoreDetail_share_button').click();
  expect((await download).suggestedFilename()).toBe('Veltora Kredi Notu.pdf');
  await page.goBack();
  await page.getByText('Ana Sayfa').click();
  // The locator is resolved anew on each use, so the constant from the start of the test now reads
  // the new score, 1579 instead of 1562.
  await expect(score).toHaveText('1579');
});

test('the button that leads on keeps its place when the price comes', async ({ page, backend }) => {
  backend.world.members[0]!.packages = [];
  // Holds back the answer until the returned function is called. It must be in place before the
  // payment step opens, or the price would be there from the start.
  const answer = backend.hang(Endpoints.Payment.Options);
  await openPaymentStep(page, backend);
  // By its text it could still be the button of the SMS code's page.
  const goOn = page.getByTestId(/^credit_score_payment_method_btn_.*_button$/);
  await expect(goOn).toBeVisible();
  const place = await goOn.boundingBox();

  answer();
  // Waiting for the price makes sure the second measurement is taken after the layout had its
  // chance to move.
  await expect(page.getByText('69,9 TL')).toBeVisible();
  // The box holds x, y, width and height, so a button that only changed its size would fail here
  // too.
  expect(await goOn.boundingBox()).toEqual(place);
});

test('a package pays, and the result is shown although the connection breaks right after', async ({
  page,
  backend,
}) => {
  await openPaymentStep(page, backend);
  await payBy(page, /Paket/);
  // Installed after the payment step has loaded and before the confirmation. Only the purchase
  // request gets through, so the result has to appear without anything else from the network.
  await page.route('**/*', route =>
    route.request().url().endsWith(Endpoints.Report.Requests) ? route.continue() : route.abort(),
  );
  await confirmButton(page).click();
  await expect(resultMessage(page)).toHaveText(BOUGHT);
});

test('a purchase without a connection is not sent, and can be confirmed once there is one', async ({
  page,
  backend,
  context,
}) => {
  await openPaymentStep(page, backend);
  await payBy(page, /Bakiyenden Öde/);
  await approveAgreements(page);
  // The agreements are approved while still online, so the press that follows fails for want of a
  // connection and for no other reason.
  await context.setOffline(true);
  await confirmButton(page).click();
  await expect(page.getByText('Bağlantı Problemi')).toBeVisible();
  await page.getByText('Tamam', { exact: true }).click();

  await context.setOffline(false);
  // The choice of payment and the approvals survive the failed attempt, so one press is enough.
  await confirmButton(page).click();
  await expect(resultMessage(page)).toHaveText(BOUGHT);
  // One request in total shows that the offline press was not kept and sent later as a second
  // purchase.
  expect(purchases(backend)).toHaveLength(1);
});

test("a card pays with the bank's code after one attempt was given up", async ({ page, backend }) => {
  await openPaymentStep(page, backend);
  await confirmCard(page, TEST_CARDS.ordinary);
  await typeBankCode(page, () => '000000');
  await expect(bankFrame(page).getByRole('alert')).toBeVisible();
  // Giving up is done inside the bank's frame, and the page around it must turn that into a failed
  // purchase.
  await bankFrame(page).getByText('Vazgeç').click();
  await expect(resultMessage(page)).toHaveText(NOT_BOUGHT);

  // The bank's pages have left no steps in the browser's history.
  await page.evaluate(() => history.back());
  // One step back reaches the confirmation with card and approvals still in place, so neither is
  // given again.
  await confirmButton(page).click();
  // The second attempt has a payment and a code of its own. The last entry is the current one; the
  // first belongs to the attempt given up.
  await typeBankCode(page, () => backend.world.cardPayments.at(-1)!.code);
  await expect(resultMessage(page)).toHaveText(BOUGHT);
  await expect(page).toHaveURL('/operations');
  // The payments are listed in the order of the attempts, so the abandoned one stays on record as
  // refused.
  expect(backend.world.cardPayments.map(({ state }) => state)).toEqual(['refused', 'charged']);
  expect(purchases(backend)).toHaveLength(1);
});

test('a card that its bank refuses buys nothing, and the next one does', async ({ page, backend }) => {
  await openPaymentStep(page, backend);
  await confirmCard(page, TEST_CARDS.declined);
  await expect(resultMessage(page)).toHaveText(NOT_BOUGHT);
  expect(purchases(backend)).toEqual([]);

  await page.getByText('Tekrar Dene', { exact: true }).click();
  // No bank code is typed for this card: the result must follow directly from the confirmation.
  await confirmCard(page, TEST_CARDS.trusted);
  await expect(resultMessage(page)).toHaveText(BOUGHT);
});

test('a connection lost at the bank ends in a failure, and nothing is bought', async ({ page, backend, context }) => {
  await openPaymentStep(page, backend);
  await confirmCard(page, TEST_CARDS.debit);
  // The bank's page has to be loaded before the connection goes, or there would be no field to
  // type the code into.
  await expect(bankFrame(page).getByText('Vazgeç')).toBeVisible();
  await context.setOffline(true);
  await typeBankCode(page, () => backend.world.cardPayments[0]!.code);
  await expect(resultMessage(page)).toHaveText('İşleminiz Başarısız');
  expect(purchases(backend)).toEqual([]);
});
