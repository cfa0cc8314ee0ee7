import { randomUUID } from 'node:crypto';

import { dayjs } from '@/services/calendar';

import { exceptionsInForce, permissionTypeOf } from './exceptions';
import { identityOf, isBornOn, nameOf, type Member } from './members';
import { addWorldPart } from './parts';
import { addReport, type Report } from './reports';
import type { World } from './world';

/** A report about somebody else that is paid for, and made once its owner agrees. */
export interface ReportRequest {
  id: string;
  token: string;
  requester: Member;
  /** Whom the report is about. */
  owner: Member;
  productId: number;
  createdAt: Date;
  state: 'waiting' | 'approved' | 'refused' | 'cancelled';
  report?: Report;
}

interface AskedParty {
  vkn?: string;
  tckn?: string;
  /** DDMMYYYY */
  birthday?: string;
  phone?: string;
}

/** The member whom a buyer names. A person is found only together with their birth date and phone. */
export function findOtherParty({ members }: World, { vkn, tckn, birthday, phone }: AskedParty) {
  if (vkn) return members.find(({ company }) => company?.vkn === vkn) ?? 'unknown';
  const person = members.find(member => !member.company && member.tckn === tckn);
  if (!person) return 'unknown';
  return isBornOn(person, birthday) && person.phone === phone ? person : 'unproven';
}

const hasConsented = ({ owner, requester, productId }: ReportRequest) =>
  exceptionsInForce(owner, permissionTypeOf(productId)).some(({ identity }) => identity === identityOf(requester));

const HOURS_TO_ANSWER = 24;

export const minutesLeft = ({ createdAt }: ReportRequest) =>
  Math.ceil(dayjs(createdAt).add(HOURS_TO_ANSWER, 'hour').diff(dayjs(), 'minute', true));

/** Those that can still be answered or withdrawn, newest first. */
export const openRequests = ({ reportRequests }: World) =>
  reportRequests.filter(request => request.state === 'waiting' && minutesLeft(request) > 0).reverse();

/** Makes the report, which goes to whoever asked for it. */
export function approveRequest(request: ReportRequest) {
  request.state = 'approved';
  request.report = addReport(request.requester, request.productId, { about: request.owner });
}

/** The request waits for the owner, unless they have agreed beforehand. */
export function requestReport(world: World, requester: Member, owner: Member, productId: number): ReportRequest {
  const request: ReportRequest = {
    id: randomUUID(),
    token: randomUUID(),
    requester,
    owner,
    productId,
    createdAt: new Date(),
    state: 'waiting',
  };
  world.reportRequests.push(request);
  if (hasConsented(request)) approveRequest(request);
  else world.announce(`SMS to ${owner.phone}: ${nameOf(requester)} asks for your report`);
  return request;
}

declare module './world' {
  interface World {
    /** Oldest first. */
    reportRequests: ReportRequest[];
  }
}

addWorldPart(() => ({ reportRequests: [] }));
