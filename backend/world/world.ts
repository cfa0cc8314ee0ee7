import { randomUUID } from 'node:crypto';

import type { CmsContent } from '@/services/content/cmsContent';

import { anApplicant } from './applicants';
import { SERVED_CONTENT } from './content';
import { demoMembers } from './demoMembers';
import type { Member } from './members';
import { buildWorldParts } from './parts';

/**
 * Naming a person leads to `unproven`, a right password or answer to `awaitingOtp`; only `loggedIn` reaches what a
 * member owns. A `visitor` has proved who they are in order to register cheques, and can do nothing else.
 */
export type SessionStage = 'unproven' | 'awaitingOtp' | 'loggedIn' | 'visitor';

export interface Session {
  token: string;
  stage: SessionStage;
  member: Member;
  /** A proved number. The next code goes there, makes it the member's and logs nobody in. */
  newPhone?: string;
}

/** What a test or `npm start` may choose about the world that a back end starts with. */
export interface WorldSettings {
  members: Member[];
  /** The people who can sign up. */
  applicants: Member[];
  /** Told of every message that a real server would send to a phone. */
  announce: (line: string) => void;
  /** Whether devices are bound to their members through the multi-factor layer. */
  sealActive: boolean;
  /** What the CMS serves. Its version follows from it. */
  content: CmsContent;
}

/** Everything that one back end remembers. A feature adds its own fields from its own file: see `addWorldPart`. */
export interface World extends WorldSettings {
  sessions: Map<string, Session>;
}

export function createWorld(settings: Partial<WorldSettings>): World {
  return {
    ...buildWorldParts(),
    members: demoMembers(),
    applicants: [anApplicant()],
    announce: () => {},
    sealActive: false,
    content: SERVED_CONTENT,
    ...settings,
    sessions: new Map(),
  };
}

export function openSession(world: World, member: Member, stage: SessionStage = 'loggedIn'): Session {
  const session = { token: randomUUID(), stage, member };
  world.sessions.set(session.token, session);
  return session;
}

/** After a right answer the code goes to the number on file, also where an update of it was begun. */
export function acceptAnswer(session: Session) {
  session.newPhone = undefined;
  if (session.stage === 'unproven') session.stage = 'awaitingOtp';
}
