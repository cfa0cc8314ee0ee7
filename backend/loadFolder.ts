import { readdirSync } from 'node:fs';
import path from 'node:path';

/** Loads every module under a folder of the back end, so that no list of them has to be kept. */
export function loadFolder(name: string) {
  const folder = path.join(__dirname, name);
  return readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter(file => /(?<!\.test)\.ts$/.test(file))
    .sort()
    .map(file => ({ file, exports: require(path.join(folder, file)) as Record<string, unknown> }));
}
