import { createInterface } from 'node:readline';

import { SetupError } from '../scripts/buildConfig';
import { CHEQUE_PAGE_PATH } from './pages/chequePage';
import { startBackend, type Backend, type BackendOptions } from './startBackend';
import { bindingsOf, pushTransaction, removeBindings } from './world/bindings';
import { TEST_CARDS } from './world/cards';
import { withLongHistory } from './world/longHistory';
import { fullName, type Member } from './world/members';
import { demoMembers } from './world/members';
import type { World } from './world/world';

const DEFAULT_PORT = 4600;

/** What `npm start` serves. The first person and the first company have been members for long. */
export const demoSettings = (): BackendOptions => ({
  sealActive: true,
  members: demoMembers().map((member, index) => (index < 2 ? withLongHistory(member) : member)),
});

/** The back end as a person runs it: on a known port, telling the terminal what it sends to phones. */
export async function startForTerminal(options: BackendOptions = {}): Promise<Backend> {
  const port = Number(process.env.PORT ?? DEFAULT_PORT);
  if (!Number.isInteger(port) || port < 0 || port > 65_535) throw new SetupError('PORT must be a port number.');
  try {
    return await startBackend({ port, announce: console.log, ...demoSettings(), ...options });
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code !== 'EADDRINUSE') throw error;
    throw new SetupError(`Port ${port} is in use: stop what listens there, or choose another with PORT=${port + 1}.`);
  }
}

const recoveryFacts = ({
  birthDate,
  phone,
  phoneState,
  bankPhone,
  securityQuestion,
  passwordExpired,
  exceptions,
}: Member) => [
  `born ${birthDate}`,
  securityQuestion ? `security answer ${securityQuestion.answer}` : 'no security question',
  `phone ${phone}${phoneState === 'working' ? '' : ` (${phoneState})`}`,
  bankPhone && `the bank knows ${bankPhone}`,
  passwordExpired && 'password expired',
  exceptions.length > 0 && `shares reports with ${[...new Set(exceptions.map(it => it.identity))].join(' and ')}`,
];

export function printMembers({ world, address }: Backend) {
  console.log('Demo members');
  for (const member of world.members) {
    const { memberNo, tckn, company, password } = member;
    const name = company?.name ?? fullName(member);
    console.log(
      `  ${memberNo}  ${name}: identity number ${tckn}${company ? `, tax number ${company.vkn}` : ''}, password ${password}`,
    );
    console.log(`          ${recoveryFacts(member).filter(Boolean).join(', ')}`);
  }

  console.log('Can sign up (with another phone number, the bank card is asked for)');
  for (const person of world.applicants) {
    console.log(
      `  ${fullName(person)}: identity number ${person.tckn}, born ${person.birthDate}, phone ${person.phone}`,
    );
  }
  console.log(`Each person has a credit card of Meridyen Bankası, number ${TEST_CARDS.ordinary}.`);
  console.log('Demo cards (any future expiry, any code)');
  for (const [kind, number] of Object.entries(TEST_CARDS)) console.log(`  ${number}  ${kind}`);
  console.log(`Demo cheques to scan: ${address}${CHEQUE_PAGE_PATH}`);
}

const COMMANDS = `Commands (without a member number: the member who bound a device last)
  push [member number]     asks the member's device to approve a transaction
  unbind [member number]   removes the binding, as a login on another device would`;

export function runCommand(world: World, line: string) {
  const [command, memberNo] = line.trim().split(/\s+/);
  if (command !== 'push' && command !== 'unbind') return world.announce(COMMANDS);
  const member = memberNo ? world.members.find(it => String(it.memberNo) === memberNo) : world.bindings.at(-1)?.member;
  if (!member || bindingsOf(world, member).length === 0) return world.announce('No device is bound: log in first.');
  if (command === 'push') return void pushTransaction(world, member);
  removeBindings(world, member);
  world.announce('The binding is removed. The device learns of it at its next start or login.');
}

export function takeCommands({ world }: Backend) {
  console.log(`\n${COMMANDS}\n`);
  createInterface({ input: process.stdin }).on('line', line => runCommand(world, line));
}
