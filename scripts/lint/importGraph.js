/**
 * Resolves imports to source files and searches them for circles, by matching text instead of
 * parsing it. circleThrough resolves an import for the phone, then for the browser, and walks
 * depth first until it is back at the importing file. What a file imports is kept per target as
 * long as the process runs, so a later change to that file goes unnoticed.
 */
const { readFileSync, statSync } = require('node:fs');
const path = require('node:path');

const SRC = path.resolve(__dirname, '../../src');
const ENDINGS = ['.ts', '.tsx', '/index.ts'];
/**
 * The first ending that exists wins, so in a browser a `.web` file hides its phone twin.
 */
const ENDINGS_BY_TARGET = { phone: ENDINGS, browser: ['.web.ts', '.web.tsx', ...ENDINGS] };
const IMPORT = /(?:^(?:import|export)\s+(?:type\b)?(?:[^;'"=(]*?\sfrom\s+)?|\bimport\()'([^']+)'/gm;

/** The path that an import names, without its ending; nothing for a package. */
function importedPath(file, name) {
  if (name.startsWith('@/')) return path.join(SRC, name.slice(2));
  return name.startsWith('.') ? path.resolve(path.dirname(file), name) : undefined;
}

function resolveImport(file, name, target) {
  const base = importedPath(file, name);
  if (!base) return undefined;
  return ENDINGS_BY_TARGET[target].map(ending => base + ending).find(it => statSync(it, { throwIfNoEntry: false }));
}

const knownImports = new Map();

function importsOf(file, target) {
  const key = `${target} ${file}`;
  if (!knownImports.has(key)) {
    const names = [...readFileSync(file, 'utf8').matchAll(IMPORT)].map(match => match[1]);
    knownImports.set(key, names.map(name => resolveImport(file, name, target)).filter(Boolean));
  }
  return knownImports.get(key);
}

function wayBetween(from, to, target, seen) {
  if (from === to) return [to];
  // A file that led nowhere is not walked again, which also ends the walk in circles that bypass
  // `to`.
  if (seen.has(from)) return undefined;
  seen.add(from);
  for (const next of importsOf(from, target)) {
    const way = wayBetween(next, to, target, seen);
    if (way) return [from, ...way];
  }
  return undefined;
}

/** The files through which an import leads back to its own file, on a phone or in a browser. */
function circleThrough(file, name) {
  for (const target of Object.keys(ENDINGS_BY_TARGET)) {
    const imported = resolveImport(file, name, target);
    const way = imported && wayBetween(imported, file, target, new Set());
    if (way) return way.map(step => path.relative(SRC, step));
  }
  return undefined;
}

module.exports = { SRC, circleThrough, importedPath };
