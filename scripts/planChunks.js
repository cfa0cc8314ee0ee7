/**
 * @typedef {{ size: number, imports: string[], lazyImports: string[] }} PlannedModule
 * @typedef {Map<string, PlannedModule>} Modules
 */

/** Code is repeated in each file that needs it, unless a request of its own saves this many characters. */
const SMALLEST_SAVING = 10_000;

/** @type {(modules: Modules, root: string) => Set<string>} */
function closureOf(modules, root) {
  const closure = new Set([root]);
  for (const name of closure) for (const imported of modules.get(name)?.imports ?? []) closure.add(imported);
  return closure;
}

/**
 * For each root, the modules that have been loaded on every way to it.
 * @type {(closures: Map<string, Set<string>>, targets: Map<string, Set<string>>, entry: string) => Map<string, Set<string>>}
 */
function findLoadedBefore(closures, targets, entry) {
  const loaded = new Map([[entry, new Set()]]);
  const changed = [entry];
  for (const parent of changed) {
    const offered = new Set([...(loaded.get(parent) ?? []), ...(closures.get(parent) ?? [])]);
    for (const root of targets.get(parent) ?? []) {
      const known = loaded.get(root);
      const common = known ? new Set([...known].filter(name => offered.has(name))) : offered;
      if (common.size === known?.size) continue;
      loaded.set(root, common);
      changed.push(root);
    }
  }
  return loaded;
}

/**
 * Gives the entry and each target of an `import()` a file with what it needs and has not got yet. What several of them
 * need goes into shared files, one for each set of users.
 * @type {(modules: Modules, entry: string) => { own: Map<string, string[]>, shared: { users: string[], modules: string[] }[] }}
 */
function planChunks(modules, entry) {
  const closures = new Map();
  const targets = new Map();
  const roots = new Set([entry]);
  for (const root of roots) {
    const closure = closureOf(modules, root);
    const lazyImports = new Set([...closure].flatMap(name => modules.get(name)?.lazyImports ?? []));
    closures.set(root, closure);
    targets.set(root, lazyImports);
    for (const target of lazyImports) roots.add(target);
  }
  const loaded = findLoadedBefore(closures, targets, entry);

  const own = new Map([...roots].map(root => [root, /** @type {string[]} */ ([])]));
  const groups = new Map();
  for (const [name, { size }] of modules) {
    const users = [...roots].filter(root => closures.get(root).has(name) && !loaded.get(root)?.has(name));
    // A root counts as loaded once it is defined, so it never arrives in a shared file, ahead of what it imports.
    const key = roots.has(name) ? name : users.join();
    const group = groups.get(key) ?? { users, modules: [], size: 0 };
    group.modules.push(name);
    group.size += roots.has(name) ? 0 : size;
    groups.set(key, group);
  }

  const shared = [];
  for (const { size, ...group } of groups.values()) {
    if (size * (group.users.length - 1) >= SMALLEST_SAVING) shared.push(group);
    else for (const user of group.users) own.get(user)?.push(...group.modules);
  }
  return { own, shared };
}

module.exports = { planChunks };
