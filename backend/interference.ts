/*
 * Records the requests that reach a server's routes and, on demand, replaces, delays or cuts off
 * their answers. One hook does both: it runs before the route's handler, notes the request, then
 * looks up the trouble set for its path. The methods handed back only read the record or edit the
 * table of troubles, so a change counts from the next request on.
 */
import { setTimeout as sleep } from 'node:timers/promises';

import type { FastifyInstance } from 'fastify';

import { withLeadingSlash } from './api';

export interface ReceivedRequest {
  method: string;
  path: string;
  headers: Record<string, string | string[] | undefined>;
  body: Record<string, unknown> | undefined;
}

type Trouble =
  | { kind: 'answer'; status: number; body: unknown; headers: Record<string, string> }
  | { kind: 'wait'; until: () => Promise<void> }
  | { kind: 'drop' };

/** Lets a test read what was asked and spoil the answers. Each trouble lasts until `restore`; '*' is every path. */
export function createInterference(server: FastifyInstance) {
  const received: ReceivedRequest[] = [];
  const troubles = new Map<string, Trouble>();
  const spoil = (path: string, trouble: Trouble) => void troubles.set(withLeadingSlash(path), trouble);

  server.addHook('preHandler', async (request, reply) => {
    // Requests that match no route, or just the catch-all one, are neither recorded nor spoiled.
    if (request.is404 || request.routeOptions.url === '/*') return undefined;
    const path = request.url.split('?')[0] ?? '';
    received.push({
      method: request.method,
      path,
      headers: request.headers,
      body: request.body as ReceivedRequest['body'],
    });

    // A trouble for the exact path wins over the one for every path.
    const trouble = troubles.get(path) ?? troubles.get('/*');
    if (trouble?.kind === 'answer') return reply.code(trouble.status).headers(trouble.headers).send(trouble.body);
    // After the wait the route's own handler still answers.
    if (trouble?.kind === 'wait') await trouble.until();
    if (trouble?.kind === 'drop') reply.hijack().raw.destroy();
    return undefined;
  });

  return {
    requests: (path?: string) => received.filter(it => path === undefined || it.path === withLeadingSlash(path)),
    answer(path: string, body: unknown, { status = 200, headers = {} } = {}) {
      spoil(path, { kind: 'answer', status, body, headers });
    },
    fail(path: string, status = 500, body: unknown = {}) {
      spoil(path, { kind: 'answer', status, body, headers: {} });
    },
    /** Closes the connection without a reply. */
    drop(path: string) {
      spoil(path, { kind: 'drop' });
    },
    delay(path: string, milliseconds: number) {
      // Without `ref: false` a pending delay would keep the process alive.
      spoil(path, { kind: 'wait', until: () => sleep(milliseconds, undefined, { ref: false }) });
    },
    /** Leaves requests unanswered until the returned function is called, which may be never. */
    hang(path: string): () => void {
      let release = () => {};
      const released = new Promise<void>(resolve => (release = resolve));
      // All requests to the path share this promise, so once released, later ones pass at once.
      spoil(path, { kind: 'wait', until: () => released });
      return release;
    },
    restore(path: string) {
      troubles.delete(withLeadingSlash(path));
    },
  };
}
