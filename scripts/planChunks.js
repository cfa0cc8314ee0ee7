/**
 * @typedef {{ size: number, imports: string[], lazyImports: string[] }} PlannedModule
 * @typedef {Map<string, PlannedModule>} Modules
 * @typedef {{ users: string[], modules: string[], size: number }} Group
 */

/** Code is repeated in each file that needs it, unless a request of its own saves this many characters. */
const SMALLEST_SAVING = 5000;
/** A screen would rather fetch this many characters that it does not need than make one more request. */
const REQUEST_PRICE = 2000;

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

/** @type {(group: Group) => number} */
const savingOf = ({ size, users }) => size * (users.length - 1);

/**
 * What one file for both groups gains: the requests that are spared, less the code that is sent without need.
 * @type {(a: Group, b: Group) => number}
 */
function gainOfJoining(a, b) {
  const common = a.users.filter(user => b.users.includes(user)).length;
  return common * REQUEST_PRICE - a.size * (b.users.length - common) - b.size * (a.users.length - common);
}

/**
 * Joins the groups that nearly the same screens use, the best pair first. A module that arrives unasked is never run.
 * @type {(groups: Group[]) => Group[]}
 */
function joinAlike(groups) {
  const pairsWith = (a, others) => others.map(b => ({ a, b, gain: gainOfJoining(a, b) })).filter(it => it.gain > 0);
  let left = groups;
  let pairs = groups.flatMap((group, index) => pairsWith(group, groups.slice(0, index)));
  while (pairs.length > 0) {
    const { a, b } = pairs.reduce((best, pair) => (pair.gain > best.gain ? pair : best));
    const users = [...new Set([...a.users, ...b.users])];
    const joined = { users, modules: [...a.modules, ...b.modules], size: a.size + b.size };
    const stays = group => group !== a && group !== b;
    left = left.filter(stays);
    pairs = [...pairs.filter(pair => stays(pair.a) && stays(pair.b)), ...pairsWith(joined, left)];
    left.push(joined);
  }
  return left;
}

/**
 * Gives the entry and each target of an `import()` a file with what it needs and has not got yet. What several of them
 * need goes into shared files, one for each set of users or for several sets that are alike.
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

  const all = [...groups.values()];
  const joined = [...all.filter(it => savingOf(it) <= 0), ...joinAlike(all.filter(it => savingOf(it) > 0))];
  const shared = [];
  for (const group of joined) {
    if (savingOf(group) >= SMALLEST_SAVING) shared.push({ users: group.users, modules: group.modules });
    else for (const user of group.users) own.get(user)?.push(...group.modules);
  }
  return { own, shared };
}

module.exports = { planChunks };
