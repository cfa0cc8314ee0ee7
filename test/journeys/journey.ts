import { test as base, expect, type Page } from '@playwright/test';

import { startBackend, type Backend, type BackendOptions } from '@backend/startBackend';

import { TEST_SITES, type TestSite } from '../../scripts/testSites';

export interface JourneyOptions {
  site: TestSite;
  /** What this journey's back end starts with: `test.use({ world: { members: [aMember()] } })`. */
  world: BackendOptions;
}

/** Members look before they press: at each press the page's clock moves on, by a second unless `hurry` says otherwise. */
export function lookBeforePressing() {
  let pause = 1000;
  const look = (event: Event) => {
    if (event instanceof KeyboardEvent && event.key !== ' ' && event.key !== 'Enter') return;
    const now = performance.now.bind(performance);
    const skipped = pause;
    performance.now = () => now() + skipped;
  };
  addEventListener('pointerdown', look, true);
  addEventListener('keydown', look, true);
  addEventListener('hurry', event => {
    const now = performance.now();
    performance.now = () => now;
    pause = (event as CustomEvent<number>).detail;
  });
}

/** From now on only presses move the page's clock, each by so many milliseconds. */
export const hurry = (page: Page, pause: number) =>
  page.evaluate(detail => dispatchEvent(new CustomEvent('hurry', { detail })), pause);

/** A browser test with a back end of its own. It fails when the page throws, whatever else it shows. */
export const test = base.extend<JourneyOptions & { backend: Backend }>({
  site: ['application', { option: true }],
  world: [{}, { option: true }],
  backend: async ({ site, world }, provide) => {
    const { announce: _, ...data } = world;
    // An option is shared by the journeys of a file, and a back end changes what it starts with.
    const backend = await startBackend({ ...world, ...structuredClone(data), site: TEST_SITES[site] });
    await provide(backend);
    await backend.stop();
  },
  baseURL: ({ backend }, provide) => provide(backend.address),
  page: async ({ page }, provide) => {
    await page.addInitScript(lookBeforePressing);
    const errors: Error[] = [];
    page.on('pageerror', error => errors.push(error));
    await provide(page);
    expect(errors).toEqual([]);
  },
});

export { expect };
