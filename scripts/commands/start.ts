import { printMembers, startForTerminal, takeCommands } from '../../backend/terminal';
import { buildSite } from '../buildSite';
import { localEnvironment } from '../tools';

const SITE = 'dist/local';

export async function run() {
  const env = localEnvironment();
  // The back end decrypts with the same keys that the application is built with.
  Object.assign(process.env, env);
  await buildSite(SITE, { env });
  const backend = await startForTerminal({ site: SITE });
  console.log(`\nVeltora is running at ${backend.address}\n`);
  printMembers(backend);
  takeCommands(backend);
}
