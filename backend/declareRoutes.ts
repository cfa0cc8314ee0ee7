import type { Api } from './api';
import { loadFolder } from './loadFolder';

/** Each file of `routes/` exports one function, which declares what it answers. */
export function declareRoutes(api: Api) {
  for (const { file, exports } of loadFolder('routes')) {
    const [declare, ...others] = Object.values(exports);
    if (typeof declare !== 'function' || others.length > 0)
      throw new Error(`routes/${file} must export one function and nothing else: what is shared belongs in world/.`);
    declare(api);
  }
}
