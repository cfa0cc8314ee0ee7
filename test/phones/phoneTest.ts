import { test as base, expect } from '@playwright/test';

import { startBackend } from '@backend/startBackend';
import { demoSettings } from '@backend/terminal';

import type { PhoneSystem } from '../../scripts/nativeInterfaces';
import { Phone, type Eyes } from './Phone';

export interface PhoneOptions {
  system: PhoneSystem;
}

type OpenEyes = (phone: { system: PhoneSystem; backend: string }) => Promise<Eyes>;

/**
 * Gives each test a phone and a back end of its own. It fails at any error that the application reports, at a call that
 * no native module declares, and at a missing file. PHONE_EYES names a module that lays out and photographs screens.
 */
export const test = base.extend<PhoneOptions & { phone: Phone }>({
  system: ['android', { option: true }],
  phone: async ({ system }, provide) => {
    const backend = await startBackend({ ...demoSettings(), announce() {} });
    const openEyes: OpenEyes | undefined = process.env.PHONE_EYES && require(process.env.PHONE_EYES).openEyes;
    const phone = new Phone(system, backend, await openEyes?.({ system, backend: backend.address }));
    await provide(phone);
    await backend.stop();
    expect(phone.faults).toEqual([]);
  },
});

export { expect };
