/*
 * Follows every path in the link list and gathers what is wrong on the page it opens, for a guest,
 * a person, a company and a newcomer. The paths are split by whether they need a login. The
 * guest's test runs the accessibility check on the open ones and the person's test on the rest, so
 * each path has it once.
 */
import type { Page } from '@playwright/test';

import { AUTH_REQUIRED_PATHS } from '@/navigation/links/linkTables';
import { brokenWordsIn, LINK_PATHS } from '@test/everyPath';

import { barriersOf } from './barriers';
import { expect, test } from './journey';
import { logIn } from './logIn';
import { followLink, openApp } from './openApp';
import { signUp } from './signUpSteps';
import { watchTraffic } from './watchTraffic';

/**
 * Only the part before the first slash is looked up: for `a/b` that is `a`.
 */
const MEMBER_PATHS = LINK_PATHS.filter(path => AUTH_REQUIRED_PATHS.has(path.replace(/\/.*/, '')));
const OPEN_PATHS = LINK_PATHS.filter(path => !MEMBER_PATHS.includes(path));

async function expectSoundPages(page: Page, paths: string[], { withAxe = false } = {}) {
  const settled = watchTraffic(page);
  const faults: string[] = [];
  for (const path of paths) {
    // Going by the dashboard each time keeps one link's page from being taken for the next one's.
    await followLink(page, '/dashboard');
    await followLink(page, `/${path}`);
    await settled();
    await expect(page.getByRole('main').getByText(/\S/).filter({ visible: true }).first(), path).toBeAttached();
    const shown = await page.locator('body').innerText();
    // Faults are gathered and compared at the end, so one run names them all; a page without
    // visible text ends the run at once.
    faults.push(
      ...[...brokenWordsIn(shown), ...(withAxe ? await barriersOf(page) : [])].map(fault => `/${path}: ${fault}`),
    );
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
    backend.world.members.find(member => member.company && member.lacksEmptyLists),
  );
  await expectSoundPages(page, LINK_PATHS);
});

test('every link opens a sound page for somebody who has just signed up, and has nothing', async ({
  page,
  backend,
}) => {
  await signUp(page, backend);
  await expectSoundPages(page, LINK_PATHS);
});
