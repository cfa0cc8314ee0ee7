import { test as base, expect } from '@playwright/test';

import { startBackend } from '@backend/startBackend';
import { demoSettings } from '@backend/terminal';

import type { PhoneSystem } from '../../scripts/nativeInterfaces';
import { Phone } from './Phone';

export interface PhoneOptions {
  system: PhoneSystem;
}

/**
 * Gives each test a phone and a back end of its own. It fails at any error that the application reports, at a call that
 * no native module declares, and at a missing file.
 */
export const test = base.extend<PhoneOptions & { phone: Phone }>({
  system: ['android', { option: true }],
  phone: async ({ system }, provide) => {
    const backend = await startBackend({ ...demoSettings(), announce() {} });
    const phone = new Phone(system, backend);
    await provide(phone);
    await backend.stop();
    expect(phone.faults).toEqual([]);
  },
});

export { expect };
