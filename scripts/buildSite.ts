import { readFileSync, writeFileSync } from 'node:fs';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';

import { readBuildConfig, SetupError } from './buildConfig';
import { buildOnce, filesUnder } from './buildOnce';
import { OFFLINE, runTool, type Environment } from './tools';

const TREE_SHAKING = { EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1', EXPO_UNSTABLE_TREE_SHAKING: '1' };

export interface SiteOptions {
  env: Environment;
  /** Another module to start from than the application's own entry. */
  entry?: string;
  sourceMaps?: boolean;
  /** Leaves out what only makes the site smaller, which is most of a build's work. */
  isDraft?: boolean;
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
export const buildSite = (folder: string, { env, entry, sourceMaps, isDraft }: SiteOptions) =>
  buildOnce(folder, [readBuildConfig(env), entry, sourceMaps, isDraft], async () => {
    const flags = [...(sourceMaps ? ['--source-maps'] : []), ...(isDraft ? ['--no-minify'] : [])];
    const { ok, output } = await runTool('expo', ['export', '--platform', 'web', '--output-dir', folder, ...flags], {
      env: { ...env, ...OFFLINE, ...(!isDraft && TREE_SHAKING), VELTORA_ENTRY: entry },
    });
    if (!ok) throw new SetupError(`${output}\nThe browser application could not be built.`);
    if (!isDraft) await precompress(folder);
  });
