/*
 * Builds the fixture's site as a test; zero lifts the time limit.
 */
import { buildTestSite } from '../scripts/testSites';
import { test } from './journeys/journey';

test('the site builds', async ({ site }) => {
  test.setTimeout(0);
  await buildTestSite(site);
});
