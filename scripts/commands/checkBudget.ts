/*
 * Holds the application's code to its budgets, for use as a check that fails. One visit tells
 * which files the splash and the first screen load, and their compressed sizes and the share of
 * copied modules are compared with `BUDGETS`.
 */
import { visit, withBrowser } from '../bench/visit';
import { watchStart } from '../bench/watchStart';
import { BUDGETS, compressedSize, copiesIn, isCode, kilobytes, percent } from '../bench/weights';
import { SetupError } from '../buildConfig';
import { buildTestSite, TEST_SITES } from '../testSites';

const SITE = TEST_SITES.application;

export async function run() {
  await buildTestSite('application');
  // A single visit without slowing is enough, since the file lists are used and the times are not.
  const { splashFiles, usableFiles } = await withBrowser(browser => visit(browser, SITE, {}, page => watchStart(page)));
  const weigh = (files: string[]) => compressedSize(SITE, files.filter(isCode));
  const checks = [
    { name: 'the splash needs', size: weigh(splashFiles), budget: BUDGETS.splash, word: kilobytes },
    { name: 'the first screen needs', size: weigh(usableFiles), budget: BUDGETS.firstScreen, word: kilobytes },
    { name: 'copied modules take', size: copiesIn(SITE).share, budget: BUDGETS.copies, word: percent },
  ];
  for (const { name, size, budget, word } of checks) {
    const verdict = `${name} ${word(size)} of ${word(budget)}`;
    // Reaching a budget exactly already fails. The first excess ends the loop, so later checks are
    // not printed.
    if (size >= budget) throw new SetupError(`Too heavy: ${verdict}; "npm run bench" tells what weighs most.`);
    console.log(`ok     ${verdict}`);
  }
}
