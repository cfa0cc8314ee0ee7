/*
 * Runs the back end for a person at a terminal: it starts the server with demo data, prints whom
 * one can log in as, and takes typed commands. printMembers and takeCommands both need the Backend
 * that startForTerminal resolves to. The commands act directly on its world, the same one that the
 * routes use, and answer through world.announce.
 */
import { createInterface } from 'node:readline';

import { SetupError } from '../scripts/buildConfig';
import { CHEQUE_PAGE_PATH } from './pages/chequePage';
import { startBackend, type Backend, type BackendOptions } from './startBackend';
import { bindingsOf, pushTransaction, removeBindings } from './world/bindings';
import { TEST_CARDS } from './world/cards';
import { demoMembers } from './world/demoMembers';
import { MERIDYEN } from './world/finances';
import { withLongHistory } from './world/longHistory';
import { aMember, fullName, type Member } from './world/members';
import type { World } from './world/world';

const DEFAULT_PORT = 4600;

/** What `npm start` serves. The first person and the first company have been members for long. */
export const demoSettings = (): BackendOptions => ({
  sealActive: true,
  members: demoMembers().map((member, index) => (index < 2 ? withLongHistory(member) : member)),
});

/** The back end as a person runs it: on a known port, telling the terminal what it sends to phones. */
export async function startForTerminal(options: BackendOptions = {}): Promise<Backend> {
  // PORT=0 passes the check and makes the system pick a free port; 'abc' becomes NaN and is
  // refused.
  const port = Number(process.env.PORT ?? DEFAULT_PORT);
  if (!Number.isInteger(port) || port < 0 || port > 65_535) throw new SetupError('PORT must be a port number.');
  try {
    // Later spreads win, so the caller's options replace the demo settings and the announcer.
    return await startBackend({ port, announce: console.log, ...demoSettings(), ...options });
  } catch (error) {
    // Only a taken port is turned into advice, such as PORT=4601 when 4600 is in use. Other errors
    // keep their own type and stack.
    if ((error as NodeJS.ErrnoException).code !== 'EADDRINUSE') throw error;
    throw new SetupError(`Port ${port} is in use: stop what listens there, or choose another with PORT=${port + 1}.`);
  }
}

function printPerson(member: Member) {
  const { memberNo, tckn, birthDate, phone, company, story } = member;
  const who = [
    String(memberNo || '').padEnd(6),
    fullName(member).padEnd(12),
    tckn,
    birthDate.replaceAll('/', '.'),
    phone,
  ];
  console.log(`  ${who.join('  ')}${company ? `  for ${company.name}, tax number ${company.vkn}` : ''}`);
  if (story) console.log(`          ${story}`);
}

export function printMembers({ world, address }: Backend) {
  // The password and the security answer are read from a default member, not from the people
  // listed.
  const { password, securityQuestion } = aMember();
  console.log('Demo members: member number, name, identity number, birth date, phone');
  [...world.members, ...world.applicants].forEach(printPerson);
  console.log(`\nPassword ${password}, security answer ${securityQuestion?.answer}. SMS codes appear below.`);
  console.log(`Asked for a bank product, a person names a credit card of ${MERIDYEN.name}, a company's member none.`);
  // The ordinary card has a line of its own; the others are shown by their last four digits and
  // their kind.
  const cards = Object.entries(TEST_CARDS).filter(([kind]) => kind !== 'ordinary');
  console.log(`Everybody's card is ${TEST_CARDS.ordinary}, with any future expiry and any code.`);
  console.log(`Other cards end in ${cards.map(([kind, number]) => `${number.slice(-4)} (${kind})`).join(', ')}.`);
  console.log(`Cheques to scan: ${address}${CHEQUE_PAGE_PATH}`);
}

const COMMANDS = `Commands (without a member number: the member who bound a device last)
  push [member number]     asks the member's device to approve a transaction
  unbind [member number]   removes the binding, as a login on another device would`;

export function runCommand(world: World, line: string) {
  // 'push 300001' splits into the command and a number that stays text. An empty line gives an
  // empty command, which prints the help.
  const [command, memberNo] = line.trim().split(/\s+/);
  if (command !== 'push' && command !== 'unbind') return world.announce(COMMANDS);
  // Without a number, the last binding decides. That member may still be signing up and so be
  // absent from world.members, where a typed number is looked up.
  const member = memberNo ? world.members.find(it => String(it.memberNo) === memberNo) : world.bindings.at(-1)?.member;
  if (!member || bindingsOf(world, member).length === 0) return world.announce('No device is bound: log in first.');
  // The transaction itself is dropped here, because pushTransaction announces its code.
  if (command === 'push') return void pushTransaction(world, member);
  removeBindings(world, member);
  world.announce('The binding is removed. The device learns of it at its next start or login.');
}

/**
 * Reads standard input line by line, so each command takes effect when Enter is pressed.
 */
export function takeCommands({ world }: Backend) {
  console.log(`\n${COMMANDS}\n`);
  createInterface({ input: process.stdin }).on('line', line => runCommand(world, line));
}
