import cors from '@fastify/cors';
import formBody from '@fastify/formbody';
import fastify from 'fastify';

import { createApi } from './api';
import { declareRoutes } from './declareRoutes';
import { createInterference } from './interference';
import { serveSite } from './serveSite';
import { createWorld, type WorldSettings } from './world/world';

export interface BackendOptions extends Partial<WorldSettings> {
  /** A free one when none is named. */
  port?: number;
  /** The folder of a browser build to serve beside the API. */
  site?: string;
}

export type Backend = Awaited<ReturnType<typeof startBackend>>;

export async function startBackend({ port = 0, site, ...settings }: BackendOptions = {}) {
  const world = createWorld(settings);
  // The content writes some picture paths with a leading slash, after an address that ends in one.
  const server = fastify({ forceCloseConnections: true, routerOptions: { ignoreDuplicateSlashes: true } });
  await server.register(cors, { origin: true, methods: ['GET', 'POST', 'PUT'], exposedHeaders: ['Authorization'] });
  await server.register(formBody);

  const interference = createInterference(server);
  declareRoutes(createApi(server, world));
  if (site) await serveSite(server, site);

  const address = await server.listen({ port, host: '127.0.0.1' });
  return { address, world, ...interference, stop: () => server.close() };
}
