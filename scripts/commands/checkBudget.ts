import { watchStart, withBrowser } from '../bench/watchStart';
import { BUDGETS, compressedSize, isCode, kilobytes } from '../bench/weights';
import { SetupError } from '../buildConfig';
import { buildTestSite, TEST_SITES } from '../testSites';

const SITE = TEST_SITES.application;

export async function run() {
  await buildTestSite('application');
  const { splashFiles, usableFiles } = await withBrowser(browser => watchStart(browser, SITE));
  const loads = [
    { name: 'the splash', files: splashFiles, budget: BUDGETS.splash },
    { name: 'the first screen', files: usableFiles.filter(isCode), budget: BUDGETS.firstScreen },
  ];
  for (const { name, files, budget } of loads) {
    const size = compressedSize(SITE, files);
    const verdict = `${name} needs ${kilobytes(size)} of its ${kilobytes(budget)}`;
    if (size >= budget) throw new SetupError(`Too heavy: ${verdict}; "npm run bench" tells what weighs most.`);
    console.log(`ok     ${verdict}`);
  }
}
