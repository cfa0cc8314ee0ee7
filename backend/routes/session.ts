/*
 * Logs out by deleting the session's token; without a session, logout is accepted all the same.
 */
import { Endpoints } from '@/services/endpoints';

import type { Api } from '../api';
import { accepted } from '../envelope';

export function sessionRoutes(api: Api) {
  api.open(Endpoints.Auth.Logout, ({ world, session }) => {
    if (session) world.sessions.delete(session.token);
    return accepted;
  });
}
