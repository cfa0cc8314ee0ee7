import { randomUUID } from 'node:crypto';

import { demoMembers, type Member } from './members';

export interface Session {
  token: string;
  member: Member;
}

/** What a test or `npm start` may choose about the world that a back end starts with. */
export interface WorldSettings {
  members: Member[];
  /** Told of every message that a real server would send to a phone. */
  announce: (line: string) => void;
}

/** Everything that one back end remembers. */
export interface World extends WorldSettings {
  sessions: Map<string, Session>;
}

export function createWorld(settings: Partial<WorldSettings>): World {
  return {
    members: demoMembers(),
    announce: () => {},
    ...settings,
    sessions: new Map(),
  };
}

export function openSession(world: World, member: Member): Session {
  const session = { token: randomUUID(), member };
  world.sessions.set(session.token, session);
  return session;
}
