import { test as base, expect } from '@playwright/test';

import { startBackend, type Backend, type BackendOptions } from '@backend/startBackend';

import { TEST_SITES, type TestSite } from '../../scripts/testSites';

export interface JourneyOptions {
  site: TestSite;
  /** What this journey's back end starts with: `test.use({ world: { members: [aMember()] } })`. */
  world: BackendOptions;
}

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
    const errors: Error[] = [];
    page.on('pageerror', error => errors.push(error));
    await provide(page);
    expect(errors).toEqual([]);
  },
});

export { expect };
