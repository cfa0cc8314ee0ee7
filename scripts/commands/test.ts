import { mkdirSync } from 'node:fs';

import { buildForPhone, PHONE_SYSTEMS } from '../buildForPhones';
import { closeWith, runCheck, runQuickChecks, type Check } from '../checks';
import { browserLaunchOptions } from '../findBrowser';
import { buildTestSite } from '../testSites';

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
  const tallies = await runQuickChecks();
  tallies.push(await runCheck(SCREEN_TESTS));
  await builds;
  tallies.push(await runCheck(JOURNEYS));
  closeWith(tallies);
}
