/*
 * Checks the planning of chunks on small graphs written by hand. `plan` fills in what a graph
 * leaves out, plans from the module named `entry` and turns the map of own files into an object
 * that can be compared.
 */
import { planChunks } from './planChunks';

/**
 * Shared by two users, a module of this size saves 50,000 characters and earns a file of its own.
 * The default size of 100 saves too little and is repeated.
 */
const LARGE = 50_000;

function plan(graph: Record<string, { size?: number; imports?: string[]; lazyImports?: string[] }>) {
  const modules = Object.entries(graph).map(
    ([name, { size = 100, imports = [], lazyImports = [] }]) => [name, { size, imports, lazyImports }] as const,
  );
  const { own, shared } = planChunks(new Map(modules), 'entry');
  return { own: Object.fromEntries(own), shared };
}

it('keeps what screens share out of the first files, and never sends again what they already hold', () => {
  expect(
    plan({
      entry: { imports: ['react'], lazyImports: ['app'] },
      react: { size: LARGE },
      app: { imports: ['react', 'store'], lazyImports: ['login', 'register'] },
      store: { size: LARGE },
      login: { imports: ['react', 'store', 'forms'] },
      register: { imports: ['store', 'forms'] },
      forms: { size: LARGE },
    }),
  ).toEqual({
    own: { entry: ['entry', 'react'], app: ['app', 'store'], login: ['login'], register: ['register'] },
    shared: [{ users: ['login', 'register'], modules: ['forms'] }],
  });
});

// `dates` arrives with `a` but not with `b`, so `sheet` cannot count on it and carries its own
// copy.
it('counts only on what every way to a file has loaded', () => {
  const { own } = plan({
    entry: { lazyImports: ['a', 'b'] },
    a: { imports: ['dates'], lazyImports: ['sheet'] },
    b: { lazyImports: ['sheet'] },
    sheet: { imports: ['dates'] },
    dates: {},
  });
  expect(own).toEqual({ entry: ['entry'], a: ['a', 'dates'], b: ['b'], sheet: ['sheet', 'dates'] });
});

// Joining `hint` to `forms` spares two requests, worth 4,000, and sends `b` 100 characters in
// vain. Joining `chart` to `forms` would spare as much but burden `c` with 50,000.
it('sends what nearly the same screens share in one file, but burdens none with much that it does not need', () => {
  const { shared } = plan({
    entry: { lazyImports: ['a', 'b', 'c'] },
    a: { imports: ['forms', 'chart', 'hint'] },
    b: { imports: ['forms', 'chart'] },
    c: { imports: ['forms', 'hint'] },
    forms: { size: LARGE },
    chart: { size: LARGE },
    hint: {},
  });
  expect(shared.map(({ users, modules }) => [users.sort().join(), modules.sort().join()])).toEqual([
    ['a,b', 'chart'],
    ['a,b,c', 'forms,hint'],
  ]);
});
