import { mkdirSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import path from 'node:path';

import { readBuildConfig, SetupError, withAddress } from './buildConfig';
import { buildOnce } from './buildOnce';
import { readNativeInterfaces, type PhoneSystem } from './nativeInterfaces';
import { checkEnvironment, OFFLINE, runTool } from './tools';

export const PHONE_SYSTEMS: PhoneSystem[] = ['android', 'ios'];

/** Where the checked bundles look for their back end. Nothing answers there: a test leads it to a back end of its own. */
export const PHONE_BACKEND = 'https://veltora.example';

export const phoneEnvironment = () => ({ ...withAddress(checkEnvironment(), PHONE_BACKEND), ...OFFLINE });

/** One bundle serves every check. `files` are the pictures and fonts that are packaged beside it. */
export function phoneBuild(system: PhoneSystem) {
  const folder = `dist/native/${system}`;
  return { folder, script: `${folder}/main.js`, files: `${folder}/files`, interfaces: `${folder}/interfaces.json` };
}

/** Bundles the application with the command that Gradle and Xcode call, unless that is done already. */
export function buildForPhone(system: PhoneSystem) {
  const { folder, script, files, interfaces } = phoneBuild(system);
  const env = phoneEnvironment();
  return buildOnce(folder, [readBuildConfig(env, 'phone')], async () => {
    rmSync(folder, { recursive: true, force: true });
    mkdirSync(folder, { recursive: true });
    const args = ['--platform', system, '--dev', 'false', '--minify', 'false', '--entry-file', 'index.ts'];
    const places = ['--bundle-output', script, '--assets-dest', files];
    const { ok, output } = await runTool('expo', ['export:embed', ...args, ...places], { env });
    if (!ok) throw new SetupError(`${output}\nThe ${system} application could not be bundled.`);
    writeFileSync(interfaces, JSON.stringify(await readNativeInterfaces(system)));
  });
}

const COMPILERS: Partial<Record<NodeJS.Platform, string>> = {
  darwin: 'osx-bin/hermesc',
  linux: 'linux64-bin/hermesc',
  win32: 'win64-bin/hermesc.exe',
};

/** Compiles a bundle for the phones' engine, as a release does, and tells the bytecode's size. */
export async function compileForPhone(system: PhoneSystem) {
  await buildForPhone(system);
  const { folder, script } = phoneBuild(system);
  const fromReactNative = createRequire(require.resolve('react-native/package.json'));
  const compilers = path.dirname(fromReactNative.resolve('hermes-compiler/package.json'));
  const compiler = path.join(compilers, 'hermesc', COMPILERS[process.platform] ?? '');
  const bytecode = `${folder}/main.hbc`;
  const { ok, output } = await runTool(compiler, ['-w', '-O', '-emit-binary', '-out', bytecode, script]);
  if (!ok) throw new SetupError(`${output}\nThe phones' engine does not take the ${system} bundle.`);
  return statSync(bytecode).size;
}
