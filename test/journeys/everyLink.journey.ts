import type { Page } from '@playwright/test';

import { AUTH_REQUIRED_PATHS, LINKING_SCREENS } from '@/navigation/links/linkTables';

import { barriersOf } from './barriers';
import { expect, test } from './journey';
import { logIn } from './logIn';
import { followLink, openApp } from './openApp';
import { watchTraffic } from './watchTraffic';

const PATHS = Object.keys(LINKING_SCREENS).map(pattern => pattern.replace(/\/:\w+\?$/, '').replace(/:\w+$/, '1'));
const MEMBER_PATHS = PATHS.filter(path => AUTH_REQUIRED_PATHS.has(path.replace(/\/.*/, '')));
const OPEN_PATHS = PATHS.filter(path => !MEMBER_PATHS.includes(path));

const BROKEN = /Sayfa yüklenemedi|\b(undefined|null|NaN)\b|Invalid Date|\[object |\{\{/g;
/** Words joined by points, which are no part of an address. */
const RAW_KEY = /(?<![\w@./-])(?!www\.)[a-z]{3,}(\.[a-z_\d]{2,})+(?![\w@-]|\.\w)(?<!\.(example|com|tr))/g;

async function expectSoundPages(page: Page, paths: string[], { withAxe = false } = {}) {
  const settled = watchTraffic(page);
  const faults: string[] = [];
  for (const path of paths) {
    await followLink(page, '/dashboard');
    await followLink(page, `/${path}`);
    await settled();
    await expect(page.getByRole('main').getByText(/\S/).filter({ visible: true }).first(), path).toBeAttached();
    const shown = await page.locator('body').innerText();
    const found = [...(shown.match(BROKEN) ?? []), ...(shown.match(RAW_KEY) ?? [])];
    faults.push(...[...found, ...(withAxe ? await barriersOf(page) : [])].map(fault => `/${path}: ${fault}`));
  }
  expect(faults).toEqual([]);
}

test.slow();

test('every link opens a sound page for a guest', async ({ page }) => {
  await openApp(page);
  await expectSoundPages(page, MEMBER_PATHS);
  await expectSoundPages(page, OPEN_PATHS, { withAxe: true });
});

test('every link opens a sound page for a person', async ({ page, backend }) => {
  await logIn(page, backend);
  await expectSoundPages(page, OPEN_PATHS);
  await expectSoundPages(page, MEMBER_PATHS, { withAxe: true });
});

test('every link opens a sound page for a company', async ({ page, backend }) => {
  await logIn(
    page,
    backend,
    backend.world.members.find(member => member.company),
  );
  await expectSoundPages(page, PATHS);
});
