// Expo puts every module that two `import()` files share into one file that the page loads before its entry: the
// splash would wait for the store, the forms and the charts. Its serializer has no setting for this, so for the
// browser's build its one step that cuts the graph into files is replaced.
const path = require('node:path');

const { precomputeChunkFilenames } = require('@expo/metro-config/build/serializer/computeChunkFilenames');
const serializer = require('@expo/metro-config/build/serializer/serializeChunks');

const { SetupError } = require('./buildConfig');
const { planChunks } = require('./planChunks');

const WRITTEN_FOR = '57.0.14';

const serializeAsExpo = serializer.graphToSerialAssetsAsync;

const dependenciesOf = (module, isLazy) =>
  [...module.dependencies.values()]
    .filter(it => it.absolutePath && Boolean(it.data.data.asyncType) === isLazy)
    .map(it => it.absolutePath);

const describe = module => ({
  size: module.output[0].data.code.length,
  imports: dependenciesOf(module, false),
  lazyImports: dependenciesOf(module, true),
});

/** An `import()` in this chunk names a list of files, which `platform/lazyFiles` loads: the target's own comes last. */
class PlannedChunk extends serializer.Chunk {
  lazyImports() {
    return [...this.deps].flatMap(module => dependenciesOf(module, true));
  }

  /** The route table names files a thousand times, and a hash does not compress: ten of its digits are kept. */
  getFilename(source) {
    return super.getFilename(source).replace(/(-[0-9a-f]{10})[0-9a-f]{22}(?=\.js$)/, '$1');
  }

  getAsyncChunkTargets(chunksByRoot) {
    return new Set(this.lazyImports().flatMap(root => chunksByRoot.get(root) ?? []));
  }

  getComputedPathsForAsyncDependencies(chunksByRoot, filenames) {
    const filesOf = root => (chunksByRoot.get(root) ?? []).map(chunk => path.basename(filenames.get(chunk), '.js'));
    return Object.fromEntries(this.lazyImports().map(root => [root, filesOf(root)]));
  }
}

function createChunks(entry, preModules, graph, options) {
  const plan = planChunks(new Map([...graph.dependencies].map(([name, module]) => [name, describe(module)])), entry);
  const chunkOf = (name, modules) => {
    const members = new Set(modules.map(it => graph.dependencies.get(it)));
    const fileName = name === entry ? name : name.replace(/[\\/]index(?=\.tsx?$)/, '');
    return new PlannedChunk(fileName, members, graph, options, name !== entry, false, name === entry);
  };

  const shared = plan.shared.map(({ users, modules }) => ({ users, chunk: chunkOf('/shared.js', modules) }));
  const chunksByRoot = new Map();
  for (const [root, modules] of plan.own) {
    if (modules.length === 0) continue;
    const needed = shared.filter(({ users }) => users.includes(root)).map(({ chunk }) => chunk);
    chunksByRoot.set(root, [...needed, chunkOf(root, modules)]);
  }
  chunksByRoot.get(entry)[0].preModules = new Set(preModules);
  return chunksByRoot;
}

async function serializeInChunks(config, settings, entry, preModules, graph, options) {
  if (!settings.splitChunks || options.dev || graph.transformOptions.platform !== 'web') {
    return serializeAsExpo(config, settings, entry, preModules, graph, options);
  }
  checkVersion();
  const whole = { ...options, serializerOptions: { ...options.serializerOptions, splitChunks: false } };
  const { artifacts, assets } = await serializeAsExpo(
    config,
    { ...settings, includeSourceMaps: false },
    entry,
    preModules,
    graph,
    whole,
  );

  const serializerConfig = config.serializer ?? {};
  const chunksByRoot = createChunks(entry, preModules, graph, options);
  const chunks = new Set([...chunksByRoot.values()].flat());
  const filenames = precomputeChunkFilenames({
    chunks,
    chunksByPath: chunksByRoot,
    serializerConfig,
    recomputeChunkNames: true,
  });
  const scripts = await Promise.all(
    [...chunks].map(chunk => chunk.serializeToAssetsAsync(serializerConfig, chunksByRoot, filenames, settings)),
  );
  return { artifacts: [...scripts.flat(), ...artifacts.filter(it => it.type !== 'js')], assets };
}

/** Only here, so that an update of Expo never stops a phone's build. */
function checkVersion() {
  const { version } = require('@expo/metro-config/package.json');
  if (version !== WRITTEN_FOR) {
    throw new SetupError(
      `scripts/splitChunks.js was written for @expo/metro-config ${WRITTEN_FOR}: hold it against ${version}, then name that.`,
    );
  }
}

function installChunkSplitting() {
  serializer.graphToSerialAssetsAsync = serializeInChunks;
}

module.exports = { installChunkSplitting };
