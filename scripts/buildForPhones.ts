import { statSync } from 'node:fs';

import { SetupError, withAddress } from './buildConfig';
import { filesUnder } from './buildSite';
import { checkEnvironment, OFFLINE, runTool } from './tools';

const FOLDER = 'dist/native';

export const phoneEnvironment = () => ({ ...withAddress(checkEnvironment(), 'https://veltora.example'), ...OFFLINE });

/** Bundles the application as the stores would get it, and tells the size of each platform's bytecode. */
export async function buildForPhones(platforms: ('android' | 'ios')[]) {
  const args = ['export', ...platforms.flatMap(platform => ['--platform', platform]), '--output-dir', FOLDER];
  const { ok, output } = await runTool('expo', args, { env: phoneEnvironment() });
  if (!ok) throw new SetupError(`${output}\nThe bundles for ${platforms.join(' and ')} could not be built.`);
  return platforms.map(platform => ({
    platform,
    bytes: filesUnder(`${FOLDER}/_expo/static/js/${platform}`).reduce((sum, file) => sum + statSync(file).size, 0),
  }));
}
