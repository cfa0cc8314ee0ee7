import path from 'node:path';

import type { FastifyInstance } from 'fastify';

/** Serves the browser build as any static server would: an unknown page gets the first one. */
export async function serveSite(server: FastifyInstance, folder: string) {
  const { fastifyStatic } = await import('@fastify/static');
  await server.register(fastifyStatic, { root: path.resolve(folder) });
  server.setNotFoundHandler((request, reply) => {
    const wantsPage = request.method === 'GET' && request.headers.accept?.includes('text/html');
    return wantsPage ? reply.sendFile('index.html') : reply.code(404).send({});
  });
}
