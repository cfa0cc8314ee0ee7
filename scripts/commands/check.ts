/*
 * Runs the quick checks alone and lets them decide the exit code.
 */
import { closeWith, runQuickChecks } from '../checks';

export async function run() {
  closeWith(await runQuickChecks());
}
