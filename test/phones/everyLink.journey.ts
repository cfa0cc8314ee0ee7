/*
 * Opens each known link in one logged-in phone and gathers the faults, so that a single run names
 * all the bad pages.
 */
import { brokenWordsIn, LINK_PATHS } from '@test/everyPath';

import { logIn } from './logIn';
import { expect, test } from './phoneTest';

test.slow();

test('every link opens a sound page, whose controls all have a name', async ({ phone }) => {
  await logIn(phone);
  const faults: string[] = [];
  for (const path of LINK_PATHS) {
    // Each link starts from the same page, not from what the previous one left.
    await phone.open('dashboard');
    await phone.open(path);
    const text = phone.read();
    const found = text ? brokenWordsIn(text) : ['an empty page'];
    faults.push(...found.map(fault => `${path}: ${fault}`));
    faults.push(...phone.unnamed().map(control => `${path}: a screen reader has no words for ${control}`));
  }
  expect(faults).toEqual([]);
});
