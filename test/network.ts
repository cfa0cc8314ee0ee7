/*
 * Replaces the global fetch with one that sends requests for the test address to a back end on
 * this machine and rejects others as a failed network does.
 */
import { TEST_ADDRESS } from './buildConfig';

declare const nodeNetworking: Pick<typeof globalThis, 'fetch' | 'Request'>;

/**
 * While this is undefined, every request fails.
 */
let backendAddress: string | undefined;
/** Node cancels no request whose description it has collected as garbage meanwhile. */
const running = new Set<object>();

export function routeRequestsTo(address: string | undefined) {
  backendAddress = address;
}

async function fetchFromBackend(input: RequestInfo | URL, init?: RequestInit) {
  const request = new Request(input, init);
  const address = request.url.replace(TEST_ADDRESS, backendAddress ?? '');
  if (!backendAddress || !address.startsWith('http://127.0.0.1:')) throw new TypeError('Network request failed');
  const { method, headers, signal } = request;
  // Read into text first, so the outer fetch gets a plain string, or null without a body.
  const body = request.body && (await request.text());
  const described = [input, request];
  running.add(described);
  return nodeNetworking.fetch(address, { method, headers, signal, body }).finally(() => running.delete(described));
}

export function installNetwork() {
  // fetch comes last in the spread, so it wins over Node's own.
  for (const [name, value] of Object.entries({ ...nodeNetworking, fetch: fetchFromBackend })) {
    Object.defineProperty(globalThis, name, { value, configurable: true, writable: true });
  }
}
