import { existsSync, mkdirSync, readFileSync, rmSync } from 'node:fs';

import { buildForPhone, PHONE_SYSTEMS } from '../buildForPhones';
import { browserLaunchOptions } from '../findBrowser';
import { buildTestSite } from '../testSites';
import { checkEnvironment, OFFLINE, runTool } from '../tools';

interface Tally {
  passed: number;
  failed: number;
}

interface Check {
  name: string;
  command: [string, ...string[]];
  /** Test runners write a report of their own; every other check counts as one. */
  report?: { file: string; tally: (text: string) => Tally };
}

const STATIC_CHECKS: Check[] = [
  { name: 'format', command: ['oxfmt', '--check'] },
  { name: 'lint', command: ['oxlint', '--type-aware'] },
  { name: 'types for phones', command: ['tsc'] },
  { name: 'types for browsers', command: ['tsc', '-p', 'tsconfig.web.json'] },
  { name: 'dead code', command: ['knip'] },
];

const SCREEN_TESTS: Check = {
  name: 'unit and screen tests',
  command: ['jest', '--json', '--outputFile', '.build/jest.json'],
  report: {
    file: '.build/jest.json',
    tally(text) {
      const report: Record<'numPassedTests' | 'numFailedTests' | 'numRuntimeErrorTestSuites', number> =
        JSON.parse(text);
      return { passed: report.numPassedTests, failed: report.numFailedTests + report.numRuntimeErrorTestSuites };
    },
  },
};

const JOURNEYS: Check = {
  name: 'journeys in a browser and on phones',
  command: ['playwright', 'test'],
  report: {
    file: '.build/journeys.json',
    tally(text) {
      const { stats }: { stats: Record<'expected' | 'unexpected', number> } = JSON.parse(text);
      return { passed: stats.expected, failed: stats.unexpected };
    },
  },
};

async function runCheck({ name, command: [tool, ...args], report }: Check): Promise<Tally> {
  if (report) rmSync(report.file, { force: true });
  const startedAt = Date.now();
  const { ok, output } = await runTool(tool, args, { env: { ...checkEnvironment(), ...OFFLINE } });
  if (!ok) console.log(output);
  console.log(`${ok ? 'ok    ' : 'FAILED'} ${name} (${Math.round((Date.now() - startedAt) / 1000)} s)`);

  const { passed, failed } =
    report && existsSync(report.file)
      ? report.tally(readFileSync(report.file, 'utf8'))
      : { passed: Number(ok), failed: 0 };
  // A runner that breaks down reports no failed test.
  return { passed, failed: ok ? failed : Math.max(failed, 1) };
}

async function buildOthers() {
  await buildTestSite('gallery');
  for (const system of PHONE_SYSTEMS) await buildForPhone(system);
}

/**
 * Only a head start: the journeys build what is missing, and tell why it cannot be built. Shaking the application's tree
 * is minutes of work for a single core; the others take all cores, and so go one after the other.
 */
const buildAhead = () => Promise.allSettled([buildTestSite('application'), buildOthers()]);

export async function run() {
  // A missing browser is told now, not after minutes of other checks.
  browserLaunchOptions();
  mkdirSync('.build', { recursive: true });

  const builds = buildAhead();
  const tallies = await Promise.all(STATIC_CHECKS.map(runCheck));
  tallies.push(await runCheck(SCREEN_TESTS));
  await builds;
  tallies.push(await runCheck(JOURNEYS));

  const sum = (key: 'passed' | 'failed') => tallies.reduce((total, tally) => total + tally[key], 0);
  console.log(`${sum('passed')} passed, ${sum('failed')} failed`);
  process.exitCode = sum('failed') === 0 ? 0 : 1;
}
