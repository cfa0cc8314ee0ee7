/*
 * Measures how heavy and how quick the browser application is, beside an application with an empty
 * entry, and prints the results as tables. `run` has both sites built first, then visits them in a
 * browser: the starts give file lists and times, the walks give the times of presses. The print
 * functions turn these records into rows for `printTable`, with `median` reducing repeated runs to
 * one figure. No budget or goal is enforced here; they are printed as notes.
 */
import path from 'node:path';

import type { Browser } from '@playwright/test';

import { visit, withBrowser } from '../bench/visit';
import { walkMainRoad, type Walk } from '../bench/walkMainRoad';
import { watchStart, type Start } from '../bench/watchStart';
import { BUDGETS, compressedSize, copiesIn, isCode, kilobytes, percent, weightByOwner } from '../bench/weights';
import { compileForPhone } from '../buildForPhones';
import { filesUnder } from '../buildOnce';
import { buildSite } from '../buildSite';
import { buildTestSite, TEST_SITES } from '../testSites';
import { checkEnvironment } from '../tools';

const SITE = TEST_SITES.application;
const EMPTY_SITE = 'dist/empty';
/**
 * Odd numbers of rounds, so that the median is the value of a real run in the middle.
 */
const STARTS = 5;
const WALKS = 3;
const SLOWED = { slowdown: 4 };
const SLOWED_AND_FAR = { ...SLOWED, roundTrip: 150 };
/** In milliseconds. They depend on the machine, so no check holds them. */
const GOALS = { press: 100, codeToScore: 2500 };
/** The splash stands for 2500 ms and its overlay 500 ms more, however fast everything else is. */
const FIXED_SPLASH_TIME = 3000;

/**
 * Sorts the given array in place, so callers pass a fresh one from `map`. [900, 700, 800] gives
 * 800, an even count gives the upper of the two middle values, and no values give 0.
 */
const median = (values: number[]) => values.sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0;
const seconds = (milliseconds: number) => `${(milliseconds / 1000).toFixed(2)} s`;

function printTable(title: string, rows: string[][]) {
  console.log(`\n${title}`);
  for (const [name = '', value = '', note = ''] of rows) {
    console.log(`  ${name.padEnd(44)}${value.padStart(9)}  ${note}`.trimEnd());
  }
}

/**
 * The two sites take turns, so that a machine growing slower during the rounds affects both
 * medians alike.
 */
async function timeStarts(browser: Browser) {
  const empty: Start[] = [];
  const own: Start[] = [];
  for (let round = 0; round < STARTS; round += 1) {
    empty.push(await visit(browser, EMPTY_SITE, SLOWED, page => watchStart(page, 'splash')));
    own.push(await visit(browser, SITE, SLOWED, page => watchStart(page)));
  }
  return { empty, own };
}

async function timeWalks(browser: Browser) {
  const walks: Walk[] = [];
  while (walks.length < WALKS) walks.push(await visit(browser, SITE, SLOWED_AND_FAR, walkMainRoad));
  return walks;
}

function printWeights({ splashFiles, usableFiles, sent, immutableFiles }: Start, empty: Start) {
  const code = usableFiles.filter(isCode);
  const weigh = (files: string[]) => kilobytes(compressedSize(SITE, files));
  // A code file without an entry in `sent` adds 0 bytes to this sum.
  const sentCode = kilobytes(code.reduce((sum, file) => sum + (sent.get(file) ?? 0), 0));
  const immutableCount = code.filter(file => immutableFiles.has(file)).length;
  printTable('First load, compressed', [
    ['an empty application', kilobytes(compressedSize(EMPTY_SITE, empty.splashFiles))],
    ['splash', weigh(splashFiles), `budget ${kilobytes(BUDGETS.splash)}`],
    ['first usable screen', weigh(code), `budget ${kilobytes(BUDGETS.firstScreen)}`],
    ['as the server sends it', sentCode, `${immutableCount} of ${code.length} files immutable`],
    ['fonts and pictures beside it', weigh(usableFiles.filter(file => !isCode(file)))],
  ]);
  printTable(
    'What weighs most in it',
    weightByOwner(SITE, code)
      .slice(0, 15)
      .map(([owner, bytes]) => [owner, kilobytes(bytes)]),
  );
}

function printLaterFiles({ usableFiles }: Start) {
  // Paths on disk are rewritten to the form `/folder/file.js`, because they are compared with
  // `usableFiles` as text. The shown name loses its last hyphen and what follows: `chart-3f2a.js`
  // becomes `chart`.
  const later = filesUnder(SITE)
    .map(file => `/${path.relative(SITE, file).replaceAll(path.sep, '/')}`)
    .filter(file => isCode(file) && !usableFiles.includes(file))
    .map(file => ({ name: path.basename(file).replace(/-\w+\.js$/, ''), bytes: compressedSize(SITE, [file]) }));
  const heaviest = later.sort((a, b) => b.bytes - a.bytes).slice(0, 10);
  const { count, bytes, share } = copiesIn(SITE);
  printTable(
    `The heaviest of ${later.length} later files`,
    heaviest.map(file => [file.name, kilobytes(file.bytes)]),
  );
  printTable('All code, not compressed', [
    [`${count} copies of modules, ${kilobytes(bytes)}`, percent(share), `budget ${percent(BUDGETS.copies)}`],
  ]);
}

/**
 * The splash is also given as a ratio to the empty application, so 1200 ms against 800 ms reads
 * 1.5 times as long. The fixed splash time is taken off the median of `usableAt`: 4200 ms shows as
 * 1.20 s.
 */
function printTimes(own: Start[], empty: Start[]) {
  const emptyAt = median(empty.map(start => start.splashAt));
  const splashAt = median(own.map(start => start.splashAt));
  printTable(`Start, processor slowed ${SLOWED.slowdown} times, median of ${STARTS}`, [
    ['an empty application draws', seconds(emptyAt)],
    ['the splash is drawn', seconds(splashAt), `${(splashAt / emptyAt).toFixed(1)} times as long`],
    [
      'the first screen can be pressed',
      seconds(median(own.map(start => start.usableAt)) - FIXED_SPLASH_TIME),
      `beside the fixed ${seconds(FIXED_SPLASH_TIME)} of the splash`,
    ],
  ]);
}

function printWalks(walks: Walk[]) {
  const { slowdown, roundTrip } = SLOWED_AND_FAR;
  // Names and their order come from the first walk. A press that another walk lacks counts as 0
  // ms, and without walks there are no rows.
  const presses = [...(walks[0]?.presses.keys() ?? [])].map(name => {
    const time = median(walks.map(walk => walk.presses.get(name) ?? 0));
    return [name, `${time} ms`, time > GOALS.press ? `over the goal of ${GOALS.press} ms` : ''];
  });
  const codeToScore = median(walks.map(walk => walk.codeToScore));
  printTable(
    `Press to next paint on the main road, processor slowed ${slowdown} times, round trip ${roundTrip} ms, median of ${WALKS}`,
    [...presses, ['SMS code to the score on screen', seconds(codeToScore), `goal ${seconds(GOALS.codeToScore)}`]],
  );
}

export async function run() {
  await buildTestSite('application');
  await buildSite(EMPTY_SITE, { env: checkEnvironment(), entry: './scripts/bench/emptyApplication' });
  const { own, empty } = await withBrowser(timeStarts);
  // The file tables describe the first start of each site, while the times below use the starts of
  // all rounds.
  if (own[0] && empty[0]) {
    printWeights(own[0], empty[0]);
    printLaterFiles(own[0]);
  }
  printTimes(own, empty);
  printWalks(await withBrowser(timeWalks));

  // Compiled after the timed visits have ended, so that it takes no processor time from them.
  printTable('Phones', [['android bytecode', kilobytes(await compileForPhone('android'))]]);
}
