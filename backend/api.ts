import type { FastifyInstance, FastifyReply, HTTPMethods } from 'fastify';

import { isRecord } from '@/services/isRecord';

import type { Member } from './world/members';
import type { Session, World } from './world/world';

export interface Call<Body> {
  body: Body;
  world: World;
  session: Session | undefined;
  /** For a status other than 200, or a header. */
  reply: FastifyReply;
}

export interface MemberCall<Body> extends Call<Body> {
  session: Session;
  member: Member;
}

/** How a file of `routes/` declares what it answers. Paths take POST unless a method is named. */
export interface Api {
  open<Body, Reply>(path: string, answer: (call: Call<Body>) => Reply | Promise<Reply>, method?: HTTPMethods): void;
  /** Answers 401 by itself when nobody is logged in. */
  member<Body, Reply>(
    path: string,
    answer: (call: MemberCall<Body>) => Reply | Promise<Reply>,
    method?: HTTPMethods,
  ): void;
  /** For what is not JSON: pictures and pages. */
  server: FastifyInstance;
  world: World;
}

export const withLeadingSlash = (path: string) => (path.startsWith('/') ? path : `/${path}`);

/** As real servers say that somebody has nothing. */
const withoutEmptyLists = (reply: object): unknown =>
  JSON.parse(JSON.stringify(reply), (_, field) => (Array.isArray(field) && field.length === 0 ? undefined : field));

export function createApi(server: FastifyInstance, world: World): Api {
  const api: Api = {
    server,
    world,
    open<Body, Reply>(path: string, answer: (call: Call<Body>) => Reply | Promise<Reply>, method = 'POST') {
      server.route({
        method,
        url: withLeadingSlash(path),
        handler: async (request, reply) => {
          const session = world.sessions.get(request.headers.authorization ?? '');
          const answered = await answer({ body: (request.body ?? {}) as Body, world, session, reply });
          return session?.member.lacksEmptyLists && isRecord(answered) ? withoutEmptyLists(answered) : answered;
        },
      });
    },
    member<Body, Reply>(
      path: string,
      answer: (call: MemberCall<Body>) => Reply | Promise<Reply>,
      method?: HTTPMethods,
    ) {
      api.open<Body, unknown>(
        path,
        ({ session, ...call }) =>
          session?.stage === 'loggedIn'
            ? answer({ ...call, session, member: session.member })
            : call.reply.code(401).send({}),
        method,
      );
    },
  };
  return api;
}
