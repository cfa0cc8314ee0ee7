/*
 * Finds the executable that the browser tests start. The candidates are tried in a fixed order,
 * and a later one, an installation above all, is reached only when those before it gave nothing.
 */
import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import path from 'node:path';

import { SetupError } from './buildConfig';

/** Chromium without its windows, tabs and extensions: far less work for each test. */
const HEADLESS_SHELL = 'chromium-headless-shell';
const FULL_BROWSERS = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
const USUAL_PLACES = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
  'C:\\Program Files\\Google\\Chrome\\Application\\chrome.exe',
];

function onPath(name: string) {
  const folders = (process.env.PATH ?? '').split(path.delimiter);
  return folders.map(folder => path.join(folder, name)).find(existsSync);
}

/**
 * Needs root and apt-get; `getuid` does not exist on Windows, so it ends there at once. Success is
 * judged by whether the program is on the PATH afterwards, not by the exit status.
 */
function install(name: string) {
  if (process.getuid?.() !== 0 || !existsSync('/usr/bin/apt-get')) return undefined;
  console.log(`Installing ${name}…`);
  const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive' };
  spawnSync(`apt-get update -qq; apt-get install -y -qq ${name}`, { shell: true, stdio: 'ignore', env });
  return onPath(name);
}

/**
 * `find` turns a path that does not exist into undefined, which lets `??` move on. A wrong
 * CHROME_PATH is thus passed over without an error.
 */
const findBrowser = () =>
  [process.env.CHROME_PATH ?? ''].find(existsSync) ??
  onPath(HEADLESS_SHELL) ??
  install(HEADLESS_SHELL) ??
  FULL_BROWSERS.map(onPath).find(Boolean) ??
  USUAL_PLACES.find(existsSync) ??
  install('chromium');

export function browserLaunchOptions() {
  const executablePath = findBrowser();
  if (!executablePath)
    throw new SetupError('No browser was found: install Chromium or Chrome, or name one in CHROME_PATH.');
  // Every worker asks again, and none should repeat an installation that has failed.
  process.env.CHROME_PATH = executablePath;
  return { executablePath, args: ['--disable-gpu', '--disable-quic'] };
}
