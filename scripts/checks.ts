/*
 * Runs command line tools as checks and turns each outcome into a tally of passed and failed. The
 * quick checks run at the same time, and a tool's output is printed only when it fails.
 * `closeWith` adds the tallies up and sets the exit code of the whole command.
 */
import { existsSync, readFileSync, rmSync } from 'node:fs';

import { checkEnvironment, OFFLINE, runTool } from './tools';

interface Tally {
  passed: number;
  failed: number;
}

export interface Check {
  name: string;
  command: [string, ...string[]];
  /** Test runners write a report of their own; every other check counts as one. */
  report?: { file: string; tally: (text: string) => Tally };
}

const QUICK_CHECKS: Check[] = [
  { name: 'format', command: ['oxfmt', '--check'] },
  { name: 'lint', command: ['oxlint', '--type-aware'] },
  { name: 'types for phones', command: ['tsc'] },
  { name: 'types for browsers', command: ['tsc', '-p', 'tsconfig.web.json'] },
  { name: 'dead code', command: ['knip'] },
];

export async function runCheck({ name, command: [tool, ...args], report }: Check): Promise<Tally> {
  // A runner that dies before writing its report would otherwise be counted with the numbers of an
  // earlier run.
  if (report) rmSync(report.file, { force: true });
  const startedAt = Date.now();
  const { ok, output } = await runTool(tool, args, { env: { ...checkEnvironment(), ...OFFLINE } });
  if (!ok) console.log(output);
  console.log(`${ok ? 'ok    ' : 'FAILED'} ${name} (${Math.round((Date.now() - startedAt) / 1000)} s)`);

  // Without a report, success counts as 1 passed and 0 failed. A failure gives 0 and 0 here, and
  // the return below raises the second to 1.
  const { passed, failed } =
    report && existsSync(report.file)
      ? report.tally(readFileSync(report.file, 'utf8'))
      : { passed: Number(ok), failed: 0 };
  // A runner that breaks down reports no failed test.
  return { passed, failed: ok ? failed : Math.max(failed, 1) };
}

export const runQuickChecks = () => Promise.all(QUICK_CHECKS.map(runCheck));

export function closeWith(tallies: Tally[]) {
  const sum = (key: keyof Tally) => tallies.reduce((total, tally) => total + tally[key], 0);
  console.log(`${sum('passed')} passed, ${sum('failed')} failed`);
  // Setting the code instead of calling `process.exit` lets pending output be written first.
  process.exitCode = sum('failed') === 0 ? 0 : 1;
}
