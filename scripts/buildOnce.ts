/*
 * Spares a build whose inputs have not changed. A hash over the settings and the listed sources is
 * compared with the stamp that the last finished build left in .build, and the callback runs when
 * they differ or the folder is gone.
 */
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import path from 'node:path';

/** What any build of the application is made from. */
const INPUTS = [
  'src',
  'public',
  'test/gallery',
  'index.ts',
  'app.config.ts',
  'babel.config.js',
  'metro.config.js',
  'scripts/nativeInterfaces.ts',
  'scripts/planChunks.js',
  'scripts/splitChunks.js',
  'package-lock.json',
];

/**
 * A missing entry gives no files and a plain file gives itself, so a list may mix both with
 * folders.
 */
export function filesUnder(entry: string): string[] {
  if (!existsSync(entry)) return [];
  if (!statSync(entry).isDirectory()) return [entry];
  return readdirSync(entry).flatMap(name => filesUnder(path.join(entry, name)));
}

function fingerprint(settings: unknown[]) {
  const hash = createHash('sha1').update(JSON.stringify(settings));
  for (const file of INPUTS.flatMap(filesUnder)) {
    // Tests are left out, so editing one causes no rebuild. The path is hashed too, so a renamed
    // file does.
    if (!/\.test\.tsx?$/.test(file)) hash.update(file).update(readFileSync(file));
  }
  return hash.digest('hex');
}

/** Fills `folder` anew, unless what stands there was made from the same sources and settings. */
export async function buildOnce(folder: string, settings: unknown[], build: () => Promise<void>) {
  // Only the last part of the folder names the stamp: `dist/native/ios` uses `.build/ios.stamp`.
  // Folders therefore need different last parts.
  const stamp = path.join('.build', `${path.basename(folder)}.stamp`);
  const wanted = fingerprint(settings);
  if (existsSync(folder) && existsSync(stamp) && readFileSync(stamp, 'utf8') === wanted) return;

  console.log(`Building ${folder}…`);
  // Removed before the build, so that one which fails midway leaves no stamp and the next call
  // starts anew.
  rmSync(stamp, { force: true });
  await build();
  mkdirSync('.build', { recursive: true });
  writeFileSync(stamp, wanted);
}
