/*
 * Presses buttons in quick succession and checks that nothing is bought, shared or approved
 * unseen. `hurry` stops the page's clock so that only presses move it, each by a chosen number of
 * milliseconds, which keeps the result independent of the machine's speed. Where a test goes on to
 * press at a wider spacing, the purchase or approval must still get through.
 */
import type { Locator, Page } from '@playwright/test';

import { pushTransaction } from '@backend/world/bindings';
import { aMember } from '@backend/world/members';
import { requestReport } from '@backend/world/reportRequests';

import { expect, hurry, test } from './journey';
import { logIn, logInAt } from './logIn';
import { readClarification, tickByReading } from './memberSteps';
import { BOUGHT, confirmButton, openPaymentStep, payBy, purchases, resultMessage } from './purchaseSteps';

test.slow();

const RISK_REPORT_OF_ANOTHER = 4;
const CAREFUL_MS = 1000;

/** One finger goes on pressing where both buttons stand, one after the other, until it must have seen the second. */
async function pressOnAndOn(page: Page, first: Locator, next: Locator, pauseMs: number) {
  // Both buttons need a box at this moment, even if the second is still covered.
  const boxes = await Promise.all([first, next].map(async button => (await button.boundingBox())!));
  // The height they share: spans of 700 to 748 and 690 to 740 give 700 to 740, pressed at 720.
  const top = Math.max(...boxes.map(box => box.y));
  const bottom = Math.min(...boxes.map(box => box.y + box.height));
  expect(bottom).toBeGreaterThan(top);
  await hurry(page, pauseMs);
  // Counts only the presses that leave the first button hidden: at 250 ms apart the loop ends
  // after eight of them, at 600 after four. While the first button is still there, the loop goes
  // on without a limit of its own.
  for (let lookedFor = 0; lookedFor < 2000; lookedFor += (await first.isHidden()) ? pauseMs : 0) {
    await page.mouse.click(195, (top + bottom) / 2);
    // Real time for the page to redraw; its own clock stands still meanwhile.
    await page.waitForTimeout(50);
  }
}

for (const pauseMs of [250, 600]) {
  test(`presses ${pauseMs} ms apart buy nothing unseen from a package`, async ({ page, backend }) => {
    await openPaymentStep(page, backend);
    await page.getByRole('radio', { name: /Paket/ }).click();
    const goOn = page.getByText('Devam Et', { exact: true });
    await pressOnAndOn(page, goOn, goOn, pauseMs);
    await expect(page.getByText('İşlem Tarihi')).toBeVisible();
    expect(purchases(backend)).toEqual([]);

    await hurry(page, CAREFUL_MS);
    await confirmButton(page).click();
    await expect(resultMessage(page)).toHaveText(BOUGHT);
  });
}

test('pressing on after the last agreement buys nothing', async ({ page, backend }) => {
  await openPaymentStep(page, backend);
  await payBy(page, /Bakiyenden Öde/);
  const approve = page.getByRole('button', { name: 'Okudum, onaylıyorum' });
  // Ticked first, so that the service agreement below is the last one left.
  await tickByReading(page.getByTestId(/_checkbox_infoFormAgreement$/), approve);
  await page.getByTestId(/_checkbox_serviceAgreement$/).click();
  await expect(approve).toBeVisible();
  await pressOnAndOn(page, approve, confirmButton(page), 300);
  await expect(approve).toBeHidden();
  await expect(confirmButton(page)).toBeVisible();
  expect(purchases(backend)).toEqual([]);
});

test('pressing on after the last consent gives nothing away', async ({ page, backend }) => {
  const [asker, owner] = [backend.world.members[0]!, backend.world.members.find(it => it.firstName === 'Elif')!];
  // The request is put straight into the back end's world, and the object returned is the one
  // whose state is read at the end.
  const request = requestReport(backend.world, asker, owner, RISK_REPORT_OF_ANOTHER);
  await logInAt(page, '/report-sharing-approvals', backend, owner);
  await page.getByText('Onayımı Bekleyenler (1)').click();
  await page.getByRole('button', { name: /Deniz/ }).click();
  await readClarification(page);
  await page.getByTestId(/_checkbox_explicitConsentDataAccess$/).click();
  const approve = page.getByRole('button', { name: 'Okudum, Onayladım' });
  await expect(approve).toBeVisible();
  await pressOnAndOn(page, approve, page.getByText('Onayla', { exact: true }), 300);
  await expect(approve).toBeHidden();
  expect(request.state).toBe('waiting');
});

test.describe('a transaction that is pushed to the device', () => {
  test.use({ world: { members: [aMember()], sealActive: true } });

  test('takes no press that was meant for what was there before, but who presses on unhurriedly gets through', async ({
    page,
    backend,
  }) => {
    const { world } = backend;
    await logIn(page, backend);
    const sheet = page.getByRole('dialog', { name: 'Mobil Bildirim Onayı' });
    const approve = sheet.getByText('Onayla', { exact: true });
    const answers = () => world.transactions.map(({ answer }) => answer);

    await hurry(page, 64);
    // `before` holds the answers of earlier rounds; the second round shows that one approval does
    // not carry over to the next transaction.
    for (const before of [[], ['approved']]) {
      pushTransaction(world, world.members[0]!);
      await expect(sheet).toContainText(world.transactions.at(-1)!.referenceCode, { timeout: 30_000 });
      // The clock has stood still since the sheet came, so the three presses fall at 64, 764 and
      // 1464 ms after it, and only the third may be taken.
      await approve.click();
      await hurry(page, 700);
      await approve.click();
      expect(answers()).toEqual([...before, undefined]);
      await approve.click();
      await expect.poll(answers).toEqual([...before, 'approved']);
      await hurry(page, 64);
    }
  });
});
