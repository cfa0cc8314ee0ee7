import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import path from 'node:path';

import { SetupError } from './buildConfig';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
const USUAL_PLACES = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
  'C:\\Program Files\\Google\\Chrome\\Application\\chrome.exe',
];

function installedBrowser() {
  const folders = (process.env.PATH ?? '').split(path.delimiter);
  const onPath = NAMES.flatMap(name => folders.map(folder => path.join(folder, name)));
  return [process.env.CHROME_PATH ?? '', ...onPath, ...USUAL_PLACES].find(existsSync);
}

function installChromium() {
  if (process.getuid?.() !== 0 || !existsSync('/usr/bin/apt-get')) return undefined;
  console.log('Installing Chromium…');
  const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive' };
  spawnSync('apt-get update -qq; apt-get install -y -qq chromium', { shell: true, stdio: 'ignore', env });
  return installedBrowser();
}

export function browserLaunchOptions() {
  const executablePath = installedBrowser() ?? installChromium();
  if (!executablePath)
    throw new SetupError('No browser was found: install Chromium or Chrome, or name one in CHROME_PATH.');
  return { executablePath, args: ['--disable-gpu', '--disable-quic'] };
}
