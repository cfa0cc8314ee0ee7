/*
 * Bundles the application for the tested phone system, without a time limit.
 */
import { buildForPhone } from '../../scripts/buildForPhones';
import { test } from './phoneTest';

test('the application is bundled', async ({ system }) => {
  test.setTimeout(0);
  await buildForPhone(system);
});
