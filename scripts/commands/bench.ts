import path from 'node:path';

import type { Browser } from '@playwright/test';

import { watchStart, withBrowser, type Start } from '../bench/watchStart';
import { BUDGETS, compressedSize, isCode, kilobytes, weightByOwner } from '../bench/weights';
import { buildForPhones } from '../buildForPhones';
import { buildSite, filesUnder } from '../buildSite';
import { buildTestSite, TEST_SITES } from '../testSites';
import { checkEnvironment } from '../tools';

const SITE = TEST_SITES.application;
const EMPTY_SITE = 'dist/empty';
const STARTS = 5;
const SLOWDOWN = 4;
/** The splash stands for 2500 ms and its overlay 500 ms more, however fast everything else is. */
const FIXED_SPLASH_TIME = 3000;

const median = (values: number[]) => values.sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0;
const seconds = (milliseconds: number) => `${(milliseconds / 1000).toFixed(2)} s`;

function printTable(title: string, rows: string[][]) {
  console.log(`\n${title}`);
  for (const [name = '', value = '', note = ''] of rows) {
    console.log(`  ${name.padEnd(44)}${value.padStart(9)}  ${note}`.trimEnd());
  }
}

async function timeStarts(browser: Browser) {
  const empty: Start[] = [];
  const own: Start[] = [];
  for (let round = 0; round < STARTS; round += 1) {
    empty.push(await watchStart(browser, EMPTY_SITE, { slowdown: SLOWDOWN, becomesUsable: false }));
    own.push(await watchStart(browser, SITE, { slowdown: SLOWDOWN }));
  }
  return { empty, own };
}

function printWeights({ splashFiles, usableFiles }: Start, empty: Start) {
  const code = usableFiles.filter(isCode);
  const weigh = (files: string[]) => kilobytes(compressedSize(SITE, files));
  printTable('First load, compressed', [
    ['an empty application', kilobytes(compressedSize(EMPTY_SITE, empty.splashFiles))],
    ['splash', weigh(splashFiles), `budget ${kilobytes(BUDGETS.splash)}`],
    ['first usable screen', weigh(code), `budget ${kilobytes(BUDGETS.firstScreen)}`],
    ['fonts and pictures beside it', weigh(usableFiles.filter(file => !isCode(file)))],
  ]);
  printTable(
    'What weighs most in it',
    weightByOwner(SITE, code)
      .slice(0, 15)
      .map(([owner, bytes]) => [owner, kilobytes(bytes)]),
  );

  const later = filesUnder(SITE)
    .map(file => `/${path.relative(SITE, file).replaceAll(path.sep, '/')}`)
    .filter(file => isCode(file) && !code.includes(file))
    .map(file => ({ name: path.basename(file).replace(/-\w+\.js$/, ''), bytes: compressedSize(SITE, [file]) }));
  printTable(
    'Later files',
    later.sort((a, b) => b.bytes - a.bytes).map(({ name, bytes }) => [name, kilobytes(bytes)]),
  );
}

function printTimes(own: Start[], empty: Start[]) {
  const emptyAt = median(empty.map(start => start.splashAt));
  const splashAt = median(own.map(start => start.splashAt));
  printTable(`Start, processor slowed ${SLOWDOWN} times, median of ${STARTS}`, [
    ['an empty application draws', seconds(emptyAt)],
    ['the splash is drawn', seconds(splashAt), `${(splashAt / emptyAt).toFixed(1)} times as long`],
    [
      'the first screen can be pressed',
      seconds(median(own.map(start => start.usableAt)) - FIXED_SPLASH_TIME),
      `beside the fixed ${seconds(FIXED_SPLASH_TIME)} of the splash`,
    ],
  ]);
}

export async function run() {
  await buildTestSite('application');
  await buildSite(EMPTY_SITE, { env: checkEnvironment(), entry: './scripts/bench/emptyApplication' });
  const { own, empty } = await withBrowser(timeStarts);
  if (own[0] && empty[0]) printWeights(own[0], empty[0]);
  printTimes(own, empty);

  const bundles = await buildForPhones(['android']);
  printTable(
    'Phones',
    bundles.map(({ platform, bytes }) => [`${platform} bytecode`, kilobytes(bytes)]),
  );
}
