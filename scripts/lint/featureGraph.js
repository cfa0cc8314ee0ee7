const { readdirSync, readFileSync } = require('node:fs');
const path = require('node:path');

const { SRC, importedPath } = require('./importGraph');

const FEATURES = path.join(SRC, 'features');
const SOURCE_FILE = /(?<!\.test)\.tsx?$/;
// Types and `import()` count as well: they tie two features together no less than values do.
const ANY_IMPORT = /\b(?:from|import)\s*\(?\s*'([^']+)'/g;

/** `payment` for a path within `src/features/payment`; nothing for any other. */
function featureOf(file) {
  const [folder] = path.relative(FEATURES, file).split(path.sep);
  return folder === '..' ? undefined : folder;
}

function importedFeature(file, name) {
  const target = importedPath(file, name);
  return target && featureOf(target);
}

/** For each feature, the others that it imports, each with the files that do so. */
function readFeatureGraph() {
  const graph = new Map();
  for (const entry of readdirSync(FEATURES, { recursive: true }).filter(it => SOURCE_FILE.test(it))) {
    const file = path.join(FEATURES, entry);
    const feature = featureOf(file);
    const imports = graph.get(feature) ?? new Map();
    graph.set(feature, imports);
    for (const [, name] of readFileSync(file, 'utf8').matchAll(ANY_IMPORT)) {
      const used = importedFeature(file, name);
      if (used && used !== feature) imports.set(used, [...(imports.get(used) ?? []), entry]);
    }
  }
  return graph;
}

let graph;

/** The shortest chain of imports from one feature to another. */
function wayBetween(from, to) {
  const ways = new Map([[from, []]]);
  for (const [feature, way] of ways) {
    for (const [used, files] of graph.get(feature) ?? []) {
      if (!ways.has(used)) ways.set(used, [...way, { used, files }]);
    }
  }
  return ways.get(to);
}

/**
 * How the feature that a file imports leads back to the file's own. A ring is told at its thinnest link alone, which is
 * as a rule the new one, and not at the hundred old imports along it.
 */
function ringThrough(file, name) {
  const own = featureOf(file);
  const used = importedFeature(file, name);
  if (!own || !used || own === used) return undefined;
  graph ??= readFeatureGraph();
  const way = wayBetween(used, own);
  const thickness = graph.get(own)?.get(used)?.length ?? 0;
  if (!way || way.some(({ files }) => files.length < thickness)) return undefined;
  return way.map(link => `${link.files[0]} imports ${link.used}`);
}

module.exports = { ringThrough };
