/*
 * Builds the site into dist/web, where variables of the shell win over .env.
 */
import { readEnvFile } from '../buildConfig';
import { buildSite } from '../buildSite';

export async function run() {
  await buildSite('dist/web', { env: { ...readEnvFile('.env'), ...process.env } });
  console.log('The browser application is in dist/web. Serve index.html for every path that is not a file.');
}
