import { TEST_ADDRESS } from './buildConfig';

declare const nodeNetworking: Pick<typeof globalThis, 'fetch' | 'Request'>;

let backendAddress: string | undefined;

export function routeRequestsTo(address: string | undefined) {
  backendAddress = address;
}

async function fetchFromBackend(input: RequestInfo | URL, init?: RequestInit) {
  const request = new Request(input, init);
  const address = request.url.replace(TEST_ADDRESS, backendAddress ?? '');
  if (!backendAddress || !address.startsWith('http://127.0.0.1:')) throw new TypeError('Network request failed');
  const { method, headers, signal } = request;
  return nodeNetworking.fetch(address, { method, headers, signal, body: request.body && (await request.text()) });
}

export function installNetwork() {
  for (const [name, value] of Object.entries({ ...nodeNetworking, fetch: fetchFromBackend })) {
    Object.defineProperty(globalThis, name, { value, configurable: true, writable: true });
  }
}
