import { reportFault } from './faults';
import { host, isIos } from './host';

/** Android knows its resources by name alone. */
const resources = new Map(
  Object.entries(host.packaged).map(([file, body]) => [file.replace(/^.*\/|\.\w+$/g, ''), body]),
);

/** A file that is packaged with the application, by the address that JavaScript makes up for it. */
export function readPackaged(uri: string) {
  const body = isIos ? host.packaged[decodeURI(uri).replace('file:///app/', '')] : resources.get(uri);
  if (body === undefined) reportFault('missing file', uri);
  return body ?? '';
}
