import { SetupError } from '../scripts/buildConfig';
import { startBackend, type Backend, type BackendOptions } from './startBackend';

const DEFAULT_PORT = 4600;

/** The back end as a person runs it: on a known port, telling the terminal what it sends to phones. */
export async function startForTerminal(options: BackendOptions = {}): Promise<Backend> {
  const port = Number(process.env.PORT ?? DEFAULT_PORT);
  if (!Number.isInteger(port) || port < 0 || port > 65_535) throw new SetupError('PORT must be a port number.');
  try {
    return await startBackend({ port, announce: console.log, ...options });
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code !== 'EADDRINUSE') throw error;
    throw new SetupError(`Port ${port} is in use: stop what listens there, or choose another with PORT=${port + 1}.`);
  }
}

export function printMembers({ world }: Backend) {
  console.log('Demo members');
  for (const { firstName, lastName, tckn, company, password } of world.members) {
    const name = company?.name ?? `${firstName} ${lastName}`;
    console.log(
      `  ${name}: identity number ${tckn}${company ? `, tax number ${company.vkn}` : ''}, password ${password}`,
    );
  }
}
