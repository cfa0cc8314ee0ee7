/*
 * Checks that the score chart answers to three kinds of input and that sharing yields a PDF. The
 * report's six scores all differ, so the bubble's text tells which month is chosen.
 */
import { readFile } from 'node:fs/promises';

import { aMember } from '@backend/world/members';
import { aReport } from '@backend/world/reports';

import { expect, test } from './journey';
import { logInAt } from './logIn';

const report = aReport({ createdAt: new Date(2020, 5, 15), scores: [1401, 1402, 1403, 1404, 1405, 1562] });
const member = aMember({ reports: [report] });

test.use({ world: { members: [member] }, hasTouch: true });

test('a member reads the trend by finger, mouse and keyboard, and takes the PDF', async ({ page, backend }) => {
  await logInAt(page, `/credit-score?referenceNo=${report.referenceNo}`, backend, member);
  // Matches 1401 to 1405, but not the newest score, 1562.
  const bubble = page.getByText(/^140\d$/);
  await expect(bubble).toHaveText('1401');

  await page.getByText('Şubat').tap();
  await expect(bubble).toHaveText('1402');
  await page.getByText('Mart').click();
  await expect(bubble).toHaveText('1403');
  // Tab goes on from the month just clicked, March, to April.
  await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');
  await expect(bubble).toHaveText('1404');
  await page.keyboard.press('Space');
  await expect(bubble).toBeHidden();

  const downloaded = page.waitForEvent('download');
  await page.getByTestId('CreditScoreDetail_share_button').click();
  const download = await downloaded;
  expect(download.suggestedFilename()).toBe('Veltora Kredi Notu.pdf');
  // Reading as latin1 turns each byte into one character, so the binary file can be matched as
  // text from its first bytes to its last.
  expect(await readFile(await download.path(), 'latin1')).toMatch(/^%PDF-[^]+%%EOF\n$/);
});
