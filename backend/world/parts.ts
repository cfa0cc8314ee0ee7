import { loadFolder } from '../loadFolder';
import type { Member } from './members';
import type { World } from './world';

export interface Owner {
  kind: 'person' | 'company' | 'applicant';
  /** The person and the company that `npm start` offers first: they may own more than a test's member. */
  isDemo?: boolean;
}

type MemberPart = (owner: Owner) => Partial<Member>;
type WorldPart = () => Partial<World>;

const memberParts: MemberPart[] = [];
const worldParts: WorldPart[] = [];

/** Gives every new member the fields that the calling file of `world/` declares on `Member`. */
export function addMemberPart(part: MemberPart) {
  memberParts.push(part);
}

/** Gives every new world the fields that the calling file of `world/` declares on `World` or `WorldSettings`. */
export function addWorldPart(part: WorldPart) {
  worldParts.push(part);
}

let isLoaded = false;

/** Not while this file loads: the files of the parts import it. */
function loadParts() {
  if (isLoaded) return;
  loadFolder('world');
  isLoaded = true;
}

export function buildMemberParts(owner: Owner): Member {
  loadParts();
  return Object.assign({}, ...memberParts.map(part => part(owner)));
}

export function buildWorldParts(): World {
  loadParts();
  return Object.assign({}, ...worldParts.map(part => part()));
}
