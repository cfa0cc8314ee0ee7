import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';

import { readBuildConfig, SetupError } from './buildConfig';
import { OFFLINE, runTool, type Environment } from './tools';

const INPUTS = [
  'src',
  'public',
  'test/gallery',
  'index.ts',
  'app.config.ts',
  'babel.config.js',
  'metro.config.js',
  'scripts/planChunks.js',
  'scripts/splitChunks.js',
  'package-lock.json',
];
const TREE_SHAKING = { EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1', EXPO_UNSTABLE_TREE_SHAKING: '1' };

export interface SiteOptions {
  env: Environment;
  /** Another module to start from than the application's own entry. */
  entry?: string;
  sourceMaps?: boolean;
  /** Leaves out what only makes the site smaller, which is most of a build's work. */
  isDraft?: boolean;
}

export function filesUnder(entry: string): string[] {
  if (!existsSync(entry)) return [];
  if (!statSync(entry).isDirectory()) return [entry];
  return readdirSync(entry).flatMap(name => filesUnder(path.join(entry, name)));
}

function fingerprint({ env, entry, sourceMaps, isDraft }: SiteOptions) {
  const hash = createHash('sha1').update(JSON.stringify([readBuildConfig(env), entry, sourceMaps, isDraft]));
  for (const file of INPUTS.flatMap(filesUnder)) {
    if (!/\.test\.tsx?$/.test(file)) hash.update(file).update(readFileSync(file));
  }
  return hash.digest('hex');
}

/** Leaves each text file beside its two packed forms, for a server that sends them as they are. */
async function precompress(folder: string) {
  const pack = async (file: string) => {
    const bytes = readFileSync(file);
    const params = { [constants.BROTLI_PARAM_QUALITY]: 10 };
    writeFileSync(`${file}.br`, await promisify(brotliCompress)(bytes, { params }));
    writeFileSync(`${file}.gz`, await promisify(gzip)(bytes, { level: 9 }));
  };
  await Promise.all(
    filesUnder(folder)
      .filter(file => /\.(html|js|svg|wasm)$/.test(file))
      .map(pack),
  );
}

/** Writes the browser application to `folder`, unless it stands there already, built from the same sources and keys. */
export async function buildSite(folder: string, options: SiteOptions) {
  const stamp = path.join('.build', `${path.basename(folder)}.stamp`);
  const wanted = fingerprint(options);
  if (existsSync(path.join(folder, 'index.html')) && existsSync(stamp) && readFileSync(stamp, 'utf8') === wanted)
    return;

  console.log(`Building ${folder}…`);
  rmSync(stamp, { force: true });
  const { env, entry, sourceMaps, isDraft } = options;
  const flags = [...(sourceMaps ? ['--source-maps'] : []), ...(isDraft ? ['--no-minify'] : [])];
  const { ok, output } = await runTool('expo', ['export', '--platform', 'web', '--output-dir', folder, ...flags], {
    env: { ...env, ...OFFLINE, ...(!isDraft && TREE_SHAKING), VELTORA_ENTRY: entry },
  });
  if (!ok) throw new SetupError(`${output}\nThe browser application could not be built.`);
  if (!isDraft) await precompress(folder);
  mkdirSync('.build', { recursive: true });
  writeFileSync(stamp, wanted);
}
