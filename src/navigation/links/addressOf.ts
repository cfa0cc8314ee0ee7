import { ScreenNames } from '../screenNames';
import { LINKING_SCREENS } from './linkTables';
import { segmentsOf } from './parseLink';

/** Campaigns and articles are public, so their pages can be reloaded and shared. No other parameter is ever shown. */
const PUBLIC_PARAMS = [':campaignId', ':id'];

/** What the browser's address bar shows for a route; nothing for a route that no link opens. */
export function addressOf({ name, params }: { name: string; params?: object }): string | undefined {
  // The result page also tells of failures, which no address may call a success.
  if (name === ScreenNames.GenericSuccess) return undefined;
  const pattern = Object.keys(LINKING_SCREENS).find(it => LINKING_SCREENS[it] === name);
  if (!pattern) return undefined;
  const [base, param = ''] = segmentsOf(pattern);
  const id: unknown = PUBLIC_PARAMS.includes(param) && params && Reflect.get(params, param.slice(1));
  return typeof id === 'string' && id ? `/${base}/${encodeURIComponent(id)}` : `/${base}`;
}
