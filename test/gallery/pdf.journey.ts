/*
 * Checks both ways in which the browser can present a PDF: in a frame, or as a download. Each test
 * pastes the sample document into the gallery's page.
 */
import { readFile } from 'node:fs/promises';

import type { Page } from '@playwright/test';

import { expect, test } from '../journeys/journey';
import { samplePdf } from './samplePdf';

async function showSample(page: Page, pdfViewerEnabled: boolean) {
  const base64 = await samplePdf();
  // This must come before `goto`, because an init script runs only in documents loaded after it
  // was added.
  await page.addInitScript(value => Object.defineProperty(navigator, 'pdfViewerEnabled', { value }), pdfViewerEnabled);
  await page.goto('/?page=Pdf');
  await page.getByPlaceholder('Base64').fill(base64);
  return base64;
}

test('fills the page with a frame, and releases its address with the document', async ({ page }) => {
  await showSample(page, true);
  const frame = page.getByTitle('PDF belgesi');
  expect((await frame.boundingBox())?.height).toBeGreaterThan(650);
  // Read while the frame is still there, as it is needed after the frame has gone.
  const address = (await frame.getAttribute('src'))!;
  const typeAtAddress = () =>
    page.evaluate(
      url =>
        fetch(url).then(
          reply => reply.headers.get('content-type'),
          () => 'released',
        ),
      address,
    );
  expect(await typeAtAddress()).toBe('application/pdf');

  await page.getByPlaceholder('Base64').clear();
  await expect(frame).toBeHidden();
  await expect.poll(typeAtAddress).toBe('released');
});

test('hands the file over where the browser has no viewer', async ({ page }) => {
  const base64 = await showSample(page, false);
  // The wait is set up before the click, or a quick download could be missed. Comparing Base64
  // then covers the whole file.
  const [download] = await Promise.all([page.waitForEvent('download'), page.getByText('Belgeyi Aç').click()]);

  expect(await readFile(await download.path(), 'base64')).toBe(base64);
});
