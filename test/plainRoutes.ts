import type * as RouteTable from '@/navigation/routes';

const actual = jest.requireActual<typeof RouteTable>('@/navigation/routes');

/** The route table with the plain page in place of every screen, for tests of the navigator's own rules. */
export const routes = Object.fromEntries(
  Object.entries(actual.routes).map(([name, route]) => [name, { ...route, load: undefined }]),
);
