/*
 * Starts the local back end, then Expo for a browser or a phone, and exits with Expo's outcome.
 * The configuration is read before the back end starts, so a missing or malformed key stops the
 * command early.
 */
import { spawn } from 'node:child_process';

import { printMembers, startForTerminal } from '../../backend/terminal';
import { readBuildConfig, SetupError, withAddress } from '../buildConfig';
import { localEnvironment, OFFLINE, runTool } from '../tools';

/**
 * An error status still counts as an answer: `fetch` rejects when the connection fails or 5
 * seconds pass.
 */
async function assertReachable(address: string) {
  try {
    await fetch(address, { signal: AbortSignal.timeout(5000) });
  } catch {
    throw new SetupError(
      `The back end at ${address} does not answer: start it, or empty API_URL to use the local one.`,
    );
  }
}

/** Lets the emulator or the phone on the cable reach this machine's back end under the same address. */
function forwardToAndroid(port: string) {
  // `wait-for-device` holds the command back until a device is there, so this may run before the
  // emulator is up. The process is killed at the end in case it still waits.
  const adb = spawn('adb', ['wait-for-device', 'reverse', `tcp:${port}`, `tcp:${port}`], { stdio: 'ignore' });
  adb.on('error', () => console.log(`adb is not on the PATH: run "adb reverse tcp:${port} tcp:${port}" yourself.`));
  return adb;
}

export async function run([target = 'web', ...args]: string[]) {
  const local = localEnvironment();
  Object.assign(process.env, local);
  const { API_URL } = readBuildConfig(local);
  if (API_URL) await assertReachable(API_URL);

  const backend = await startForTerminal();
  printMembers(backend);
  // Fills empty addresses only, so an API_URL that was set and answered above stays in use.
  const env = withAddress(local, backend.address);
  const adb = target === 'android' ? forwardToAndroid(new URL(backend.address).port) : undefined;
  const { ok } =
    target === 'web'
      ? await runTool('expo', ['start', '--web', ...args], { env: { ...env, ...OFFLINE }, attached: true })
      : await runTool('expo', [`run:${target}`, ...args], { env, attached: true });
  adb?.kill();
  process.exit(ok ? 0 : 1);
}
