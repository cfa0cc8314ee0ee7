import { existsSync, readFileSync } from 'node:fs';
import path from 'node:path';

import type { Api } from '../api';

const FOLDER = path.resolve('backend/storage/banks');

/** A bank's logo by its code, with or without zeros in front. Meltem Finansman has none. */
export function bankLogoRoutes(api: Api) {
  api.server.get<{ Params: { code: string } }>(String.raw`/:code(^\d+).png`, ({ params }, reply) => {
    const file = path.join(FOLDER, `${Number(params.code)}.png`);
    if (!existsSync(file)) return reply.code(404).send({});
    return reply.type('image/png').header('Cache-Control', 'max-age=3600').send(readFileSync(file));
  });
}
