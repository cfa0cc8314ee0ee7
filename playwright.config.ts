import { defineConfig } from '@playwright/test';

import { PHONE_SYSTEMS } from './scripts/buildForPhones';
import { browserLaunchOptions } from './scripts/findBrowser';
import type { JourneyOptions } from './test/journeys/journey';
import type { PhoneOptions } from './test/phones/phoneTest';

export default defineConfig<JourneyOptions & PhoneOptions>({
  fullyParallel: true,
  // A journey spends much of its time waiting, so half the cores, the default, would leave many idle.
  workers: '75%',
  forbidOnly: Boolean(process.env.CI),
  timeout: 90_000,
  expect: { timeout: 15_000 },
  reporter: [['dot'], ['json', { outputFile: '.build/journeys.json' }]],
  use: {
    viewport: { width: 390, height: 812 },
    locale: 'tr-TR',
    timezoneId: 'Europe/Istanbul',
    actionTimeout: 20_000,
    screenshot: 'only-on-failure',
    // Nothing is retried by itself, so that an unsteady test shows: `--retries=1` records a failing one.
    trace: { mode: 'on-first-retry', screenshots: false },
    launchOptions: browserLaunchOptions(),
  },
  // Each site is built, where it is out of date, only when one of its tests is about to run.
  projects: [
    { name: 'build application', testDir: 'test', testMatch: 'buildSite.setup.ts', use: { site: 'application' } },
    { name: 'build gallery', testDir: 'test', testMatch: 'buildSite.setup.ts', use: { site: 'gallery' } },
    {
      name: 'application',
      testDir: 'test/journeys',
      testMatch: '*.journey.ts',
      dependencies: ['build application'],
      // Movement is the gallery's to test; here it would only be waited for.
      use: { contextOptions: { reducedMotion: 'reduce' } },
    },
    {
      name: 'gallery',
      testDir: 'test/gallery',
      testMatch: '*.journey.ts',
      dependencies: ['build gallery'],
      use: { site: 'gallery' },
    },
    ...PHONE_SYSTEMS.flatMap(system => [
      { name: `build ${system}`, testDir: 'test/phones', testMatch: 'buildPhone.setup.ts', use: { system } },
      {
        name: system,
        testDir: 'test/phones',
        testMatch: '*.journey.ts',
        dependencies: [`build ${system}`],
        use: { system },
      },
    ]),
  ],
});
