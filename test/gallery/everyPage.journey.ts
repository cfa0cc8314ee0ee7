/*
 * Opens each page found in the gallery's folder and waits for a visible text or drawing in it. The
 * name is passed along so that a failure tells which page stayed blank.
 */
import { readdirSync } from 'node:fs';
import path from 'node:path';

import { expect, test } from '../journeys/journey';

const PAGES = readdirSync(path.join(__dirname, 'pages')).map(file => path.parse(file).name);

test('every page of the gallery draws', async ({ page }) => {
  for (const name of PAGES) {
    await page.goto(`/?page=${name}`);
    await expect(page.locator('#root').getByText(/\S/).or(page.locator('#root svg')).first(), name).toBeVisible();
  }
});
