import { buildSite } from './buildSite';
import { checkEnvironment } from './tools';

/** What the browser tests open: the application, and the design system's gallery. */
export const TEST_SITES = { application: 'dist/test', gallery: 'dist/gallery' } as const;

export type TestSite = keyof typeof TEST_SITES;

export function buildTestSite(site: TestSite) {
  const env = checkEnvironment();
  return buildSite(
    TEST_SITES[site],
    site === 'gallery' ? { env, entry: './test/gallery/entry', isDraft: true } : { env, sourceMaps: true },
  );
}
