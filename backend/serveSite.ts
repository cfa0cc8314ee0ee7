import path from 'node:path';

import type { SetHeadersResponse } from '@fastify/static';
import type { FastifyInstance } from 'fastify';

/** Such a name changes with the file's content. */
const HASHED = /[-.][0-9a-f]{10,32}(@\dx)?\./;

function setHeaders(response: SetHeadersResponse, file: string) {
  const isHashed = HASHED.test(path.basename(file));
  response.setHeader('Cache-Control', isHashed ? 'public, max-age=31536000, immutable' : 'no-cache');
  response.setHeader('Vary', 'Accept-Encoding');
  response.setHeader('Content-Security-Policy', "frame-ancestors 'self'");
  response.setHeader('X-Content-Type-Options', 'nosniff');
}

/** Serves the browser build as a real host should: an unknown page gets the first one. */
export async function serveSite(server: FastifyInstance, folder: string) {
  const { fastifyStatic } = await import('@fastify/static');
  const root = path.resolve(folder);
  await server.register(fastifyStatic, { root, preCompressed: true, cacheControl: false, setHeaders });
  server.setNotFoundHandler((request, reply) => {
    const wantsPage = request.method === 'GET' && request.headers.accept?.includes('text/html');
    return wantsPage ? reply.sendFile('index.html') : reply.code(404).send({});
  });
}
