import type { EventAttributes } from '@/platform/engagement/engagement';
import { log } from '@/platform/log/log';

export const eventDebugger = {
  /** Names the attributes but never shows them: two events carry a member's answer to an identity check. */
  logEvent(name: string, attributes?: EventAttributes) {
    log.debug(`Event ${name}`, Object.keys(attributes ?? {}));
  },
};
