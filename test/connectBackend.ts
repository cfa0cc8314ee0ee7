import { startBackend, type Backend, type BackendOptions } from '@backend/startBackend';

import { routeRequestsTo } from './network';

let running: Backend | undefined;

/** Starts a back end for this test alone and sends the application's requests to it. */
export async function connectBackend(options?: BackendOptions): Promise<Backend> {
  await running?.stop();
  running = await startBackend(options);
  routeRequestsTo(running.address);
  return running;
}

afterEach(async () => {
  routeRequestsTo(undefined);
  await running?.stop();
  running = undefined;
});
