import { spawn } from 'node:child_process';
import path from 'node:path';

import { readEnvFile } from './buildConfig';

export type Environment = Record<string, string | undefined>;

/** The environment over `.env`, over the example's values for this machine. */
export const localEnvironment = (): Environment => ({
  ...readEnvFile('.env.example'),
  ...readEnvFile('.env'),
  ...process.env,
});

/** The example's values over everything, so that a developer's own settings never change what the checks see. */
export const checkEnvironment = (): Environment => ({ ...process.env, ...readEnvFile('.env.example') });

export const OFFLINE = { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };

interface ToolOptions {
  env?: Environment;
  /** Shows the output as it comes and hands over the keyboard, instead of collecting the output. */
  attached?: boolean;
}

/** Compilers and test runners make much short-lived garbage, which Node's default room collects far too often. */
const ROOMY_HEAP = '--max-semi-space-size=64';

/** Runs a command of an installed package. */
export function runTool(command: string, args: string[], { env = process.env, attached = false }: ToolOptions = {}) {
  const PATH = `${path.resolve('node_modules/.bin')}${path.delimiter}${process.env.PATH}`;
  const NODE_OPTIONS = `${ROOMY_HEAP} ${env.NODE_OPTIONS ?? ''}`;
  const child = spawn(command, args, {
    // Expo would read `.env` a second time, over the keys that were left out on purpose.
    env: { ...env, PATH, NODE_OPTIONS, EXPO_NO_DOTENV: '1' } as unknown as NodeJS.ProcessEnv,
    stdio: attached ? 'inherit' : ['ignore', 'pipe', 'pipe'],
    shell: process.platform === 'win32',
  });
  let output = '';
  child.stdout?.on('data', chunk => (output += chunk));
  child.stderr?.on('data', chunk => (output += chunk));
  return new Promise<{ ok: boolean; output: string }>((resolve, reject) => {
    child.on('error', reject).on('close', code => resolve({ ok: code === 0, output }));
  });
}
