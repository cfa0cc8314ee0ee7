import { config } from '@/config';

import { LINKING_SCREENS } from './linkTables';

/** A place in the application: a path with one leading "/", and what the query said. */
export interface Link {
  path: string;
  params: Record<string, string>;
}

const branchHost = config.WEB_BRANCH_URL.replace(/^\w+:\/\/(www\.)?|\/.*/g, '');
const PREFIXES = ['veltoramobile://', `https://${branchHost}/`, `https://www.${branchHost}/`, '/'];
/** The web branch wraps the application's paths in these. */
const WRAPPERS = ['/ers/pub', '/ers/mobil'];

export const segmentsOf = (path: string) => path.split('/').filter(Boolean);

export function decode(text: string) {
  try {
    return decodeURIComponent(text);
  } catch {
    return undefined;
  }
}

/** Reads an address of the application's scheme, of the web branch or of the page itself; any other is not ours. */
export function parseLink(address: string): Link | undefined {
  const prefix = PREFIXES.find(it => address.toLowerCase().startsWith(it.toLowerCase()));
  if (!prefix) return undefined;
  const [path = '', query = ''] = address.slice(prefix.length).replace(/#.*/, '').split('?');
  const params = parseQueryParams(query);
  const segments = normalizePathWithParams(segmentsOf(unwrap(`/${path}`, params.get('path'))), params);
  return { path: `/${segments.join('/')}`, params: Object.fromEntries(params) };
}

function parsePieces(pieces: string[]) {
  return pieces.flatMap(piece => {
    const [rawName = '', ...rawValue] = piece.split('=');
    const [name, value] = [decode(rawName), decode(rawValue.join('='))];
    return name && value !== undefined ? [[name, value] as const] : [];
  });
}

function parseQueryParams(query: string) {
  const params = new Map(parsePieces(query.split('&')));
  // The web branch packs further parameters into the value of "path".
  const [path, ...packed] = params.get('path')?.split('&') ?? [];
  if (path !== undefined) params.set('path', path);
  for (const [name, value] of parsePieces(packed)) {
    if (value && !params.has(name)) params.set(name, value);
  }
  return params;
}

function unwrap(path: string, pathParam: string | undefined) {
  for (const wrapper of WRAPPERS.filter(it => path.includes(it))) {
    if (pathParam) return pathParam;
    if (path.includes(`${wrapper}/`)) return path.replace(wrapper, '');
  }
  return path;
}

/** "academy?id=7" is "academy/7": moves such a parameter out of `params` into the path. */
function normalizePathWithParams(segments: string[], params: Map<string, string>) {
  const pattern = Object.keys(LINKING_SCREENS).find(it => it.startsWith(`${segments.join('/')}/:`));
  const name = pattern?.replace(/^.*:|\?$/g, '');
  const value = name && params.get(name);
  if (!name || !value) return segments;
  params.delete(name);
  return [...segments, encodeURIComponent(value)];
}
