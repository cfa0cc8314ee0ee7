import type { Destination } from '../routeParams';
import { routes } from '../routes';
import type { ScreenName } from '../screenNames';
import type { LinkValues } from '../stacks/route';

/**
 * The pages that a link opens, the shown one last. It gets the parameter of the link's path, and what its route's
 * `linkParams` let in of the query.
 */
export function linkedPages(
  name: ScreenName,
  query: Record<string, unknown>,
  ofPath: [string, string][],
): Destination[] {
  const allowed: Record<string, LinkValues | undefined> = routes[name].linkParams ?? {};
  const ofQuery = Object.entries(allowed).flatMap(([param, values]) => {
    const value = query[param];
    const isAllowed = typeof value === 'string' && value !== '' && (values === 'anyText' || values?.includes(value));
    return isAllowed ? [[param, value] as const] : [];
  });
  const params = [...ofQuery, ...ofPath];
  if (params.length === 0) return routes[name].linked ?? [{ name }];
  return [{ name, params: Object.fromEntries(params) } as Destination];
}
