/*
 * Serves SVG files from one folder, which is resolved against the working directory at load time.
 */
import { readFileSync, readdirSync } from 'node:fs';
import path from 'node:path';

import type { Api } from '../api';

const FOLDER = path.resolve('backend/storage');

/** The object storage: the vector pictures that the content names, each as `storage/<folder>/<file>`. */
export function storageRoutes(api: Api) {
  api.server.get<{ Params: { '*': string } }>('/storage/*', ({ params }, reply) => {
    const name = path.normalize(params['*']);
    // The normalized name must equal an entry of the recursive listing, so 'a/../b.svg' is looked
    // up as 'b.svg'. The folder is read anew on each such request.
    const isStored = name.endsWith('.svg') && readdirSync(FOLDER, { recursive: true, encoding: 'utf8' }).includes(name);
    if (!isStored) return reply.code(404).send({});
    return reply
      .type('image/svg+xml')
      .header('Cache-Control', 'max-age=3600')
      .send(readFileSync(path.join(FOLDER, name)));
  });
}
