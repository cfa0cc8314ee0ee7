import type { Destination } from '../routeParams';
import { routes } from '../routes';
import type { ScreenName } from '../screenNames';
import type { LinkValues } from '../stacks/route';

/** The route that a link opens: with the parameter of its path, and what the route's `linkParams` let in of its query. */
export function linkedRoute(name: ScreenName, query: Record<string, unknown>, ofPath: [string, string][]): Destination {
  const allowed: Record<string, LinkValues | undefined> = routes[name].linkParams ?? {};
  const ofQuery = Object.entries(allowed).flatMap(([param, values]) => {
    const value = query[param];
    const isAllowed = typeof value === 'string' && value !== '' && (values === 'anyText' || values?.includes(value));
    return isAllowed ? [[param, value] as const] : [];
  });
  return { name, params: Object.fromEntries([...ofQuery, ...ofPath]) } as Destination;
}
