/*
 * Checks that both phone bundles compile to bytecode and that native projects can be generated
 * from the configuration. The three tasks run at the same time, and the first failure rejects
 * `run`.
 */
import { cpSync, mkdtempSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';

import { SetupError } from '../buildConfig';
import { compileForPhone, PHONE_SYSTEMS, phoneEnvironment } from '../buildForPhones';
import type { PhoneSystem } from '../nativeInterfaces';
import { runTool } from '../tools';

/** Works on a copy, because generating rewrites package.json and would replace a developer's own native folders. */
async function generateNativeProjects() {
  const copy = mkdtempSync(path.join(tmpdir(), 'veltora-'));
  try {
    // The copy holds these entries and a link to node_modules, so whatever else app.config.ts
    // comes to read has to be added.
    for (const entry of ['package.json', 'app.config.ts', 'index.ts', 'scripts', 'src/assets']) {
      cpSync(entry, path.join(copy, entry), { recursive: true });
    }
    // The target is absolute because a relative one would be resolved from the copy. A junction
    // needs no special rights on Windows; other systems ignore the type.
    symlinkSync(path.resolve('node_modules'), path.join(copy, 'node_modules'), 'junction');
    const { ok, output } = await runTool('expo', ['prebuild', copy, '--no-install'], {
      env: { ...phoneEnvironment(), CI: '1' },
    });
    if (!ok) throw new SetupError(`${output}\nThe native projects could not be generated from app.config.ts.`);
  } finally {
    // Removes the link itself and leaves the real node_modules alone.
    rmSync(copy, { recursive: true, force: true });
  }
}

async function checkBytecode(system: PhoneSystem) {
  const bytes = await compileForPhone(system);
  console.log(`ok     ${system} bytecode (${(bytes / 1e6).toFixed(1)} MB)`);
}

export async function run() {
  await Promise.all([...PHONE_SYSTEMS.map(checkBytecode), generateNativeProjects()]);
  console.log('ok     native projects');
}
