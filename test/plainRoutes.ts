import type * as RouteTable from '@/navigation/routes';

const actual = jest.requireActual<typeof RouteTable>('@/navigation/routes');

/** The route table with the plain page in place of the chosen screens, for tests that only pass through those. */
export const plainWhere = (isPlain: (name: string) => boolean) => ({
  routes: Object.fromEntries(
    Object.entries(actual.routes).map(([name, route]) => [name, isPlain(name) ? { ...route, load: undefined } : route]),
  ),
});

/** With the plain page in place of every screen, for tests of the navigator's own rules. */
export const { routes } = plainWhere(() => true);
