import { existsSync, readFileSync } from 'node:fs';
import { SourceMap } from 'node:module';
import path from 'node:path';
import { gzipSync } from 'node:zlib';

import { filesUnder } from '../buildOnce';

/** Compressed bytes of page and scripts, and the share of all code that may be copies. */
export const BUDGETS = { splash: 150_000, firstScreen: 400_000, copies: 0.05 };

export const percent = (share: number) => `${(share * 100).toFixed(1)} %`;

export const kilobytes = (bytes: number) => `${(bytes / 1000).toFixed(bytes < 10_000 ? 1 : 0)} kB`;

export const isCode = (file: string) => /\.(html|js)$/.test(file);

/** Paths that are no file of the site, such as the back end's, weigh nothing. */
export function compressedSize(site: string, files: string[]) {
  const present = files.map(file => path.join(site, decodeURIComponent(file))).filter(existsSync);
  return present.reduce((sum, file) => sum + gzipSync(readFileSync(file), { level: 9 }).length, 0);
}

/** How often a module stands in a second file too, and what that adds to the site's scripts before compression. */
export function copiesIn(site: string) {
  const scripts = filesUnder(site).filter(file => file.endsWith('.js'));
  const definitions = scripts.flatMap(file => readFileSync(file, 'utf8').split(/^(?=__d\()/m));
  const seen = new Set<string>();
  const copies = definitions.filter(code => {
    const id = /\},(\d+),(\[[\d,nul]*\]|\{"\d.*\})\);$/m.exec(code)?.[1];
    return id !== undefined && seen.size === seen.add(id).size;
  });
  const bytesOf = (pieces: string[]) => Buffer.byteLength(pieces.join(''));
  return { count: copies.length, bytes: bytesOf(copies), share: bytesOf(copies) / bytesOf(definitions) };
}

function ownerOf(source = '') {
  const packageName = /.*node_modules\/((?:@[^/]+\/)?[^/]+)/.exec(source)?.[1];
  return packageName ?? /src\/(features\/)?[^/]+/.exec(source)?.[0] ?? 'other';
}

/** Shares each script's compressed size out among the packages and folders that its source map names. */
export function weightByOwner(site: string, files: string[]) {
  const STEP = 40;
  const weights = new Map<string, number>();
  for (const file of files.filter(it => existsSync(path.join(site, `${it}.map`)))) {
    const code = readFileSync(path.join(site, file), 'utf8');
    const map = new SourceMap(JSON.parse(readFileSync(path.join(site, `${file}.map`), 'utf8')));
    const ratio = compressedSize(site, [file]) / code.length;
    code.split('\n').forEach((line, row) => {
      for (let column = 0; column < line.length; column += STEP) {
        const owner = ownerOf((map.findEntry(row, column) as { originalSource?: string }).originalSource);
        weights.set(owner, (weights.get(owner) ?? 0) + Math.min(STEP, line.length - column) * ratio);
      }
    });
  }
  return [...weights].sort(([, a], [, b]) => b - a);
}
